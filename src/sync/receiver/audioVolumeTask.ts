/*
 * Keeps the volume in a device's record and the volume of the audio device in step. The task's
 * methods all delegate to one `SyncedSetting`, which reaches the device through `ask` and `send`.
 */
import type { DJ } from '#devices/dj';
import type { AudioProtocol } from '#protocol/deviceProtocol';
import { field, SyncedSetting } from '../syncedSetting';
import type { DeviceSyncTask, SyncContext } from '../syncTask';

export class AudioVolumeSyncTask implements DeviceSyncTask {
  readonly #volume: SyncedSetting<number>;

  constructor(dev: AudioProtocol, record: DJ, context: SyncContext) {
    this.#volume = new SyncedSetting<number>(
      {
        ...field(() => record.音频设置, 'volume'),
        // Return 0 if the device can't report its volume: undefined would count as a lost reply, and be retried.
        ask: async () => (await dev.getVolume()) ?? 0,
        // Hands the outcome back to `SyncedSetting`: a refused volume is sent again in a later
        // pass.
        send: (volume) => dev.setVolume(volume),
        keepsLightSync: true,
      },
      record,
      context,
    );
  }

  writeToAppState(): Promise<void> {
    return this.#volume.read();
  }

  writeToDevice(): Promise<void> {
    return this.#volume.write();
  }

  abandon(): boolean {
    return this.#volume.abandon();
  }
}
