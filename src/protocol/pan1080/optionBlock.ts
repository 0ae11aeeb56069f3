import { flag, layOut, toByte, toWord, wordAt } from '../common/bytes';
import { decodeLight, encodeLight, type LightCodec, rgbAt, rgbBytes } from '../common/lightCodec';
import type { MouseOptionBlock } from '../deviceProtocol';
import { rateCode, rateOrSlowest } from '../mouse/reportRates';
import { Command } from './commands';

export const lightCodec: LightCodec = {
  effects: [
    'LightOff',
    'LightAlwaysOn',
    'LightBreath',
    'LightNeon',
    'LightWave',
    'LightDazzing',
    'LightLaser',
    'LightMusicFollow',
    'LightScreenColor',
    'LightMusicFollow2',
  ],
  maxSpeed: 4,
  dazzle: 8,
  normal: 7,
  palette: [0xff0000, 0xff8000, 0xffff00, 0x00ff00, 0x00ffff, 0x0000ff, 0xff00ff],
  soundEffects: ['LightMusicFollow', 'LightMusicFollow2'],
};

/**
 * Returns undefined if `mp` or `batteryColors` is missing. `last` is the mouse's current block: a report rate or
 * light in it that is unknown here is kept.
 */
export function encodeOptionBlock(
  block: MouseOptionBlock,
  last: readonly number[] = [],
): number[] | undefined {
  const { mp, sleep, light, batteryColors, currentReportRate } = block;
  if (!mp || !batteryColors) return undefined;
  const heldRate = rateOrSlowest(last[9]) === currentReportRate ? last[9] : undefined;
  const flags = [!mp.lightOff, mp.wheelLightOff, mp.smooth, mp.ledSelect, mp.powerSaveMode];
  return layOut({
    0: [Command.FEA_CMD_MOUSE_SET_OPTIONPARAM0],
    8: [block.profile, heldRate ?? rateCode(currentReportRate), toByte(block.debounce ?? 0)],
    12: [flags.reduce((bits, isSet, bit) => bits | (flag(isSet) << bit), 0)],
    14: [mp.buttonChange ?? 1, mp.wheelToButton ?? 10, mp.buttonToWheel ?? 10].map(toByte),
    17: [255, 8],
    24: light ? encodeLight(lightCodec, light) : last.slice(24, 32),
    40: [sleep.time_bt, sleep.deepTime_bt, sleep.time_24, sleep.deepTime_24].flatMap(toWord),
    50: [mp.xSensitivity ?? 100, mp.ySensitivity ?? 100, mp.liftCutOff ?? 0, flag(mp.angelSnap)].map(toByte),
    // `FPS` takes the place of the red byte of the first battery colour.
    54: [flag(mp.FPS), ...batteryColors.flatMap(rgbBytes).slice(1, 6)],
    60: [flag(block.chargingSwitch)],
  });
}

export function decodeOptionBlock(reply: Uint8Array): MouseOptionBlock {
  const hasFlag = (bit: number) => (wordAt(reply, 12) & (1 << bit)) !== 0;
  const light = decodeLight(lightCodec, reply.subarray(24));
  return {
    profile: reply[8] ?? 0,
    currentReportRate: rateOrSlowest(reply[9]),
    debounce: reply[10] ?? 0,
    mp: {
      lightOff: !hasFlag(0),
      wheelLightOff: hasFlag(1),
      smooth: hasFlag(2),
      ledSelect: hasFlag(3),
      powerSaveMode: hasFlag(4),
      buttonChange: reply[14],
      wheelToButton: reply[15],
      buttonToWheel: reply[16],
      xSensitivity: reply[50],
      ySensitivity: reply[51],
      liftCutOff: reply[52],
      angelSnap: reply[53] === 1,
      FPS: reply[54] === 1,
    },
    ...(light && { light }),
    sleep: {
      time_bt: wordAt(reply, 40),
      deepTime_bt: wordAt(reply, 42),
      time_24: wordAt(reply, 44),
      deepTime_24: wordAt(reply, 46),
    },
    batteryColors: [rgbAt(reply, 54), rgbAt(reply, 57)],
    chargingSwitch: reply[60] === 1,
  };
}
