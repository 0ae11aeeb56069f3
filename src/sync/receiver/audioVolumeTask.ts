import type { DJ } from '#devices/dj';
import type { AudioProtocol } from '#protocol/deviceProtocol';
import { field, SyncedSetting } from '../syncedSetting';
import type { DeviceSyncTask, SyncContext } from '../syncTask';

/** Keeps the volume of the audio device in step. */
export class AudioVolumeSyncTask implements DeviceSyncTask {
  readonly #volume: SyncedSetting<number>;

  constructor(dev: AudioProtocol, record: DJ, context: SyncContext) {
    this.#volume = new SyncedSetting<number>(
      {
        ...field(() => record.音频设置, 'volume'),
        // A device that can't tell its volume has lost no reply, so it isn't asked again.
        ask: async () => (await dev.getVolume()) ?? 0,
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
