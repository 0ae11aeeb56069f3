/** All light effects, including some that no model offers. The names are also the translation keys of the labels. */
export const 灯光设置_TypeArr = [
  'LightSpectrumCycle',
  'LightAPMBreatheCycle',
  'LightOff',
  'LightBreath',
  'LightAlwaysOn',
  'LightWave',
  'LightRipple',
  'LightRaindrop',
  'LightSnake',
  'LightPressAction',
  'LightConverage',
  'LightUserPicture',
  'LightNeon',
  'LightSingleRipple',
  'LightSineWave',
  'LightRoundRipple',
  'LightMusicFollow',
  'LightKaleidoscope',
  'LightLineWave',
  'LightObliqueWave',
  'LightGreedySnake',
  'LightStarry',
  'LightWaterFall',
  'LightRingWaterFall',
  'LightLaser',
  'LightCircleWave',
  'LightDazzing',
  'LightScreenColor',
  'LightRainDown',
  'LightMeteor',
  'LightPressActionOff',
  'LightMusicFollow2',
  'LightTrain',
  'LightFireWorks',
  'LightMusicFollow3',
  'LightUserColor',
] as const;

export type LightTypeName = (typeof 灯光设置_TypeArr)[number];

export interface LightTypeCapability {
  readonly type: LightTypeName;
  /** Maximum brightness. Absent or 0 if the effect has no brightness. */
  readonly maxValue?: number;
  /** Maximum speed. Absent or 0 if the effect has no speed. */
  readonly maxSpeed?: number;
  /** Whether a colour can be chosen. */
  readonly rgb?: boolean;
  /** Whether the effect starts with cycling colours instead of a single one. */
  readonly dazzle?: boolean;
  /** Labels of the play modes. Devices store the index of the selected mode. */
  readonly options?: readonly string[];
}

/** What one light zone of a model can do. The first effect replaces music and screen effects that can't run. */
export interface LightCapability {
  readonly isRgb: boolean;
  readonly types: readonly LightTypeCapability[];
}

/** Effect of one light zone, as it is read from and written to a device. */
export interface LightSetting {
  type: LightTypeName;
  option: number;
  bright: number;
  speed: number;
  /** 0xRRGGBB; may be absent on writes. */
  rgb?: number;
  dazzle: boolean;
}
