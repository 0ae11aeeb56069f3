import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { connectKeyboard, fastForward, openDevice } from '#tests/support/deviceClass';
import { CommonKbYcLegacy } from '../legacy/commonKbYcLegacy';
import { CommonDongle } from '../receiver/commonDongle';
import { CommonKbVd5088 } from '../vd5088/commonKbVd5088';
import { readTime } from './clock';
import { announcement, pixelPages } from './codec';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2025, 2, 7, 9, 5, 2) }));
afterEach(() => void vi.useRealTimers());

const frameOf = (length: number) => ({
  currentFrame: 2,
  frameNum: 3,
  frameDelay: 1000,
  data: new Uint8Array(length).fill(9),
  left: 300,
  top: 20,
  right: 320,
  bottom: 256,
});

it('splits lengths, sides and page numbers that need more than one byte', () => {
  const frame = frameOf(70_000);
  expect(announcement('24', frame, 7).slice(0, 19)).toEqual([
    ...[169, 2, 3, 255, 0x70, 0x11, 0, 0],
    ...[0x2c, 20, 0x40, 0, 1, 0, 1, 1],
    ...[1, 0, 7],
  ]);
  expect(pixelPages('16', frame).at(-1)?.slice(0, 7)).toEqual([37, 2, 3, 255, 0xe1, 0x04, 56]);
});

it('takes the system’s time only when it is sound', () => {
  expect(readTime('2026,12,31,23,59,00\r\n')).toEqual([2026, 12, 31, 23, 59, 0]);
  const unsound = [
    undefined,
    'Access denied',
    '2568,03,07,09,05,02',
    '2025,13,07,09,05,02',
    '2025,03,07,09,05,',
  ];
  for (const text of unsound) expect(readTime(text), text).toEqual([2025, 3, 7, 9, 5, 2]);
});

describe('a keyboard', () => {
  const keyboard = () => connectKeyboard(CommonKbVd5088, deviceKinds.keyboard());

  it('sends pages with their progress, and stops at one that is refused', async () => {
    const { device, board } = await keyboard();
    const progress: number[] = [];
    const send = () =>
      fastForward(device.setTFTLCDDataRGBImg('24', frameOf(100), (part) => progress.push(part)));
    expect(await send()).toBe(true);
    expect(board.log.map(({ bytes }) => [bytes[0], bytes[6], bytes[51], bytes[52]])).toEqual([
      [41, 56, 9, 9],
      [41, 44, 9, 0],
    ]);
    board.failSends = 1;
    expect([await send(), progress]).toEqual([false, [0, 0.5, 1, 0]]);
  });

  it('sets clock and readings', async () => {
    const { device, board } = await keyboard();
    const gibibyte = 2 ** 30;
    await fastForward(device.setOLEDClock());
    const info = {
      diskSpceAvailable: 2n ** 39n,
      diskSpaceTotal: 1000 * gibibyte,
      memUsed: 1.4 * gibibyte,
      memTotal: 15.5 * gibibyte,
      cpuUsage: 23,
      cpuTemperater: 54.9,
      netWorkTotalUp: 3 * gibibyte,
      netWorkTotalDown: 4 * gibibyte,
    };
    await fastForward(device.setOLEDSysInfo(info));
    expect(board.screen.clock).toEqual([2025, 3, 7, 9, 5, 2]);
    expect(board.screen.readings).toEqual([0, 2, 232, 3, 1, 0, 16, 0, 23, 54, 3, 0, 4, 0]);
  });

  it('takes only the exact acknowledgement of an erase', async () => {
    const { device, board } = await keyboard();
    board.serve({}, { 172: () => Uint8Array.of(172, 0xaa, 0xaa, 0x55, 0x54) });
    expect(await fastForward(device.setFlashChipErase())).toBe(false);
  });

  it('of the legacy family has no screen to ask', async () => {
    const { device, board } = await connectKeyboard(CommonKbYcLegacy, deviceKinds.legacyKeyboard());
    const answers = [device.getTFTLCDDataRGBImg('16', frameOf(2)), device.setOLEDClock()];
    expect([await fastForward(Promise.all(answers)), board.log]).toEqual([[false, false], []]);
  });
});

it.each([
  ['keyboard', CommonKbVd5088, 11],
  ['receiver', CommonDongle, 10],
] as const)('a %s is given up after its last announcement', async (kind, Device, tries) => {
  const { device, simulator } = await openDevice<CommonKbVd5088 | CommonDongle>(Device, deviceKinds[kind](), {
    connect: 'usb',
  });
  const announce = (busy: number) => {
    simulator.controls.hinderScreen(kind, busy);
    return fastForward(device.getTFTLCDDataRGBImg('16', frameOf(2)));
  };
  expect([await announce(tries - 1), await announce(tries)]).toEqual([true, false]);
});
