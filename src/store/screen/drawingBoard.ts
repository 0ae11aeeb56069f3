import { deepEqual } from '#base/equality';
import { tryAwait } from '#base/waiting';
import type { ScreenMenuSetting, ShownDeviceRecord } from '#devices/types';
import { getBlackPic, loadImage } from '#keys/image';
import { boardSizeFor, frameLimit, pitchOf } from './boardSize';
import { blackPicture, drawCells, readCells } from './cells';
import { FrameHistory } from './history';

export interface Pen {
  /** 0xRRGGBB */
  readonly color: number;
  /** Cells that it reaches on each side of the pointer's. */
  readonly size: number;
}

// They bring the GIF codecs, which the start doesn't need.
const pictureFiles = () => import('./pictureFiles');

/**
 * The frames of a picture or animation for a screen. They outlive the canvas, on which the page shows the current one
 * and lets the user paint.
 */
export class DrawingBoard {
  drawBoardSize = boardSizeFor();
  ctx: CanvasRenderingContext2D | null = null;
  /** PNG data URLs of exactly the screen's size. Every change makes a new list. */
  totalFrames: readonly string[] = [];
  currentIndex = 0;
  /** Milliseconds. */
  frameDelay = 50;
  pen: Pen = { color: 0xffffff, size: 0 };
  screenMenu: ScreenMenuSetting = { menu: false, time: 1 };
  /** The stored work that these frames came from. */
  openedWorkId: string | undefined;
  /** Largest file that `file2Canvas` takes, in bytes. */
  readonly availableFirmwareMemory = 10 * 2 ** 20;

  #deviceId: number | undefined;
  #history = new FrameHistory<ImageData>();
  /** The picture on its way to the canvas, which meanwhile still shows another frame. */
  #loading: Promise<unknown> | undefined;

  get maxFrameCount(): number {
    return frameLimit(this.drawBoardSize, this.#deviceId);
  }

  get currentFrame(): string | undefined {
    return this.totalFrames[this.currentIndex];
  }

  /** The canvas, while it shows the current frame and may be painted on. */
  get readyContext(): CanvasRenderingContext2D | undefined {
    return this.ctx && !this.#loading && this.currentFrame !== undefined ? this.ctx : undefined;
  }

  /** Prepares the board for a device. Frames made for another screen go, and a board without any gets a black one. */
  fitTo({ id, other }: ShownDeviceRecord): void {
    const size = boardSizeFor(other?.screen);
    this.#deviceId = id;
    if (!deepEqual(size, this.drawBoardSize)) {
      this.drawBoardSize = size;
      this.totalFrames = [];
    }
    if (this.totalFrames.length > 0) return;
    this.openedWorkId = undefined;
    this.cleanAll();
  }

  setCanvas(canvas: HTMLCanvasElement | null): void {
    this.ctx = canvas?.getContext('2d', { willReadFrequently: true }) ?? null;
    void this.#showCurrent();
  }

  initCanvas(): void {
    this.#loading = undefined;
    this.#draw(blackPicture(this.drawBoardSize));
  }

  /** Shows a frame. Of several that are asked for quickly the last one stays; one that can't be read changes nothing. */
  async png2Canvas(dataUrl: string): Promise<void> {
    const loading = tryAwait(loadImage(dataUrl));
    this.#loading = loading;
    const [picture] = await loading;
    if (this.#loading !== loading) return;
    this.#loading = undefined;
    if (picture) this.#draw(picture);
  }

  saveCanvas(): void {
    const ctx = this.readyContext;
    if (ctx) this.totalFrames = this.totalFrames.with(this.currentIndex, readCells(ctx, this.drawBoardSize));
  }

  setPen({ color = this.pen.color, size = this.pen.size }): void {
    this.pen = { color, size };
  }

  addUndoList(): void {
    const pixels = this.#pixels();
    if (pixels) this.#history.add(this.currentIndex, pixels);
  }

  undo(): void {
    this.#step('undo');
  }

  redo(): void {
    this.#step('redo');
  }

  async selectFrame(index: number): Promise<void> {
    if (index === this.currentIndex || this.totalFrames[index] === undefined) return;
    this.currentIndex = index;
    await this.#showCurrent();
  }

  /** Puts a black frame behind the current one. Returns false when the screen takes no more. */
  addFrame(): boolean {
    if (this.totalFrames.length >= this.maxFrameCount) return false;
    this.currentIndex++;
    this.totalFrames = this.totalFrames.toSpliced(this.currentIndex, 0, this.#blackFrame());
    this.#history.insertFrame(this.currentIndex);
    this.initCanvas();
    return true;
  }

  /** The only frame is cleared instead. */
  async reduceFrame(): Promise<void> {
    if (this.totalFrames.length < 2) return this.clearCurrentFrame();
    this.totalFrames = this.totalFrames.toSpliced(this.currentIndex, 1);
    this.#history.removeFrame(this.currentIndex);
    this.currentIndex = Math.min(this.currentIndex, this.totalFrames.length - 1);
    await this.#showCurrent();
  }

  async copyPrevious(): Promise<void> {
    const previous = this.totalFrames[this.currentIndex - 1];
    if (previous !== undefined) await this.replaceCurrentFrame(previous);
  }

  clearCurrentFrame(): Promise<void> {
    return this.replaceCurrentFrame(this.#blackFrame());
  }

  cleanAll(): void {
    this.#setFrames([this.#blackFrame()]);
    this.initCanvas();
  }

  /** Can be undone like a stroke. */
  async replaceCurrentFrame(frame: string): Promise<void> {
    if (this.currentFrame === undefined) return;
    this.addUndoList();
    this.totalFrames = this.totalFrames.with(this.currentIndex, frame);
    await this.#showCurrent();
  }

  async replaceFrames(frames: readonly string[], frameDelay: number): Promise<void> {
    this.#setFrames(frames);
    this.frameDelay = frameDelay;
    await this.#showCurrent();
  }

  /**
   * Imports a file, fitted whole into the screen and cut to `maxFrameCount` frames. Returns false for what is no picture
   * or too large, and rejects when it can't be read.
   */
  async file2Canvas(file: File): Promise<boolean> {
    if (!file.type.includes('image/') || file.size > this.availableFirmwareMemory) return false;
    await (await pictureFiles()).importFitted(this, file);
    return true;
  }

  /** Undefined when the encoding fails. */
  async getGif(): Promise<Uint8Array<ArrayBuffer> | undefined> {
    const { totalFrames, drawBoardSize, frameDelay } = this;
    const encoding = pictureFiles().then(({ framesToGif }) =>
      framesToGif(totalFrames, drawBoardSize, frameDelay),
    );
    const [gif] = await tryAwait(encoding);
    return gif;
  }

  #blackFrame(): string {
    return getBlackPic(this.drawBoardSize.kbW, this.drawBoardSize.kbH);
  }

  #setFrames(frames: readonly string[]): void {
    this.totalFrames = frames;
    this.currentIndex = 0;
    this.#history = new FrameHistory();
  }

  async #showCurrent(): Promise<void> {
    if (this.ctx && this.currentFrame !== undefined) await this.png2Canvas(this.currentFrame);
  }

  #draw(picture: CanvasImageSource): void {
    const { ctx, drawBoardSize: size } = this;
    if (!ctx) return;
    ctx.canvas.width = size.kbW * pitchOf(size);
    ctx.canvas.height = size.kbH * pitchOf(size);
    drawCells(ctx, size, picture);
  }

  #pixels(): ImageData | undefined {
    const ctx = this.readyContext;
    return ctx?.getImageData(0, 0, ctx.canvas.width, ctx.canvas.height);
  }

  #step(direction: 'undo' | 'redo'): void {
    const present = this.#pixels();
    const pixels = present && this.#history.step(direction, this.currentIndex, present);
    if (!pixels) return;
    this.ctx?.putImageData(pixels, 0, 0);
    this.saveCanvas();
  }
}
