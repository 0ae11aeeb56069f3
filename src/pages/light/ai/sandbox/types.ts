import type { LightFrame } from '#devices/types';

export type EffectMode = 'static' | 'dynamic';

export type DownsampleAlgorithm = 'area_gamma' | 'box' | 'lanczos';

/** A key's rectangle, in the units of the picture that it was taken from. */
export interface KeyBox {
  key: string;
  x: number;
  y: number;
  width: number;
  height: number;
  centerX: number;
  centerY: number;
  /** The centre, from 0 to 1 between those of the outermost keys. An extra row lies a little beyond 1. */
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
  /** Pixels, before the cap. */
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
  /** One for each canvas frame, with its delay in centiseconds. */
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

/** Gets each frame once it is drawn. One that the program changes afterwards comes a second time, at the end. */
export type FrameListener = (frame: CanvasFrame, index: number) => void;

export interface ProgramEnd {
  logs: string[];
  error?: string;
}

/** From the program's worker to the sandbox's. */
export type ProgramMessage = { frame: CanvasFrame; index: number } | ProgramEnd;

export interface SandboxRequestMessage {
  id: number;
  request: CanvasRequest;
  timeoutMs: number;
}

/**
 * The worker sends the id alone as it begins a run, then each canvas frame as it is drawn, then the result without
 * them. The sandbox may be another process, and taking in all pixels at once would freeze the page for half a
 * second.
 */
export interface SandboxReplyMessage {
  id: number;
  canvasFrame?: CanvasFrame;
  /** Of the canvas frame. */
  index?: number;
  result?: CanvasResult;
}
