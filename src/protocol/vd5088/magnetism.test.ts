/*
 * Tests travels, key modes, pairs and calibration of magnetic switches against a simulated
 * keyboard. Settings are spread over numbered tables, and a frame names its table, a slot and
 * whether to save. Much of the file is about what the device remembers: after a write or a read it
 * sends just the tables that changed, and it has to forget this after a reset, a change of profile
 * or a refused page. Most checks therefore compare which tables were sent, and then read the
 * settings back.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { MagnetismMode } from '#keys/magnetism';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import type { KeyboardOptions } from '#simulator/devices/keyboard';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { keyMatrix } from '../common/keyMatrix';
import { CommonKbVd5088 } from './commonKbVd5088';

// Writes pause between frames and calibration polls on a timer, so the tests control the clock.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// Slots of the keys used here: Escape 0, Digit1 6, KeyQ 7, KeyA 8.
const [ESCAPE, DIGIT1, KEY_Q, KEY_A] = [0x29, 0x1e, 0x14, 0x04];

/**
 * The same USB version goes to the simulator and to the device record, since the travel units
 * depend on it and both sides must count alike.
 */
const keyboard = (options: KeyboardOptions = {}, isSwitchReplaceable = true, usb = 0x0400) =>
  connectKeyboard(CommonKbVd5088, deviceKinds.magneticKeyboard({ versions: { usb }, ...options }), {
    version: { usb },
    other: { isSwitchReplaceable },
  });

/**
 * Has all four basic travels. The values differ from each other, so a mix-up of tables would show.
 */
const plain = (original: number, more: Partial<MagnetismMode> = {}): MagnetismMode => ({
  original,
  index: 0,
  mode: 'normal',
  option: 'normal',
  fire: false,
  firePressTravel: 0,
  fireLiftTravel: 0,
  travel: 1.15,
  liftTravel: 0.9,
  deadZoneTravel: 0.2,
  topDeadZoneTravel: 0.1,
  轴体: '磁玉',
  ...more,
});

/**
 * Leaves the four basic travels out, as a read does for keys in these modes.
 */
const advanced = (original: number, more: Partial<MagnetismMode>): MagnetismMode => ({
  original,
  index: 0,
  mode: 'normal',
  option: 'normal',
  fire: true,
  firePressTravel: 0.3,
  fireLiftTravel: 0.4,
  轴体: '高特',
  ...more,
});

/**
 * One key for each kind of option, so that a full write touches the tables of all of them.
 */
const modes = [
  plain(ESCAPE, { fire: true, firePressTravel: 0.3, fireLiftTravel: 0.4 }),
  advanced(DIGIT1, { option: 'dks', dynamicTravel: 0.5, triggerModes: [1, 2, 3, 228] }),
  advanced(KEY_Q, { option: 'mt', mt_time: 200 }),
  plain(KEY_A, { option: 'snap', bindKeyOriginal: ESCAPE, bindKeyIndex: 0 }),
];

/** Returns the numbers of the written tables, with "!" if a frame has the save mark. */
const outline = (commands: number[][]) => [
  ...new Set(commands.map(([, op, , , save]) => (save ? `${op}!` : `${op}`))),
];

describe('a whole list', () => {
  // The list is read through a newly opened device, which has no memory of the write, so the
  // values must come from the keyboard.
  it('comes back as written, also after a loss of power', async () => {
    const { device, controls, board, open } = await keyboard();
    expect(await fastForward(device.setMultiMagnetismInfo(modes))).toBe(true);
    controls.powerCycle(board.name);
    const read = await fastForward((await open()).getMultiMagnetismInfo());
    // Entries with original 0 belong to slots without a key. The first real one is Escape in slot
    // 0.
    expect(read.filter(({ original }) => original !== 0).slice(0, 1)).toEqual([modes[0]]);
    for (const mode of modes) expect(read).toContainEqual(mode);
    expect(read.incomplete).toBeUndefined();
  });

  // Covers the device's memory of what it wrote, and the rule that the last frame of a write
  // carries the save mark.
  it('costs only what changed, and its last frame saves', async () => {
    const { device, board, commands } = await keyboard();
    const write = async (list: MagnetismMode[]) => {
      // Clearing the log limits the outline to the frames of this one write.
      board.log.length = 0;
      expect(await fastForward(device.setMultiMagnetismInfo(list))).toBe(true);
      return outline(commands());
    };
    // The modes in table 7 go first. Table 9 shows up twice because its last frame has the save
    // mark; table 252, with the switch types, comes after that and is saved by itself.
    expect(await write(modes)).toEqual([
      '7',
      '0',
      '1',
      '2',
      '3',
      '6',
      '4',
      '5',
      '9',
      '251',
      '8',
      '9!',
      '252',
      '252!',
    ]);
    // The same list again costs no frame at all.
    expect(await write(modes)).toEqual([]);
    // Only Escape's travel changes, so only table 0 is sent, and its own last frame saves.
    expect(await write([plain(ESCAPE, { ...modes[0], travel: 2 }), ...modes.slice(1)])).toEqual(['0', '0!']);
    // Without dynamic keystrokes and pairs, nothing is sent key by key, so the last table (251) has the save mark.
    expect(await write([modes[0]!, plain(DIGIT1), modes[2]!])).toEqual(
      expect.arrayContaining(['7', '0', '4', '251!', '252!']),
    );
    // With false, no reset is sent to the keyboard, but the device drops its memory, so even an
    // empty list sends the modes again.
    await fastForward(device.reset(false));
    expect(await write([])).toContain('7');
  });

  it('costs only the modes, with which it is saved, as it was just read', async () => {
    const { device, board, commands } = await keyboard();
    // Reading fills the memory just as writing does. Table 7 is still sent, to carry the save
    // mark; with isWhole, the memory is ignored and the other tables go out too.
    const writeAsRead = async (isWhole?: boolean) => {
      const read = await fastForward(device.getMultiMagnetismInfo());
      board.log.length = 0;
      expect(await fastForward(device.setMultiMagnetismInfo(read, isWhole))).toBe(true);
      return outline(commands());
    };
    expect(await writeAsRead()).toEqual(['7', '7!']);
    expect(await writeAsRead(true)).toEqual(expect.arrayContaining(['7', '0', '251!', '252!']));
  });

  // Each change makes part of the memory outdated. The last column names tables that the next
  // write must include; others may be sent as well.
  it.each<[string, (device: CommonKbVd5088) => Promise<unknown>, string[]]>([
    [
      'a change of one key',
      (device) => device.setMagnetismInfoSimple({ ...modes[0]!, travel: 3 }, modes[0]),
      ['0', '0!'],
    ],
    ['a new pair', (device) => device.setSnapKeySimple(modes[3]!), ['7', '9', '9!']],
    ['a switch to another profile', (device) => device.setCurrentProfile(1), ['7', '0', '251', '8', '252!']],
  ])('is written again after %s', async (_, change, tables) => {
    const { device, board, commands } = await keyboard();
    // Starts from a chosen profile, so that the later switch to profile 1 is a real change.
    await fastForward(device.setCurrentProfile(0));
    await fastForward(device.setMultiMagnetismInfo(modes));
    await fastForward(change(device));
    board.log.length = 0;
    await fastForward(device.setMultiMagnetismInfo(modes));
    expect(outline(commands())).toEqual(expect.arrayContaining(tables));
    expect(await fastForward(device.getMultiMagnetismInfo())).toEqual(expect.arrayContaining(modes));
  });

  it('is sent again from where a refused page left it unsure', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { device, board, controls, open } = await keyboard();
    await fastForward(device.setMultiMagnetismInfo(modes));
    // Only keys with a travel of their own get the new one; the others stay as they were.
    const slower = modes.map((mode) => (mode.travel === undefined ? mode : { ...mode, travel: 2 }));
    const sending = device.setMultiMagnetismInfo(slower);
    // Lets the write run for a moment, so that the refused page falls in its middle and some
    // tables have already gone out.
    await vi.advanceTimersByTimeAsync(15);
    board.failSends = 1;
    expect(await fastForward(sending)).toBe(false);
    // The second attempt must not trust its memory of the refused table. The read after the loss
    // of power shows that the keyboard ended up with the full list, saved.
    expect(await fastForward(device.setMultiMagnetismInfo(slower))).toBe(true);
    controls.powerCycle(board.name);
    expect(await fastForward((await open()).getMultiMagnetismInfo())).toEqual(expect.arrayContaining(slower));
  });

  it('has no knobs and no keys in modes that nobody knows', async () => {
    const matrix = keyMatrix('29 13.03.02.00 04');
    class KnobKeyboard extends CommonKbVd5088 {
      override defaultMatrix = matrix;
    }
    const { device, board } = await connectKeyboard(KnobKeyboard, deviceKinds.magneticKeyboard({ matrix }));
    // One byte per slot. 0x82 is 0x80 for rapid trigger plus mode 2, dynamic keystrokes. Slot 1 is
    // the knob and is left out whatever it holds, and 6 in slot 2 is a mode without a name, so
    // that key is left out too.
    board.switches?.table(7).set([0x82, 0, 6]);
    const read = await fastForward(device.getMultiMagnetismInfo());
    expect(read.filter(({ original }) => original !== 0)).toEqual([
      expect.objectContaining({ original: ESCAPE, option: 'dks', fire: true }),
    ]);
  });

  it('without replies says that it is incomplete', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { device, board } = await keyboard();
    board.dropReplies = 1000;
    // The read still resolves; callers have to look at incomplete before they rely on the list.
    expect((await fastForward(device.getMultiMagnetismInfo())).incomplete).toBe(true);
  });
});

describe('one key', () => {
  // Frames are 101, table, 0, slot, save mark, three zeros, then the value. Travels count in
  // hundredths of a millimetre here: 1.15 is sent as 115. Without a previous state every field is
  // sent, and the mode frame shrinks to 101, 7 because the rest is 0. Rapid trigger is bit 128 of
  // the mode, and a hold time of 2600 is capped at 255. The last frame saves, and the switch type
  // in table 252 has a save mark of its own.
  it.each<[string, MagnetismMode, MagnetismMode | undefined, number[][]]>([
    [
      'all fields of a key that was never written',
      plain(ESCAPE, { 轴体: undefined }),
      undefined,
      [
        [101, 7],
        [101, 0, 0, 0, 0, 0, 0, 0, 115],
        [101, 1, 0, 0, 0, 0, 0, 0, 90],
        [101, 6, 0, 0, 0, 0, 0, 0, 20],
        [101, 251, 0, 0, 1, 0, 0, 0, 10],
      ],
    ],
    ['rapid trigger alone', plain(DIGIT1, { fire: true }), plain(DIGIT1), [[101, 7, 0, 6, 1, 0, 0, 0, 128]]],
    [
      'values beyond one byte, kept within it',
      advanced(DIGIT1, { option: 'mt', mt_time: 2600 }),
      advanced(DIGIT1, { option: 'mt', mt_time: 200 }),
      [[101, 5, 0, 6, 1, 0, 0, 0, 255]],
    ],
    [
      'trigger flags and the switch type, which is saved by itself',
      advanced(DIGIT1, { option: 'dks', triggerModes: [1, 2, 3, 4], 轴体: '磁玉' }),
      advanced(DIGIT1, { option: 'dks', triggerModes: [1, 2, 3, 5] }),
      [
        [101, 8, 0, 6, 1, 0, 0, 0, 1, 2, 3, 4],
        [101, 252, 0, 6, 1, 0, 0, 0, 1],
      ],
    ],
    ['nothing when nothing changed', plain(DIGIT1), plain(DIGIT1), []],
  ])('sends %s', async (_, mode, previous, frames) => {
    const { device, commands } = await keyboard();
    expect(await fastForward(device.setMagnetismInfoSimple(mode, previous))).toBe(true);
    expect(commands()).toEqual(frames);
  });

  it('refuses a key that the keyboard lacks', async () => {
    const { device, commands } = await keyboard();
    expect(await fastForward(device.setMagnetismInfoSimple(plain(0x99)))).toBe(false);
    expect(commands()).toEqual([]);
  });
});

describe('two opposing keys', () => {
  // KeyA is in slot 8 and Digit1 in slot 6; these numbers return in the frames as each other's
  // partner.
  const pair = plain(KEY_A, { option: 'snap', bindKeyOriginal: DIGIT1, bindKeyIndex: 0 });

  it('name each other', async () => {
    const { device, commands } = await keyboard();
    // The second argument is the partner's state so far. Its rapid trigger has to survive, so its
    // mode becomes 128 + 7 = 135 while KeyA gets plain 7.
    expect(await fastForward(device.setSnapKeySimple(pair, plain(DIGIT1, { fire: true })))).toBe(true);
    expect(commands()).toEqual([
      [101, 7, 0, 8, 0, 0, 0, 0, 7],
      [101, 7, 0, 6, 0, 0, 0, 0, 135],
      [101, 9, 0, 8, 0, 0, 0, 0, 6],
      [101, 9, 0, 6, 1, 0, 0, 0, 8],
    ]);
    // Only KeyA was described as part of a pair, yet Digit1 reads back as its counterpart.
    expect(await fastForward(device.getMultiMagnetismInfo())).toContainEqual(
      expect.objectContaining({ original: DIGIT1, option: 'snap', bindKeyOriginal: KEY_A, bindKeyIndex: 0 }),
    );
  });

  it('are no pair unless everything went out', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { device, board, commands } = await keyboard();
    // A partner without a slot is found out before the first frame, so KeyA is not left half
    // paired.
    expect(await fastForward(device.setSnapKeySimple({ ...pair, bindKeyOriginal: 0x99 }))).toBe(false);
    expect(commands()).toEqual([]);
    board.failSends = 1;
    expect(await fastForward(device.setSnapKeySimple(pair))).toBe(false);
  });
});

describe('calibration', () => {
  it('reports the travel of all keys until it ends', async () => {
    const { device, board, controls } = await keyboard();
    const readings = vi.fn();
    await fastForward(device.setJiaoZhunKaiGuan(true, readings));
    // The minimum has to be switched off again before the maximum starts; it then stays on while
    // the user presses keys.
    expect(board.switches?.calibrations).toEqual([
      { kind: 'minimum', on: true },
      { kind: 'minimum', on: false },
      { kind: 'maximum', on: true },
    ]);
    controls.press(board.name, 6, 3.3);
    await vi.advanceTimersByTimeAsync(100);
    // A reading covers all 128 slots, also those without a key. The press of 3.3 mm in slot 6
    // appears as 330.
    expect(readings.mock.lastCall?.[0]).toHaveLength(128);
    expect(readings.mock.lastCall?.[0][6]).toEqual({ 磁通量: 0, 行程值: 330, original: DIGIT1, index: 0 });
    // Other commands still work between the readings.
    expect(await fastForward(device.getCurrentProfile())).toBe(0);

    await fastForward(device.setJiaoZhunKaiGuan(false));
    // Calls from before the stop are cleared, so that one later reading would be noticed.
    readings.mockClear();
    await vi.advanceTimersByTimeAsync(100);
    expect(readings).not.toHaveBeenCalled();
    expect(board.switches?.calibrations.at(-1)).toEqual({ kind: 'maximum', on: false });
  });

  it('ends with a reading that a silent keyboard leaves open, or that its reader cannot take', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { device, board } = await keyboard();
    const readings = vi.fn();
    board.dropReplies = 1000;
    await fastForward(device.setJiaoZhunKaiGuan(true, readings));
    await vi.advanceTimersByTimeAsync(1000);
    // Polling gives up after one incomplete reading instead of asking a silent keyboard again and
    // again.
    expect(readings).toHaveBeenCalledTimes(1);
    board.dropReplies = 0;
    // An error thrown by the reader must not escape from the timer, and calibration can still be
    // switched off afterwards.
    await fastForward(
      device.setJiaoZhunKaiGuan(true, () => {
        throw new Error('no room');
      }),
    );
    await vi.advanceTimersByTimeAsync(100);
    await fastForward(device.setJiaoZhunKaiGuan(false));
  });
});

it('switches the live travel report', async () => {
  const { device, board, controls } = await keyboard();
  const events = vi.fn();
  board.onEvent((payload) => events([...payload]));
  expect(await fastForward(device.setKeyMagnetismReport(true))).toBe(true);
  // 3 mm are 300 units, which arrive as 44 + 1 × 256, low byte first, after the event number.
  controls.press(board.name, 6, 3);
  expect(events).toHaveBeenCalledWith([0x1b, 44, 1]);
});
