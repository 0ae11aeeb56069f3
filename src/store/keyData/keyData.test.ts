/*
 * Checks the bookkeeping behind key edits: names that survive the way to a code and back, the
 * queue of changes waiting to be written, and the stored keys of a model. The queue tests enqueue
 * on a fixture's record and look at what waits there.
 */
import { expect, it } from 'vitest';
import { keyboardFixture } from '#tests/support/testStore';
import { blocksUnload } from '../busyLock';
import { keyIdentity, keyName } from './identity';
import { enqueueKeyChange } from './pendingChanges';
import {
  emptyStoredKeyInfo,
  mergeStoredKeyInfo,
  readStoredKeyInfo,
  removeStoredKeyInfo,
  writeStoredKeyInfo,
} from './storedKeys';

// KeyB and KeyB_index1 share a code and differ in the index, so a lost index would give back the
// wrong name.
it.each(['KeyB', 'KeyB_index1', 'Space_index1', 'AudioVolumeUp_2', 'Fn', 'profile_loop', 'WIN_D'])(
  '%s is found again by its code and occurrence',
  (key) => {
    const identity = keyIdentity(key);
    expect(identity && keyName(identity)).toBe(key);
  },
);

it('keeps every change that was not taken yet, each with the layers it was made on', () => {
  const { record, posted } = keyboardFixture();
  enqueueKeyChange(record, '磁轴修改', ['KeyA']);
  enqueueKeyChange(record, '磁轴修改', ['KeyA']);
  expect(posted()).toEqual([['磁轴修改', ['KeyA']]]);

  enqueueKeyChange(record, '改键', ['KeyB']);
  // The layer is part of the comparison, so the next change differs from the first one despite its
  // equal type and key, and all three stay queued.
  record.KB改键设置.当前按键层 = 2;
  enqueueKeyChange(record, '磁轴修改', ['KeyA']);
  expect([...record.按键修改积压, record.按键修改动作]).toMatchObject([
    { type: '磁轴修改', 按键层: 0 },
    { type: '改键', 按键层: 0 },
    { type: '磁轴修改', 按键层: 2 },
  ]);
});

it('writes a repeated change where it came last', () => {
  const { record, posted } = keyboardFixture();
  // The third change equals the first and takes its place at the end: 恢复按键, 改键. Then 切换设备 follows.
  for (const kind of ['改键', '恢复按键', '改键', '切换设备'] as const)
    enqueueKeyChange(record, kind, ['KeyA']);
  expect(posted().map(([kind]) => kind)).toEqual(['恢复按键', '改键', '切换设备']);
});

it('holds the page while keys wait to be written, not while a device is come to', () => {
  const { record } = keyboardFixture();
  const isHeld = (['切换设备', '磁轴修改'] as const).map((kind) => {
    enqueueKeyChange(record, kind, []);
    return blocksUnload(record);
  });
  expect(isHeld).toEqual([false, true]);
});

it('merges layers into the stored keys of a model', () => {
  const layer = (profile: number, fnSys?: 'win' | 'mac') => ({ profile, sonProfile: 0, fnSys, configs: [] });
  const forbidden = { type: 'forbidden' as const, original: 4, index: 0 };
  let info = mergeStoredKeyInfo(emptyStoredKeyInfo(), { configs: [layer(0), layer(1)] });
  // Layer 0 matches in profile, sub-layer and Fn system, so it is replaced, while layer 1 stays.
  // The two Fn layers differ in `fnSys` alone and must both be kept.
  info = mergeStoredKeyInfo(info, {
    configs: [{ ...layer(0), configs: [forbidden] }],
    磁轴: [{ profile: 0, modes: [] }],
    fnConfigs: [layer(0, 'win'), layer(0, 'mac')],
  });
  writeStoredKeyInfo(5, info);
  const stored = readStoredKeyInfo(5);
  expect(stored.configs.map(({ configs }) => configs.length)).toEqual([1, 0]);
  expect([stored.磁轴.length, stored.fnConfigs.length]).toEqual([1, 2]);
  removeStoredKeyInfo(5);
  expect(readStoredKeyInfo(5)).toEqual(emptyStoredKeyInfo());
});
