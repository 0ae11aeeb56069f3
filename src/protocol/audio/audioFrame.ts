/** Message type, in byte 2 of a frame. */
export enum AudioControl {
  Identity = 17,
  SetParameter = 18,
}

export enum AudioParameter {
  Volume = 2,
  Identity = 255,
}

export interface AudioFrame {
  control: number;
  paramCode: number;
  data?: readonly number[];
  /** Length of `paramCode` and `data` in bytes; calculated if missing. */
  len?: number;
}

const START = [0xa5, 0x5a];
const END = 0x16;
const REPORT_LENGTH = 64;

export function encodeAudioFrame({ control, paramCode, data = [], len = data.length + 1 }: AudioFrame) {
  const report = new Uint8Array(REPORT_LENGTH);
  report.set([...START, control, len, paramCode, ...data, END]);
  return report;
}

/** Returns undefined if the report's start mark or end mark is missing. */
export function decodeAudioFrame(report: Uint8Array): Required<AudioFrame> | undefined {
  const [, , control = 0, len = 0] = report;
  if (START.some((byte, at) => report[at] !== byte) || report[4 + len] !== END) return undefined;
  const [paramCode = 0, ...data] = report.subarray(4, 4 + len);
  return { control, paramCode, data, len };
}
