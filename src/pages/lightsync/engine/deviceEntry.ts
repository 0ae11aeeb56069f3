import { errorText } from '#base/errors';
import { anyText } from '#i18n/text';
import type { KeyboardProtocol, SyncColorGrid } from '#protocol/deviceProtocol';
import { isLightPaused } from '#sync/lightSync';
import type { RegionSampler } from './regionSampler';
import { DeviceModeStore, DeviceVisibilityStore, type LightSyncMode } from './storedSettings';

export interface KeyboardFacts {
  /** The keyboard's key in `deviceDic` of the store. */
  readonly key: string;
  readonly id: string;
  readonly name: string;
  readonly devicePath: string;
  readonly dev: Pick<KeyboardProtocol, 'offers' | 'sendSyncColor'> | undefined;
}

/** A keyboard that can take part in light sync, with its stored settings. */
export class LightSyncDeviceEntry {
  /** Whether the page shows the keyboard's region. Keyboards with a hidden region get their colours, too. */
  visible: boolean;
  mode: LightSyncMode;
  /** Resolves once the current frame of colours has been sent completely. */
  sending = Promise.resolve();

  constructor(
    public facts: KeyboardFacts,
    readonly painter: RegionSampler,
  ) {
    this.visible = DeviceVisibilityStore.getDeviceVisibility(facts.key) ?? true;
    this.mode = DeviceModeStore.getDeviceMode(facts.key) ?? 'not-selected';
    this.#route();
  }

  get key(): string {
    return this.facts.key;
  }

  /** The device ID. Public API, unused here. */
  get id(): string {
    return this.facts.id;
  }

  get name(): string {
    return anyText(this.facts.name);
  }

  get devicePath(): string {
    return this.facts.devicePath;
  }

  get supportSendSyncColor(): boolean {
    return this.facts.dev?.offers('sendSyncColor') ?? false;
  }

  /** Takes over changed facts: after a quick replug, the key is the same, but `dev` is a new object. */
  follow(facts: KeyboardFacts): void {
    this.facts = facts;
    this.#route();
  }

  setVisible(visible: boolean): void {
    this.visible = visible;
    DeviceVisibilityStore.saveDeviceVisibility(this.key, visible);
  }

  setMode(mode: LightSyncMode): void {
    this.mode = mode;
    DeviceModeStore.saveDeviceMode(this.key, mode);
    this.#route();
  }

  #route(): void {
    if (this.mode === 'not-selected' || !this.supportSendSyncColor) this.painter.stopUpdate();
    else if (this.mode === 'rhythm') this.painter.update(this.#send);
    else this.painter.updateScreen(this.#send);
  }

  readonly #send = (grid: SyncColorGrid): Promise<void> => {
    const { dev } = this.facts;
    if (dev && !isLightPaused(this.devicePath)) {
      this.sending = dev
        .sendSyncColor(grid)
        .catch((failure) => console.warn(`[Light sync] ${this.name}: ${errorText(failure)}`));
    }
    return this.sending;
  };
}
