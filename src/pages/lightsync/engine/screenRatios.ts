import type { Rectangle } from './spectrumShapes';

const NO_CROP = -1;

/** Width by height of the part of a screen that is captured: the black bars of a film stay outside. */
export const screenRatioOptions = [
  { key: 'original', value: NO_CROP, label: '原屏幕宽高比' },
  { key: '16:9', value: 16 / 9, label: '16:9' },
  { key: '16:10', value: 16 / 10, label: '16:10' },
  { key: '4:3', value: 4 / 3, label: '4:3' },
  { key: '1:1', value: 1, label: '1:1' },
  { key: '1.37:1', value: 1.37, label: '1.37:1(标准银幕)' },
  { key: '1.85:1', value: 1.85, label: '1.85:1(学院宽银幕)' },
  { key: '2.35:1', value: 2.35, label: '2.35:1(变形宽银幕)' },
] as const;

export type ScreenRatioKey = (typeof screenRatioOptions)[number]['key'];

export const DEFAULT_RATIO: ScreenRatioKey = '2.35:1';

export function cropToAspectRatio(screenWidth: number, screenHeight: number, ratio: number): Rectangle {
  if (ratio === NO_CROP) return { x: 0, y: 0, width: screenWidth, height: screenHeight };
  const width = Math.min(screenWidth, Math.round(screenHeight * ratio));
  const height = Math.min(screenHeight, Math.round(screenWidth / ratio));
  return {
    x: Math.round((screenWidth - width) / 2),
    y: Math.round((screenHeight - height) / 2),
    width,
    height,
  };
}
