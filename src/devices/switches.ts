import { hsvToRgb, rgbToNum } from '#keys/colour';

/**
 * Switch types of magnetic keyboards with the code that the firmware stores per key. Lists built from this
 * table keep its order.
 * @public
 */
export const SwitchType = {
  高特: 0,
  磁玉: 1,
  磁玉pro: 2,
  磁玉gaming: 3,
  天王: 4,
  万磁王: 5,
  科泰: 6,
  机械轴: 7,
  磁白轴: 8,
  磁玉定制: 9,
  万磁王pro: 10,
  天王SE: 11,
  万磁王RGB: 12,
  万磁王POM: 13,
  磁神轴: 14,
  凯华轴: 15,
  TTC万磁王: 16,
  幻晶白: 17,
  磁橙: 18,
  新秀: 19,
  兵王: 20,
  水瓶座: 21,
  磁粉: 22,
  冰薄荷: 23,
  星引力: 24,
  炫光: 25,
  桃晶: 26,
  青玉: 27,
  磁极: 28,
  霜月轴: 29,
  紫晶: 30,
  闪电: 31,
  幻晶蓝: 32,
  冰玉: 33,
  禾金: 34,
  矮磁玉: 35,
  磁稻: 36,
  海木北极轴: 37,
  青花: 38,
  高特蓝冰轴: 39,
  白玉磁轴: 40,
  高特风暴轴: 41,
  高特暮蝶轴: 42,
  灭霸轴: 43,
  精灵王轴: 44,
  凯华D30D32: 45,
  赤霄轴: 46,
  玄武轴: 47,
  造迪轴: 48,
  极磁轴PRO: 50,
  龙华轴: 51,
  松石轴: 52,
  如意轴: 53,
  凯华粉轴: 54,
  天青轴: 55,
  天马磁轴: 56,
  凤凰静音磁轴: 57,
  极磁轴RGB: 58,
  欧米伽磁轴: 59,
  KB009E轴: 60,
  芭比轴: 61,
  天霸轴: 62,
  磁玉Max: 64,
  星磁轴: 65,
  玄爪轴: 66,
  风吟轴: 67,
  紫焰磁轴: 68,
  玄磁轴: 69,
  璃玉轴: 70,
  璞玉轴: 78,
  海蓝轴: 73,
  冰玉磁轴: 77,
  冰玉Pro: 79,
  冰淇淋轴: 80,
  磁紫轴: 81,
  神启轴: 84,
  泰山轴: 86,
  青瓷轴: 88,
  电磁轴: 89,
  晨雾轴: 90,
  糯米糍磁轴: 91,
  白星: 92,
  紫刃磁轴: 113,
  云玉磁轴: 93,
  水母磁轴: 94,
  星芒轴: 95,
  紫云轴: 96,
  粉泰山轴: 97,
  极光绿: 98,
  磁夜轴: 99,
  高特触底磁轴: 100,
  高特静音磁轴: 101,
  极光轴: 102,
  冰静V2磁轴: 105,
  静谧轴: 106,
  云青轴: 107,
  卡簧轴: 108,
  高特冰玉: 109,
  宝马轴: 115,
  RX120MX: 116,
  八宝轴: 117,
  海木静音磁轴: 119,
  水蜜桃轴: 120,
  云磁轴: 121,
  天霸AIR轴: 122,
} as const;

export type SwitchTypeName = keyof typeof SwitchType;

export const defaultSwitchType: SwitchTypeName = '高特';

const names = Object.keys(SwitchType) as SwitchTypeName[];
const nameOfCode = new Map<number, SwitchTypeName>(names.map((name) => [SwitchType[name], name]));

/** Public API, unused here. */
export const 轴体类型_TypeArr: readonly string[] = [
  ...[...nameOfCode.keys()].sort((a, b) => a - b).map(String),
  ...names,
];

export const encodeSwitchType = (name: string): number =>
  Object.hasOwn(SwitchType, name) ? SwitchType[name as SwitchTypeName] : 0;

export const decodeSwitchType = (code: number): SwitchTypeName => nameOfCode.get(code) ?? defaultSwitchType;

/** Full travel in millimetres; so far every switch type has the same. */
export const 轴体行程最大值 = (_switchType?: string): number => 3.3;

// The golden angle gives neighbours in the list different hues. The default switch gets the hue of the accent colour.
const colourAt = (position: number) => {
  const { r, g, b } = hsvToRgb((169 + position * 137.5) % 360, 0.5, 0.92);
  return rgbToNum(r, g, b);
};

export const switchColours: Readonly<Record<string, number>> = Object.fromEntries(
  names.map((name, position) => [name, colourAt(position)]),
);
