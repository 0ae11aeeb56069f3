import type { LightFrame } from '#devices/types';

export type EffectMode = 'static' | 'dynamic';

export type DownsampleAlgorithm = 'area_gamma' | 'box' | 'lanczos';

/** A key's rectangle, in the units of the layout or picture that it was read from. */
export interface KeyBox {
  key: string;
  x: number;
  y: number;
  width: number;
  height: number;
  centerX: number;
  centerY: number;
  /**
   * Relative position of the centre, from 0 (leftmost or topmost key) to 1. Keys that the reference layout lacks are in
   * an extra row, with `ny` slightly above 1.
   */
  nx: number;
  ny: number;
}

export interface CanvasRequest {
  javascript: string;
  requestedMode: EffectMode;
  /** The background of every frame. */
  defaultColor: number;
  maxFrames: number;
  rows: number;
  columns: number;
  /** Requested size of the canvas in pixels; `sizeOf` limits it. */
  renderWidth: number;
  renderHeight: number;
  downsampleAlgorithm: DownsampleAlgorithm;
  layout: readonly KeyBox[];
}

export interface CanvasFrame {
  width: number;
  height: number;
  /** RGBA, row by row. */
  pixels: Uint8ClampedArray<ArrayBuffer>;
  /** Centiseconds. */
  delay: number;
}

export interface DrawnEffect {
  mode: EffectMode;
  canvasFrames: CanvasFrame[];
  /** The canvas frames mapped to the keys, with delays in centiseconds. */
  frames: LightFrame[];
  logs: string[];
}

export interface CanvasFailure {
  success: false;
  error: string;
  logs: string[];
  /** The sandbox didn't start, so the program is not to blame. */
  isUnavailable?: boolean;
}

export type CanvasResult = ({ success: true } & DrawnEffect) | CanvasFailure;

/** Called for each frame once it is drawn, and again at the end if the program has changed it since. */
export type FrameListener = (frame: CanvasFrame, index: number) => void;

export interface ProgramEnd {
  logs: string[];
  error?: string;
}

/** Sent from the program's worker to the sandbox's worker. */
export type ProgramMessage = { frame: CanvasFrame; index: number } | ProgramEnd;

export interface SandboxRequestMessage {
  id: number;
  request: CanvasRequest;
  timeoutMs: number;
}

/**
 * For each run, the sandbox's worker sends the id alone, then each canvas frame, then the result without canvas frames.
 * If all pixels came at once, the page would freeze for half a second: the iframe may run in another process.
 */
export interface SandboxReplyMessage {
  id: number;
  canvasFrame?: CanvasFrame;
  index?: number;
  result?: CanvasResult;
}
