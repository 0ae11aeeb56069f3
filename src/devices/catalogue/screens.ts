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
  square: { ...panel, size: { w: 128, h: 128 } },
  large: { ...panel, size: { w: 320, h: 240, size: 0.8 } },
  strip: { ...panel, size: { w: 428, h: 142 } },
  dots: { mode: '24', size: { w: 7, h: 7, memorySize: 2352 }, layer: ['1'] },
  ticker: { mode: '24', size: { w: 18, h: 9 }, layer: ['1', '2', '3'] },
};

export function keyboardScreen(name: string): ScreenOptions {
  const screen = keyboardScreens[name];
  if (!screen) throw new Error(`No screen is called ${name}`);
  return screen;
}
