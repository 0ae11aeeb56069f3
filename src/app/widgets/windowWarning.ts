export interface WindowSize {
  readonly width: number;
  readonly height: number;
}

const smallest: WindowSize = { width: 1280, height: 720 };

export interface WindowWarning {
  readonly shown: boolean;
  readonly dismissed: boolean;
  readonly wasBigEnough: boolean;
  /** Size at which the user chose to go on. */
  readonly dismissedSize?: WindowSize;
  /** The window has just become too small; else it shrinks although the user was warned. */
  readonly firstWarning: boolean;
}

export const noWarning: WindowWarning = {
  shown: false,
  dismissed: false,
  wasBigEnough: true,
  firstWarning: true,
};

export function checkWindow(warning: WindowWarning, { width, height }: WindowSize): WindowWarning {
  const isTooSmall = width < smallest.width || height < smallest.height;
  const { wasBigEnough, dismissed, dismissedSize } = warning;
  if (wasBigEnough === isTooSmall) return { ...noWarning, shown: isTooSmall, wasBigEnough: !isTooSmall };
  const hasShrunk = dismissedSize && (width < dismissedSize.width || height < dismissedSize.height);
  return isTooSmall && dismissed && hasShrunk
    ? { ...warning, dismissed: false, shown: true, firstWarning: false }
    : warning;
}

export const dismissWarning = (warning: WindowWarning, dismissedSize: WindowSize): WindowWarning => ({
  ...warning,
  dismissedSize,
  dismissed: true,
  shown: false,
});
