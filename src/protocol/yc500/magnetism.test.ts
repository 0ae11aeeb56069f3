/*
 * Checks the magnetic-switch settings of YC500 keyboards against a simulated board whose tables
 * can be inspected and altered directly. Settings are written key by key or as a list, then
 * compared with the raw bytes or read back through the device. Further tests make the board sleep,
 * lose power or drop replies, because a setting must not count as written before the keyboard has
 * it. The calibration tests let the polling loop run by advancing fake time in small steps.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { MagnetismMode } from '#keys/magnetism';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { yc500Slot } from '#simulator/devices/yc500/board';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { CommonKbYc500 } from './commonKbYc500';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const keyboard = () => connectKeyboard(CommonKbYc500, deviceKinds.yc500Keyboard(), { magnetism: true });

/**
 * HID usage codes, unlike `SLOT_A`, which is a position in the board's tables.
 */
const [A, S, D, F] = [4, 22, 7, 9];
const SLOT_A = yc500Slot('KeyA');

/**
 * A plain key without any travels. Tests add just the fields they are about.
 */
const key = (original: number, fields: Partial<MagnetismMode>): MagnetismMode => ({
  original,
  index: 0,
  mode: 'normal',
  option: 'normal',
  fire: false,
  ...fields,
});

// Travels are stored in tenths of a millimetre less the shortest one: 1.2 mm gives 12 - 1 = 11,
// and a dynamic travel of 1 mm gives 10 - 2 = 8. Results below zero become 0. Dead zones count
// back from 39, so 0.3 mm gives 36. Hold times are stored in units of 10 ms.
it.each<[Partial<MagnetismMode>, op: number, byte: number]>([
  [{ travel: 1.2 }, 0, 11],
  [{ liftTravel: 0 }, 1, 0],
  [{ deadZoneTravel: 0.3 }, 6, 36],
  [{ dynamicTravel: 1 }, 4, 8],
  [{ dynamicTravel: 0.1 }, 4, 0],
  [{ mt_time: 200 }, 5, 20],
])('%o is sent to table %i as %i, by itself and in a whole list', async (fields, op, byte) => {
  const { device, board } = await keyboard();
  // 99 marks bytes that weren't touched.
  const table = board.switches!.table(op).fill(99);
  await fastForward(device.setMagnetismInfoSimple(key(A, fields), key(A, {})));
  // Writing a single key must leave the slots on both sides alone.
  expect([...table.subarray(SLOT_A - 1, SLOT_A + 2)]).toEqual([99, byte, 99]);
  table.fill(99);
  await fastForward(device.setMultiMagnetismInfo([key(A, fields)]));
  // A list replaces the whole table, so slot 127 loses its 99. Its dead-zone byte becomes 39,
  // which stands for no dead zone, and in the other tables it becomes 0.
  expect([table[SLOT_A], table[127]]).toEqual([byte, op === 6 ? 39 : 0]);
});

const travels = { travel: 1.2, liftTravel: 3.3, deadZoneTravel: 0.2 };
const dks = key(D, { option: 'dks', dynamicTravel: 0.7, triggerModes: [1, 2, 3, 4] });
/**
 * A and S name each other as partners, D has four trigger modes and F has a hold time, so each
 * kind of advanced key is covered.
 */
const modes = [
  key(A, {
    ...travels,
    option: 'snap',
    bindKeyOriginal: S,
    fire: true,
    firePressTravel: 0.3,
    fireLiftTravel: 0.4,
  }),
  key(S, { ...travels, option: 'snap', bindKeyOriginal: A }),
  dks,
  key(F, { option: 'mt', mt_time: 300 }),
];

it.each<[string, (device: CommonKbYc500) => Promise<unknown>]>([
  ['a whole list', (device) => device.setMultiMagnetismInfo(modes)],
  [
    'single keys',
    async (device) => {
      // The keys are written first, and the pair of A and S is then linked by its own call.
      for (const mode of modes) await device.setMagnetismInfoSimple(mode);
      await device.setSnapKeySimple(modes[0]!, modes[1]);
    },
  ],
])('travels and advanced keys written as %s outlast a loss of power', async (_name, write) => {
  const { device, board } = await keyboard();
  await fastForward(write(device));
  // Only settings that the keyboard has saved come back after this.
  board.powerCycle();
  const read = await fastForward(device.getMultiMagnetismInfo());
  expect(read).toHaveLength(86);
  // Arrays are compared by position and length, so exactly these four keys must be advanced, in
  // this order.
  expect(read.filter(({ option }) => option !== 'normal')).toMatchObject(modes);
});

it('travels are read right over Bluetooth, where answers take their time', async () => {
  const kind = deviceKinds.yc500Keyboard({ connect: 'bt' });
  const ports = kind.ports.map((port) => ({
    ...port,
    // Delivers each report 60 ms late, far beyond the wait of 10 that `getMultiMagnetismInfo`
    // passes. A reader that didn't wait for the right answer would take values from another page.
    onInput: (listener: Parameters<typeof port.onInput>[0]) =>
      port.onInput((...report) => void setTimeout(listener, 60, ...report)),
  }));
  const { device } = await connectKeyboard(CommonKbYc500, { ...kind, ports }, { magnetism: true });
  const read = await fastForward(device.getMultiMagnetismInfo());
  expect(read).toHaveLength(86);
  expect(read[0]).toMatchObject({ travel: 2, liftTravel: 2.8, deadZoneTravel: 0.3 });
});

it('travels that a keyboard has slept through over Bluetooth do not count as written', async () => {
  const kind = deviceKinds.yc500Keyboard({ connect: 'bt' });
  const { device, board } = await connectKeyboard(CommonKbYc500, kind, { magnetism: true });
  for (const write of [
    () => device.setMagnetismInfoSimple(key(A, { travel: 1.2 }), key(A, {})),
    () => device.setMultiMagnetismInfo([key(A, { travel: 1.2 })]),
  ]) {
    // The failed write of the first round may have left the device offline. The second must fail
    // because of the sleeping board, not because of that.
    device.isOnline = true;
    // The keyboard only reports that it's asleep when polled.
    board.asleep = true;
    expect(await fastForward(write())).toBe(false);
  }
});

it('an advanced key in a whole list does not become dead all the way down', async () => {
  const { device, board } = await keyboard();
  await fastForward(device.setMultiMagnetismInfo([key(A, { option: 'mt', mt_time: 300 })]));
  // The key has no dead zone of its own. A byte of 0 would mean (39 - 0) / 10 = 3.9 mm, which is
  // the whole travel.
  expect(board.switches?.table(6)[SLOT_A]).toBe(39);
});

it('advanced keys are written beside one in a mode that isn’t known here', async () => {
  const { device, board } = await keyboard();
  // Puts a mode that the decoder doesn't know straight into the mode table.
  board.switches!.table(7)[yc500Slot('Enter')] = 6;
  // This read is needed: the device learns here which key it has to write around.
  await fastForward(device.getMultiMagnetismInfo());
  await fastForward(device.setMultiMagnetismInfo(modes));
  const read = await fastForward(device.getMultiMagnetismInfo());
  expect(read.filter(({ option }) => option !== 'normal')).toMatchObject(modes);
});

it('sends only what the profile lacks, and saves with the last frame', async () => {
  const { device, board, commands } = await keyboard();
  /** Writes the list and returns the numbers of the sent tables, with "!" if a frame has the save mark. */
  const sent = async (list: MagnetismMode[]) => {
    // Empties the log so that only frames of this write are counted.
    board.log.length = 0;
    expect(await fastForward(device.setMultiMagnetismInfo(list))).toBe(true);
    // A table may take several frames, which the set merges. The frame with the save mark makes an
    // entry of its own, so "0 0!" means table 0 in several frames, with the mark only on some.
    return [...new Set(commands().map(([, op = 0, , , save]) => `${op}${save ? '!' : ''}`))].join(' ');
  };
  // The mode table comes first, then the travels, the hold times (5), the partners (9) and the
  // trigger modes (8).
  const all = '7 0 1 2 3 6 4 5 9 8!';
  expect(await sent(modes)).toBe(all);
  expect(await sent(modes)).toBe('');
  // Only the trigger modes of D differ, so one table is enough.
  expect(await sent(modes.with(2, { ...dks, triggerModes: [4, 3, 2, 1] }))).toBe('8!');
  await sent(modes);
  // Changes one travel of A behind the list's back. The next list has to notice that table 0 no
  // longer matches.
  await fastForward(device.setMagnetismInfoSimple(key(A, { travel: 2 }), key(A, {})));
  expect(await sent(modes)).toBe('0 0!');
  await fastForward(device.setCurrentProfile(1));
  // The record of profile 0 says nothing about profile 1.
  expect(await sent(modes)).toBe(all);
  await fastForward(device.reset(false));
  expect(await sent(modes)).toBe(all);
});

it('tells of a refused pair and of tables that stayed lost', async () => {
  const { device, board } = await keyboard();
  board.failSends = 1;
  expect(await fastForward(device.setSnapKeySimple(modes[0]!, modes[1]))).toBe(false);
  // Enough losses in a row that repeated requests don't recover the table.
  board.dropReplies = 3;
  expect((await fastForward(device.getMultiMagnetismInfo())).incomplete).toBe(true);
});

describe('calibration', () => {
  async function calibrating() {
    const found = await keyboard();
    const readings = vi.fn();
    const [port] = await found.webHid.getDevices();
    // Keeps the original method, bound to its port, because the property is replaced below.
    const send = port!.sendFeatureReport.bind(port);
    // Like real keyboards, take some time for each reply. Until then, reads return the previous one.
    port!.sendFeatureReport = async (...report) => void setTimeout(() => send(...report), 8);
    await fastForward(found.device.setJiaoZhunKaiGuan(true, readings));
    return { ...found, readings };
  }

  it('tells how far each key has got, and never takes a lost page for a pressed key', async () => {
    const { device, board, readings } = await calibrating();
    const shares = () => readings.mock.calls.map(([keys]) => keys[SLOT_A].行程值);
    board.switches!.press(SLOT_A, 1.6);
    // Drops pages while the key is held, so that complete and incomplete readings mix.
    board.dropReplies = 3;
    await vi.advanceTimersByTimeAsync(200);
    // Zeros are left out, since they are readings from before the press. A lost page taken as
    // zeros would add a share other than 0.5.
    expect(new Set(shares().filter(Boolean))).toEqual(new Set([0.5]));
    board.switches!.press(SLOT_A, 4);
    await vi.advanceTimersByTimeAsync(200);
    // Half the swing gave 0.5, and the full travel has to end at 1.
    expect(shares().at(-1)).toBe(1);
    expect(await fastForward(device.setJiaoZhunKaiGuan(false))).toBe(true);
  });

  it.each(['falls silent', 'is released'])('ends when the keyboard %s', async (event) => {
    const { device, board } = await calibrating();
    const asked = vi.spyOn(device, 'commonMsg');
    if (event === 'is released') device.destory();
    else board.dropReplies = Number.POSITIVE_INFINITY;
    await vi.advanceTimersByTimeAsync(200);
    // Forgets the requests made while the loop was still noticing the end. From here on there must
    // be none.
    asked.mockClear();
    await vi.advanceTimersByTimeAsync(100);
    expect(asked).not.toHaveBeenCalled();
  });
});
