/*
 * Checks keyboard classes built from factory data, and the catalogue rows of several models. The
 * light tests connect a model to a simulated board, then look at the bytes that a setting leaves
 * in board.settings, or put bytes there and read them back through the device. Writing and reading
 * are checked against fixed bytes, so matching mistakes in both directions can't cancel out. Fake
 * timers are on in each test, and device calls are awaited through fastForward.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SupportedDevices, WangBaResetKeyboards } from '#devices/catalogue';
import type { LightSetting } from '#devices/types';
import { fastForward } from '#tests/support/deviceClass';
import { connectedModel } from '#tests/support/keyboardModel';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const light = (type: LightSetting['type']): LightSetting => ({
  type,
  option: 2,
  bright: 4,
  speed: 1,
  rgb: 0x00ff00,
  dazzle: false,
});

// singleColour is the whole option byte expected after writing: 0x28 is option 2 in the high half
// and colour code 8 in the low half. read is the byte put on the board before reading. An expected
// rgb of 0x0a141e is the stored colour 10, 20, 30; 0x0000ff for code 3 on S65_T comes from a
// palette instead.
it.each<[string, string, singleColour: number, read: number, Partial<LightSetting>]>([
  ['exchanged codes', 'S65_D', 0x28, 7, { rgb: 0x0a141e, dazzle: true }],
  ['its own palette', 'S65_T', 0x28, 3, { rgb: 0x0000ff, dazzle: false }],
  ['black beyond the usual palette', 'S75X_W', 0x21, 8, { rgb: 0, dazzle: false }],
  ['a code that hides a palette entry', 'Pan65_04', 0x20, 0, { rgb: 0x0a141e, dazzle: false }],
  ['the codes of its class', 'Classic_03', 0x28, 7, { dazzle: true }],
  ['the palette of its class', 'Pan87_10', 0x27, 4, { rgb: 0xffa500 }],
])('main light with %s', async (_, model, singleColour, read, expected) => {
  const { device, board } = await connectedModel(model);
  await fastForward(device.setLightSetting(light('LightBreath')));
  expect(board.settings.light).toEqual([2, 3, 4, singleColour, 0, 255, 0]);
  board.settings.light = [2, 3, 4, read, 10, 20, 30];
  expect(await fastForward(device.getLightSetting())).toMatchObject(expected);
});

// Speed 1 is stored as the highest speed minus 1, so a byte of 4 belongs to a highest of 5, and 6
// to 7.
it.each([
  ['Flex75_01', 4],
  ['Flex75_06', 3],
  ['LiteFull_05', 3],
  ['FlexFull_09', 6],
])('%s counts its speeds down from its own highest', async (model, speedByte) => {
  const { device, board } = await connectedModel(model);
  await fastForward(device.setLightSetting(light('LightBreath')));
  expect(board.settings.light[1]).toBe(speedByte);
});

// Unlike the main light, the side light stores speed 1 as 1. Mode numbers differ between models:
// LightMusicFollow2 is 0 on S75_L, 6 on S104_H and 22 on LiteFull_05.
it.each<[string, LightSetting['type'], mode: number, optionByte: number]>([
  ['S75_L', 'LightSnake', 5, 0x27],
  ['S75_L', 'LightMusicFollow2', 0, 0x27],
  ['S104_H', 'LightMusicFollow2', 6, 0x24],
  ['Precision_05', 'LightBreath', 2, 0x28],
  ['Air87_10', 'LightSnake', 0, 0x27],
  ['LiteFull_05', 'LightNeon', 3, 0x28],
  ['LiteFull_05', 'LightMusicFollow2', 22, 0x24],
  ['LiteFull_05', 'LightScreenColor', 21, 0],
])('the side light of %s writes %s', async (model, type, mode, optionByte) => {
  const { device, board } = await connectedModel(model);
  expect(await fastForward(device.setSideLightSetting(light(type)))).toBe(true);
  expect(board.settings.sideLight).toEqual([mode, 1, 4, optionByte, 0, 255, 0]);
});

// The same colour code can mean different colours: 8 is red on S104_H, white on Kb75_17 and green
// on Air87_17. Yc87_01 takes the stored colour for code 2.
it.each<[string, mode: number, optionByte: number, Partial<LightSetting>]>([
  ['S104_H', 6, 0x28, { type: 'LightAlwaysOn', rgb: 0xff0000, dazzle: false }],
  ['Kb75_17', 13, 0x28, { type: 'LightAlwaysOn', rgb: 0xffffff, dazzle: false }],
  ['Yc87_01', 20, 0x22, { type: 'LightAlwaysOn', rgb: 0x0a141e, dazzle: false }],
  ['Precision_04', 2, 0x24, { type: 'LightBreath', rgb: 0x00ffee, dazzle: false }],
  ['Cafe_07', 6, 0x20, { type: 'LightMusicFollow2', dazzle: true }],
  ['Air87_17', 7, 0x28, { type: 'LightAlwaysOn', rgb: 0x00ff00, dazzle: false }],
  ['LiteFull_05', 4, 0x27, { type: 'LightWave', rgb: 0x0a141e, dazzle: true }],
  ['LiteFull_05', 20, 0x24, { type: 'LightMusicFollow3', rgb: 0x00ffff, dazzle: false }],
])('the side light of %s reads mode %i', async (model, mode, optionByte, expected) => {
  const { device, board } = await connectedModel(model);
  board.settings.sideLight = [mode, 1, 3, optionByte, 10, 20, 30];
  const setting = await fastForward(device.getSideLightSetting());
  expect(setting).toMatchObject({ option: 2, speed: 1, bright: 3, ...expected });
});

it('a model with editions stores one, and calls an unknown one like the first', async () => {
  const { device } = await connectedModel('S65_C');
  expect(await fastForward(device.setSku(2))).toBe(true);
  expect([device.skuCount, await fastForward(device.getSku())]).toEqual([3, 2]);
  // Editions count from 1, so 2 gives the second name, while 0 and 4 lie outside 1 to 3 and give
  // the first.
  expect([0, 2, 4].map((sku) => device.skuToText(sku))).toEqual(['曜石黑', '云朵白', '曜石黑']);
});

it.each<[string, Record<string, unknown>]>([
  ['S60_A', { pid: 0x5029, magnetism: true, systems: 'win,mac', sleeps: false, hasSideLight: false }],
  ['Fir104', { id: 3902, systems: 'win', sleeps: true, hasSideColour: true }],
  ['Birch80', { id: 2802, layer: 3 }],
  ['Pan87_14', { pid: 0x5025, magnetism: undefined, noMagneticSwitch: true, systems: 'win', sleeps: true }],
  ['Yc65_03', { pid: 0x5002, noMagneticSwitch: true, sleeps: false }],
  ['Larch80', { id: 3913, pid: 0x4007, systems: 'win' }],
  ['LiteFull_05', { pid: 0x4007, hasSideLight: true, hasSideColour: false }],
  ['S75X_J', { company: 'tovenQX518', keyLayout: 'Common83_tovenQX518', keyboardLanguageType: 'frenchW' }],
  ['Air87_12', { keyboardLanguageType: 'german', takesMt: true }],
  ['AirFull_03', { company: 'vandry', takesMt: false }],
  ['Air87_15', { pid: 0x504c, sleeps: true, nonModifiableKnobKeyCodes: ['Null'] }],
  ['Link75_10', { pid: 0x5056, systems: 'win,mac', supportsLightSync: false }],
])('the row of %s follows its family and its data', (name, expected) => {
  const entry = SupportedDevices.find(({ displayName }) => displayName === name)!;
  // Later keys win: magnetism is set again after both spreads, so the row's own value counts,
  // whatever its other data holds.
  expect({
    ...entry,
    ...entry.other,
    magnetism: entry.magnetism,
    takesMt: entry.other?.isVD6602 === true,
    systems: Object.keys(entry.fnSysLayer!).join(),
    sleeps: entry.other?.sleep24 !== undefined,
    hasSideLight: entry.sideLightLayout !== undefined,
    hasSideColour: entry.sideLightLayout?.types.some(({ rgb }) => rgb),
  }).toMatchObject(expected);
});

it('the boards of internet cafés can tell of their reset', async () => {
  // Without the fixed length, an empty list would pass the loop unnoticed.
  expect(WangBaResetKeyboards).toHaveLength(6);
  for (const { name } of WangBaResetKeyboards) {
    const { device } = await connectedModel(name.replace('vd5088', ''));
    expect(await fastForward(device.getWangBaReset()), name).toBe(0);
  }
});

it('a restored Fn key is called by its function, also one that is meant for mice', async () => {
  const { device } = await connectedModel('S60_C');
  // 57 is the HID usage of Caps Lock. The combo maps the key to itself, and the answer must name
  // the function dpi_loop instead.
  const capsLock = 57;
  const restore = {
    type: 'combo',
    original: capsLock,
    index: 0,
    skey: capsLock,
    key: capsLock,
    key2: capsLock,
  } as const;
  expect(await fastForward(device.setFnKeyConfigSimple(restore, 0, 'win'))).toMatchObject({
    type: 'ConfigFunction',
    key: 'dpi_loop',
  });
});
