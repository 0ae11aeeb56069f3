import type { PrecisionCode } from '#devices/deviceConstants';
import type { TravelPrecision } from '#devices/types';
import type { MagnetismMode } from '#keys/magnetism';
import type { MagnetismPart } from '../common/magnetism';
import { travelPrecisions } from '../common/precision';
import {
  holdTimeTable,
  modeTable,
  partnerPart,
  placeModes,
  type SwitchFormat,
  topDeadZoneParts,
  travelParts,
  triggerFlagPart,
} from '../common/switchCodec';
import { Command } from './commands';
import { CommonKbVd5088 } from './commonKbVd5088';

const unitsPerMillimetre: Readonly<Record<TravelPrecision, number>> = {
  '0.01mm': 100,
  '0.005mm': 200,
  '0.001mm': 1000,
};

const isPrecision = (code: number | undefined): code is PrecisionCode =>
  code !== undefined && code in travelPrecisions;

/** Keyboards that report their travel steps. On other keyboards, the steps depend on the firmware version. */
export class Vd5088PrecisionKb extends CommonKbVd5088 {
  magneticSwitchPrecision: TravelPrecision = '0.01mm';
  /**
   * Whether the keyboard has replied to `getFeatureList`. If the reply has no precision, the default of 0.01 mm
   * applies.
   */
  #hasToldFeatures = false;

  async getFeatureList(): Promise<Uint8Array | undefined> {
    const reply = await this.ask([Command.FEA_CMD_GET_FEATURE_LIST]);
    this.#hasToldFeatures ||= reply !== undefined;
    return reply?.[1] === 0xaa ? reply : undefined;
  }

  override async getPrecisionEnum(): Promise<PrecisionCode | undefined> {
    const code = (await this.getFeatureList())?.[2];
    if (!isPrecision(code)) return undefined;
    this.magneticSwitchPrecision = travelPrecisions[code];
    return code;
  }

  override get磁轴行程步进倍数(): number {
    return unitsPerMillimetre[this.magneticSwitchPrecision] ?? 100;
  }

  /** Returns undefined until the precision is known: travels would otherwise be wrong by a factor of 2 to 10. */
  protected override async switchFormat(): Promise<SwitchFormat | undefined> {
    for (let left = 3; left > 0 && !this.#hasToldFeatures; left--) await this.getPrecisionEnum();
    const format = await super.switchFormat();
    if (!this.#hasToldFeatures || !format) return undefined;
    return { ...format, topDeadZoneBytes: format.topDeadZoneBytes ? 2 : 0 };
  }

  protected override magnetismParts(format: SwitchFormat, modes: readonly MagnetismMode[]): MagnetismPart[] {
    const placed = placeModes(format, modes);
    return [
      modeTable(placed),
      ...travelParts(format, placed),
      ...topDeadZoneParts(format, placed),
      ...(modes.some((mode) => mode.option === 'mt') ? [holdTimeTable(placed)] : []),
      triggerFlagPart(format, modes),
      partnerPart(format, placed),
    ];
  }
}
