import { tryAwait } from '#base/waiting';
import type { ScreenMenuSetting, ShownDeviceRecord } from '#devices/types';
import { createSurface, drawOnBlack, getBlackPic, loadImage } from '#keys/image';
import { boardSizeFor, frameLimit, longestInterval, pitchOf, sizeName } from './boardSize';
import { blackPicture, drawCells, readCells } from './cells';
import { FrameHistory } from './history';

export interface Pen {
  /** 0xRRGGBB */
  readonly color: number;
  /** Number of cells to paint on each side of the cell under the pointer. */
  readonly size: number;
}

/** A list of frames with its settings. Undo and redo replace them together. */
interface FrameList {
  readonly totalFrames: readonly string[];
  readonly currentIndex: number;
  readonly frameDelay: number;
  readonly openedWorkId: string | undefined;
  readonly strokes: FrameHistory<string>;
}

/** Maximum characters of all frames in the undo history. An imported animation can have a hundred million. */
const MAX_UNDO_CHARACTERS = 2 ** 29;

type ListFields = Pick<FrameList, 'totalFrames'> & Partial<FrameList>;

// Loaded on demand: the start-up doesn't need the GIF codecs.
const pictureFiles = () => import('./pictureFiles');

/**
 * The picture or animation that the user draws for a device's screen. The canvas only displays the current frame, so
 * the drawing remains when the user leaves the screen page.
 */
export class DrawingBoard {
  drawBoardSize = boardSizeFor();
  ctx: CanvasRenderingContext2D | null = null;
  /** PNG data URLs of exactly the screen's size. Every change makes a new list. */
  totalFrames: readonly string[] = [];
  currentIndex = 0;
  /** Time per frame, in milliseconds. */
  frameDelay = 50;
  pen: Pen = { color: 0xffffff, size: 0 };
  screenMenu: ScreenMenuSetting = { menu: false, time: 1 };
  /** ID of the stored animation being edited: the next save replaces it. Cleared when its frames leave the board. */
  openedWorkId: string | undefined;
  /** Maximum size of a file for `file2Canvas`, in bytes. */
  readonly availableFirmwareMemory = 10 * 2 ** 20;

  #deviceId: number | undefined;
  #strokes = new FrameHistory<string>();
  /** Undo steps that replace all frames at once. In this history, a whole list counts as frame 0. */
  #lists = new FrameHistory<FrameList>();
  /** Drawings for other screen sizes, by `sizeName`. Kept because a loose cable is enough to switch devices. */
  readonly #otherSizes = new Map<string, [FrameList, FrameHistory<FrameList>]>();
  /** Drawn frames that are already saved in the library or written to a screen. */
  #kept: readonly string[] = [];
  /** The picture that is being loaded. Meanwhile, the canvas shows another frame and must not be painted on. */
  #loading: Promise<unknown> | undefined;

  /** Public API, unused here. */
  get canvas(): HTMLCanvasElement | null {
    return this.ctx?.canvas ?? null;
  }

  get maxFrameCount(): number {
    return frameLimit(this.drawBoardSize, this.#deviceId);
  }

  /** Milliseconds for which the screen shows each picture: `frameDelay`, or less if its memory is too small. */
  get shownDelay(): number {
    const { length } = this.totalFrames;
    if (length < 2) return this.frameDelay;
    return Math.min(this.frameDelay, longestInterval(length, this.drawBoardSize, this.#deviceId));
  }

  get currentFrame(): string | undefined {
    return this.totalFrames[this.currentIndex];
  }

  /** The canvas context. Undefined while painting isn't possible, for example because a frame is loading. */
  get readyContext(): CanvasRenderingContext2D | undefined {
    return this.ctx && !this.#loading && this.currentFrame !== undefined ? this.ctx : undefined;
  }

  /**
   * Prepares the board for a device's screen. Without a screen, for example when no device is connected, an existing
   * drawing remains.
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
        // The black frame depends on the screen's size. Keep the old one, so that it doesn't count as unsaved.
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

  /** Returns a canvas of the screen's size with the whole picture, a data URL, on black. Rejects if it's unreadable. */
  async imageToKBCanvas(dataUrl: string): Promise<HTMLCanvasElement> {
    const picture = await loadImage(dataUrl);
    const { canvas, context } = createSurface(this.drawBoardSize.kbW, this.drawBoardSize.kbH);
    drawOnBlack(context, picture, picture);
    return canvas;
  }

  /** Shows a picture on the canvas. Of several quick calls only the last takes effect. Ignores unreadable pictures. */
  async png2Canvas(dataUrl: string): Promise<void> {
    const loading = tryAwait(this.imageToKBCanvas(dataUrl));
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

  /** Call this before changing the current frame, so that the change can be undone. */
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

  /** Adds a black frame after the current one. Returns false if the screen accepts no more frames. */
  addFrame(): boolean {
    if (this.totalFrames.length >= this.maxFrameCount) return false;
    this.currentIndex++;
    this.totalFrames = this.totalFrames.toSpliced(this.currentIndex, 0, this.#blackFrame());
    this.#strokes.insertFrame(this.currentIndex);
    this.initCanvas();
    return true;
  }

  /** Removes the current frame. A single frame is cleared instead. */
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

  /** Pass `openedWorkId` if the frames are a stored animation's, so that the next save replaces it. */
  replaceFrames(totalFrames: readonly string[], frameDelay: number, openedWorkId?: string): Promise<void> {
    return this.#changeList({ totalFrames, frameDelay, openedWorkId });
  }

  /** Marks frames as saved in the library or written to a screen. */
  keep(frames: readonly string[]): void {
    this.#kept = this.#drawnFrames.filter((frame) => frames.includes(frame) || this.#kept.includes(frame));
  }

  /** Whether a drawing for any screen size has frames that are neither saved in the library nor written to a screen. */
  get hasUnsavedFrames(): boolean {
    const known = [this.#blackFrame(), ...this.#kept];
    return this.#drawnFrames.some((frame) => !known.includes(frame));
  }

  /**
   * Imports a picture or animation, scaled to fit the screen and cut to `maxFrameCount` frames. Returns false if the
   * file is too large or no picture. Rejects if an animation can't be decoded.
   */
  async file2Canvas(file: File): Promise<boolean> {
    if (file.size > this.availableFirmwareMemory) return false;
    return (await pictureFiles()).importFitted(this, file);
  }

  /** Returns undefined if the encoding fails. */
  async getGif(): Promise<Uint8Array<ArrayBuffer> | undefined> {
    const { totalFrames, drawBoardSize, frameDelay } = this;
    const encoding = pictureFiles().then(({ framesToGif }) =>
      framesToGif(totalFrames, drawBoardSize, frameDelay),
    );
    const [gif] = await tryAwait(encoding);
    return gif;
  }

  /** The frames of the drawings for all screen sizes. */
  get #drawnFrames(): string[] {
    const lists = [this.#list, ...Array.from(this.#otherSizes.values(), ([list]) => list)];
    return lists.flatMap(({ totalFrames }) => totalFrames);
  }

  #blackFrame(): string {
    return getBlackPic(this.drawBoardSize.kbW, this.drawBoardSize.kbH);
  }

  /** Returns undefined if all frames are black: then nothing is left of the opened work. */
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

  /** Replaces all frames. Undo restores the old ones. */
  async #changeList(fields: ListFields): Promise<void> {
    // Clear the redo steps: otherwise redo would repeat old strokes instead of this change.
    this.#strokes.redoList = [];
    this.#lists.add(0, this.#list);
    this.#list = this.#newList(fields);
    this.#dropOldLists();
    await this.#showCurrent();
  }

  /** Deletes the oldest steps if the history exceeds `MAX_UNDO_CHARACTERS`. The newest step always stays. */
  #dropOldLists(): void {
    const { undoList } = this.#lists;
    let size = 0;
    const tooOld = undoList.findLastIndex(({ frame: { totalFrames } }) => {
      for (const frame of totalFrames) size += frame.length;
      return size > MAX_UNDO_CHARACTERS;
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

  /** Steps through the current frame's strokes first, and through whole lists only if no frame has strokes left. */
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
