import { tryAwait } from '#base/waiting';
import type { ScreenMenuSetting, ShownDeviceRecord } from '#devices/types';
import { getBlackPic, loadImage } from '#keys/image';
import { boardSizeFor, frameLimit, longestInterval, pitchOf, sizeName } from './boardSize';
import { blackPicture, drawCells, readCells } from './cells';
import { FrameHistory } from './history';

export interface Pen {
  /** 0xRRGGBB */
  readonly color: number;
  /** Cells that it reaches on each side of the pointer's. */
  readonly size: number;
}

/** What is replaced together with the whole list of frames, and comes back with it. */
interface FrameList {
  readonly totalFrames: readonly string[];
  readonly currentIndex: number;
  readonly frameDelay: number;
  readonly openedWorkId: string | undefined;
  readonly strokes: FrameHistory<string>;
}

/** Characters of the frames in earlier lists. An imported animation may have a hundred million. */
const MOST_KEPT = 2 ** 29;

type ListFields = Pick<FrameList, 'totalFrames'> & Partial<FrameList>;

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
  /** The stored animation that is edited here. Once it has left the board, nothing saved replaces it any more. */
  openedWorkId: string | undefined;
  /** Largest file that `file2Canvas` takes, in bytes. */
  readonly availableFirmwareMemory = 10 * 2 ** 20;

  #deviceId: number | undefined;
  #strokes = new FrameHistory<string>();
  /** Steps of the whole list, which counts as one frame here. */
  #lists = new FrameHistory<FrameList>();
  /** What was drawn for screens of other sizes. A loose cable is enough to bring another device's page. */
  readonly #otherSizes = new Map<string, [FrameList, FrameHistory<FrameList>]>();
  /** Those of all drawn frames that are in the library or on a screen. */
  #kept: readonly string[] = [];
  /** The picture on its way to the canvas, which meanwhile still shows another frame. */
  #loading: Promise<unknown> | undefined;

  get maxFrameCount(): number {
    return frameLimit(this.drawBoardSize, this.#deviceId);
  }

  /** How long the screen shows each picture: as long as `frameDelay` says, if its memory suffices. */
  get shownDelay(): number {
    const { length } = this.totalFrames;
    if (length < 2) return this.frameDelay;
    return Math.min(this.frameDelay, longestInterval(length, this.drawBoardSize, this.#deviceId));
  }

  get currentFrame(): string | undefined {
    return this.totalFrames[this.currentIndex];
  }

  /** The canvas, while it shows the current frame and may be painted on. */
  get readyContext(): CanvasRenderingContext2D | undefined {
    return this.ctx && !this.#loading && this.currentFrame !== undefined ? this.ctx : undefined;
  }

  /**
   * Prepares the board for a device. One without a screen, such as the placeholder for a device that has left, takes
   * the board only while it is empty.
   */
  fitTo({ id, other }: ShownDeviceRecord): void {
    const isEmpty = this.totalFrames.length === 0;
    if (!isEmpty && !other?.screen) return;
    const [before, size] = [sizeName(this.drawBoardSize), boardSizeFor(other?.screen)];
    this.#deviceId = id;
    const black = this.#blackFrame();
    this.drawBoardSize = size;
    if (isEmpty || sizeName(size) !== before) {
      if (!isEmpty) {
        this.#otherSizes.set(before, [this.#list, this.#lists]);
        // That of the new size is another one.
        this.#kept = [...this.#kept, black];
      }
      const kept = this.#otherSizes.get(sizeName(size));
      this.#lists = kept?.[1] ?? new FrameHistory();
      this.#list = kept?.[0] ?? this.#newList({ totalFrames: [this.#blackFrame()] });
      this.#otherSizes.delete(sizeName(size));
    }
    void this.#showCurrent();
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

  /** Notes the current frame before it is changed. */
  addUndoList(): void {
    if (this.currentFrame === undefined) return;
    this.#strokes.add(this.currentIndex, this.currentFrame);
    this.#lists.redoList = [];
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
    this.#strokes.insertFrame(this.currentIndex);
    this.initCanvas();
    return true;
  }

  /** The only frame is cleared instead. */
  async reduceFrame(): Promise<void> {
    if (this.totalFrames.length < 2) return this.clearCurrentFrame();
    const totalFrames = this.totalFrames.toSpliced(this.currentIndex, 1);
    await this.#changeList({
      totalFrames,
      currentIndex: Math.min(this.currentIndex, totalFrames.length - 1),
      openedWorkId: this.#workAmong(totalFrames),
    });
  }

  async copyPrevious(): Promise<void> {
    const previous = this.totalFrames[this.currentIndex - 1];
    if (previous !== undefined) await this.replaceCurrentFrame(previous);
  }

  clearCurrentFrame(): Promise<void> {
    return this.replaceCurrentFrame(this.#blackFrame());
  }

  cleanAll(): Promise<void> {
    return this.#changeList({ totalFrames: [this.#blackFrame()] });
  }

  /** Can be undone like a stroke. */
  async replaceCurrentFrame(frame: string): Promise<void> {
    if (this.currentFrame === undefined) return;
    this.addUndoList();
    this.totalFrames = this.totalFrames.with(this.currentIndex, frame);
    this.openedWorkId = this.#workAmong(this.totalFrames);
    await this.#showCurrent();
  }

  /** With `openedWorkId` they are those of a stored animation, which is edited from now on. */
  replaceFrames(totalFrames: readonly string[], frameDelay: number, openedWorkId?: string): Promise<void> {
    return this.#changeList({ totalFrames, frameDelay, openedWorkId });
  }

  /** Notes what is in the library or on a screen. */
  keep(frames: readonly string[]): void {
    this.#kept = this.#drawnFrames.filter((frame) => frames.includes(frame) || this.#kept.includes(frame));
  }

  /** A drawing, for whichever screen, has frames that are nowhere else. */
  get hasUnsavedFrames(): boolean {
    const known = [this.#blackFrame(), ...this.#kept];
    return this.#drawnFrames.some((frame) => !known.includes(frame));
  }

  /**
   * Imports a file, fitted whole into the screen and cut to `maxFrameCount` frames. Returns false for what is no picture
   * or too large, and rejects when an animation can't be read that far.
   */
  async file2Canvas(file: File): Promise<boolean> {
    if (file.size > this.availableFirmwareMemory) return false;
    return (await pictureFiles()).importFitted(this, file);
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

  /** Also those that were set aside. */
  get #drawnFrames(): string[] {
    const lists = [this.#list, ...Array.from(this.#otherSizes.values(), ([list]) => list)];
    return lists.flatMap(({ totalFrames }) => totalFrames);
  }

  #blackFrame(): string {
    return getBlackPic(this.drawBoardSize.kbW, this.drawBoardSize.kbH);
  }

  /** Nothing is left of the opened work once all frames are black. */
  #workAmong(frames: readonly string[]): string | undefined {
    const black = this.#blackFrame();
    return frames.every((frame) => frame === black) ? undefined : this.openedWorkId;
  }

  get #list(): FrameList {
    const { totalFrames, currentIndex, frameDelay, openedWorkId } = this;
    return { totalFrames, currentIndex, frameDelay, openedWorkId, strokes: this.#strokes };
  }

  set #list({ strokes, ...list }: FrameList) {
    Object.assign(this, list);
    this.#strokes = strokes;
  }

  #newList(fields: ListFields): FrameList {
    const { frameDelay } = this;
    return { currentIndex: 0, frameDelay, openedWorkId: undefined, strokes: new FrameHistory(), ...fields };
  }

  /** Undo brings the present list back. */
  async #changeList(fields: ListFields): Promise<void> {
    // Redo would else begin with strokes that were undone before this.
    this.#strokes.redoList = [];
    this.#lists.add(0, this.#list);
    this.#list = this.#newList(fields);
    this.#dropOldLists();
    await this.#showCurrent();
  }

  /** The last one always stays. */
  #dropOldLists(): void {
    const { undoList } = this.#lists;
    let size = 0;
    const tooOld = undoList.findLastIndex(({ frame: { totalFrames } }) => {
      for (const frame of totalFrames) size += frame.length;
      return size > MOST_KEPT;
    });
    undoList.splice(0, Math.min(tooOld + 1, undoList.length - 1));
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

  /** The steps of the current frame come first, and strokes on other frames never go with their list. */
  #step(direction: 'undo' | 'redo'): void {
    if (this.currentFrame === undefined) return;
    const frame = this.#strokes.step(direction, this.currentIndex, this.currentFrame);
    if (frame !== undefined) this.totalFrames = this.totalFrames.with(this.currentIndex, frame);
    else if (this.#strokes[`${direction}List`].length === 0) this.#stepList(direction);
    void this.#showCurrent();
  }

  #stepList(direction: 'undo' | 'redo'): void {
    const list = this.#lists.step(direction, 0, this.#list);
    if (!list) return;
    const isSameWork = list.openedWorkId === this.openedWorkId;
    this.#list = { ...list, openedWorkId: isSameWork ? list.openedWorkId : undefined };
  }
}
