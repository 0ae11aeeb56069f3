import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { fastForward, openDevice } from '#tests/support/deviceClass';
import { decodeAudioFrame } from './audioFrame';
import { commonAudio } from './commonAudio';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it.each([
  [49.5, 0x32],
  [150, 100],
  [-3, 0],
])('volume %d is sent as %i', async (volume, byte) => {
  const audio = deviceKinds.audio();
  const { device } = await openDevice(commonAudio, audio);
  expect(await fastForward(device.setVolume(volume))).toBe(true);
  expect(audio.device.log[0]?.bytes.slice(0, 8)).toEqual([0xa5, 0x5a, 0x12, 2, 2, byte, 0x16, 0]);
});

it('tells its ID, and nothing when the question is refused or the reply lost', async () => {
  const audio = deviceKinds.audio({ id: 0x1234 });
  const { device } = await openDevice(commonAudio, audio);
  Object.assign(audio.device, { failSends: 1, dropReplies: 1 });
  const ask = () => fastForward(device.whoAmI());
  expect([await ask(), await ask(), await ask()]).toEqual([undefined, undefined, 0x1234]);
});

it.each([
  [[0xa5, 0x5a, 18, 3, 2, 7, 8, 0x16], { control: 18, paramCode: 2, data: [7, 8], len: 3 }],
  [[0xa5, 0x5a, 17, 0, 0x16], { control: 17, paramCode: 0, data: [], len: 0 }],
  [[0xa5, 0x5a, 18, 2, 2, 7, 8, 0x16], undefined],
  [[0xa5, 0x5a, 18, 200, 2, 0x16], undefined],
  [[0xa5, 0xa5, 17, 0, 0x16], undefined],
])('the report %j reads as %j', (bytes, frame) => {
  expect(decodeAudioFrame(Uint8Array.from(bytes))).toEqual(frame);
});
