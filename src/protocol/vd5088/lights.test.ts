/*
 * Checks the bytes that light settings, pictures, animations and synchronised colours turn into,
 * and what the device reads back from them. Each test drives a fresh simulated keyboard under fake
 * time. The later tests cover timing: which frames of colours are sent, which are skipped, and
 * what happens to other commands meanwhile. Expected frames lack their trailing zeros.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { LightSetting } from '#devices/types';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { CommonKbVd5088 } from './commonKbVd5088';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const keyboard = () => connectKeyboard(CommonKbVd5088, deviceKinds.magneticKeyboard());

/**
 * Speed 3 and option 1 are chosen so that their traces in the bytes are easy to tell apart.
 */
const light = (type: LightSetting['type'], more: Partial<LightSetting> = {}): LightSetting => ({
  type,
  option: 1,
  bright: 4,
  speed: 3,
  rgb: 0x102030,
  dazzle: false,
  ...more,
});

// The bytes are effect, speed, brightness, option with colour mode, then red, green and blue.
// Speed is sent reversed, 4 - 3 = 1. The fourth byte holds the option in its upper half and 7 for
// a plain or 8 for a colourful light in its lower half, so option 1 gives 0x17 or 0x18. The last
// column lists what reads back differently from what was written: white does not, although it is
// sent as FA FF FA, while brightness 300 comes back as 255.
it.each<[string, LightSetting, number[], Partial<LightSetting>]>([
  ['white', light('LightBreath', { rgb: 0xffffff }), [2, 1, 4, 0x17, 0xfa, 0xff, 0xfa], {}],
  ['colourful light', light('LightBreath', { dazzle: true }), [2, 1, 4, 0x18, 0x10, 0x20, 0x30], {}],
  ['no colour', light('LightWave', { rgb: undefined }), [4, 1, 4, 0x17, 0, 0, 0], { rgb: 0 }],
  ['a picture', light('LightUserPicture', { option: 2 }), [13, 1, 4, 0x20, 0, 200, 200], { rgb: 0xff0000 }],
  ['sound', light('LightMusicFollow2'), [22, 1, 4, 0x14, 0x10, 0x20, 0x30], { rgb: 0x00ffff }],
  [
    'colourful sound',
    light('LightMusicFollow3', { dazzle: true }),
    [20, 1, 4, 0x10, 0x10, 0x20, 0x30],
    { rgb: 0xff0000 },
  ],
  [
    'the screen',
    light('LightScreenColor', { bright: 300 }),
    [21, 1, 255, 0, 0x10, 0x20, 0x30],
    { option: 0, bright: 255, rgb: 0xff0000 },
  ],
])('main light: %s', async (_, setting, bytes, readBack) => {
  const { device, board } = await keyboard();
  expect(await fastForward(device.setLightSetting(setting))).toBe(true);
  expect(board.settings.light).toEqual(bytes);
  expect(await fastForward(device.getLightSetting())).toEqual({ ...setting, ...readBack });
});

// Here speed 3 stays 3, unlike for the main light. Neon has 8 in its fourth byte whatever the
// setting says, and an effect missing from the side light's list is sent as 0.
it.each<[string, LightSetting, number[]]>([
  ['its speed unchanged', light('LightSnake'), [5, 3, 4, 0x17, 0x10, 0x20, 0x30]],
  ['neon as it always is', light('LightNeon'), [3, 3, 4, 8, 0x10, 0x20, 0x30]],
  ['sound', light('LightMusicFollow2', { dazzle: true }), [6, 3, 4, 0x10, 0x10, 0x20, 0x30]],
  ['an effect that it lacks as off', light('LightRipple'), [0, 3, 4, 0x17, 0x10, 0x20, 0x30]],
])('side light: %s', async (_, setting, bytes) => {
  const { device, board } = await keyboard();
  expect(await fastForward(device.setSideLightSetting(setting))).toBe(true);
  expect(board.settings.sideLight).toEqual(bytes);
});

it('reads no effect that it has no name for', async () => {
  const { device, board } = await keyboard();
  // Effect 26 lies just beyond the main light's list, and 7 beyond the side light's.
  board.settings.light = [26, 0, 4, 7, 0, 0, 0];
  board.settings.sideLight = [7, 0, 4, 7, 0, 0, 0];
  expect(await fastForward(device.getLightSetting())).toBeUndefined();
  expect(await fastForward(device.getSideLightSetting())).toBeUndefined();
});

it('writes a picture key by key and reads it back', async () => {
  const { device, board, commands } = await keyboard();
  const first = { hid: 0x29, index: 0, rgb: 0x010203 };
  const volumeDown = { hid: 0x0300ea00, index: 0, rgb: 0xffffff };
  // The third colour belongs to a key that this board lacks; it is passed over and the write still
  // succeeds.
  const colors = [first, volumeDown, { hid: 0x99, index: 0, rgb: 1 }];
  expect(await fastForward(device.setLightPic(colors, 2))).toBe(true);
  // The third byte, which addresses all slots, is skipped. The mark for the last page needs a
  // default, because a frame that ends in zeros is cut short. Six pages of 56 and one of 42 make
  // 378 bytes, or 126 colours.
  expect(
    commands().map(([command, layer, , page, length, last = 0]) => [command, layer, page, length, last]),
  ).toEqual([0, 1, 2, 3, 4, 5, 6].map((page) => [12, 2, page, page < 6 ? 56 : 42, page < 6 ? 0 : 1]));
  expect([...board.picture(2).subarray(0, 3)]).toEqual([1, 2, 3]);
  const picture = await fastForward(device.getLightPic(2));
  // Every key of the board is listed, also those without a colour, which read as 0.
  expect(picture).toHaveLength(83);
  expect(picture.filter(({ rgb }) => rgb !== 0)).toEqual([first, volumeDown]);
});

it('sends an animation frame by frame', async () => {
  const { device, commands } = await keyboard();
  const progress = vi.fn();
  const frame = { currentFrame: 1, frameNum: 3, frameDelay: 300, picArr: [{ hid: 0x29, index: 0, rgb: 5 }] };
  expect(await fastForward(device.setUserGifStart())).toBe(true);
  expect(await fastForward(device.setUserGif(frame, progress))).toBe(true);
  const [start, first, ...rest] = commands();
  // The bare command starts the animation. After it come frame 1, page 0, a constant 1, 3 frames
  // in all and the delay, 300 = 44 + 1 × 256.
  expect([start, first]).toEqual([[18], [18, 1, 0, 1, 3, 44, 1, 0, 0, 0, 5]]);
  expect(rest.at(-1)).toEqual([18, 1, 6, 1, 3, 44, 1]);
  // Progress is reported once for the whole frame, not for each page.
  expect(progress.mock.calls).toEqual([[1]]);
});

it('passes colours of the light synchronisation on without pauses', async () => {
  const { device, board, commands } = await keyboard();
  // Four values more than a page holds, so a second, short page is needed.
  const grid = Array.from({ length: 60 }, (_, i) => i + 1);
  const started = Date.now();
  await fastForward(device.sendSyncColor(grid));
  expect(Date.now() - started).toBeLessThan(5);
  // The second page announces 56 bytes too, although it is only 12 long: 8 of header and 4 of
  // colours.
  expect(commands().map((frame) => [frame.slice(0, 8), frame.length])).toEqual([
    [[15, 1, 0, 56, 0, 0, 0, 0], 64],
    [[15, 1, 1, 56, 1, 0, 0, 0], 12],
  ]);
  expect([...board.syncColours.subarray(0, 60)]).toEqual(grid);
});

it('sends the rest of a frame after a refused packet, and lets no other command into it', async () => {
  const { device, board, commands } = await keyboard();
  // The first of seven pages is refused. The other six still follow, and the animation command
  // waits until the frame is through.
  board.failSends = 1;
  await fastForward(Promise.all([device.sendSyncColor(Array(378).fill(9)), device.setUserGifStart()]));
  expect(commands().map(([code, , page = 0]) => (code === 15 ? page : 'other'))).toEqual([
    0,
    1,
    2,
    3,
    4,
    5,
    6,
    'other',
  ]);
});

it('skips colours that are out of date before they could go out', async () => {
  const { device, commands } = await keyboard();
  // The first colour goes out at once. The second is still waiting when the third replaces it, so
  // it is never sent.
  await fastForward(Promise.all([1, 2, 3].map((colour) => device.sendSyncColor([colour]))));
  expect(commands().map((frame) => frame[8])).toEqual([1, 3]);
});
