import type { ScreenMenuSetting } from '#devices/types';

export interface DrawBoardSize {
  /** Screen size in pixels, the cells of the board. */
  kbW: number;
  kbH: number;
  /** Edge of a cell and the gap between cells, in canvas pixels. */
  pxSize: number;
  space: number;
  displayScale: number;
  rgb: '16' | '24' | 'single';
  memorySize: number;
  isCircle: boolean;
}

export interface BoardSnapshot {
  frameIndex: number;
  data: ImageData;
}

export interface GifComposition {
  composedUrls: string[];
  /** Milliseconds. */
  delays: number[];
}

/** One frame of a decoded GIF. */
export interface DecodedGifFrame {
  xOffset: number;
  yOffset: number;
  disposalMethod: number;
  delayCentisecs: number;
  bitmap: { width: number; height: number; data: Uint8Array | Uint8ClampedArray };
}

export interface DecodedGif {
  width: number;
  height: number;
  frames: DecodedGifFrame[];
}

export interface DrawingBoardFields {
  drawBoardSize: DrawBoardSize;
  canvas: HTMLCanvasElement | null;
  ctx: CanvasRenderingContext2D | null;
  /** PNG data URLs of exactly the screen's size. */
  totalFrames: string[];
  currentIndex: number;
  /** Milliseconds. */
  frameDelay: number;
  pen: { color: number; size: number };
  screenMenu: ScreenMenuSetting;
  undoList: BoardSnapshot[];
  redoList: BoardSnapshot[];
  maxImageFrameCount: number;
  /** Largest picture file that may be imported, in bytes. */
  availableFirmwareMemory: number;
}

export interface DrawingBoardOperations {
  readonly maxFrameCount: number;
  setCanvas(canvas: HTMLCanvasElement | null): void;
  initCanvas(): void;
  file2Canvas(file: File | undefined): Promise<void>;
  imageToKBCanvas(dataUrl: string): Promise<HTMLCanvasElement>;
  composeGifFrames(gif: DecodedGif): GifComposition;
  gif2Canvas(gif: DecodedGif): Promise<void>;
  png2Canvas(dataUrl: string): Promise<void>;
  saveCanvas(): void;
  getGif(): Promise<Uint8Array | undefined>;
  checkGifFrameCount(gif: DecodedGif): boolean;
  addUndoList(): void;
  undo(): void;
  redo(): void;
  setPen(pen: { color: number; size: number }): void;
  selectFrame(index: number): void;
  /** Rejects with a text when the board is full. */
  addFrame(): Promise<void>;
  reduceFrame(): void;
  copyPrevious(): void;
  clearCurrentFrame(): void;
  cleanAll(): void;
}

export type DrawingBoard = DrawingBoardFields & Partial<DrawingBoardOperations>;

export interface ScreenSettingsPageState {
  /** The screen request whose outcome the page waits for. */
  eventType: string | null;
  isEditing: boolean;
  isRenamingTitle: boolean;
  currentItemId: string;
  screenLayers: string[];
  showSyncDateButton: boolean;
  showSwitchLanguageButton: boolean;
  showSyncSystemInfoButton: boolean;
  showSwitchMenuButton: boolean;
}

export interface ScreenEditorFields {
  drawingBoard: DrawingBoard;
  createDrawingBoard(): DrawingBoard;
  state_screenSettingsPage: ScreenSettingsPageState;
  createScreenSettingPageState(): ScreenSettingsPageState;
  screenSettingsDemo: { mask: boolean; maskNoProgress: boolean };
  isCanvasLoaded: boolean;
  /** Imported pictures are turned into black and white. */
  needGray: boolean;
}

export interface ScreenEditorOperations {
  handleWriteGif(): void;
  makeWatermarkImage(text: string, color?: string): string | undefined;
  /** Runs on every change of the UI language. */
  initWaterMark(): void;
}

/** The pixel board on which pictures for device screens are drawn. */
export interface ScreenEditor extends ScreenEditorFields, Partial<ScreenEditorOperations> {}
