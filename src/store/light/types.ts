import type { 灯效编辑 } from '#devices/dj';
import type { DeviceCallState, LightFrame } from '#devices/types';
import type { ImageLikeItem } from '#services/kv/items';

export interface LightFramesSnapshot {
  currentIndex: number;
  totalFrames: LightFrame[];
}

interface LightCustomizationPageFields {
  /** Nothing in the application reads it. */
  keyboardImageSize: { kbW: number; kbH: number };
  /** The keyboard picture that the light page shows. */
  keyboardSvg: SVGSVGElement | HTMLElement | null;
  /** Delay of new frames. */
  frameDelay: number;
  isRandomColor: boolean;
  penColor: number;
  /** Nothing in the application reads it. */
  prevPenColor: number;
  penColorPickerOn: boolean;
  /** Custom layers count from 1 here. */
  selectedCustomizationLayerToRead: number;
  selectedCustomizationLayerToWrite: number;
  isRenaming: boolean;
  isEditing: boolean;
  currentItemId: string;
  hideFrameDelay: boolean;
  readonly MAX_FRAMES: number;
  /** The current device's own frames, so that what the editor shows is what is written. */
  totalFrames: LightFrame[];
  currentIndex: number;
  undoList: LightFramesSnapshot[];
  redoList: LightFramesSnapshot[];
  isPlayingPreview: boolean;
  _previewAnimationVersion: number;
}

/** One picture, or an animation. */
export type LightWorkKind = 'static' | 'dynamic';

interface SaveLightEffectOptions {
  /** Saved in place of the editor's own. */
  frames?: LightFrame[];
  aiGenerated?: boolean;
  keyboardSvgForCapture?: Element;
  describe?: string;
}

export interface RequestOperations {
  /** The custom layer that was read last. Nothing in the application calls it. */
  getCustomizationLayer(): number;
  /** Nothing in the application calls it. */
  getReadCustomizationLayerEvent(): DeviceCallState | null;
  /** Nothing in the application calls it. */
  getWriteCustomizationLayerEvent(): DeviceCallState | null;
  getMaxCustomizationLayer(): number;
  /** The layer replaces the first frame. */
  readSeletedCustomizationLayer(): void;
  /** Writes the colours of the picture, which replace the first frame. */
  writeSelectedCustomizationLayer(): void;
  writeDynamicLightEffects(): void;
}

/** Only `selectFrame` and `copyPreviousFrame` also show the frame that is current afterwards. */
export interface FrameOperations {
  /** A blank one, after the current frame. */
  addFrame(): void;
  selectFrame(index: number): void;
  syncKeyboardColorsToCurrentFrame(): void;
  syncCurrentFrameToKeyboardColors(): void;
  /** Paints `keyboardSvg` without waiting for its redraw. */
  updateKeyboardColors(): void;
  copyPreviousFrame(): void;
  removeCurrentFrame(): void;
  clearCurrentFrame(): void;
  clearAllFrames(): void;
  addUndoList(): void;
  undo(): void;
  redo(): void;
}

export interface PreviewOperations {
  previewLightEffectAnimation(loop?: boolean): Promise<void>;
  stopPreviewLightEffectAnimation(): void;
  /** One run of the preview with that version number. */
  framesToKeyboardState(frames: LightFrame[], version: number): Promise<void>;
}

/**
 * Where no picture is given, `keyboardSvg` serves.
 * Nothing in the application calls these operations, except `framesToImageBuffer`.
 */
export interface PictureOperations {
  frameToSvg(frame: LightFrame, picture?: Element): Element | undefined;
  convertDivToSVG(element: HTMLElement): SVGSVGElement;
  /** A work's thumbnail; undefined when it can't be drawn. */
  framesToImageBuffer(
    frames: LightFrame[],
    type: 'png' | 'gif',
    picture?: Element,
  ): Promise<Uint8Array | undefined>;
  svgElement2ImageSource(element?: Element | null): string;
  base64StringToKeyboardSvg(dataUrl: string): SVGSVGElement | null;
  base64BufferToKeyboardState(bytes: Uint8Array): void;
  syncKeyboardWithCurrentFrame(dataUrl: string): void;
}

export interface LightWorkOperations {
  /** Tells the user how it ended. A saved work is the last of `allPicsInDb`. */
  handleSaveLightEffect(title: string, kind: LightWorkKind, options?: SaveLightEffectOptions): Promise<void>;
  /** Opens the work in the editor, and tells nothing. Nothing in the application calls it. */
  handleEditDynamicLightEffect(work: Pick<ImageLikeItem, 'data'>): Promise<void>;
}

export interface LightCustomizationPageState
  extends LightCustomizationPageFields,
    RequestOperations,
    FrameOperations,
    PreviewOperations,
    PictureOperations,
    LightWorkOperations {}

/** The state that a group of operations belongs to; it doesn't exist yet while they are made. */
export type EditorOf = () => LightCustomizationPageState;

export interface StoredLightOperations {
  /** The work's frames replace those of the editor. */
  handleWriteLightEffect(kind: LightWorkKind, data: Uint8Array | Promise<Uint8Array>): Promise<void>;
  /** `key` is the id of a local work, or the md5 of a shared one. */
  handleEditLightWork(key: string): Promise<void>;
}

/** A picture or an animation that is on its way to the keyboard. */
export interface LightWriteOp {
  kind: 'customization' | 'dynamic';
  startDeviceIdAddr: string;
}

/** Per-key light pictures and animations. */
export interface LightEditor extends StoredLightOperations {
  state_lightCustomizationPage: LightCustomizationPageState;
  createLightCustomizationPageState(): LightCustomizationPageState;
  /** The keyboard reads or writes a picture, or is about to. */
  readonly eventStarted: boolean;
  /** Nothing in the application reads it. */
  readonly currentLightWriteOp: LightWriteOp | null;
  /** A stored picture was written: the editor reads that layer back when it opens. */
  shouldUpdateKeyboardColors: boolean;
  /** Nothing in the application reads it. */
  isColorPickerOpen: boolean;
  readonly lightCustomizationData: 灯效编辑 | null;
  readonly supportDynamicLightEffects: boolean;
  readonly supportStaticLightEffects: boolean;
  /** For the current device. */
  isAILightEffectsGeneratingOrSaving: boolean;
  /** One is being made, or is nowhere else. */
  hasUnsavedAiEffect: boolean;
  /** Raised by a page reset, lowered by its owner once that has reset itself. */
  shouldResetLightSyncContext: boolean;
  isWin11System: boolean;
  /** Notes frames that are in the library or on a keyboard. */
  keepFrames(frames: readonly LightFrame[]): void;
  /** A keyboard's drawing has frames that are nowhere else. */
  readonly hasUnsavedFrames: boolean;
  /** Called when the current device has another record than before, which may be the same keyboard's. */
  takeDrawingAlong(): void;
  /** Nothing in the application calls it. */
  updateKeyboardColorsFromDJ(): void;
  shouldShowLightSyncPage(): boolean;
}
