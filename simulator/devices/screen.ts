import { storePage, word } from './bytes';
import { reply, type VirtualDevice, type Writes } from './virtualDevice';

interface Announcement {
  colours: '16' | '24';
  frames: number;
  delay: number;
  length: number;
  /** Left, top, right and bottom edge in pixels. */
  box: number[];
}

export interface ScreenBuild {
  /** How many of the next pictures are rejected as "not ready". */
  busy?: number;
  /** Whether pixels are sent column by column (default) or row by row. */
  pixelOrder?: 'col' | 'row';
  /** A receiver's screen has a menu, but no readings or languages, and doesn't report the end of an erase. */
  isOfReceiver?: boolean;
}

/** Converts a 16-bit pixel (RGB565) to 0xRRGGBB. The missing low bits stay 0. */
const from565 = (high: number, low: number) =>
  ((high & 0xf8) << 16) | ((high & 0x07) << 13) | ((low & 0xe0) << 5) | ((low & 0x1f) << 3);

/** The colour screen of a keyboard or a receiver. */
export class Screen {
  /** The picture or animation that was announced last. */
  announced: Announcement | undefined;
  /** Pixels by frame number. */
  readonly frames = new Map<number, Uint8Array>();
  /** Number of pages that were ignored because no matching picture was announced before. */
  refusedPages = 0;
  /** Year, month, day, hour, minute and second as set last. */
  clock: number[] = [];
  readings: number[] = [];
  language = 0;
  /** Two values: whether the pictures are shown in turn, and for how many seconds each. */
  menu: number[] = [];
  busy: number;
  /** Duration of an erase, in milliseconds. */
  eraseTime = 300;
  readonly #isRowByRow: boolean;

  constructor(device: VirtualDevice, { busy = 0, pixelOrder, isOfReceiver }: ScreenBuild = {}) {
    this.busy = busy;
    this.#isRowByRow = pixelOrder === 'row';
    const announce = (colours: Announcement['colours']) => (frame: Uint8Array) => {
      if (this.busy > 0) {
        this.busy--;
        return reply(frame);
      }
      this.announced = {
        colours,
        frames: frame[2]!,
        delay: frame[3]!,
        length: word(frame, 4) + 65536 * word(frame, 16),
        box: [8, 9, 10, 11].map((low) => frame[low]! + 256 * frame[low + 4]!),
      };
      this.frames.clear();
      return reply(frame, [1, [1]]);
    };
    const draw = (colours: Announcement['colours']) => (frame: Uint8Array) => {
      if (this.announced?.colours !== colours) {
        this.refusedPages++;
        return;
      }
      const pixels = this.frames.get(frame[1]!) ?? new Uint8Array(this.announced.length);
      storePage(pixels, word(frame, 4), frame);
      this.frames.set(frame[1]!, pixels);
    };
    const ownWrites: Writes = isOfReceiver
      ? { 47: (frame) => (this.menu = [...frame.subarray(1, 3)]) }
      : {
          34: (frame) => (this.readings = [...frame.subarray(8, 22)]),
          39: (frame) => (this.language = frame[1]!),
        };
    device.serve(
      {
        ...ownWrites,
        37: draw('16'),
        40: (frame) => (this.clock = [256 * frame[8]! + frame[9]!, ...frame.subarray(10, 15)]),
        41: draw('24'),
      },
      {
        165: announce('16'),
        169: announce('24'),
        172: (frame) => {
          this.announced = undefined;
          this.frames.clear();
          if (!isOfReceiver) setTimeout(() => device.emit(0x2c, 0, 0), this.eraseTime);
          return reply(frame, [1, [0xaa, 0xaa, 0x55, 0x55]]);
        },
      },
    );
  }

  /** Returns a frame or layer as 0xRRGGBB, row by row and black outside of its box, or undefined if it wasn't sent. */
  pixels(width: number, height: number, frame = 0): number[] | undefined {
    const bytes = this.frames.get(frame);
    if (!bytes || !this.announced) return undefined;
    const { colours, box } = this.announced;
    const [left = 0, top = 0, right = 0, bottom = 0] = box;
    return Array.from({ length: width * height }, (_, n) => {
      const [x, y] = [n % width, Math.floor(n / width)];
      if (x < left || x >= right || y < top || y >= bottom) return 0;
      const place = this.#isRowByRow
        ? (y - top) * (right - left) + x - left
        : (x - left) * (bottom - top) + y - top;
      if (colours === '16') return from565(bytes[2 * place]!, bytes[2 * place + 1]!);
      return (bytes[3 * place]! << 16) | (bytes[3 * place + 1]! << 8) | bytes[3 * place + 2]!;
    });
  }
}
