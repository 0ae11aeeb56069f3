/*
 * Describes the screens of keyboards under short names and looks them up. The shared bases are
 * spread first, so that an entry can add to them, as `banner` adds `date` to `matrix`.
 */
import type { ScreenOptions } from '../modelOptions';

const layer = ['1', '2', '3', '4', '5'];
const panel = { mode: '16', layer, date: true } as const;
const fullPanel = { ...panel, canSwitchLanguage: true, canSyncSystemInfo: true } as const;
const matrix = { mode: '24', layer } as const;

const keyboardScreens: Readonly<Record<string, ScreenOptions>> = {
  wide: { ...panel, size: { w: 160, h: 80 } },
  wideUpright: { ...panel, size: { w: 80, h: 160, size: 1 }, canSwitchLanguage: true },
  square: { ...fullPanel, size: { w: 128, h: 128 } },
  medium: { ...panel, size: { w: 240, h: 135 } },
  mediumUpright: { ...panel, size: { w: 135, h: 240, size: 1 } },
  large: { ...panel, size: { w: 320, h: 240, size: 0.8, memorySize: 12 } },
  strip: { ...fullPanel, size: { w: 428, h: 142 } },
  stripUpright: { ...panel, size: { w: 142, h: 428, size: 1, memorySize: 14 }, canSwitchLanguage: true },
  dots: { ...matrix, size: { w: 7, h: 7, size: 30, memorySize: 2352 } },
  tiles: { ...matrix, size: { w: 11, h: 7, size: 8, memorySize: 2 } },
  ticker: { ...matrix, size: { w: 18, h: 9 } },
  banner: { ...matrix, size: { w: 65, h: 7, memorySize: 11 }, date: true },
};

/**
 * Returns the table's own object, not a copy: keyboards with the same screen share it, so callers
 * must not change it. An unknown name throws instead of giving a keyboard without a screen.
 */
export function keyboardScreen(name: string): ScreenOptions {
  const screen = keyboardScreens[name];
  if (!screen) throw new Error(`No screen is called ${name}`);
  return screen;
}
