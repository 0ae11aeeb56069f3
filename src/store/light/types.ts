import type { 灯效编辑 } from '#devices/dj';
import type { DeviceCallState, LightFrame } from '#devices/types';
import type { ImageLikeItem } from '#services/kv/items';

export interface LightFramesSnapshot {
  currentIndex: number;
  totalFrames: LightFrame[];
}

interface LightCustomizationPageFields {
  /** Public API, unused here. */
  keyboardImageSize: { kbW: number; kbH: number };
  /** The keyboard picture that the light page shows. */
  keyboardSvg: SVGSVGElement | HTMLElement | null;
  /** Delay of new frames, in milliseconds. */
  frameDelay: number;
  isRandomColor: boolean;
  penColor: number;
  /** Public API, unused here. */
  prevPenColor: number;
  penColorPickerOn: boolean;
  /** The first custom layer is number 1 here, but 0 in the device's record. */
  selectedCustomizationLayerToRead: number;
  selectedCustomizationLayerToWrite: number;
  isRenaming: boolean;
  isEditing: boolean;
  currentItemId: string;
  hideFrameDelay: boolean;
  readonly MAX_FRAMES: number;
  /** The frames in the current device's record, from where they are written to the device. */
  totalFrames: LightFrame[];
  currentIndex: number;
  undoList: LightFramesSnapshot[];
  redoList: LightFramesSnapshot[];
  isPlayingPreview: boolean;
  _previewAnimationVersion: number;
}

export type LightWorkKind = 'static' | 'dynamic';

interface SaveLightEffectOptions {
  /** Frames to save instead of the editor's. */
  frames?: LightFrame[];
  aiGenerated?: boolean;
  keyboardSvgForCapture?: Element;
  describe?: string;
}

export interface RequestOperations {
  /** Returns the custom layer that was read last, counted from 1. Public API, unused here. */
  getCustomizationLayer(): number;
  /** Public API, unused here. */
  getReadCustomizationLayerEvent(): DeviceCallState | null;
  /** Public API, unused here. */
  getWriteCustomizationLayerEvent(): DeviceCallState | null;
  getMaxCustomizationLayer(): number;
  /** Reads the selected custom layer into the first frame. */
  readSeletedCustomizationLayer(): void;
  /** Writes the displayed colours to the selected custom layer. They replace the first frame during the write. */
  writeSelectedCustomizationLayer(): void;
  writeDynamicLightEffects(): void;
}

/**
 * To show a change in the keyboard picture, call `syncCurrentFrameToKeyboardColors`. Only `selectFrame` and
 * `copyPreviousFrame` do this themselves.
 */
export interface FrameOperations {
  /** Adds a blank frame after the current one. */
  addFrame(): void;
  selectFrame(index: number): void;
  syncKeyboardColorsToCurrentFrame(): void;
  syncCurrentFrameToKeyboardColors(): void;
  /** Paints `keyboardSvg` now, without waiting for the next redraw. */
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
  /** Plays the frames once. Stops early if the preview is stopped, or a newer one with another `version` starts. */
  framesToKeyboardState(frames: LightFrame[], version: number): Promise<void>;
}

/** `picture` defaults to `keyboardSvg`. Public API, of which only `framesToImageBuffer` is used here. */
export interface PictureOperations {
  frameToSvg(frame: LightFrame, picture?: Element): Element | undefined;
  convertDivToSVG(element: HTMLElement): SVGSVGElement;
  /** Draws a work's thumbnail. Returns undefined if that fails. */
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
  /** Shows a message with the result. A saved work becomes the last entry of `allPicsInDb`. */
  handleSaveLightEffect(title: string, kind: LightWorkKind, options?: SaveLightEffectOptions): Promise<void>;
  /** Opens the work in the editor without showing a message. Public API, unused here. */
  handleEditDynamicLightEffect(work: Pick<ImageLikeItem, 'data'>): Promise<void>;
}

export interface LightCustomizationPageState
  extends LightCustomizationPageFields,
    RequestOperations,
    FrameOperations,
    PreviewOperations,
    PictureOperations,
    LightWorkOperations {}

/** Returns the editor that operations belong to. A function, since operations are created before their editor. */
export type EditorOf = () => LightCustomizationPageState;

export interface StoredLightOperations {
  /** Writes a work to the keyboard. Its frames replace the editor's. */
  handleWriteLightEffect(kind: LightWorkKind, data: Uint8Array | Promise<Uint8Array>): Promise<void>;
  /** `key` is the `id` of a local work, or the `md5` of a shared work. */
  handleEditLightWork(key: string): Promise<void>;
}

export interface LightWriteOp {
  kind: 'customization' | 'dynamic';
  startDeviceIdAddr: string;
}

/** Per-key light pictures and animations. */
export interface LightEditor extends StoredLightOperations {
  state_lightCustomizationPage: LightCustomizationPageState;
  createLightCustomizationPageState(): LightCustomizationPageState;
  /** Whether a request to read or write a picture or animation is open. */
  readonly eventStarted: boolean;
  /** Public API, unused here. */
  readonly currentLightWriteOp: LightWriteOp | null;
  /** Set when a stored picture is written to a custom layer: the editor reads this layer when it opens. */
  shouldUpdateKeyboardColors: boolean;
  /** Public API, unused here. */
  isColorPickerOpen: boolean;
  readonly lightCustomizationData: 灯效编辑 | null;
  readonly supportDynamicLightEffects: boolean;
  readonly supportStaticLightEffects: boolean;
  /** Whether an AI light effect is being saved, or generated for the current device. */
  isAILightEffectsGeneratingOrSaving: boolean;
  /** Whether an AI light effect is being generated or hasn't been saved yet. */
  hasUnsavedAiEffect: boolean;
  /** Set by a page reset. The light sync session then resets itself and clears the flag. */
  shouldResetLightSyncContext: boolean;
  isWin11System: boolean;
  /** Marks frames as saved in the library or written to a keyboard. */
  keepFrames(frames: readonly LightFrame[]): void;
  /** Whether a keyboard has frames that are neither saved in the library nor written to a keyboard. */
  readonly hasUnsavedFrames: boolean;
  /** Copies the frames from the model's previous record. Call this when the current device may have a new record. */
  takeDrawingAlong(): void;
  /** Public API, unused here. */
  updateKeyboardColorsFromDJ(): void;
  shouldShowLightSyncPage(): boolean;
}
