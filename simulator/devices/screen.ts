import { storePage, word } from './bytes';
import { reply, type VirtualDevice } from './virtualDevice';

interface Announcement {
  colours: '16' | '24';
  frames: number;
  delay: number;
  length: number;
  /** Left, top, right and bottom. */
  box: number[];
}

const ERASE_MS = 300;

/** The colour screen of a keyboard or a receiver. */
export class Screen {
  /** The picture or animation that was announced last. */
  announced: Announcement | undefined;
  /** Pixels by frame number. */
  readonly frames = new Map<number, Uint8Array>();
  /** Pages that came without an announcement. */
  refusedPages = 0;
  /** Year, month, day, hour, minute and second as set last. */
  clock: number[] = [];
  readings: number[] = [];
  language = 0;

  /** So many announcements are answered "not ready". */
  constructor(
    device: VirtualDevice,
    public busy = 0,
  ) {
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
    device.serve(
      {
        34: (frame) => (this.readings = [...frame.subarray(8, 22)]),
        37: draw('16'),
        39: (frame) => (this.language = frame[1]!),
        40: (frame) => (this.clock = [256 * frame[8]! + frame[9]!, ...frame.subarray(10, 15)]),
        41: draw('24'),
      },
      {
        165: announce('16'),
        169: announce('24'),
        172: (frame) => {
          this.announced = undefined;
          this.frames.clear();
          setTimeout(() => device.emit(0x2c, 0, 0), ERASE_MS);
          return reply(frame, [1, [0xaa, 0xaa, 0x55, 0x55]]);
        },
      },
    );
  }
}
