/*
 * Runs the tasks of a simulated audio device directly, without the page's own passes. The tasks
 * read the device first, then a changed volume is written while the first send is refused.
 */
import { expect, it } from 'vitest';
import { DJ } from '#devices/dj';
import { commonAudio } from '#protocol/audio/commonAudio';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { fastForward, openDevice } from '#tests/support/deviceClass';
import { simulatedPage } from '#tests/support/simulatedPage';
import { createTasks } from '../taskLists';

const page = simulatedPage();

it('writes a changed volume once, and again after a refusal', async () => {
  const audio = deviceKinds.audio();
  const { device } = await openDevice(commonAudio, audio);
  const record = new DJ({ isOnline: true, name: 'audio', deviceType: device.deviceType });
  const tasks = createTasks(device, record, page);
  for (const task of tasks) await fastForward(task.writeToAppState());
  record.音频设置.volume = 50;
  audio.device.failSends = 1;
  // Pass 1 is refused, pass 2 sends 50 again, and pass 3 must send nothing, which leaves two log
  // entries.
  for (let pass = 0; pass < 3; pass++) for (const task of tasks) await fastForward(task.writeToDevice());
  expect(audio.device.log.map(({ fault }) => fault)).toEqual(['refused', undefined]);
  expect(audio.device).toMatchObject({ volume: 50 });
});
