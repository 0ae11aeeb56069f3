import { wordBytes } from '../bytes';

/** Properties of a device family's boot loaders. */
export interface BootBuild {
  /** USB product ID of the main chip's boot loader. */
  productId: number;
  /** The main boot loader has the vendor ID and the two HID interfaces of the oldest boot loaders. */
  hasTwoInterfaces?: boolean;
  /** Bytes before the image in a firmware file for the main chip. */
  header: number;
  /** The main boot loader reads packet count and checksum as 32-bit numbers from byte 8 on. */
  hasWideFrames?: boolean;
  /** The reply with the device ID also shows whether the radio chip is in its boot loader. */
  tellsRadioBoot?: boolean;
  /** Chips other than the main one whose firmware can be upgraded. */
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

/** Test images start with these bytes ("FW"), followed by their version. */
export const VERSION_MARK = [0x46, 0x57];

/** Creates a firmware file like the maker's, with a header before the image. By default, the last packet isn't full. */
export function firmwareFile(build: BootBuild, chip: Chip, version: number, length = 1000) {
  const header = { usb: build.header, rf: LONG, screen: LONG, screenFlash: 0 }[chip];
  const file = new Uint8Array(header + length).fill(0xee);
  const image = file.subarray(header);
  for (let at = 0; at < length; at++) image[at] = (at * 31 + (at >> 8) + version) & 255;
  image.set([...VERSION_MARK, ...wordBytes(version)]);
  return { file, image };
}
