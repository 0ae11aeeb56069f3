/*
 * Sends raw 64-byte frames to simulated keyboards, mice and receivers and compares the answers
 * byte by byte. Some tests hand frames straight to a device; others go through WebHID, a Bluetooth
 * report or a receiver, where replies can be late, lost or bound to another connection. Each test
 * builds its own simulator, but the steps inside a test build on each other, so their order
 * matters. Tests about delays switch to fake timers before they create the simulator.
 */
import { describe, expect, it, vi } from 'vitest';
import { createSimulator } from '../index';
import { deviceKinds } from './deviceKinds';
import type { Habits } from './habits';
import type { KeyboardOptions } from './keyboard';
import type { VirtualDevice } from './virtualDevice';

/**
 * Fills the frame with zeros and then overwrites the byte at `checkAt`, whatever the caller put
 * there. For [143] the sum is 143, so byte 7 becomes 112.
 */
function framed(bytes: readonly number[], checkAt = 7): Uint8Array {
  const frame = new Uint8Array(64);
  frame.set(bytes);
  const sum = frame.subarray(0, checkAt).reduce((total, byte) => total + byte, 0);
  frame[checkAt] = 255 - (sum % 256);
  return frame;
}

/**
 * Throws unless the device answers with bytes, so a question that was ignored, or taken as a
 * write, fails the test by itself. The copy to a plain array lets `toEqual` compare it with number
 * lists.
 */
function ask(device: VirtualDevice, ...bytes: number[]): number[] {
  const outcome = device.receive('set', framed(bytes));
  if (!(outcome instanceof Uint8Array)) throw new Error(`${bytes[0]} was ${outcome}`);
  return [...outcome];
}

/**
 * Passes only if the device reports the write as done; that doesn't prove that the write had an
 * effect, because a lost write looks the same.
 */
const tell = (device: VirtualDevice, ...bytes: number[]) =>
  expect(device.receive('set', framed(bytes))).toBe('done');

const pad = (...bytes: number[]) => [...bytes, ...Array<number>(64 - bytes.length).fill(0)];

const keyboard = (options: KeyboardOptions = {}) => {
  const simulator = createSimulator({
    devices: [deviceKinds.magneticKeyboard({ name: 'board', ...options })],
  });
  return { ...simulator, board: simulator.keyboard('board') };
};

describe('keyboard', () => {
  // Each row has the writes, the question and the whole expected reply. Paged writes carry 56
  // bytes but reads return 64, so the offsets differ: page 9 of the Fn layer starts at byte 504,
  // where 8 of the 9 data bytes still fit in 512, and they appear at offset 56 of read page 7.
  // Picture page 6 starts at byte 336, which is offset 16 of read page 5. The second macro write
  // has its last-page mark set, which clears the 1, 2, 3 from byte 56 on.
  it.each<[string, number[][], number[], number[]]>([
    ['identity and version', [], [143], pad(143, 0x0f, 0x27, 0, 0, 0, 0, 0x00, 0x05, 0, 0, 1)],
    ['profile', [[4, 2]], [132], pad(132, 2)],
    ['report rate in byte 2', [[3, 0, 6]], [131], pad(131, 0, 6)],
    ['options', [[9, 1, 2, 1, 5, 1]], [137], pad(137, 1, 2, 1, 5, 1)],
    [
      'sleep times',
      [[17, 0, 0, 0, 0, 0, 0, 0, 44, 1, 2, 0, 3, 0, 4, 0]],
      [145],
      pad(145, 0, 0, 0, 0, 0, 0, 0, 44, 1, 2, 0, 3, 0, 4),
    ],
    [
      'one cell',
      [[10, 1, 3, 0, 0, 1, 2, 0, 9, 8, 7, 6]],
      [138, 1, 255, 0, 2],
      pad(...Array<number>(12).fill(0), 9, 8, 7, 6),
    ],
    [
      'the short last page of a Fn layer',
      [[16, 1, 0, 255, 9, 0, 1, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9]],
      [144, 1, 0, 255, 7],
      pad(...Array<number>(56).fill(0), 1, 2, 3, 4, 5, 6, 7, 8),
    ],
    [
      'a macro that fills its page, over a longer one',
      [
        [11, 5, 1, 56, 1, 0, 0, 0, 1, 2, 3],
        [11, 5, 0, 56, 1, 0, 0, 0, ...Array<number>(56).fill(7)],
      ],
      [139, 5, 0],
      pad(...Array<number>(56).fill(7)),
    ],
    [
      'a picture',
      [[12, 1, 255, 6, 42, 1, 0, 0, 1, 2, 3]],
      [140, 1, 255, 5],
      pad(...Array<number>(16).fill(0), 1, 2, 3),
    ],
    ['an unready screen', [], [165, 0, 1, 0, 4], pad(165)],
  ])('keeps %s', (_, writes, question, answer) => {
    // The all-zero matrix makes every layer byte that a row doesn't write read as 0.
    const { board } = keyboard({ versions: { usb: 0x0500 }, matrix: new Uint8Array(512), screenBusy: 1 });
    for (const write of writes) tell(board, ...write);
    expect(ask(board, ...question)).toEqual(answer);
  });

  it('checks light writes at byte 8 and everything else at byte 7', () => {
    const { board } = keyboard();
    const light = [7, 2, 1, 4, 0x17, 0xfa, 0xff, 0xfa];
    // The eight light bytes add up to 792, so byte 8 should be 231, but it is 0 here and the write
    // is ignored.
    expect(board.receive('set', Uint8Array.from(pad(...light)))).toBe('ignored');
    expect(board.receive('set', framed(light, 8))).toBe('done');
    // Byte 7 comes back as 0xfa, so the check byte hasn't replaced the last colour byte.
    expect(ask(board, 135)).toEqual(pad(135, ...light.slice(1)));
    expect(board.wrongChecks).toBe(1);
  });

  it('forgets layers and travels without a save mark when the power goes, and keeps everything else', () => {
    const { board, controls } = keyboard();
    // Slot 2 of the base layer, at 4 bytes for each slot.
    const cell = () => [...board.layer(0).subarray(8, 12)];
    // Byte 5 is the save mark: the 4 is saved, while the 5 that follows without a mark exists only
    // until the power cut.
    tell(board, 10, 0, 2, 0, 0, 1, 0, 0, 0, 0, 4, 0);
    tell(board, 10, 0, 2, 0, 0, 0, 0, 0, 0, 0, 5, 0);
    tell(board, 101, 0, 0, 2, 0, 0, 0, 0, 99, 0);
    tell(board, 6, 3);
    expect(cell()).toEqual([0, 0, 5, 0]);
    controls.powerCycle('board');
    expect(cell()).toEqual([0, 0, 4, 0]);
    expect(board.switches?.table(0).slice(4, 6)).toEqual(Uint8Array.of(200, 0));
    // The debounce time is a setting outside the workspace, so it survives without a mark.
    expect(ask(board, 134)[1]).toBe(3);

    // Saving the switches doesn't save the layers, and the other way round.
    const afterLossOfPower = (value: number, ...marked: number[]) => {
      // Neither of these two writes is marked, so what survives depends on `marked` alone.
      tell(board, 10, 0, 2, 0, 0, 0, 0, 0, 0, 0, value, 0);
      tell(board, 101, 0, 0, 2, 0, 0, 0, 0, value, 0);
      tell(board, ...marked);
      controls.powerCycle('board');
      return [cell()[2], board.switches?.table(0)[4]];
    };
    expect(afterLossOfPower(6, 101, 6, 0, 9, 1)).toEqual([4, 6]);
    // The marked write goes to profile 1, sublayer 3, yet it also saves the 7 in profile 0,
    // because a commit copies the layers of all profiles together.
    expect(afterLossOfPower(7, 10, 1, 9, 0, 0, 1, 3)).toEqual([7, 6]);
  });

  it('loses a write in silence, and still answers questions', () => {
    const { board, controls } = keyboard();
    controls.loseWrites('board', 1);
    // The question doesn't use up the one loss, so the next write is the one that disappears and
    // the debounce time stays at its default of 8.
    expect(ask(board, 134)[1]).toBe(8);
    tell(board, 6, 3);
    expect(ask(board, 134)[1]).toBe(8);
    tell(board, 6, 3);
    expect(ask(board, 134)[1]).toBe(3);
  });

  it('hears nothing while it saves, and leaves its cable for a new report rate, where that is its habit', () => {
    vi.useFakeTimers();
    const { board, controls } = keyboard();
    board.habits = { saveTime: 90, repeatsReply: true, restartTime: 1000 };
    const isThere = () => controls.devices().some(({ plugged }) => plugged);
    // Leaves 134 as the last reply, which the busy keyboard then repeats when it is asked 132.
    expect(ask(board, 134)[0]).toBe(134);
    tell(board, 10, 0, 2, 0, 0, 1, 0, 0, 0, 0, 4, 0);
    expect(ask(board, 132)[0]).toBe(134);
    vi.advanceTimersByTime(90);
    expect(ask(board, 132)[0]).toBe(132);

    tell(board, 3, 0, 6);
    // The keyboard doesn't leave at once; 200 ms is enough for it to be gone, and well short of
    // its return.
    vi.advanceTimersByTime(200);
    expect(isThere()).toBe(false);
    vi.advanceTimersByTime(1000);
    expect(isThere()).toBe(true);
    // Unplugging the cable during the restart cancels the restart.
    tell(board, 3, 0, 5);
    vi.advanceTimersByTime(200);
    controls.unplug('board');
    vi.advanceTimersByTime(1000);
    expect(isThere()).toBe(false);
    vi.useRealTimers();
  });

  // The number is the steps in a millimetre. A radio version takes precedence over the USB
  // version, so 0x0400 gives 100 although USB is 0x0500, and an explicit precision overrides both.
  it.each<[KeyboardOptions, number]>([
    [{ versions: { usb: 0x02ff } }, 10],
    [{ versions: { usb: 0x0300 } }, 100],
    [{ versions: { usb: 0x0500 } }, 200],
    [{ versions: { usb: 0x0500, rf: 0x0400 } }, 100],
    [{ versions: { usb: 0x0500 }, precision: 3 }, 1000],
  ])('measures travel in the unit of its firmware: %j', (options, units) => {
    const { board, controls } = keyboard(options);
    const events: number[][] = [];
    board.onEvent((payload) => events.push([...payload]));
    // Without the switch 27, 1 a key press sends no travel events.
    controls.press('board', 70, 1.5);
    expect(events).toEqual([]);
    tell(board, 27, 1);
    controls.press('board', 70, 1.5);
    // Low byte first: at 200 steps, 1.5 mm is 300, sent as 44, 1.
    const travel = [(1.5 * units) % 256, Math.floor((1.5 * units) / 256)];
    expect(events).toEqual([[0x1b, ...travel]]);
    // Key 70 has its two bytes at 140, which is offset 12 of the 64-byte page 2.
    expect(ask(board, 229, 254, 1, 2).slice(12, 14)).toEqual(travel);
  });

  it('keeps the switch tables of each profile in their widths', () => {
    const { board } = keyboard();
    tell(board, 101, 8, 0, 5, 0, 0, 0, 0, 1, 2, 3, 4);
    // The four bytes written for key 5 come back 128 bytes apart, at byte 5 of pages 0, 2, 4 and
    // 6.
    expect([1, 3, 5, 7].map((page) => ask(board, 229, 10, 1, page - 1)[5])).toEqual([1, 2, 3, 4]);
    // The table has 128 bytes, so its third page ends after 16.
    tell(board, 101, 7, 1, 2, 1, 0, 0, 0, ...Array<number>(16).fill(0x82));
    // Write page 2 starts at byte 112, which is offset 48 of read page 1; the 0 before it shows
    // that nothing slipped forward.
    expect(ask(board, 229, 7, 1, 1).slice(47)).toEqual([0, ...Array<number>(16).fill(0x82)]);
    tell(board, 4, 1);
    expect(ask(board, 229, 7, 1, 1)).toEqual(pad());
  });
});

it('keeps the single settings of a mouse and its block of all parameters in step', () => {
  const mouse = createSimulator({ devices: ['mouse'] }).device('mouse');
  tell(mouse, 2, 3);
  tell(mouse, 6, 0x2c, 1);
  tell(mouse, 8, 130);
  // The value 130 must appear twice in the block, at bytes 15 and 23.
  const block = ask(mouse, 159);
  expect([block[8], block[11], block[12], block[15], block[23]]).toEqual([3, 0x2c, 1, 130, 130]);
  // Turns the reply into the matching write, whose code is 128 lower; `tell` then computes the
  // check byte again.
  block[0] = 31;
  block[9] = 12;
  block[15] = 4;
  tell(mouse, ...block);
  expect([ask(mouse, 132)[1], ask(mouse, 136)[1]]).toEqual([12, 4]);
  // The frame carries no 3, but the 20 lands in the table that is read with 3, and the table read
  // with 0 keeps its old value.
  tell(mouse, 0, 1, 0, 0, 0, 0, 0, 0, 20, 0, 0, 0);
  expect(ask(mouse, 129, 3, 1).slice(0, 8)).toEqual([1, 0, 240, 0, 20, 0, 0, 0]);
  expect(ask(mouse, 129, 0, 1).slice(4, 8)).toEqual([1, 0, 241, 0]);
});

describe('roads to a device', () => {
  it('leaves the last reply in the feature report, until a command is taken or its reply gets lost', async () => {
    const { webHid, controls } = createSimulator({ devices: ['magneticKeyboard'] });
    const [main] = await webHid.getDevices();
    await main!.open();
    const send = (...bytes: number[]) => main!.sendFeatureReport(0, framed(bytes) as Uint8Array<ArrayBuffer>);
    const first = async () => (await main!.receiveFeatureReport(0)).getUint8(0);
    await send(143);
    // A single byte has no valid check byte, so the command is rejected and the reply to 143 stays
    // readable.
    await main!.sendFeatureReport(0, Uint8Array.of(132));
    expect(await first()).toBe(143);
    // A write that is taken has no reply of its own, and it clears the old one.
    await send(4, 1);
    expect(await first()).toBe(0);

    controls.dropReplies('magneticKeyboard', 1);
    await send(132);
    await expect(first()).rejects.toThrow('did not answer');
    controls.failSends('magneticKeyboard', 1);
    await expect(send(132)).rejects.toThrow('refused');
    controls.unplug('magneticKeyboard');
    await expect(first()).rejects.toThrow('gone');
    // The single dropped reply accounts for two entries, and the read after unplugging adds none.
    expect(controls.log('magneticKeyboard').flatMap(({ fault }) => fault ?? [])).toEqual([
      'wrong check byte',
      'reply lost',
      'reply lost',
      'refused',
    ]);
  });

  it('carries commands, state and events over one Bluetooth report', async () => {
    const { webHid, controls } = createSimulator({ devices: ['bluetoothKeyboard'] });
    const [device] = await webHid.getDevices();
    await device!.open();
    const inputs: number[][] = [];
    device!.addEventListener('inputreport', ({ reportId, data }) =>
      inputs.push([reportId, ...new Uint8Array(data.buffer).subarray(0, 4)]),
    );
    // The first byte tells the kinds of report apart: 0x55 carries a command or its reply, 0x77
    // the state, 0x66 an event and 0x88 sleep.
    await device!.sendReport(6, Uint8Array.of(0x55, ...framed([143])));
    await device!.sendReport(6, Uint8Array.of(0x77));
    controls.switch('bluetoothKeyboard', 'profile', 2);
    controls.sleep('bluetoothKeyboard');
    // The sleeping keyboard doesn't answer this, so the list below has no second 0x55.
    await device!.sendReport(6, Uint8Array.of(0x55, ...framed([143])));
    expect(inputs).toEqual([
      [6, 0x55, 143, 0x0f, 0x27],
      [6, 0x77, 100, 0, 0],
      [6, 0x66, 1, 2, 0],
      [6, 0x88, 0, 0, 0],
    ]);
  });

  it('tells of a nap, and everything else by Bluetooth, as is the habit of the device', async () => {
    vi.useFakeTimers();
    const { webHid, controls, device } = createSimulator({ devices: ['bluetoothKeyboard'] });
    const [port] = await webHid.getDevices();
    await port!.open();
    let inputs: number[] = [];
    port!.addEventListener('inputreport', ({ data }) => inputs.push(data.getUint8(0)));
    /** Returns what the device reports by itself when it falls asleep, and what it replies when polled. */
    const told = async (habits: Habits) => {
      device('bluetoothKeyboard').habits = habits;
      // Wakes the device first, so that the next call really changes its state in every round.
      controls.sleep('bluetoothKeyboard', false);
      inputs = [];
      controls.sleep('bluetoothKeyboard');
      const unasked = inputs.splice(0);
      await port!.sendReport(6, Uint8Array.of(0x77));
      return [unasked, inputs.splice(0)];
    };
    expect(await told({ nap: 'asked' })).toEqual([[], [0x88]]);
    expect(await told({ nap: 'silent' })).toEqual([[], []]);
    expect(await told({ airTime: 15 })).toEqual([[], []]);
    vi.advanceTimersByTime(15);
    // The first report comes from waking up: it was still on its way when the list was emptied.
    expect(inputs).toEqual([0x77, 0x88, 0x88]);
    vi.useRealTimers();
  });

  it('reaches a device with a radio by one connection at a time', async () => {
    const { webHid, controls, device } = createSimulator({ devices: ['receiver'] });
    controls.plug('receiverMouseBluetooth');
    const [receiver, mouse] = [device('receiver'), device('receiverMouse')];
    const bluetooth = (await webHid.getDevices()).at(-1)!;
    await bluetooth.open();
    const inputs: number[] = [];
    bluetooth.addEventListener('inputreport', ({ data }) => inputs.push(data.getUint8(0)));
    // Selects the mouse, so that the receiver relays the following commands to it.
    tell(receiver, 0xf6, 0x05);

    /** Reads the debounce time through the receiver and over Bluetooth, and presses the mouse's profile key. */
    const answers = async () => {
      // Empties the array in place because the listener holds on to it; the result gets a copy,
      // which the next call can't change.
      inputs.length = 0;
      tell(receiver, 132);
      const [isReady, , , , isOffline] = ask(receiver, 0xf7);
      await bluetooth.sendReport(6, Uint8Array.of(0x55, ...framed([132])));
      controls.switch('receiverMouse', 'profile', 1);
      return { isReady, isOffline, inputs: [...inputs] };
    };
    const byRadio = { isReady: 1, isOffline: 0, inputs: [] };
    expect(await answers()).toEqual(byRadio);
    controls.radio('receiverMouse', 'bt');
    expect(await answers()).toEqual({ isReady: 0, isOffline: 1, inputs: [0x55, 0x66] });
    // The charging cable takes over from the radio, so neither the receiver nor Bluetooth reaches
    // the mouse, which still takes the profile key.
    controls.plug('receiverMouse');
    expect(await answers()).toEqual({ isReady: 0, isOffline: 1, inputs: [] });
    expect(ask(mouse, 130)[1]).toBe(1);
    controls.radio('receiverMouse', '24g');
    controls.unplug('receiverMouse');
    expect(await answers()).toEqual(byRadio);
  });

  it('relays to the selected device of a receiver and holds the reply until it is fetched', () => {
    vi.useFakeTimers();
    const { device, controls } = createSimulator({ devices: ['receiver'] });
    const receiver = device('receiver');
    const status = () => ask(receiver, 0xf7).slice(0, 7);
    // The receiver answers for itself here: its ID 2726 is 0x0aa6, low byte first.
    expect(ask(receiver, 0xf1).slice(0, 3)).toEqual([0xf1, 0xa6, 0x0a]);
    controls.battery('receiverMouse', 40);
    tell(receiver, 0xf6, 0x05);
    controls.hinderReceiver('receiver', true, 50);
    tell(receiver, 143);
    // Byte 0 stays 0 until the delayed reply has arrived, and byte 2 is the mouse's battery.
    expect(status()).toEqual([0, 100, 40, 0, 0, 1, 3]);
    vi.advanceTimersByTime(50);
    expect(status()[0]).toBe(1);
    expect(ask(receiver, 0xfc).slice(0, 3)).toEqual([143, 0x0e, 0x27]);
    // Fetching the reply with 0xfc uses it up, so the receiver is no longer ready.
    expect(status()[0]).toBe(0);

    controls.sleep('receiverMouse');
    controls.hinderReceiver('receiver', false);
    tell(receiver, 143);
    // Byte 4 marks the sleeping mouse as offline, and no reply becomes ready.
    expect(status()).toEqual([0, 100, 40, 0, 1, 0, 3]);
    vi.useRealTimers();
  });
});
