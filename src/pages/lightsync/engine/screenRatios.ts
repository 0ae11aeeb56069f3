import type { Rectangle } from './spectrumShapes';

const NO_CROP = -1;

/** Aspect ratios for the captured part of a screen, to leave out the black bars of films. */
export const screenRatioOptions = [
  { key: 'original', value: NO_CROP },
  { key: '16:9', value: 16 / 9 },
  { key: '16:10', value: 16 / 10 },
  { key: '4:3', value: 4 / 3 },
  { key: '1:1', value: 1 },
  { key: '1.37:1', value: 1.37 },
  { key: '1.85:1', value: 1.85 },
  { key: '2.35:1', value: 2.35 },
] as const;

export type ScreenRatioKey = (typeof screenRatioOptions)[number]['key'];

export const screenRatioLabels: Record<ScreenRatioKey, string> = {
  original: '原屏幕宽高比',
  '16:9': '16:9',
  '16:10': '16:10',
  '4:3': '4:3',
  '1:1': '1:1',
  '1.37:1': '1.37:1(标准银幕)',
  '1.85:1': '1.85:1(学院宽银幕)',
  '2.35:1': '2.35:1(变形宽银幕)',
};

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
