import type { MagnetismMode } from '#keys/magnetism';
import type { MagneticSwitches } from './magneticSwitches';
import { decodeKeyModes, type MagnetismPart, tablePart } from './magnetism';
import { slotCount } from './slotLookup';
import type { SwitchFormat } from './switchCodec';

function missingSlots({ matrix, slotOf }: SwitchFormat, modes: readonly MagnetismMode[]): number[] {
  const listed = new Set(modes.map(({ original, index }) => slotOf(original, index)));
  const keys = decodeKeyModes(matrix, new Uint8Array()).filter(({ original }) => original !== 0);
  return keys.map(({ slot }) => slot).filter((slot) => !listed.has(slot));
}

/**
 * Preserves the settings of keys whose mode is unknown here: newer firmware may have more modes. Lists of modes leave
 * out such keys, but tables contain all keys: before a write, the keyboard's own values are filled in.
 */
export class UnknownKeys {
  /** Slots whose mode was unknown in any list so far, on any profile. */
  readonly #slots = new Set<number>();

  constructor(private readonly switches: MagneticSwitches) {}

  /** Call this with each list of modes that was read. */
  note(format: SwitchFormat, modes: readonly MagnetismMode[]): void {
    for (const slot of missingSlots(format, modes)) this.#slots.add(slot);
  }

  /** Writes the parts that have changed since the last write, without changing the unknown keys. */
  async writeAround(
    format: SwitchFormat,
    modes: readonly MagnetismMode[],
    parts: readonly MagnetismPart[],
  ): Promise<boolean> {
    const { switches } = this;
    const slots = missingSlots(format, modes).filter((slot) => this.#slots.has(slot));
    if (slots.length === 0) return switches.writeChanged(parts);
    const due: MagnetismPart[] = [];
    for (const changed of switches.written.changed(parts)) {
      const { part, content, isByKey } = changed;
      if (part === 'partners' || isByKey) {
        due.push(changed);
        continue;
      }
      const width = content.length / slotCount(format.matrix);
      const { bytes, complete } = await switches.readTable(part, 2 * width);
      if (!complete) return false;
      const table = content.map((byte, at) =>
        slots.includes(Math.floor(at / width)) ? (bytes[at] ?? 0) : byte,
      );
      due.push({ part, content, frames: tablePart(part, table).frames });
    }
    return switches.writeChanged(due);
  }
}
