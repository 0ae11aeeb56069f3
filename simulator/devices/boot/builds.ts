import { wordBytes } from '../bytes';

/** What the boot loaders of a family of devices are like. */
export interface BootBuild {
  /** USB product of the main chip's boot loader. */
  productId: number;
  /** It has the vendor ID of the oldest boot loaders, and both collections that they are known by. */
  hasTwoInterfaces?: boolean;
  /** Bytes before the image in a firmware file for the main chip. */
  header: number;
  /** The main boot loader takes count and sum as 32 bits from byte 8 on. */
  hasWideFrames?: boolean;
  /** The answer to the identity question tells whether the radio is in its boot loader. */
  tellsRadioBoot?: boolean;
  /** The chips beside the main one that can be written. */
  chips: readonly Chip[];
}

export type Chip = 'usb' | 'rf' | 'screen' | 'screenFlash';

const SHORT = 20 * 1024;
const LONG = 64 * 1024;
const all: readonly Chip[] = ['rf', 'screen', 'screenFlash'];

export const bootBuilds = {
  vd5088: { productId: 0x502a, header: SHORT, chips: all },
  vd6602: { productId: 0x5057, header: SHORT, chips: all },
  vd6609: { productId: 0x504d, header: SHORT, chips: all },
  yc3121: { productId: 0x4016, header: LONG, chips: all },
  pan1086: { productId: 0x5024, header: LONG, chips: all, tellsRadioBoot: true },
  yc3123: { productId: 0x5001, header: LONG, chips: all, tellsRadioBoot: true, hasWideFrames: true },
  legacy: { productId: 0x4001, header: LONG, chips: [] },
  yc500: { productId: 0x4001, header: LONG, chips: ['screen', 'screenFlash'] },
  ch585Mouse: { productId: 0x503b, header: SHORT, chips: [] },
  pan1080Mouse: { productId: 0x4025, header: LONG, chips: [] },
  pan1080Mouse8k: { productId: 0x402b, header: SHORT, chips: ['rf'] },
  receiver: { productId: 0x402e, header: SHORT, chips: ['rf', 'screen'] },
  ch585Receiver: { productId: 0x503e, header: SHORT, chips: ['screen'] },
} satisfies Record<string, BootBuild>;

/** An image that begins with these bytes, "FW", has its version behind them. */
export const VERSION_MARK = [0x46, 0x57];

/** The file that the maker would deliver for a chip, and the image in it. Its last packet is a short one. */
export function firmwareFile(build: BootBuild, chip: Chip, version: number, length = 1000) {
  const header = { usb: build.header, rf: LONG, screen: LONG, screenFlash: 0 }[chip];
  const file = new Uint8Array(header + length).fill(0xee);
  const image = file.subarray(header);
  for (let at = 0; at < length; at++) image[at] = (at * 31 + (at >> 8) + version) & 255;
  image.set([...VERSION_MARK, ...wordBytes(version)]);
  return { file, image };
}
