import type { ScreenBox, ScreenColourMode } from '#keys/image';
import { layOut, toByte, toWord } from '../common/bytes';
import { ByteUtil } from '../common/byteUtil';
import { toPages, withData } from '../common/pages';
import type { ScreenFrame, ScreenSystemInfo } from '../deviceProtocol';
import type { ClockTime } from './clock';
import { ScreenCommand } from './commands';

const pictureCommands = {
  '16': { announce: ScreenCommand.FEA_CMD_GETTFTLCDDATA, page: ScreenCommand.FEA_CMD_SETTFTLCDDATA },
  '24': {
    announce: ScreenCommand.FEA_CMD_GET_SCREEN_24BITDATA,
    page: ScreenCommand.FEA_CMD_SET_SCREEN_24BITDATA,
  },
} as const;

/** Pads a report to its full length of 64 bytes: screens reject shorter ones. */
export const fullReport = (bytes: readonly number[]): number[] => layOut({ 0: bytes });

/** Frame intervals above 255 ms are sent as 255: if they wrapped around, slow animations would become fast. */
const frameFields = ({ currentFrame, frameNum, frameDelay }: ScreenFrame) =>
  [currentFrame, frameNum, frameDelay].map(toByte);

export function announcement(mode: ScreenColourMode, frame: ScreenFrame & ScreenBox, extra = 0): number[] {
  const length = ByteUtil.u32ToBytes(frame.data.length);
  const sides = [frame.left, frame.top, frame.right, frame.bottom].map(toWord);
  return layOut({
    0: [pictureCommands[mode].announce, ...frameFields(frame), ...length.slice(0, 2)],
    8: sides.map(([low]) => low),
    12: sides.map(([, high]) => high),
    16: [...length.slice(2), extra],
  });
}

export function pixelPages(mode: ScreenColourMode, frame: ScreenFrame): number[][] {
  const start = [pictureCommands[mode].page, ...frameFields(frame)];
  return toPages(frame.data, ({ page, length }) => [...start, ...toWord(page), length]);
}

export const clockReport = ([year = 0, ...rest]: ClockTime): number[] =>
  fullReport(withData([ScreenCommand.FEA_CMD_SET_OLEDCLOCK], [...ByteUtil.u16ToBytes(year, false), ...rest]));

const gibibytes = (...counts: (number | bigint)[]) =>
  counts.flatMap((count) => toWord(Number(count) / 2 ** 30));

export const readingsReport = (info: ScreenSystemInfo): number[] =>
  layOut({
    0: [ScreenCommand.FEA_CMD_SET_OLEDOPTION],
    8: gibibytes(info.diskSpceAvailable, info.diskSpaceTotal, info.memUsed, info.memTotal),
    16: [toByte(info.cpuUsage), toByte(info.cpuTemperater)],
    18: gibibytes(info.netWorkTotalUp, info.netWorkTotalDown),
  });
