import type { DJ } from '#devices/dj';
import type { DpiSettings } from '#protocol/deviceProtocol';
import { MAX_DPI_STAGES } from '#protocol/mouse/dpi';
import { SyncedSetting } from '../syncedSetting';
import type { SyncContext } from '../syncTask';
import type { MouseFamily } from './family';

/** Syncs the displayed DPI stages. They are written to the profile that they were read from, even after a switch. */
export class DpiStages {
  readonly setting: SyncedSetting<DpiSettings>;
  #profile: number | undefined;

  constructor(
    family: MouseFamily,
    private readonly record: DJ,
    context: SyncContext,
  ) {
    const count = record.deviceType.dpi?.count ?? MAX_DPI_STAGES;
    const mouse = () => record.鼠标设置;
    this.setting = new SyncedSetting<DpiSettings>(
      {
        get: () => ({ current: mouse().currentDpiIndex, dpis: mouse().dpiList }),
        set: ({ current, dpis }) => Object.assign(mouse(), { currentDpiIndex: current, dpiList: dpis }),
        ask: async () => {
          const read = this.#profile === undefined ? undefined : await family.askDpi(this.#profile);
          return read && { ...read, dpis: read.dpis.slice(0, count) };
        },
        send: async (dpi) => this.#profile !== undefined && family.sendDpi(this.#profile, dpi),
        prepare: () => {
          if (mouse().dpiList.length > count) mouse().dpiList = mouse().dpiList.slice(0, count);
        },
        isBlock: true,
        keepsLightSync: family.keepsLightSync,
      },
      record,
      context,
    );
  }

  /** Reads the DPI stages of a profile into the record. `profile` is undefined if the mouse hasn't reported it. */
  async show(profile: number | undefined): Promise<void> {
    this.#profile = profile;
    await this.setting.read();
    if (this.setting.cached) return;
    // Remove the displayed stages before the retry: they belong to another profile, or are from before a reset.
    this.record.鼠标设置.dpiList = [];
    await this.setting.read();
  }
}
