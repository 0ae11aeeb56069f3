/*
 * Checks how light works are read, migrated and listed, using small packed works as input. Each
 * database test first calls `testIotDb`, then replaces methods of `AiEffectsDb` with spies, so the
 * library side runs on the test database while the browser side is scripted. The listing tests
 * also add a device with id 1, because `WorksList` keeps only works whose width matches the
 * current device. Mocked results are consumed in call order, so reordering calls inside a test
 * changes which work fails.
 */
import { expect, it, vi } from 'vitest';
import { iotManager } from '#services/iot/iotManager';
import type { ImageLikeItem } from '#services/kv/items';
import { appStore } from '#store';
import { testIotDb } from '#tests/support/cloud';
import { addDevice } from '#tests/support/testStore';
import { listenToMessages, pngBase64 } from '#tests/support/works';
import { deflate } from '#works/compression';
import { Library, newWork } from '#works/library';
import { packLightWorkPayload } from '#works/lightPayload';
import { recordToAiWork } from './aiWork';
import { AiEffectsDb } from './database';
import { migrateLocalAiEffects } from './migration';
import { WorksList } from './worksList';

/**
 * The id doubles as the title. An empty `imageBase64` gives a work without a thumbnail. Width 1
 * makes the work belong to device 1.
 */
function lightWork(id: string, imageBase64 = pngBase64): ImageLikeItem {
  const framesJson = JSON.stringify([{ allKey: [{ key: 'KeyA', rgb: 0xab }], delay: 25 }]);
  const data = deflate(packLightWorkPayload({ framesJson, imageBase64 }));
  return newWork({ id, title: id, screen_type: 'keyboard_light_gif:arqen', data, width: 1, height: 0 });
}

it('reads a work with its delays in centiseconds, also without a thumbnail', () => {
  // The stored delay 25 becomes 2.5 centiseconds, rounded up to 3. `toEqual` ignores properties
  // that are undefined, so the missing thumbnail needs no entry here.
  expect(recordToAiWork(lightWork('Tide', ''))).toEqual({
    id: 'Tide',
    name: 'Tide',
    colorMap: { KeyA: '#0000ab' },
    frames: [{ allKey: [{ key: 'KeyA', rgb: 0xab }], delay: 3 }],
    isDynamic: true,
  });
  expect(recordToAiWork(lightWork('Tide'))?.thumbnailDataUrl).toContain(pngBase64);
  // This data decompresses, but holds no packed frames.
  expect(recordToAiWork({ ...lightWork('Bad'), data: deflate(pngBase64) })).toBeUndefined();
});

it('migrates once at a time, and deletes only what the library has confirmed', async () => {
  const iot = await testIotDb();
  const damaged = { ...lightWork('damaged'), data: new Uint8Array(3) };
  // The order matters: the mocked `list` skips the sorting by date, so 'refused' is saved first
  // and meets the refused write.
  let local = [lightWork('refused'), damaged, lightWork('good')];
  vi.spyOn(AiEffectsDb, 'list')
    .mockRejectedValueOnce(new Error('blocked'))
    .mockImplementation(async () => local);
  vi.spyOn(AiEffectsDb, 'delete').mockImplementation(async (id) => {
    local = local.filter((work) => work.id !== id);
  });
  // This also proves that the running flag is reset after a rejection; otherwise the next call
  // would report `running: true`.
  await expect(migrateLocalAiEffects()).rejects.toThrow('blocked');

  // Refuse the second write, which is the data of the first work.
  iot.refuseWrite(2, 1);
  // The first call sets the flag before its first `await`, so the second one finds it set and
  // returns at once.
  expect(await Promise.all([migrateLocalAiEffects({ batchSize: 2 }), migrateLocalAiEffects()])).toEqual([
    { moved: 1, failed: 1, skipped: 1, running: false },
    { moved: 0, failed: 0, skipped: 0, running: true },
  ]);
  expect(local.map(({ id }) => id)).toEqual(['refused', 'damaged']);

  expect(await migrateLocalAiEffects()).toMatchObject({ moved: 1, failed: 0 });
  expect((await Library.list('light')).map(({ id }) => id).sort()).toEqual(['good', 'refused']);
});

it("lists the device's works of both stores once, and reports a deletion only when all holders agree", async () => {
  await testIotDb();
  addDevice(appStore, { id: 1 });
  vi.spyOn(appStore, 'isUseIotSDK', 'get').mockReturnValue(true);
  const made = (id: string, create_at: number, fields = {}) => ({ ...lightWork(id), create_at, ...fields });
  // 'foreign' is the newest work, so it would lead the list if the width weren't checked.
  for (const work of [made('both', 2), made('library', 1), made('foreign', 5, { width: 2 })])
    await Library.save('light', work);
  const local = [made('damaged', 4, { data: new Uint8Array(3) }), made('browser', 3), made('both', 2)];
  vi.spyOn(AiEffectsDb, 'list').mockResolvedValue(local);
  const list = new WorksList();
  const ids = () => list.works.map(({ id }) => id);
  await list.load();
  expect(ids()).toEqual(['browser', 'both', 'library']);

  const told = listenToMessages();
  // Only the deletion of 'both' succeeds in the browser; the next two reject.
  vi.spyOn(AiEffectsDb, 'delete').mockResolvedValueOnce().mockRejectedValue(new Error('blocked'));
  // Only the first removal is refused; later calls reach the real method.
  vi.spyOn(Library, 'remove').mockResolvedValueOnce(false);
  for (const id of ['both', 'browser', 'library']) await list.delete(id);
  // 'both' fails in the library and 'browser' in the database. 'library' succeeds despite the
  // rejection, since the database never listed it.
  expect(told()).toEqual(['error: 删除当前作品失败', 'error: 删除当前作品失败', 'success: 删除当前作品成功']);
  expect(ids()).toEqual(['browser', 'both']);
});

it('shows the first page before the other works are read, and keeps works that cannot be read again', async () => {
  await testIotDb();
  addDevice(appStore, { id: 1 });
  vi.spyOn(appStore, 'isUseIotSDK', 'get').mockReturnValue(true);
  vi.spyOn(AiEffectsDb, 'list').mockResolvedValue([]);
  for (const id of ['a', 'b', 'c', 'd', 'e', 'f']) await Library.save('light', lightWork(id));
  const reads = vi.spyOn(iotManager, 'getItemFromDb');
  const list = new WorksList();
  const shown: [works: number, reads: number][] = [];
  list.changes.subscribe(() => shown.push([list.works.length, reads.mock.calls.length]));
  await list.load();
  // The changes are the initial empty list, the first page of four, and the complete list.
  expect(shown).toEqual([
    [0, 0],
    [4, 4],
    [6, 6],
  ]);

  // The local services disconnect after the list of works has been read, and before.
  reads.mockResolvedValue(undefined);
  await list.load();
  expect(list.works).toHaveLength(6);
  // Without a session the library can't be listed, so `load` falls back to the entries it already
  // has.
  iotManager.sessionId = undefined;
  await list.load();
  expect(list.works).toHaveLength(6);
});
