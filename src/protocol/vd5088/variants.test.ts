/*
 * Checks what sets the keyboard variants apart: how they read reply bytes, the option byte of the
 * light and travels in finer steps. The first table feeds a fixed reply through a mocked
 * commonMsg, while the other tests talk to a simulated keyboard, so that they can look at the
 * commands sent, the stored tables and what is left after a power cycle. Device calls run under
 * fake timers, and fastForward carries them to their end.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { PrecisionEnum } from '#devices/deviceConstants';
import type { DeviceRecord } from '#devices/types';
import type { MagnetismMode } from '#keys/magnetism';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import type { CommonKbVd5088 } from './commonKbVd5088';
import { Vd5088PrecisionKb } from './precisionKb';
import {
  CommonKbPan1086,
  CommonKbVd6602,
  CommonKbVd6609,
  CommonKbYc3123,
  SharedPan1086Profile,
  Vd5088CafeResetKb,
  Vd5088Kb104Template,
} from './variants';

// Device calls can pause between commands, as a list write does between its parts; on the real
// clock the tests would have to wait that out.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

type Answer = [
  Device: new (device: DeviceRecord) => CommonKbVd5088,
  read: (device: CommonKbVd5088) => Promise<unknown>,
  reply: number[],
  answer: unknown,
];

const versionReply = [143, 0, 0, 0, 0, 0, 0, 0, 5, 1, 1];

// The two getRFVersion rows differ in the first byte alone: after 197, the bytes 1 and 2 give 1 +
// 256 * 2 = 0x0201, while after 128 the answer is undefined.
it.each<Answer>([
  [Vd5088CafeResetKb, (device) => device.getWangBaReset(), versionReply, 1],
  [CommonKbYc3123, (device) => device.getDeviceIsBoot(), versionReply, true],
  [CommonKbPan1086, (device) => device.getDeviceIsBoot(), [143], false],
  [CommonKbPan1086, (device) => device.getRFVersion(), [197, 1, 2], 0x0201],
  [CommonKbPan1086, (device) => device.getRFVersion(), [128, 1, 2], undefined],
  [CommonKbVd6609, (device) => device.getKbPowerSaveMode(), [133, 1, 0, 0], false],
  [CommonKbVd6602, (device) => device.supportsLightSync(), [143], true],
])('%o answers %o from its own bytes', async (Device, read, reply, answer) => {
  const { device } = await connectKeyboard(Device, deviceKinds.magneticKeyboard());
  // The zeros give a short reply such as [143] more bytes to read, so it stands for one whose
  // other bytes are 0.
  vi.spyOn(device, 'commonMsg').mockResolvedValue(Uint8Array.from([...reply, ...Array<number>(8).fill(0)]));
  expect(await fastForward(read(device))).toBe(answer);
});

it('switches the power-save mode of a VD6609', async () => {
  const { device, commands } = await connectKeyboard(
    CommonKbVd6609,
    deviceKinds.keyboard({ family: 'vd6609' }),
  );
  expect(await fastForward(device.setKbPowerSaveMode(true))).toBe(true);
  expect(commands()).toEqual([[5, 0, 0, 1]]);
  expect(await fastForward(device.getKbPowerSaveMode())).toBe(true);
});

// Option byte 0x07 means dazzle on the first model but not on the last one, so a shared reading
// would fail one of the two rows.
it.each([
  [Vd5088Kb104Template, 0x07, { dazzle: true, rgb: 1 }],
  [Vd5088Kb104Template, 0x08, { dazzle: false, rgb: 1 }],
  [SharedPan1086Profile, 0x03, { dazzle: false, rgb: 0x00ffee }],
  [SharedPan1086Profile, 0x07, { dazzle: false, rgb: 1 }],
])('%o reads option byte %i in its own way', async (Device, option, light) => {
  const { device, board } = await connectKeyboard(Device, deviceKinds.magneticKeyboard());
  board.settings.light = [2, 0, 4, option, 0, 0, 1];
  expect(await fastForward(device.getLightSetting())).toMatchObject(light);
});

describe('precise travel', () => {
  const key = (more: Partial<MagnetismMode> = {}): MagnetismMode => ({
    original: 0x4f,
    index: 0,
    mode: 'normal',
    option: 'normal',
    fire: false,
    firePressTravel: 0,
    fireLiftTravel: 0,
    travel: 1,
    liftTravel: 3.5,
    deadZoneTravel: 0.2,
    topDeadZoneTravel: 0.3,
    ...more,
  });

  const precise = async (precision: 1 | 2 | 3) =>
    connectKeyboard(Vd5088PrecisionKb, deviceKinds.magneticKeyboard({ precision }), {
      version: { usb: 0x0500 },
    });

  it.each([
    ['0.01mm', PrecisionEnum.Precision001, 100, 30],
    ['0.005mm', PrecisionEnum.Precision0005, 200, 60],
    ['0.001mm', PrecisionEnum.Precision0001, 1000, 300],
  ] as const)('in steps of %s is right from the first write on', async (name, code, units, topDeadZone) => {
    const { device, board, controls, open } = await precise(code);
    const slot = device.findIndexInDefaultMatrix(0x4f)!;
    expect(await fastForward(device.setMultiMagnetismInfo([key()]))).toBe(true);
    // Joins the slot's two bytes, low byte first: 44 and 1 give 44 + 256 = 300.
    const word = (table: number) => {
      const bytes = board.switches!.table(table);
      return bytes[2 * slot]! + 256 * bytes[2 * slot + 1]!;
    };
    expect([word(0), word(251)]).toEqual([units, topDeadZone]);
    // Reading after a power cycle shows that the keyboard has kept the values, not just received
    // them.
    controls.powerCycle(board.name);
    const again = await open();
    expect(await fastForward(again.getMultiMagnetismInfo())).toContainEqual(key());
    expect(again.magneticSwitchPrecision).toBe(name);
    expect(await fastForward(again.getPrecisionEnum())).toBe(code);

    // The two keys differ in the top dead zone alone, so going from 0.3 to 0.6 mm must double the
    // stored word.
    expect(await fastForward(again.setMagnetismInfoSimple(key({ topDeadZoneTravel: 0.6 }), key()))).toBe(
      true,
    );
    expect(word(251)).toBe(2 * topDeadZone);
  });

  it('sends hold times with the list, and saves with the last frame', async () => {
    const { device, controls, board, open } = await precise(1);
    const held: MagnetismMode = { ...key(), option: 'mt', mt_time: 200 };
    expect(await fastForward(device.setMultiMagnetismInfo([held]))).toBe(true);
    controls.powerCycle(board.name);
    expect(await fastForward((await open()).getMultiMagnetismInfo())).toContainEqual(
      expect.objectContaining({ option: 'mt', mt_time: 200 }),
    );
  });

  it('is neither written nor read before the keyboard has told its step', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { device, board, commands } = await precise(3);
    // A call tries up to three times to get the feature list, so the first two calls can use up
    // six lost replies, and the last one gets through.
    board.dropReplies = 6;
    expect(await fastForward(device.setMagnetismInfoSimple(key()))).toBe(false);
    expect((await fastForward(device.getMultiMagnetismInfo())).incomplete).toBe(true);
    expect(commands().some(([command]) => command === 101)).toBe(false);
    expect(await fastForward(device.setMagnetismInfoSimple(key()))).toBe(true);
  });

  it('stays at 0.01 mm when the keyboard names no step', async () => {
    const { device } = await connectKeyboard(Vd5088PrecisionKb, deviceKinds.magneticKeyboard());
    // Without a precision in the reply, the code stays undefined and the getter keeps to the
    // initial 0.01 mm, which is 100 units per millimetre.
    expect(await fastForward(device.getPrecisionEnum())).toBeUndefined();
    expect(device.get磁轴行程步进倍数()).toBe(100);
  });
});
