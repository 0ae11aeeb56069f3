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

/** Provides the colours for one keyboard: from a region of the visualiser's canvas, or from the screen capture. */
export class RegionSampler {
  /** Top left corner and size of the region before its rotation, in pixels of the canvas. */
  sx = 0;
  sy = 0;
  sw = DEFAULT_WIDTH;
  sh = DEFAULT_HEIGHT;
  rotation = DEFAULT_ROTATION_DEGREE;
  /** Emits when the region has changed. */
  readonly changes = new Subject<void>();
  /** Colours of the latest sample. */
  outputs: Grid = [];
  #sample: CanvasRenderingContext2D | undefined;
  #endLoop = () => {};

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly capture: Pick<ScreenCaptureClient, 'outputs'>,
  ) {
    this.#sample = createSurface(COLUMNS, ROWS).context;
    // Better qualities are slow: the browser would make reduced copies of the whole canvas for every sample.
    this.#sample.imageSmoothingQuality = 'low';
    this.resetLayout();
  }

  get region(): Region {
    return { x: this.sx, y: this.sy, width: this.sw, height: this.sh, rotation: this.rotation };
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

  resetPos(): void {
    this.moveToCenter();
  }

  resetSize(): void {
    this.setSize(DEFAULT_WIDTH, DEFAULT_HEIGHT);
  }

  resetRotation(): void {
    this.setRotation(DEFAULT_ROTATION_DEGREE);
  }

  resetLayout(): void {
    this.rotation = DEFAULT_ROTATION_DEGREE;
    this.resetSize();
    this.moveToCenter();
  }

  /** Samples the region as if it had no rotation. */
  draw(): Grid {
    const { sx, sy, sw, sh } = this;
    return this.#takeSample((sample) => sample.drawImage(this.canvas, sx, sy, sw, sh, 0, 0, COLUMNS, ROWS));
  }

  /** Samples the rotated region, scaled so that its diagonal is as long as the grid's. */
  rotateDraw(): Grid {
    const { sx, sy, sw, sh, rotation } = this;
    const scale = Math.hypot(COLUMNS, ROWS) / Math.hypot(sw, sh);
    return this.#takeSample((sample) => {
      sample.translate(COLUMNS / 2, ROWS / 2);
      sample.rotate(-radians(rotation));
      sample.scale(scale, scale);
      sample.drawImage(this.canvas, -sx - sw / 2, -sy - sh / 2);
      sample.resetTransform();
    });
  }

  /** Samples the canvas at a fixed rate. Doesn't wait for `send`: slow keyboards skip frames. */
  update(send: (grid: Grid) => unknown): void {
    this.#sampleEvery(RHYTHM_PERIOD, send);
  }

  /** Sends the colours of the captured screen. Waits for each frame to be sent before the next one. */
  updateScreen(send: (grid: Grid) => unknown): void {
    this.stopUpdate();
    let isRunning = true;
    this.#endLoop = () => {
      isRunning = false;
    };
    // Async, so that `tryAwait` also catches what `send` throws before it returns a promise.
    const sendFrame = async () => send(this.capture.outputs);
    const run = async () => {
      while (isRunning) {
        await tryAwait(sendFrame());
        await sleep(SCREEN_PAUSE);
      }
    };
    void run();
  }

  /** Public API, unused here. */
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

  #place({ x, y, width, height, rotation }: Region): void {
    [this.sx, this.sy, this.sw, this.sh, this.rotation] = [x, y, width, height, rotation];
    this.changes.next();
  }

  #sampleEvery(period: number, use: (grid: Grid) => unknown): void {
    this.stopUpdate();
    const timer = setInterval(() => use(this.rotation === 0 ? this.draw() : this.rotateDraw()), period);
    this.#endLoop = () => clearInterval(timer);
  }

  /** Returns black for a canvas that was never displayed. */
  #takeSample(paint: (sample: CanvasRenderingContext2D) => void): Grid {
    const sample = this.#sample;
    if (!sample) return this.outputs;
    sample.clearRect(0, 0, COLUMNS, ROWS);
    if (isMeasured(this.canvas)) paint(sample);
    this.outputs = colourGridOf(sample.getImageData(0, 0, COLUMNS, ROWS).data);
    return this.outputs;
  }
}
