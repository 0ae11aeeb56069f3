/*
 * Runs the older keyboard class against a simulated board and checks both ends: what the device
 * methods return, and which frames or stored settings reach the board. A helper connects the two
 * with the same small key layout, and each test then drives the device through fast-forwarded fake
 * time, since writes pause for up to four seconds. Faults such as lost replies or refused sends
 * are set on the board just before the call that should meet them.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ChecksumMode } from '#devices/frame';
import type { KeyConfig } from '#keys/keyConfigs';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { keyMatrix } from '../common/keyMatrix';
import { CommonKbYcLegacy } from './commonKbYcLegacy';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const [A, B, C] = [4, 5, 6];
const LIGHT_KEY = 0x0d050100;

/** Two A keys, a light key, and a key in the last slot. */
const matrix = keyMatrix('04 - 04 0D.05.01.00 @127 05');

async function keyboard() {
  // The class starts with an empty factory layer, so it is given the board's layout. Lookups by
  // key code and the layers to be written both start from it.
  const found = await connectKeyboard(CommonKbYcLegacy, deviceKinds.legacyKeyboard({ matrix }));
  found.device.defaultMatrix = matrix;
  return found;
}

/**
 * `index` counts keys with the same code, so `remap(A, 1)` means slot 2, the second A.
 */
const remap = (original: number, index = 0): KeyConfig => ({
  type: 'combo',
  original,
  index,
  skey: 0,
  key: C,
  key2: 0,
});

it('writes a layer in nine pages behind its macros, without the last two slots', async () => {
  const { device, commands } = await keyboard();
  const macro: KeyConfig = {
    type: 'ConfigMacro',
    original: A,
    index: 0,
    macroIndex: 3,
    macroType: 'repeat_times',
    repeatCount: 2,
    macro: [
      { type: 'keyboard', action: 'down', value: B },
      { type: 'delay', value: 50 },
    ],
  };
  const configs = [macro, remap(A, 1), remap(LIGHT_KEY)];
  // The last two changes get lost without failing the write: B sits in slot 127, beyond the 504
  // bytes sent, and there is no third A. The reads below therefore return just `configs`.
  expect(await fastForward(device.setKeyConfig([...configs, remap(B), remap(A, 2)], 2, 3))).toBe(true);
  const [first, ...pages] = commands();
  expect(first).toEqual([11, 3, 0, 56, 1, 0, 0, 0, 2, 0, B, 178]);
  // 248 + 1 * 256 = 504, the layer's length, low byte first. The 3 passed as `sonProfile` doesn't
  // show up: this class ignores it.
  expect(pages.map(([command, profile, low, high, page = 0]) => [command, profile, low, high, page])).toEqual(
    [0, 1, 2, 3, 4, 5, 6, 7, 8].map((page) => [9, 2, 248, 1, page]),
  );
  expect(await fastForward(device.getKeyConfig(2))).toMatchObject(configs);

  expect(await fastForward(device.setFnKeyConfig(configs, 1))).toBe(true);
  expect(await fastForward(device.getFnKeyConfig(1))).toMatchObject(configs);
  // The Fn layer is stored apart from base layer 1, which still has its factory keys and so yields
  // an empty list.
  expect(await fastForward(device.getKeyConfig(1))).toEqual([]);
});

it('repeats a lost page, marks a layer that stays incomplete, and stops at a refused page', async () => {
  const { device, board, commands } = await keyboard();
  board.dropReplies = 2;
  expect(await fastForward(device.getKeyConfig(0))).toStrictEqual([]);
  board.dropReplies = 3;
  expect((await fastForward(device.getKeyConfig(0))).incomplete).toBe(true);
  // Clears the frames of the reads above, so that the count below covers the write alone.
  board.log.length = 0;
  board.failSends = 1;
  expect(await fastForward(device.setKeyConfig([], 0))).toBe(false);
  expect(commands()).toHaveLength(1);
});

it('has its own light codes and one picture', async () => {
  const { device, board, commands } = await keyboard();
  const light = { type: 'LightWave', option: 2, bright: 3, speed: 1, rgb: 0xffffff, dazzle: true } as const;
  await fastForward(device.setLightSetting(light));
  // Speed is stored reversed: 5 - 1 = 4. 0x26 holds option 2 in the high half and 6, for dazzle,
  // in the low half.
  expect(board.settings.light).toEqual([4, 4, 3, 0x26, 0xfa, 0xff, 0xfa]);
  // A low half of 3 picks entry 3 of the fixed colours, 0xff5000, whatever the colour bytes say.
  board.settings.light[3] = 0x23;
  expect(await fastForward(device.getLightSetting())).toEqual({ ...light, rgb: 0xff5000, dazzle: false });

  const colour = { hid: A, index: 1, rgb: 0x010203 };
  await fastForward(device.setLightPic([colour]));
  // 128 + 1 * 256 = 384 announced bytes, a multiple of 64. The last of seven pages has number 6.
  expect(commands().at(-1)).toEqual([12, 0, 128, 1, 6]);
  expect(await fastForward(device.getLightPic())).toContainEqual(colour);
});

it.each<[string, (device: CommonKbYcLegacy) => Promise<unknown>, unknown, number[][], number]>([
  ['the version', (device) => device.getUSBVersion(), 0x210, [[128]], 0],
  ['a profile', (device) => device.setCurrentProfile(2), true, [[5, 2]], 500],
  ['the debounce', (device) => device.setDeBounce(3), true, [[17, 0, 3]], 500],
  ['the debounce read', (device) => device.getDeBounce(), 8, [[145]], 0],
  ['a reset', (device) => device.reset(), true, [[2]], 4000],
  ['a reset by hand', (device) => device.reset(false), false, [], 0],
  ['a single key, which it lacks', (device) => device.setKeyConfigSimple(remap(A), 0), false, [], 0],
  ['sleep times, which it lacks', async (device) => (await device.getSleepTime())?.deepTime_24, 1680, [], 0],
])('%s: answer, frames and pause', async (_name, operation, answer, frames, pause) => {
  const { device, commands } = await keyboard();
  const start = Date.now();
  expect(await fastForward(operation(device))).toBe(answer);
  expect(commands()).toEqual(frames);
  // Rounds down to 100 ms, so that short delays of the link don't count as a pause.
  expect(Math.floor((Date.now() - start) / 100) * 100).toBe(pause);
});

it('the simulated keyboard ignores a wrong check byte and the commands of other families', async () => {
  const { device, board } = await keyboard();
  await fastForward(device.sendMsg([5, 1], ChecksumMode.None));
  await fastForward(device.sendMsg([4, 1], ChecksumMode.Bit7));
  await fastForward(device.sendMsg([19, 0, 0, 0, 0, 0, 0, 0, 0, 0, C], ChecksumMode.Bit7));
  // Just the first frame counts as a wrong check. C would have landed in byte 2 of slot 0, which
  // still holds A.
  expect([board.wrongChecks, board.settings.profile, board.layer(0)[2]]).toEqual([1, 0, A]);
});
