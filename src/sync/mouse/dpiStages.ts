import type { DJ } from '#devices/dj';
import type { DpiSettings } from '#protocol/deviceProtocol';
import { MAX_DPI_STAGES } from '#protocol/mouse/dpi';
import { SyncedSetting } from '../syncedSetting';
import type { SyncContext } from '../syncTask';
import type { MouseFamily } from './family';

/** The DPI stages on show. They are written to the profile that they were read from, wherever the mouse is by then. */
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

  /** Undefined while the mouse's profile isn't known. */
  async show(profile: number | undefined): Promise<void> {
    this.#profile = profile;
    await this.setting.read();
    if (this.setting.cached) return;
    // What is on show belongs to another profile, or to the time before a reset.
    this.record.鼠标设置.dpiList = [];
    await this.setting.read();
  }
}
