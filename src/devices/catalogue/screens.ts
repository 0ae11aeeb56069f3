import type { ScreenOptions } from '../modelOptions';

const panel = {
  mode: '16',
  layer: ['1', '2', '3', '4', '5'],
  date: true,
  canSwitchLanguage: true,
  canSyncSystemInfo: true,
} as const;

/** Colour panels, and matrices of LEDs that show nothing but pictures. */
const keyboardScreens: Readonly<Record<string, ScreenOptions>> = {
  wide: { ...panel, size: { w: 160, h: 80, size: 3 } },
  wideUpright: { ...panel, size: { w: 80, h: 160, size: 1 } },
  square: { ...panel, size: { w: 128, h: 128 } },
  medium: { ...panel, size: { w: 240, h: 135 } },
  mediumUpright: { ...panel, size: { w: 135, h: 240, size: 1 } },
  large: { ...panel, size: { w: 320, h: 240, size: 0.8 } },
  strip: { ...panel, size: { w: 428, h: 142 } },
  stripUpright: { ...panel, size: { w: 142, h: 428, size: 1, memorySize: 14 } },
  dots: { mode: '24', size: { w: 7, h: 7, memorySize: 2352 }, layer: ['1'] },
  tiles: { mode: '24', size: { w: 11, h: 7, size: 8, memorySize: 2 }, layer: ['1', '2', '3'] },
  ticker: { mode: '24', size: { w: 18, h: 9 }, layer: ['1', '2', '3'] },
  banner: { mode: '24', size: { w: 65, h: 7, memorySize: 11 }, layer: ['1', '2', '3'], date: true },
};

export function keyboardScreen(name: string): ScreenOptions {
  const screen = keyboardScreens[name];
  if (!screen) throw new Error(`No screen is called ${name}`);
  return screen;
}
