import { useLayoutEffect, useState } from 'react';
import { clamp } from '#base/numbers';

interface ScaleOptions {
  readonly minScale?: number;
  readonly maxScale?: number;
  /** Unscaled content height in pixels. The scale is lowered until it fits the window, but not below `minScale`. */
  readonly height?: number;
}

/** The window size, in pixels, at which the scale is 1 on a screen with a pixel ratio of 1. */
const design = { width: 1920, height: 1080 };

export function viewportScale(
  {
    innerWidth,
    innerHeight,
    devicePixelRatio,
  }: Pick<Window, 'innerWidth' | 'innerHeight' | 'devicePixelRatio'>,
  { minScale = 0.75, maxScale = 1.25, height }: ScaleOptions = {},
): number {
  const fitting = Math.min(innerWidth / design.width, innerHeight / design.height) / devicePixelRatio;
  return clamp(height ? Math.min(fitting, innerHeight / height) : fitting, minScale, maxScale);
}

/** Returns the factor by which the navigation, large dialogs and some pages grow and shrink with the window. */
export function useViewportScale({ minScale, maxScale, height }: ScaleOptions = {}): number {
  const [scale, setScale] = useState(1);
  useLayoutEffect(() => {
    const update = () => setScale(viewportScale(window, { minScale, maxScale, height }));
    const ratio = window.matchMedia(`(resolution: ${window.devicePixelRatio}dppx)`);
    update();
    window.addEventListener('resize', update);
    ratio.addEventListener('change', update);
    return () => {
      window.removeEventListener('resize', update);
      ratio.removeEventListener('change', update);
    };
  }, [minScale, maxScale, height]);
  return scale;
}
