import { Subject } from '#base/subject';
import { sleep, tryAwait } from '#base/waiting';
import { createSurface } from '#keys/image';
import type { ScreenCaptureClient } from '#services/capture/captureClient';
import { COLUMNS, colourGridOf, ROWS } from '#services/capture/colourGrid';
import {
  centred,
  DEFAULT_HEIGHT,
  DEFAULT_ROTATION_DEGREE,
  DEFAULT_WIDTH,
  isMeasured,
  keptInside,
  type Region,
  radians,
  resized,
  rotated,
} from './region';
import { getWin11Color, type WinLampColorUpdate, type WinLampInfo } from './windowsLamps';

const RHYTHM_PERIOD = 30;
const SCREEN_PAUSE = 8;
const LAMP_PERIOD = 20;

type Grid = readonly number[];

/** Feeds one keyboard: with its region of the visualiser's canvas, or with what the screen capture delivers. */
export class RegionSampler {
  /** Replaced by every change, which `changes` then tells. */
  region: Region = { x: 0, y: 0, width: DEFAULT_WIDTH, height: DEFAULT_HEIGHT, rotation: 0 };
  readonly changes = new Subject<void>();
  /** The latest sample. */
  outputs: Grid = [];
  #sample: CanvasRenderingContext2D | undefined;
  #endLoop = () => {};

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly capture: Pick<ScreenCaptureClient, 'outputs'>,
  ) {
    this.#sample = createSurface(COLUMNS, ROWS).context;
    // Anything better would first make reduced copies of the whole canvas, for every sample.
    this.#sample.imageSmoothingQuality = 'low';
    this.resetLayout();
  }

  setPos(x: number, y: number): void {
    this.#place(keptInside({ ...this.region, x, y }, this.canvas));
  }

  setSize(width: number, height: number): void {
    this.#place(resized(this.region, { width, height }, this.canvas));
  }

  setRotation(degrees: number): void {
    this.#place(rotated(this.region, degrees, this.canvas));
  }

  moveToCenter(): void {
    this.#place(centred(this.region, this.canvas));
  }

  resetSize(): void {
    this.setSize(DEFAULT_WIDTH, DEFAULT_HEIGHT);
  }

  resetRotation(): void {
    this.setRotation(DEFAULT_ROTATION_DEGREE);
  }

  resetLayout(): void {
    this.region = { ...this.region, rotation: DEFAULT_ROTATION_DEGREE };
    this.resetSize();
    this.moveToCenter();
  }

  /** Reduces the region to the grid. A canvas that was never shown gives black. */
  draw(): Grid {
    const sample = this.#sample;
    if (!sample) return this.outputs;
    sample.clearRect(0, 0, COLUMNS, ROWS);
    const { x, y, width, height, rotation } = this.region;
    if (isMeasured(this.canvas)) {
      if (rotation === 0) sample.drawImage(this.canvas, x, y, width, height, 0, 0, COLUMNS, ROWS);
      else this.#rotateDraw(sample);
    }
    this.outputs = colourGridOf(sample.getImageData(0, 0, COLUMNS, ROWS).data);
    return this.outputs;
  }

  /** Doesn't wait for `send`: a keyboard that is slower drops frames itself. */
  update(send: (grid: Grid) => unknown): void {
    this.#sampleEvery(RHYTHM_PERIOD, send);
  }

  /** Goes at the keyboard's pace. */
  updateScreen(send: (grid: Grid) => Promise<void>): void {
    this.stopUpdate();
    let isRunning = true;
    this.#endLoop = () => {
      isRunning = false;
    };
    const run = async () => {
      while (isRunning) {
        await tryAwait(send(this.capture.outputs));
        await sleep(SCREEN_PAUSE);
      }
    };
    void run();
  }

  updateWinLampColors(lamps: readonly WinLampInfo[], send: (colours: WinLampColorUpdate[]) => unknown): void {
    this.#sampleEvery(LAMP_PERIOD, (grid) => {
      if (lamps.length > 0) send(lamps.map((lamp) => getWin11Color(grid, lamp)));
    });
  }

  stopUpdate(): void {
    this.#endLoop();
  }

  destroy(): void {
    this.stopUpdate();
    this.#sample = undefined;
  }

  #place(region: Region): void {
    this.region = region;
    this.changes.next();
  }

  #sampleEvery(period: number, use: (grid: Grid) => unknown): void {
    this.stopUpdate();
    const timer = setInterval(() => use(this.draw()), period);
    this.#endLoop = () => clearInterval(timer);
  }

  /** A turned region is sampled through a rectangle of the grid's proportions that has the region's diagonal. */
  #rotateDraw(sample: CanvasRenderingContext2D): void {
    const { x, y, width, height, rotation } = this.region;
    const scale = Math.hypot(COLUMNS, ROWS) / Math.hypot(width, height);
    sample.translate(COLUMNS / 2, ROWS / 2);
    sample.rotate(-radians(rotation));
    sample.scale(scale, scale);
    sample.drawImage(this.canvas, -x - width / 2, -y - height / 2);
    sample.resetTransform();
  }
}
