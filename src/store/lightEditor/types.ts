import type { 灯效编辑 } from '#devices/dj';
import type { DeviceCallState, LightFrame } from '#devices/types';

export interface LightFramesSnapshot {
  currentIndex: number;
  totalFrames: LightFrame[];
}

export interface LightCustomizationPageFields {
  keyboardImageSize: { kbW: number; kbH: number };
  /** The keyboard picture that the light page shows. */
  keyboardSvg: SVGSVGElement | HTMLElement | null;
  /** Delay of new frames. */
  frameDelay: number;
  isRandomColor: boolean;
  penColor: number;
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

export interface SaveLightEffectOptions {
  frames?: LightFrame[];
  aiGenerated?: boolean;
  keyboardSvgForCapture?: Element;
  describe?: string;
}

export interface LightEditorOperations {
  getCustomizationLayer(): number;
  getReadCustomizationLayerEvent(): DeviceCallState | null;
  getWriteCustomizationLayerEvent(): DeviceCallState | null;
  getMaxCustomizationLayer(): number;
  readSeletedCustomizationLayer(): void;
  writeSelectedCustomizationLayer(): void;
  writeDynamicLightEffects(): void;
  addFrame(): void;
  selectFrame(index: number): void;
  syncKeyboardColorsToCurrentFrame(): void;
  syncCurrentFrameToKeyboardColors(): void;
  updateKeyboardColors(): void;
  copyPreviousFrame(): void;
  removeCurrentFrame(): void;
  clearCurrentFrame(): void;
  clearAllFrames(): void;
  addUndoList(): void;
  undo(): void;
  redo(): void;
  previewLightEffectAnimation(loop?: boolean): Promise<void>;
  stopPreviewLightEffectAnimation(): void;
  framesToKeyboardState(frames: LightFrame[], version: number): Promise<void>;
  frameToSvg(frame: LightFrame, picture?: Element): Element | undefined;
  convertDivToSVG(element: HTMLElement): SVGSVGElement;
  framesToImageBuffer(
    frames: LightFrame[],
    type: 'png' | 'gif',
    picture?: Element,
  ): Promise<Uint8Array | undefined>;
  handleSaveLightEffect(
    title: string,
    type: 'static' | 'dynamic',
    options?: SaveLightEffectOptions,
  ): Promise<void>;
  handleEditDynamicLightEffect(data: Uint8Array): void;
  svgElement2ImageSource(element?: Element | null): string;
  base64StringToKeyboardSvg(dataUrl: string): SVGSVGElement | null;
  base64BufferToKeyboardState(bytes: Uint8Array): void;
  syncKeyboardWithCurrentFrame(dataUrl: string): void;
}

export type LightCustomizationPageState = LightCustomizationPageFields & Partial<LightEditorOperations>;

/** A light write whose result the user still has to be told. */
export interface LightWriteOp {
  kind: 'customization' | 'dynamic';
  startDeviceIdAddr: string | null;
}

/** Per-key light pictures and animations. */
export interface LightEditor {
  state_lightCustomizationPage: LightCustomizationPageState;
  createLightCustomizationPageState(): LightCustomizationPageState;
  /** A read or write was started from the light page and its toast is still due. */
  eventStarted: boolean;
  currentLightWriteOp: LightWriteOp | null;
  shouldUpdateKeyboardColors: boolean;
  isColorPickerOpen: boolean;
  readonly lightCustomizationData: 灯效编辑 | null;
  readonly supportDynamicLightEffects: boolean;
  readonly supportStaticLightEffects: boolean;
  isAILightEffectsGeneratingOrSaving: boolean;
  /** Raised by a page reset, lowered by their owners once they have reset themselves. */
  shouldResetAILightEffectsModalState: boolean;
  shouldResetAILightEffectsEntryButtonState: boolean;
  shouldResetLightSyncContext: boolean;
  isWin11System: boolean;
  updateKeyboardColorsFromDJ(): void;
  shouldShowLightSyncPage(): boolean;
}
