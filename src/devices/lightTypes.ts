/** Every light effect that some device offers; the names are also the keys of the effects' labels. */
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
  /** Highest brightness; none or 0: the effect has no brightness. */
  readonly maxValue?: number;
  /** Highest speed; none or 0: the effect has no speed. */
  readonly maxSpeed?: number;
  /** A colour can be chosen. */
  readonly rgb?: boolean;
  /** The effect starts colourful. */
  readonly dazzle?: boolean;
  /** Labels of the play modes; the chosen mode is its index. */
  readonly options?: readonly string[];
}

/** What one light zone of a model can do. The first type is the fallback effect. */
export interface LightCapability {
  readonly isRgb: boolean;
  readonly types: readonly LightTypeCapability[];
}

/** One zone's effect as it travels to and from a device. */
export interface LightSetting {
  type: LightTypeName;
  option: number;
  bright: number;
  speed: number;
  /** 0xRRGGBB; may be absent on writes. */
  rgb?: number;
  dazzle: boolean;
}
