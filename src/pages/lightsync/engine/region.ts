import { clamp } from '#base/numbers';
import type { Rectangle } from './spectrumShapes';

export interface Size {
  width: number;
  height: number;
}

/** Part of the visualiser's canvas that lights a keyboard. `rotation`: clockwise about its centre, in degrees. */
export interface Region extends Rectangle {
  rotation: number;
}

export const DEFAULT_WIDTH = 315;
export const DEFAULT_HEIGHT = 90;
export const DEFAULT_ROTATION_DEGREE = 0;
export const MIN_WIDTH = 90;
export const MIN_HEIGHT = 60;
/** Space for a region's name tab above it, and for its buttons at the right, in pixels. */
export const UI_PADDING_TOP = 24;
export const UI_PADDING_RIGHT = 32;

export const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Returns how far a side of length 1 extends along its original axis, and across it, once it is turned. */
export const turnShares = (rotation: number) => ({
  along: Math.abs(Math.cos(radians(rotation))),
  across: Math.abs(Math.sin(radians(rotation))),
});

export function turnedSize({ width, height }: Size, rotation: number): Size {
  const { along, across } = turnShares(rotation);
  return { width: width * along + height * across, height: width * across + height * along };
}

/** The upright rectangle around the turned region. */
export function boundsOf(region: Region): Rectangle {
  const { width, height } = turnedSize(region, region.rotation);
  return {
    x: region.x - (width - region.width) / 2,
    y: region.y - (height - region.height) / 2,
    width,
    height,
  };
}

/** Returns false if the canvas was never displayed: it has no size yet, so regions aren't limited by it. */
export const isMeasured = ({ width, height }: Size) => width > 0 && height > 0;

/** Returns the factor that shrinks the turned region to the free part of the canvas; 1 if the region fits. */
function fitOf(region: Region, canvas: Size): number {
  if (!isMeasured(canvas)) return 1;
  const { width, height } = boundsOf(region);
  return Math.min((canvas.width - UI_PADDING_RIGHT) / width, (canvas.height - UI_PADDING_TOP) / height, 1);
}

/** Moves the region into the canvas. If it is too large, only its left and upper sides are inside. */
export function keptInside(region: Region, canvas: Size): Region {
  if (!isMeasured(canvas)) return region;
  const { width, height } = turnedSize(region, region.rotation);
  const [overX, overY] = [(width - region.width) / 2, (height - region.height) / 2];
  return {
    ...region,
    x: clamp(region.x, overX, canvas.width - UI_PADDING_RIGHT - region.width - overX),
    y: clamp(region.y, overY + UI_PADDING_TOP, canvas.height - region.height - overY),
  };
}

export function resized(region: Region, size: Size, canvas: Size): Region {
  const withSize = (width: number, height: number) => ({
    ...region,
    width: Math.max(width, MIN_WIDTH),
    height: Math.max(height, MIN_HEIGHT),
  });
  const wanted = withSize(size.width, size.height);
  const fit = fitOf(wanted, canvas);
  const fitting =
    fit < 1 ? withSize(Math.floor(wanted.width * fit), Math.floor(wanted.height * fit)) : wanted;
  return keptInside(fitting, canvas);
}

/** Returns the region unchanged if it would no longer fit the canvas. */
export function rotated(region: Region, rotation: number, canvas: Size): Region {
  const turned = { ...region, rotation };
  return fitOf(turned, canvas) < 1 ? region : keptInside(turned, canvas);
}

export function centred(region: Region, canvas: Size): Region {
  if (!isMeasured(canvas)) return region;
  const x = Math.round((canvas.width - UI_PADDING_RIGHT - region.width) / 2);
  const y = Math.round((canvas.height + UI_PADDING_TOP - region.height) / 2);
  return keptInside({ ...region, x, y }, canvas);
}
