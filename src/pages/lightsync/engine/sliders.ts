import { clamp } from '#base/numbers';

export interface SliderRange {
  readonly min: number;
  readonly max: number;
  readonly step: number;
}

/** `field`: name of the value in the configuration of the rhythm service. */
export const lightSyncParams = {
  backgroundScale: { min: 0, max: 100, step: 1, initial: 100 },
  gain: { min: 1, max: 20, step: 1, initial: 10, field: 'gain' },
  tilt: { min: 0, max: 2, step: 0.01, initial: 0.5, field: 'tiltFactor' },
  contrast: { min: 0.5, max: 4, step: 0.01, initial: 2, field: 'contrastFactor' },
  release: { min: 0.5, max: 0.99, step: 0.01, initial: 0.85, field: 'releaseFactor' },
  minDb: { min: -80, max: -20, step: 0.1, initial: -60, field: 'minDb' },
  maxDb: { min: -20, max: 20, step: 0.1, initial: 0, field: 'maxDb' },
  attackFrames: { min: 1, max: 20, step: 1, initial: 5, field: 'attackFrames' },
} as const;

export type SliderName = keyof typeof lightSyncParams;
export type LightSyncSliders = Readonly<Record<SliderName, number>>;

export const analysisSliders = [
  'gain',
  'tilt',
  'contrast',
  'release',
  'minDb',
  'maxDb',
  'attackFrames',
] as const;

type AnalysisSlider = (typeof analysisSliders)[number];
type Analysis = Partial<Record<(typeof lightSyncParams)[AnalysisSlider]['field'], number>>;

export const decimalsOf = (step: number) => (step >= 1 ? 0 : (`${step}`.split('.')[1]?.length ?? 0));

/** The nearest value that a slider of this range can have. */
export function snapped(value: number, { min, max, step }: SliderRange): number {
  const allowed = clamp(value, min, max);
  return step === 0 ? allowed : Number((Math.round(allowed / step) * step).toFixed(decimalsOf(step)));
}

export function analysisOf(sliders: LightSyncSliders): Analysis {
  return Object.fromEntries(analysisSliders.map((name) => [lightSyncParams[name].field, sliders[name]]));
}

export function slidersOf(analysis: Analysis): Record<AnalysisSlider, number> {
  const read = (name: AnalysisSlider) => {
    const slider = lightSyncParams[name];
    // Round the value: the service stores 32-bit floats, so 0.85 comes back as 0.85000002.
    return snapped(analysis[slider.field] ?? slider.initial, slider);
  };
  return {
    gain: read('gain'),
    tilt: read('tilt'),
    contrast: read('contrast'),
    release: read('release'),
    minDb: read('minDb'),
    maxDb: read('maxDb'),
    attackFrames: read('attackFrames'),
  };
}

export const defaultSliders: LightSyncSliders = {
  backgroundScale: lightSyncParams.backgroundScale.initial,
  ...slidersOf({}),
};
