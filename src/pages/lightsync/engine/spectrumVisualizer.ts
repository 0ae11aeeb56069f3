import { clamp } from '#base/numbers';
import { createSurface, loadImage } from '#keys/image';
import { advanceCycle, cycleColours, cycleStart } from './colourCycle';
import { type Effect, effects, fitted, type Rectangle, type Shape } from './spectrumShapes';

export type ColorMode = { type: 'default' } | { type: 'custom'; color: string };

const MEDIA_PERIOD = 30;

function trace(context: CanvasRenderingContext2D, shape: Shape): void {
  if (shape.kind === 'disc') {
    context.moveTo(shape.x + shape.radius, shape.y);
    context.arc(shape.x, shape.y, shape.radius, 0, 2 * Math.PI);
    return;
  }
  const { kind, x, y, width, height } = shape;
  if (kind === 'bar') {
    context.rect(x, y, width, height);
    return;
  }
  context.moveTo(x, y + height);
  context.lineTo(x + width / 2, y);
  context.lineTo(x + width, y + height);
}

/** Paints the canvas from which keyboards take their colours in rhythm mode, even while the canvas is hidden. */
export class SpectrumVisualizer {
  /** 0 × 0 pixels until `init` is called. */
  readonly canvas: HTMLCanvasElement;
  colorMode: ColorMode = { type: 'default' };
  readonly #context: CanvasRenderingContext2D;
  #scale = 1;
  #cycle = cycleStart;
  #colorSpeed = 1;
  #media: AbortController | undefined;
  #testTimer: ReturnType<typeof setInterval> | undefined;

  constructor() {
    ({ canvas: this.canvas, context: this.#context } = createSurface(0, 0));
  }

  /** Sets the canvas's resolution to its displayed size, because regions are measured in displayed pixels. */
  init(): void {
    const { canvas } = this;
    const { clientWidth: width, clientHeight: height } = canvas;
    // Setting the size clears the canvas, even if the size stays the same.
    if (width !== canvas.width || height !== canvas.height) Object.assign(canvas, { width, height });
  }

  /** Share of the canvas's width and height that effects use, from 0 to 1. */
  setScale(scale: number): void {
    this.#scale = scale;
  }

  /** Public API, unused here. */
  setColorSpeed(speed: number): void {
    this.#colorSpeed = clamp(speed, 1, 10);
  }

  /** Public API, unused here. */
  resetColorCycle(): void {
    this.#cycle = cycleStart;
  }

  readonly drawSpectrum = this.#painter(effects.spectrum);
  readonly drawCircle = this.#painter(effects.circle);
  readonly drawTripleCircle = this.#painter(effects.tripleCircle);
  readonly drawMatrix = this.#painter(effects.matrix);
  readonly drawTriangle = this.#painter(effects.triangle);
  /** Public API, unused here. */
  readonly drawJungle = this.#painter(effects.jungle);

  calculateDrawRegion(width: number, height: number): Rectangle {
    return fitted(width, height, this.#region);
  }

  /** Public API, only used by the gallery. */
  async drawImage(file: Uint8Array<ArrayBuffer>): Promise<void> {
    const signal = this.#nextMedia();
    const image = await loadImage(addressOf(file, signal));
    if (!signal.aborted) this.#show(image, image.width, image.height);
  }

  /** Public API, only used by the gallery. */
  async drawVideo(file: Uint8Array<ArrayBuffer>): Promise<void> {
    const signal = this.#nextMedia();
    const video = document.createElement('video');
    Object.assign(video, { muted: true, loop: true, src: addressOf(file, signal) });
    signal.addEventListener('abort', () => {
      video.removeAttribute('src');
      video.load();
    });
    await video.play();
    repeat(MEDIA_PERIOD, signal, () => this.#show(video, video.videoWidth, video.videoHeight));
  }

  /** Shows each frame for the mean of all delays. Public API, only used by the gallery. */
  async drawGif(file: Uint8Array): Promise<void> {
    const signal = this.#nextMedia();
    const { decodeGif } = await import('#works/gif/decodeGif');
    const frames: ImageBitmap[] = [];
    let period = 0;
    for await (const { image, delay, count } of decodeGif(file)) {
      frames.push(await createImageBitmap(image));
      period += delay / count;
    }
    let shown = 0;
    repeat(period, signal, () => {
      const frame = frames[shown++ % frames.length]!;
      this.#show(frame, frame.width, frame.height);
    });
  }

  stopDraw(): void {
    this.#media?.abort();
  }

  /** Moves a red bar to and fro, to check the regions of keyboards. Public API, unused here. */
  testDraw(): void {
    const { canvas } = this;
    const width = 80;
    let [x, step] = [canvas.width - width, -5];
    clearInterval(this.#testTimer);
    this.#testTimer = setInterval(() => {
      x = clamp(x + step, 0, canvas.width - width);
      if (x === 0 || x === canvas.width - width) step = -step;
      this.#paint('#f00', [{ kind: 'bar', x, y: 0, width, height: canvas.height }]);
    }, MEDIA_PERIOD);
  }

  /** Uses the canvas's resolution, because its displayed size is 0 while the page shows the screen preview. */
  get #region(): Rectangle {
    const { width, height } = this.canvas;
    const margin = (1 - this.#scale) / 2;
    return {
      x: margin * width,
      y: margin * height,
      width: this.#scale * width,
      height: this.#scale * height,
    };
  }

  #painter(effect: Effect) {
    return (values: readonly number[]): void => {
      const region = this.#region;
      this.#paint(this.#nextFill(region), effect(values, region));
    };
  }

  #nextFill({ x, width }: Rectangle): string | CanvasGradient {
    if (this.colorMode.type === 'custom') return this.colorMode.color;
    this.#cycle = advanceCycle(this.#cycle, this.#colorSpeed);
    const gradient = this.#context.createLinearGradient(x, 0, x + width, 0);
    for (const [index, colour] of cycleColours(this.#cycle).entries())
      gradient.addColorStop(index / 2, colour);
    return gradient;
  }

  /** Fills all shapes as one path: filled one by one, neighbouring bars would show seams. */
  #paint(fill: string | CanvasGradient, shapes: readonly Shape[]): void {
    const context = this.#cleared();
    context.beginPath();
    for (const shape of shapes) trace(context, shape);
    context.fillStyle = fill;
    context.fill();
  }

  #show(picture: CanvasImageSource, pictureWidth: number, pictureHeight: number): void {
    const { x, y, width, height } = this.calculateDrawRegion(pictureWidth, pictureHeight);
    this.#cleared().drawImage(picture, x, y, width, height);
  }

  #cleared(): CanvasRenderingContext2D {
    this.#context.clearRect(0, 0, this.canvas.width, this.canvas.height);
    return this.#context;
  }

  /** Ends the current picture, video or GIF. The returned signal aborts when the new one has to end. */
  #nextMedia(): AbortSignal {
    this.stopDraw();
    this.#media = new AbortController();
    return this.#media.signal;
  }
}

function addressOf(file: Uint8Array<ArrayBuffer>, signal: AbortSignal): string {
  const address = URL.createObjectURL(new Blob([file]));
  signal.addEventListener('abort', () => URL.revokeObjectURL(address));
  return address;
}

function repeat(period: number, signal: AbortSignal, work: () => void): void {
  if (signal.aborted) return;
  const timer = setInterval(work, period);
  signal.addEventListener('abort', () => clearInterval(timer));
}
