import { SwitchType } from '#devices/switches';
import { hsvToRgb, rgbToNum } from '#keys/colour';

// Set to the delivered models: which of them get what the catalogue doesn't tell.

/** Models with the quick exchange of WASD and the arrow keys. */
export const quickKeybindingDeviceIds: ReadonlySet<number> = new Set([
  3901, 3902, 3903, 4015, 4016, 4017, 4018, 4019, 4020, 4021, 4022, 4023, 4024,
]);

/** Models whose screen's `memorySize` counts bytes, and so limits the frames of an animation. */
export const memoryBoundScreenIds: ReadonlySet<number> = new Set([4072]);

/** Models with this in their class key have several layers for animations. */
export const animationLayersTag = 'S75X_B';

/** Companies whose models keep no local configurations. */
export const companiesWithoutLocalConfigs: ReadonlySet<string> = new Set(['tovenQX518']);

/** Keyboards whose report rate can be set, or can't, whatever their firmware version; "*" for all of a company. */
export const reportRateModels: Readonly<Record<string, Readonly<Record<string, boolean>>>> = {
  vandry: { 3195: true, 2342: true },
  velmor: { '*': true },
  Fennic402S: { 3677: false },
};

/** Mice that go up to 2000 Hz behind their receiver, where others end at 1000. */
export const fastReceiverMouseIds: ReadonlySet<number> = new Set([3092]);

/** The model that starts every light effect at its highest speed. */
export const fullSpeedModelId = 3103;

const switchTypeNames = Object.keys(SwitchType);

/** Names under which switch types are shown, themselves keys of the language packs. */
export const switchNames: Readonly<Record<string, string>> = Object.fromEntries(
  switchTypeNames.map((name) => [name, name]),
);

export const quickKeybindingSwitchNames: Readonly<Record<string, string>> = {
  高特: '高特',
  磁玉定制: '磁玉定制',
  磁玉pro: '磁玉pro',
  磁玉gaming: '磁玉gaming',
  天王: '天王电竞',
  天王SE: '天王SE',
  万磁王: '万磁Gaming',
  万磁王pro: '万磁PRO',
  机械轴: '机械轴',
  磁神轴: '磁神轴',
  冰玉: '冰玉',
  凯华D30D32: '凯华D30D32',
  赤霄轴: '赤霄轴',
};

// The golden angle keeps neighbours in the list far apart on the colour wheel. The usual switch has the accent's hue.
const colourAt = (position: number) => {
  const { r, g, b } = hsvToRgb((169 + position * 137.5) % 360, 0.5, 0.92);
  return rgbToNum(r, g, b);
};

export const switchColours: Readonly<Record<string, number>> = Object.fromEntries(
  switchTypeNames.map((name, position) => [name, colourAt(position)]),
);
