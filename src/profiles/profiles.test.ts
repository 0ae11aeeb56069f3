import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SupportedDevices } from '#devices/catalogue';
import { cellAt, type KeyMatrix } from '#keys/actionCodes';
import { matrixToConfigs } from '#keys/keyConfigs';
import { CommonKbVd5088 } from '#protocol/vd5088/commonKbVd5088';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { connected, finished } from '#tests/support/deviceClass';
import { loadProfileClass } from './define';
import { allProfileIds, loadProfile } from './families';
import { findVd5088Device } from './finders';

const files = import.meta.glob<{ profiles: string }>('./data/*/*.ts', { eager: true });
/** What the data say about themselves, profile by profile. */
const texts = Object.values(files).flatMap(({ profiles }) => profiles.trim().split(/\n(?=\S+ keys=)/));

const ids = await allProfileIds();

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const cells = (layer: KeyMatrix) =>
  Array.from({ length: layer.length / 4 }, (_, slot) => cellAt(layer, slot));
const filled = (layer: KeyMatrix) => cells(layer).filter((cell) => cell.some(Boolean)).length;

it('all data belong to a known family', () => {
  expect(texts.map((text) => text.split(' ')[0]).sort()).toEqual([...ids].sort());
});

it('every model has a device ID of its own', async () => {
  const taken = SupportedDevices.map(({ id }) => id);
  const profiles = await Promise.all(ids.map(loadProfile));
  const isItsOwn = (id: number) => taken.filter((other) => other === id).length === 1;
  expect(profiles.filter((profile) => !isItsOwn(profile!.deviceId)).map((profile) => profile!.id)).toEqual(
    [],
  );
  expect(new Set(profiles.map((profile) => profile!.deviceId)).size).toBe(ids.length);
});

it.each(texts.map((text) => [text.split(' ')[0]!, text] as const))('%s is complete', async (id, text) => {
  const profile = (await loadProfile(id))!;
  const stated = (layer: string) => Number(new RegExp(`(?:^\\S+ |\\n)${layer}[ =](\\d+)`).exec(text)?.[1]);
  const layers = { keys: profile.base, fn: profile.fn, ...(profile.mac && { mac: profile.mac }) };
  for (const [name, layer] of Object.entries(layers)) {
    expect(layer).toHaveLength(512);
    expect(filled(layer), name).toBe(stated(name));
  }
  const fnKeys = cells(profile.base).filter((cell) => cell.join() === '10,1,0,0');
  expect(fnKeys).toHaveLength(id === 'SPad_B' ? 2 : 1);
});

it('the simulated keyboard without a model has the keys that the application expects', async () => {
  const { name } = SupportedDevices.find(({ id }) => id === 9999)!;
  const { device, board } = await connected(CommonKbVd5088, deviceKinds.magneticKeyboard());
  expect(await findVd5088Device({ ...device.deviceType, name })).toMatchObject({
    defaultMatrix: [...board.layer(0)],
    defaultFnMatrix: [...board.fnLayer(0, 0)],
  });
});

it.each(ids)('%s reads after a reset what its class knows without reading', async (id) => {
  const entry = SupportedDevices.find(({ displayName }) => displayName === id)!;
  const Model = await loadProfileClass(entry.name);
  const { device } = await connected(Model!, (await modelKeyboard(id))!, entry);
  if (device.type !== 'keyboard') throw new Error(`${id} is no keyboard`);
  await finished(device.reset());
  expect(await finished(device.getKeyConfig(0, 0))).toEqual([]);
  const factory = {
    win: device.defaultFnMatrix,
    mac: device.defaultFnMacMatrix,
    ios: device.defaultFnIosMatrix,
  };
  for (const system of Object.keys(entry.fnSysLayer!) as (keyof typeof factory)[]) {
    const known = matrixToConfigs(device.defaultMatrix, factory[system], 'keyboard');
    expect(await finished(device.getFnKeyConfig(0, system)), system).toEqual(known);
  }
});
