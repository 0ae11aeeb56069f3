import { clamp } from '#base/numbers';
import type { PlacedSize } from '#keys/image';

interface Size {
  readonly w: number;
  readonly h: number;
}

/** Where an imported picture lies on the screen, in the screen's pixels. */
export interface Placement {
  readonly x: number;
  readonly y: number;
  /** At 10, the whole picture just fits the screen. */
  readonly zoom: number;
}

const FITTED_ZOOM = 10;
const ZOOM_STEP = 2;
const MAX_ZOOM = 30;

export const fitted = ({ x, y }: PlacedSize): Placement => ({ x, y, zoom: FITTED_ZOOM });

export const placeOf = ({ x, y, zoom }: Placement, fit: Size): PlacedSize => ({
  x,
  y,
  w: (fit.w * zoom) / FITTED_ZOOM,
  h: (fit.h * zoom) / FITTED_ZOOM,
});

/** Zooms the picture and centres it again. A `deltaY` of at most 1 only centres it. */
export function afterWheel(placement: Placement, deltaY: number, fit: Size, screen: Size): Placement {
  const step = Math.abs(deltaY) > 1 ? -Math.sign(deltaY) * ZOOM_STEP : 0;
  const zoom = clamp(placement.zoom + step, ZOOM_STEP, MAX_ZOOM);
  const { w, h } = placeOf({ ...placement, zoom }, fit);
  return { x: (screen.w - w) / 2, y: (screen.h - h) / 2, zoom };
}

const arrowSteps: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

/** "=" is "+" without Shift on many keyboards. */
const wheelTurns: Readonly<Record<string, number>> = { '+': -100, '=': -100, '-': 100 };

/** The arrow keys move the picture by a pixel, plus and minus zoom. Undefined for any other key. */
export function afterKey(placement: Placement, key: string, fit: Size, screen: Size): Placement | undefined {
  const [step, turn] = [arrowSteps[key], wheelTurns[key]];
  if (step) return { ...placement, x: placement.x + step[0], y: placement.y + step[1] };
  return turn ? afterWheel(placement, turn, fit, screen) : undefined;
}

const times = ({ w, h }: Size, factor: number): Size => ({ w: w * factor, h: h * factor });

const shrunkInto = (size: Size, room: Size): Size =>
  times(size, Math.min(1, room.w / size.w, room.h / size.h));

function enlargement({ w, h }: Size): number {
  if (w < 70 && h < 20) return 15;
  if (w <= 150 && h <= 150) return 3;
  if (w <= 300 && h <= 200) return 2.5;
  return w / h > 2.5 ? Math.max(2, 400 / w) : 2;
}

/** Size of the preview in the dialog, with the aspect ratio of the device screen. */
export const previewSize = (screen: Size, window: Size): Size =>
  shrunkInto(times(screen, enlargement(screen)), { w: window.w - 240, h: window.h - 320 });

export const dialogSize = (preview: Size, window: Size): Size => ({
  w: Math.min(Math.max(preview.w + 160, 500), window.w - 80),
  h: Math.min(Math.max(preview.h + 240, 400), window.h - 80),
});
