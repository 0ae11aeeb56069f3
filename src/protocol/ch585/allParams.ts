import { flag, layOut, toByte, toWord, wordAt } from '../common/bytes';
import type { MouseAllParams } from '../deviceProtocol';
import { rateCode, rateOrSlowest } from '../mouse/reportRates';
import { Command } from './commands';

const PROFILES = 8;

/** Leaves out `FPS20000` and `真8K_24G`: they have separate write commands. */
export const encodeAllParams = (params: MouseAllParams): number[] =>
  layOut({
    0: [Command.Set_设置所有参数0],
    8: [params.profile, params.debounce, params.scrollUpTime].map(toByte),
    11: [params.sleepTime_24, params.sleepTime_bt].flatMap(toWord),
    15: [rateCode(params.currentReportRate), toByte(params.silentHeight)],
    17: [params.lineRepair, params.waveRepair, params.motionSync].map(flag),
    20: params.listReportRate.slice(0, PROFILES).map(rateCode),
    40: [params.按键低延时 ?? 0],
  });

export const decodeAllParams = (reply: Uint8Array): MouseAllParams => ({
  profile: reply[8] ?? 0,
  debounce: reply[9] ?? 0,
  scrollUpTime: reply[10] ?? 0,
  sleepTime_24: wordAt(reply, 11),
  sleepTime_bt: wordAt(reply, 13),
  currentReportRate: rateOrSlowest(reply[15]),
  silentHeight: reply[16] ?? 0,
  lineRepair: reply[17] === 1,
  waveRepair: reply[18] === 1,
  motionSync: reply[19] === 1,
  listReportRate: Array.from(reply.subarray(20, 20 + PROFILES), rateOrSlowest),
  FPS20000: reply[28] === 1,
  按键低延时: reply[40] ?? 0,
});
