import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { DeviceRecord } from '#devices/types';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { CommonKbVd5088 } from './commonKbVd5088';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const keyboard = (about?: Partial<DeviceRecord>) =>
  connectKeyboard(CommonKbVd5088, deviceKinds.magneticKeyboard(), about);

const options = { system: 'ios', fnIndex: 1, 防误触开关: true, RTStab: 75, WASDSwap: false } as const;
const times = { time_bt: 300, time_24: 2, deepTime_bt: 70000, deepTime_24: 1680 };

describe('settings', () => {
  it.each<[string, (device: CommonKbVd5088) => Promise<unknown>, unknown, number[][]]>([
    ['profile', (device) => device.setCurrentProfile(2), true, [[4, 2]]],
    ['debounce', (device) => device.setDeBounce(5), true, [[6, 5]]],
    ['report rate', (device) => device.setReportRate(125), true, [[3, 0, 6]]],
    ['report rate that no keyboard has', (device) => device.setReportRate(300), false, []],
    ['options', (device) => device.setKBOption(options), true, [[9, 2, 1, 1, 3]]],
    ['system detection', (device) => device.setAutoOsen(true), true, [[23, 1]]],
    [
      'sleep times, kept within two bytes',
      (device) => device.setSleepTime(times),
      true,
      [[17, 0, 0, 0, 0, 0, 0, 0, 44, 1, 2, 0, 255, 255, 144, 6]],
    ],
    ['edition of another company', (device) => device.setSku(3), false, []],
    ['reset', (device) => device.reset(), true, [[1]]],
    ['reset that the keyboard made itself', (device) => device.reset(false), true, []],
  ])('writes the %s', async (_, write, answer, frames) => {
    const { device, commands, board } = await keyboard();
    expect(await fastForward(write(device))).toBe(answer);
    expect(commands()).toEqual(frames);
    expect(board.wrongChecks).toBe(0);
  });

  it.each<[string, number, (device: CommonKbVd5088) => Promise<unknown>]>([
    ['a setting', 100, (device) => device.setDeBounce(5)],
    ['a reset', 2000, (device) => device.reset()],
    ['the start of an animation', 300, (device) => device.setUserGifStart()],
    ['a list of switch settings', 600, (device) => device.setMultiMagnetismInfo([])],
    ['an edition', 0, (device) => device.setSku(1)],
  ])('give the keyboard time after %s: %i ms', async (_, pause, write) => {
    const { device, board } = await keyboard({ company: 'QUORREL' });
    await fastForward(write(device));
    const sentAt = board.log.at(-1)!.at;
    expect(Date.now() - sentAt).toBeGreaterThanOrEqual(pause);
    expect(Date.now() - sentAt).toBeLessThan(pause + 10);
  });

  it('come back as written', async () => {
    const { device } = await keyboard({ company: 'QUORREL' });
    const writes = [
      device.setReportRate(8000),
      device.setKBOption(options),
      device.setSleepTime(times),
      device.setSku(4),
    ];
    expect(await fastForward(Promise.all(writes))).toEqual([true, true, true, true]);
    expect(await fastForward(device.getReportRate())).toBe(8000);
    expect(await fastForward(device.getKBOption())).toEqual(options);
    expect(await fastForward(device.getSleepTime())).toEqual({ ...times, deepTime_bt: 65535 });
    expect(await fastForward(device.getSku())).toBe(4);
  });
});

describe('replies', () => {
  const reply = (...bytes: number[]) => Uint8Array.from([...bytes, ...Array<number>(16).fill(0)]);
  const answered = async <T>(read: (device: CommonKbVd5088) => Promise<T>, bytes?: number[]) => {
    const { device } = await keyboard();
    vi.spyOn(device, 'commonMsg').mockResolvedValue(bytes && reply(...bytes));
    return fastForward(read(device));
  };

  it.each<[string, (device: CommonKbVd5088) => Promise<unknown>, number[] | undefined, unknown]>([
    ['a version', (device) => device.getUSBVersion(), [143, 0, 0, 0, 0, 0, 0, 5, 3], 0x0305],
    ['a version of 0', (device) => device.getRFVersion(), [128, 0, 0], undefined],
    ['the reply to another command', (device) => device.getMledVersion(), [173, 1, 2], undefined],
    [
      'a screen without a controller',
      (device) => device.getOledVersion(),
      [173, 0, 0, 5, 1],
      { oledVersion: undefined, flashVersion: 0x0105 },
    ],
    ['an unknown report rate', (device) => device.getReportRate(), [131, 0, 7], undefined],
    [
      'a stabilisation out of range',
      (device) => device.getKBOption(),
      [137, 9, 1, 2, 6, 1],
      { system: 'win', fnIndex: 1, 防误触开关: true, RTStab: 0, WASDSwap: true },
    ],
    ['no sleep times', (device) => device.getSleepTime(), undefined, undefined],
    ['no system detection', (device) => device.getAutoOsen(), undefined, undefined],
    ['no power-save flag', (device) => device.getKbPowerSaveMode(), undefined, undefined],
  ])('read %s', async (_, read, bytes, answer) => expect(await answered(read, bytes)).toEqual(answer));
});

it('takes light synchronisation over the cable only, without asking elsewhere', async () => {
  const wired = await keyboard();
  expect(await fastForward(wired.device.supportsLightSync())).toBe(true);
  const wireless = await connectKeyboard(CommonKbVd5088, deviceKinds.bluetoothKeyboard());
  expect(await fastForward(wireless.device.supportsLightSync())).toBe(false);
  expect(wireless.commands()).toEqual([]);
});

it.each([
  [{}, 10, false],
  [{ usb: 0x02ff }, 10, false],
  [{ usb: 0x0300 }, 100, false],
  [{ usb: 0x0500, rf: 0x04ff }, 100, true],
  [{ usb: 0x0200, rf: 0x0500 }, 200, true],
])('versions %o mean %i units per millimetre', async (version, units, hasTopDeadZone) => {
  const { device } = await keyboard({ version });
  expect(device.get磁轴行程步进倍数()).toBe(units);
  expect(device.get支持顶部死区()).toBe(hasTopDeadZone);
});
