import { arrayEquals, deepClone } from '#base/equality';
import type { DJ } from '#devices/dj';
import { configToMatrix, type KeyConfig, type KeyConfigLayer, lacksEvents } from '#keys/keyConfigs';
import { inPairs } from '#keys/macro';
import type { AppStore } from '#store';
import { configOf } from '#store/keyData/layers';
import { HeldKeys } from '../keyboard/heldKeys';
import { type KeyEdit, waitingEdits } from '../waitingChanges';
import type { Mouse, MouseFamily } from './family';

/** A key that still does what was written keeps its configuration, which knows the events of its macro. */
function knownForm(read: KeyConfig, known: readonly KeyConfig[]): KeyConfig {
  const old = configOf(known, read);
  return old && arrayEquals(configToMatrix(old), configToMatrix(read)) ? old : read;
}

/** The buttons that a mouse is known to hold, one layer for each profile, and their copies in record and storage. */
export class HeldLayers {
  readonly #held: HeldKeys;
  /** Profiles that have to be read again, with the change that may have left something behind in them. */
  readonly #doubts = new Map<number, KeyEdit>();
  #isShown = false;

  constructor(
    private readonly dev: Mouse,
    private readonly family: MouseFamily,
    private readonly record: DJ,
    store: AppStore,
  ) {
    this.#held = new HeldKeys(record, store);
  }

  get profiles(): number[] {
    return [...Array(this.record.deviceType.layer ?? 0).keys()];
  }

  get all(): KeyConfigLayer[] {
    return this.#held.otherLayers();
  }

  get doubted(): number[] {
    return [...this.#doubts.keys()];
  }

  of(profile: number): KeyConfigLayer | undefined {
    return this.#held.layer(profile, 0);
  }

  knows(profile: number): boolean {
    return this.of(profile) !== undefined && !this.#doubts.has(profile);
  }

  /** Starts again from the stored copy. */
  restart(): void {
    this.#held.load();
    this.#doubts.clear();
    this.#isShown = false;
  }

  /** Reads those of the profiles that aren't known. False as soon as the mouse stays silent. */
  async read(profiles: readonly number[]): Promise<boolean> {
    for (const profile of profiles) {
      if (this.knows(profile)) continue;
      const configs = await this.dev.getKeyConfig(profile);
      if (!configs) return false;
      const old = this.of(profile);
      const reportRate = old?.reportRate ?? (await this.family.askRate(profile));
      this.#doubts.delete(profile);
      this.note(profile, { configs: configs.map((read) => knownForm(read, old?.configs ?? [])), reportRate });
    }
    return true;
  }

  /** Reads a profile along with the events of its macros, if the mouse is of the family that gives them back. */
  async complete(profile: number): Promise<void> {
    const { dev } = this;
    if (!(await this.read([profile]))) return;
    const configs = deepClone(this.of(profile)?.configs ?? []);
    for (const config of configs.filter(lacksEvents)) {
      if (dev.type !== 'mouse' || config.macroIndex === undefined) continue;
      const read = await dev.getMacro(config.macroIndex);
      if (read) Object.assign(config, { macro: inPairs(read.macroEvents), repeatCount: read.repeatCount });
    }
    this.note(profile, { configs });
    this.show();
  }

  note(profile: number, change: Partial<Pick<KeyConfigLayer, 'configs' | 'reportRate'>>): void {
    this.#held.add({ configs: [{ profile, sonProfile: 0, configs: [], ...this.of(profile), ...change }] });
    this.#isShown = false;
  }

  doubt(edit: KeyEdit, profile = edit.按键层): void {
    this.#doubts.set(profile, { ...edit, 按键层: profile });
    this.#isShown = false;
  }

  /** Layers with changes under way are left out. */
  save(): void {
    this.#held.save([...waitingEdits(this.record), ...this.#doubts.values()], true);
  }

  /** The record holds the user's changes until they are written, so its layers are replaced only when none waits. */
  show(): void {
    if (this.#isShown) return;
    this.save();
    if (waitingEdits(this.record).length > 0) return;
    this.record.KB改键设置.所有改键信息 = deepClone(this.all).sort((a, b) => a.profile - b.profile);
    this.#isShown = true;
  }
}
