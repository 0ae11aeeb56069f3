/*
 * Runs the key assignment methods against a simulated keyboard with six keys, and compares the
 * exact frames sent, the bytes stored and the configurations read back. Each test connects its own
 * keyboard and moves fake time forward until the device's promise settles. The expected frames
 * leave out trailing zeros, so a missing byte at the end means 0. Faults are injected through
 * counters on the board that make the next sends fail or the next replies disappear.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { bytesToU32BE, cellAt, MouseKey } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import type { KeyboardOptions } from '#simulator/devices/keyboard';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { keyMatrix } from '../common/keyMatrix';
import { CommonKbVd5088 } from './commonKbVd5088';

// The device code pauses between commands; with fake timers, fastForward skips those pauses.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Keys in slot order: Escape, two spaces, volume up, a light key, play. */
const small = keyMatrix('29 2C 2C 03.00.E9.00 0D.01.00.00 03.00.CD.00');
/**
 * Differs from the base layer in slots 0 and 1, so a test can tell which factory layer a restored
 * key came from.
 */
const fnMac = keyMatrix('3A 3B');

/**
 * Six slots keep the expected bytes short enough to check by hand.
 */
class SmallKeyboard extends CommonKbVd5088 {
  override defaultMatrix = small;
  override defaultFnMacMatrix = fnMac;
}

/**
 * The class and the simulator get the same matrix, because both must agree on which slot a key
 * has. Options come last and can replace it.
 */
const keyboard = (options: KeyboardOptions = {}) =>
  connectKeyboard(SmallKeyboard, deviceKinds.magneticKeyboard({ matrix: small, ...options }));

/**
 * Here original names the factory action of the physical key, index picks among keys that share
 * it, and usage is what the key shall send.
 */
const key = (original: number, usage: number, index = 0): KeyConfig => ({
  type: 'combo',
  original,
  index,
  skey: 0,
  key: usage,
  key2: 0,
});

/**
 * Has a delay below 128 and one above, because the two are packed differently.
 */
const macro: KeyConfig = {
  type: 'ConfigMacro',
  original: 0x29,
  index: 0,
  macroType: 'on_off',
  macroIndex: 7,
  repeatCount: 2,
  macro: [
    { type: 'keyboard', action: 'down', value: 4 },
    { type: 'delay', value: 50 },
    { type: 'keyboard', action: 'up', value: 4 },
    { type: 'delay', value: 300 },
  ],
};

/**
 * The four action bytes as one big-endian number, 0x0300E900, which is how a configuration names a
 * key that is not a plain one.
 */
const volumeUp = bytesToU32BE([3, 0, 233, 0]);

// The index counts keys with the same action, not slots: 0x2C sits in slots 1 and 2, so index 1
// gives slot 2 and index 2 finds nothing.
it.each([
  ['a second key with the same action', 0x2c, 1, 2],
  ['a third that is not there', 0x2c, 2, undefined],
  ['a key by its packed action', volumeUp, 0, 3],
  ['a key by the number of a mouse function', MouseKey.LEDMODELOOP, 0, 4],
  ['play by the second code that the key table has for it', bytesToU32BE([3, 1, 205, 0]), 0, 5],
])('finds %s', async (_, code, index, slot) => {
  const { device } = await keyboard();
  expect(device.findIndexInDefaultMatrix(code, index)).toBe(slot);
});

describe('base layer', () => {
  it('keeps remapped keys and macros over a loss of power', async () => {
    const { device, board, controls, open, commands } = await keyboard();
    const second = key(0x2c, 5, 1);
    // This write carries save mark 0 and the next one 1. Both keys outlast the loss of power, so
    // the later mark covers the earlier write as well.
    expect(await fastForward(device.setKeyConfigSimple(second, 1, 0, false))).toBe(true);
    expect(await fastForward(device.setKeyConfigSimple(macro, 1))).toBe(true);
    // In the macro frame, 2, 0 is the repeat count. The press of key 4 holds its delay in the same
    // byte, 128 + 50 = 178. The release has 0 there and its delay of 300 in two more bytes, 44 + 1
    // × 256.
    expect(commands()).toEqual([
      [10, 1, 2, 0, 0, 0, 0, 0, 0, 0, 5],
      [10, 1, 0, 0, 0, 1, 0, 0, 9, 1, 7],
      [11, 7, 0, 56, 1, 0, 0, 0, 2, 0, 4, 178, 4, 0, 44, 1],
    ]);
    controls.powerCycle(board.name);
    const again = await open();
    // Keys come back in slot order, and only those that differ from the factory layer, so profile
    // 0 is empty.
    expect(await fastForward(again.getKeyConfig(1, 0))).toEqual([macro, second]);
    expect(await fastForward(again.getKeyConfig(0, 0))).toEqual([]);
  });

  it('is written whole, macros first, with every other key at its factory action', async () => {
    const { device, board, commands } = await keyboard();
    const lightKey: KeyConfig = { ...key(MouseKey.LEDMODELOOP, 9) };
    // These single writes leave traces in slots 1 and 4, which the whole layer has to overwrite.
    await fastForward(device.setKeyConfigSimple(key(0x2c, 5), 0));
    await fastForward(device.setKeyConfigSimple(lightKey, 0));
    board.log.length = 0;
    // 0x99 has no slot on this board. A whole layer passes over such a key, whereas a single write
    // of it would be refused.
    const configs = [macro, key(0x2c, 6, 1), key(volumeUp, 7), lightKey, key(0x99, 8)];
    expect(await fastForward(device.setKeyConfig(configs, 0, 0))).toBe(true);
    // Four bytes per slot: slot 0 runs macro 7, slot 1 is back at 0x2C, and slots 2 and 3 have
    // their new keys 6 and 7.
    expect([...board.layer(0)].slice(0, 24)).toEqual([
      ...[9, 1, 7, 0, 0, 0, 0x2c, 0, 0, 0, 6, 0, 0, 0, 7, 0],
      ...[13, 1, 0, 0, 3, 0, 205, 0],
    ]);
    const sent = commands();
    // One macro page, then ten key pages: 128 slots of 4 bytes are 512 bytes, that is nine pages
    // of 56 and a last one of 8.
    expect(sent.map(([command]) => command)).toEqual([11, ...Array<number>(10).fill(10)]);
    expect(sent.at(1)?.slice(0, 8)).toEqual([10, 0, 255, 0, 56, 0, 0, 0]);
    expect(sent.at(-1)).toEqual([10, 0, 255, 9, 8, 1]);
  });

  it('refuses keys it lacks and macros it cannot hold, and sends nothing', async () => {
    const { device, commands } = await keyboard();
    // 200 presses and releases, 400 events in all, are more than a macro can hold.
    const long = { ...macro, macro: Array.from({ length: 200 }, () => macro.macro.slice(0, 2)).flat() };
    const { macroIndex: _, ...homeless } = macro;
    expect(await fastForward(device.setKeyConfigSimple(key(0x2c, 5, 2), 0))).toBe(false);
    await expect(fastForward(device.setKeyConfigSimple(long, 0))).rejects.toThrow();
    // The first macro of this list would fit, yet it isn't sent either: all macros are checked
    // before the first frame goes out.
    await expect(fastForward(device.setKeyConfig([macro, long], 0, 0))).rejects.toThrow();
    await expect(fastForward(device.setKeyConfig([homeless], 0, 0))).rejects.toThrow('写入宏失败');
    expect(commands()).toEqual([]);
  });

  it('stops at the first page that does not go out', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { device, board, commands } = await keyboard();
    // Makes just the next send fail. The list is empty, so that is the first key page, and none of
    // the other nine follows.
    board.failSends = 1;
    expect(await fastForward(device.setKeyConfig([], 0, 0))).toBe(false);
    expect(commands()).toHaveLength(1);
    // This time, the page that fails is the macro's, which is sent first.
    board.failSends = 1;
    expect(await fastForward(device.setKeyConfig([macro], 0, 0))).toBe(false);
  });
});

describe('Fn layer', () => {
  it('takes single keys, and gives back the action of a restored one', async () => {
    const { device, board, commands } = await keyboard();
    expect(await fastForward(device.setFnKeyConfigSimple(key(0x2c, 5, 1), 1, 'ios'))).toEqual(
      key(0x2c, 5, 1),
    );
    // A key set to its own factory code asks for a restore. On the Mac Fn layer, slot 0 then gets
    // 0x3A, and the returned configuration tells the caller so.
    const restore: KeyConfig = { type: 'combo', original: 0x29, index: 0, skey: 0x29, key: 0x29, key2: 0x29 };
    expect(await fastForward(device.setFnKeyConfigSimple(restore, 0, 'mac'))).toEqual(key(0x29, 0x3a));
    // After the command come system, layer and slot: iOS is 2 and Mac is 1.
    expect(commands()).toEqual([
      [16, 2, 1, 2, 0, 0, 0, 0, 0, 0, 5],
      [16, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0x3a],
    ]);
    expect(cellAt([...board.fnLayer(2, 1)], 2)).toEqual([0, 0, 5, 0]);
  });

  it('differs from the base layer, also when written whole', async () => {
    const { device, commands } = await keyboard();
    expect(await fastForward(device.setFnKeyConfig([key(0x29, 5)], 0, 'android'))).toBe(true);
    // Unlike on the base layer, the last page announces length 0, followed by the mark for the
    // last page.
    expect(commands().at(-1)).toEqual([16, 3, 0, 255, 9, 0, 1]);
    expect(await fastForward(device.getFnKeyConfig(0, 'android'))).toEqual([key(0x29, 5)]);
  });
});

describe('lost replies', () => {
  it('are asked for again', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { device, board } = await keyboard();
    await fastForward(device.setKeyConfigSimple(macro, 0));
    // Two lost replies are still made up for by asking again; the tests below show that a third
    // one gives the page up.
    board.dropReplies = 2;
    const configs = await fastForward(device.getKeyConfig(0, 0));
    expect(configs).toEqual([macro]);
    expect(configs.incomplete).toBeUndefined();
  });

  // All six keys take 24 bytes and so share the first page, which is why one lost page leaves each
  // of them open. The macro read afterwards shows the difference: it works again after three
  // losses, but not while the keyboard stays silent.
  it.each([
    ['a silent keyboard', 100, undefined],
    ['one lost page', 3, { macroEvents: [], repeatCount: 0 }],
  ])('mark what %s leaves open', async (_, lost, macroAfterwards) => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { device, board } = await keyboard();
    board.dropReplies = lost;
    const configs = await fastForward(device.getKeyConfig(0, 0));
    expect(configs.filter(({ type }) => type === 'forbidden')).toHaveLength(6);
    expect(configs.incomplete).toBe(true);
    expect(await fastForward(device.getMacro(0))).toEqual(macroAfterwards);
  });
});

it('reads a layer over Bluetooth', async () => {
  const { device } = await connectKeyboard(SmallKeyboard, deviceKinds.bluetoothKeyboard({ matrix: small }));
  expect(await fastForward(device.setKeyConfigSimple(key(0x2c, 5, 1), 0))).toBe(true);
  expect(await fastForward(device.getKeyConfig(0, 0))).toEqual([key(0x2c, 5, 1)]);
});
