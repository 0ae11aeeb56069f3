/**
 * Decides, as pure functions over an immutable state, when to warn about a small window. Crossing
 * the minimum in either direction starts afresh; below it, a dismissed size becomes the new limit.
 */
export interface WindowSize {
  readonly width: number;
  readonly height: number;
}

const smallest: WindowSize = { width: 1280, height: 720 };

export interface WindowWarning {
  readonly shown: boolean;
  readonly wasBigEnough: boolean;
  readonly dismissedSize?: WindowSize;
  /** Whether the window has just become too small; false if it shrank further after the warning was dismissed. */
  readonly firstWarning: boolean;
}

export const noWarning: WindowWarning = {
  shown: false,
  wasBigEnough: true,
  firstWarning: true,
};

export function checkWindow(warning: WindowWarning, { width, height }: WindowSize): WindowWarning {
  const isTooSmall = width < smallest.width || height < smallest.height;
  const { wasBigEnough, dismissedSize } = warning;
  // True only if the window has crossed the minimum since the last check. Spreading noWarning also
  // drops the dismissed size.
  if (wasBigEnough === isTooSmall) return { ...noWarning, shown: isTooSmall, wasBigEnough: !isTooSmall };
  if (!dismissedSize) return warning;
  // After accepting 1100 x 700, 1000 x 700 warns again, and returning to 1100 x 700 hides the
  // warning.
  const hasShrunk = width < dismissedSize.width || height < dismissedSize.height;
  return { ...warning, shown: hasShrunk, firstWarning: false };
}

export const dismissWarning = (warning: WindowWarning, dismissedSize: WindowSize): WindowWarning => ({
  ...warning,
  dismissedSize,
  shown: false,
});
