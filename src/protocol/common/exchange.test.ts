/*
 * Runs protocol sessions against simulated devices to check that overlapping questions get their
 * own answers and that failures end as neutral values. Fake timers are installed before a session
 * connects, so its pauses pass only as `fastForward` moves the clock. Calls that should overlap
 * are therefore started first and awaited together inside it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { dongleSessions } from '#devices/registries';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { CommonKbVd5088 } from '../vd5088/commonKbVd5088';
import { ProtocolSession } from './exchange';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

class Probe extends ProtocolSession {
  async answer(command: number): Promise<number[]> {
    // `ask` is protected, hence the subclass. A missing reply becomes an empty array, which can't
    // match an expected triple.
    return Array.from((await this.ask([command])) ?? []).slice(0, 3);
  }
}

it.each([
  ['on a cable', deviceKinds.magneticKeyboard(), 'keyboard', [143, 0x0f, 0x27]],
  ['over Bluetooth', deviceKinds.bluetoothKeyboard(), 'keyboard', [143, 0x0f, 0x27]],
  ['behind a receiver', deviceKinds.receiver(), 'mouse', [143, 0x0e, 0x27]],
] as const)('gives every question its own answer %s, whoever asks', async (_, pluggable, other, id) => {
  const { device, open } = await connectKeyboard(Probe, pluggable);
  const second = await open(other);
  // Nothing is awaited here, so the four questions overlap across both sessions. The first byte
  // repeats the command, so a swapped answer shows.
  const answers = [device.answer(131), second.answer(143), device.answer(132), second.answer(143)];
  expect(await fastForward(Promise.all(answers))).toEqual([[131, 0, 3], id, [132, 0, 0], id]);
});

it('gives every question its own answer over Bluetooth, where all may come late', async () => {
  const { device, board } = await connectKeyboard(Probe, deviceKinds.bluetoothKeyboard());
  board.habits = { airTime: 320 };
  const answers = [131, 132, 131].map((command) => device.answer(command));
  // The third byte must exist, but its value is left open.
  expect(await fastForward(Promise.all(answers))).toEqual(
    [131, 132, 131].map((code) => [code, 0, expect.anything()]),
  );
});

it('doesn’t take a Bluetooth keyboard that restarts for its reset for asleep', async () => {
  const { device, board } = await connectKeyboard(CommonKbVd5088, deviceKinds.bluetoothKeyboard());
  vi.spyOn(board, 'factoryReset').mockImplementation(() => {
    // Writes now appear to succeed without reaching the board, so it stays silent for 4 s of fake
    // time.
    const write = vi.spyOn(device, 'write').mockResolvedValue(true);
    setTimeout(() => write.mockRestore(), 4000);
  });
  expect([await fastForward(device.reset()), device.isOnline]).toEqual([true, true]);
});

it('keeps its answer when the receiver meets a new mouse meanwhile', async () => {
  const { device } = await connectKeyboard(Probe, deviceKinds.receiver());
  const receiver = [...dongleSessions.values()].at(-1)!;
  // Not awaited, so the status check overlaps the question below.
  void receiver.instantlyCheckStatus();
  expect(await fastForward(device.answer(131))).toEqual([131, 0, 3]);
});

it('turns a transport that fails into a neutral answer and goes on', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { device, board, controls } = await connectKeyboard(CommonKbVd5088, deviceKinds.magneticKeyboard());
  board.failSends = 2;
  // Uses up the first failed send; the read below uses up the second.
  expect(await fastForward(device.setDeBounce(4))).toBe(false);
  expect(await fastForward(device.getDeBounce())).toBeUndefined();
  board.dropReplies = 1;
  expect(await fastForward(device.getDeBounce())).toBeUndefined();
  expect(await fastForward(device.getDeBounce())).toBe(board.settings.debounce);
  // Two failed sends and one dropped reply; the successful read adds no warning.
  expect(warn).toHaveBeenCalledTimes(3);
  controls.unplug(board.name);
  expect(await fastForward(device.getDeBounce())).toBeUndefined();
  warn.mockRestore();
});
