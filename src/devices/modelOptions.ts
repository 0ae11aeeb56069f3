import type { ScreenColourMode } from '#keys/image';
import type { KeyboardLanguage } from '#keys/legends/types';

interface TravelRange {
  readonly min: number;
  readonly max: number;
  readonly step: number;
  readonly default?: number;
  /** Only for `travel`: default press travel. `default` is the default release travel. */
  readonly downDefault?: number;
}

/** All values in millimetres. */
interface TravelOptions {
  readonly travel?: TravelRange;
  readonly deadzone?: TravelRange;
}

/** All values in seconds. */
interface SleepTimeRange {
  readonly min?: number;
  readonly max?: number;
  readonly default?: number;
}

interface SleepTimeRanges {
  /** Time until the backlight goes off. */
  readonly sleep: SleepTimeRange;
  readonly deep?: SleepTimeRange;
}

interface ScreenSize {
  readonly w: number;
  readonly h: number;
  /**
   * Below 1: display scale of the drawing board. Otherwise: edge of its cells in canvas pixels. Ignored if `w` or `h`
   * is 10 or less.
   */
  readonly size?: number;
  /** Memory for pictures in megabytes, or in bytes if above 1000. */
  readonly memorySize?: number;
}

export interface ScreenOptions {
  readonly size: ScreenSize;
  readonly mode: ScreenColourMode;
  readonly date?: boolean;
  readonly canSwitchLanguage?: boolean;
  readonly canSyncSystemInfo?: boolean;
  readonly canSwitchMenu?: boolean;
  /** The picture slots that can be chosen. */
  readonly layer?: readonly string[];
}

interface DefaultLightValues {
  readonly lightSpeed?: number;
  readonly lightBright?: number;
  readonly sideLightSpeed?: number;
  readonly sideLightBright?: number;
}

interface DebounceRange {
  readonly min?: number;
  readonly max?: number;
}

/** What a model can do beyond its kind's common features; an absent key means the common behaviour. */
export interface DeviceModelOptions {
  readonly noMagneticSwitch?: boolean;
  readonly isYC3123?: boolean;
  readonly isVD6602?: boolean;
  /** YC500 keyboards have travel steps of 0.1 mm, and no top dead zone, RT stabilisation or anti-mistouch. */
  readonly isYC500?: boolean;
  /** The user can exchange the switches, so the keyboard stores a switch type per key. */
  readonly isSwitchReplaceable?: boolean;
  readonly supportedSwitchTypes?: readonly string[];
  readonly specialSwitchDisplayName?: Readonly<Record<string, string>>;
  readonly travelSetting?: TravelOptions;
  readonly deBounce?: number;
  readonly deBounceUI?: DebounceRange;
  /** Keyboards only: report rates in Hz, ascending, if the family has its own. */
  readonly reportRates?: readonly number[];
  readonly sleep24?: SleepTimeRanges;
  readonly sleepBT?: SleepTimeRanges;
  readonly isSupportLowPowerMode?: boolean;
  readonly screen?: ScreenOptions;
  /** Three per knob: left, middle and right part. */
  readonly knobKeyCodes?: readonly string[];
  readonly nonModifiableKnobKeyCodes?: readonly string[];
  readonly forceSystemKeyCodes?: readonly string[];
  readonly forceSystemKey?: readonly string[];
  readonly isLayerSelectionDisabledOnDriver?: boolean;
  readonly noFnLayer?: boolean;
  readonly defaultLightValues?: DefaultLightValues;
  /** False hides light sync even if the keyboard reports support. True has no effect. */
  readonly supportsLightSync?: boolean;
  readonly keyboardLanguageType?: KeyboardLanguage;

  /** Mice: factory DPI per stage, 0 for a stage that is off by default. */
  readonly defaultDPI?: readonly number[];
  readonly defaultCurrentDPI?: number;
  /** DPI from which the step of the sliders doubles. */
  readonly dpiDoubleStartValue?: number;
  readonly noShowBT?: boolean;
  readonly isCountDown?: boolean;
  readonly hasRecoilControl?: boolean;
  /** The low-latency option needs a firmware version above this one. 104 stands for version 0x104. */
  readonly lowLatency?: number;
  readonly supportTrue8K?: boolean;
}
