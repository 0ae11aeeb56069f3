/**
 * Names a key or an action by a number: 0 to 255 is the HID usage of a key, -1006 to -970 a mouse function
 * (`MouseKey`), and any other number the four bytes of an action, most significant first.
 */
export type PackedKeyCode = number;

/** The action in one slot of a key matrix: its kind and three arguments. */
export type KeyActionCode = readonly [number, number, number, number];

/** One layer of a device's actions, four bytes for each slot. */
export type KeyMatrix = readonly number[];

export const u32ToBytesBE = (code: PackedKeyCode): [number, number, number, number] =>
  code > 0xffffffff
    ? [0, 0, 0, 0]
    : [(code >>> 24) & 255, (code >>> 16) & 255, (code >>> 8) & 255, code & 255];

/** Returns a signed number: negative if the first byte is 128 or more. Returns 0 unless there are four bytes. */
export const bytesToU32BE = (bytes: readonly number[]): PackedKeyCode => {
  const [a, b, c, d, ...rest] = bytes;
  if (a === undefined || b === undefined || c === undefined || d === undefined || rest.length > 0) return 0;
  return (a << 24) | (b << 16) | (c << 8) | d;
};

export const MouseKey = {
  profile_loop: -1006,
  F9: -1005,
  F8: -1004,
  F7: -1003,
  F6: -1002,
  F5: -1001,
  Left: -1000,
  Right: -999,
  Middle: -998,
  Forward: -997,
  Back: -996,
  Dpi: -995,
  WheelForward: -994,
  WheelBack: -993,
  WheelLeft: -992,
  WheelRight: -991,
  Key_1: -990,
  Key_2: -989,
  SCROLLUP: -988,
  SCROLLDOWN: -987,
  XUP: -986,
  XDOWN: -985,
  YUP: -984,
  YDOWN: -983,
  AI: -982,
  PRINT_SCREEN: -981,
  WIN_D: -980,
  DPI_INC: -979,
  DPI_DEC: -978,
  CTRL_C: -977,
  CTRL_V: -976,
  CTRL_X: -975,
  PAIR: -974,
  Computer: -973,
  LEDMODELOOP: -972,
  PageUp: -971,
  PageDown: -970,
} as const;
export type MouseKey = (typeof MouseKey)[keyof typeof MouseKey];

/** The four bytes of each mouse function. `Key_1` and `Key_2` have no action. */
export const MouseKeyCodes: Readonly<Record<MouseKey, readonly number[]>> = {
  [MouseKey.profile_loop]: [8, 0, 3, 0],
  [MouseKey.F9]: [0, 0, 66, 0],
  [MouseKey.F8]: [0, 0, 65, 0],
  [MouseKey.F7]: [0, 0, 64, 0],
  [MouseKey.F6]: [0, 0, 63, 0],
  [MouseKey.F5]: [0, 0, 62, 0],
  [MouseKey.Left]: [1, 0, 240, 0],
  [MouseKey.Right]: [1, 0, 241, 0],
  [MouseKey.Middle]: [1, 0, 242, 0],
  [MouseKey.Forward]: [1, 0, 244, 0],
  [MouseKey.Back]: [1, 0, 243, 0],
  [MouseKey.Dpi]: [20, 0, 0, 0],
  [MouseKey.WheelForward]: [1, 0, 247, 0],
  [MouseKey.WheelBack]: [1, 0, 248, 0],
  [MouseKey.WheelLeft]: [1, 0, 245, 0],
  [MouseKey.WheelRight]: [1, 0, 246, 0],
  [MouseKey.Key_1]: [],
  [MouseKey.Key_2]: [],
  [MouseKey.SCROLLUP]: [1, 0, 245, 1],
  [MouseKey.SCROLLDOWN]: [1, 0, 245, 255],
  [MouseKey.XUP]: [1, 0, 246, 251],
  [MouseKey.XDOWN]: [1, 0, 246, 5],
  [MouseKey.YUP]: [1, 0, 247, 251],
  [MouseKey.YDOWN]: [1, 0, 247, 5],
  [MouseKey.AI]: [0, 227, 225, 114],
  [MouseKey.PRINT_SCREEN]: [0, 0, 70, 0],
  [MouseKey.WIN_D]: [0, 0, 227, 7],
  [MouseKey.DPI_INC]: [20, 0, 1, 0],
  [MouseKey.DPI_DEC]: [20, 0, 2, 0],
  [MouseKey.CTRL_C]: [0, 0, 224, 6],
  [MouseKey.CTRL_V]: [0, 0, 224, 25],
  [MouseKey.CTRL_X]: [0, 0, 224, 27],
  [MouseKey.PAIR]: [10, 5, 0, 0],
  [MouseKey.Computer]: [3, 0, 148, 1],
  [MouseKey.LEDMODELOOP]: [13, 1, 0, 0],
  [MouseKey.PageUp]: [0, 0, 75, 0],
  [MouseKey.PageDown]: [0, 0, 78, 0],
};

/** Untranslated text of each mouse function. */
export const MouseKeyNames: Readonly<Record<MouseKey, string>> = {
  [MouseKey.profile_loop]: 'profile_loop',
  [MouseKey.F9]: 'F9',
  [MouseKey.F8]: 'F8',
  [MouseKey.F7]: 'F7',
  [MouseKey.F6]: 'F6',
  [MouseKey.F5]: 'F5',
  [MouseKey.Left]: '鼠标左键',
  [MouseKey.Right]: '鼠标右键',
  [MouseKey.Middle]: '鼠标滚轮点击',
  [MouseKey.Forward]: '鼠标前进',
  [MouseKey.Back]: '鼠标后退',
  [MouseKey.Dpi]: 'DPI',
  [MouseKey.WheelForward]: 'WheelForward',
  [MouseKey.WheelBack]: 'WheelBack',
  [MouseKey.WheelLeft]: 'WheelLeft',
  [MouseKey.WheelRight]: 'WheelRight',
  [MouseKey.Key_1]: 'Key_1',
  [MouseKey.Key_2]: 'Key_2',
  [MouseKey.SCROLLUP]: '鼠标滚轮向上',
  [MouseKey.SCROLLDOWN]: '鼠标滚轮向下',
  [MouseKey.XUP]: 'MouseXUP',
  [MouseKey.XDOWN]: 'MouseXDOWN',
  [MouseKey.YUP]: 'MouseYUP',
  [MouseKey.YDOWN]: 'MouseYDOWN',
  [MouseKey.AI]: 'AI Assistant',
  [MouseKey.PRINT_SCREEN]: 'Print Screen',
  [MouseKey.WIN_D]: 'WIN_D',
  [MouseKey.DPI_INC]: 'DPI加',
  [MouseKey.DPI_DEC]: 'DPI减',
  [MouseKey.CTRL_C]: 'CTRL_C',
  [MouseKey.CTRL_V]: 'CTRL_V',
  [MouseKey.CTRL_X]: 'CTRL_X',
  [MouseKey.PAIR]: 'PAIR',
  [MouseKey.Computer]: '我的电脑',
  [MouseKey.LEDMODELOOP]: '切换灯光模式',
  [MouseKey.PageUp]: 'PageUp',
  [MouseKey.PageDown]: 'PageDown',
};

/** The mouse functions that pages offer, in display order. */
export const mouseFunctionKeys = {
  鼠标左键: MouseKey.Left,
  鼠标右键: MouseKey.Right,
  鼠标滚轮点击: MouseKey.Middle,
  鼠标前进: MouseKey.Forward,
  鼠标后退: MouseKey.Back,
  鼠标滚轮向上: MouseKey.SCROLLUP,
  鼠标滚轮向下: MouseKey.SCROLLDOWN,
} as const satisfies Record<string, MouseKey>;

type NamedCells = Readonly<Record<string, readonly number[]>>;

const functionCells: NamedCells = {
  上一曲: [3, 0, 182, 0],
  下一曲: [3, 0, 181, 0],
  停止: [3, 0, 183, 0],
  播放暂停: [3, 0, 205, 0],
  播放器: [3, 0, 131, 1],
  火力: [11, 0, 0, 0],
  狙击键: [],
  静音: [3, 0, 226, 0],
  音量减: [3, 0, 234, 0],
  音量加: [3, 0, 233, 0],
  计算器: [3, 0, 146, 1],
  fn: [10, 1, 0, 0],
  邮件: [3, 0, 138, 1],
  我的电脑: [3, 0, 148, 1],
  搜索: [3, 0, 33, 2],
  主页: [3, 0, 35, 2],
  亮度减: [3, 0, 112, 0],
  亮度加: [3, 0, 111, 0],
  呼出siri: [18, 0, 227, 44],
  压枪: [22, 5, 0, 0],
  '开关压枪(持续)': [22, 6, 255, 0],
  '开关压枪(切换)': [22, 7, 255, 0],
  枪械切换加: [22, 1, 0, 0],
  枪械切换减: [22, 2, 0, 0],
  '枪械切换(循环)': [22, 3, 0, 0],
  系统电源: [2, 0, 129, 0],
  系统睡眠: [2, 0, 130, 0],
  电脑唤醒: [2, 0, 131, 0],
  '(': [0, 0, 229, 38],
  ')': [0, 0, 229, 39],
  '{': [0, 225, 47, 0],
  '}': [0, 225, 48, 0],
  切换输入法: [0, 224, 44, 0],
  缩小: [0, 0, 227, 45],
  放大: [0, 0, 227, 46],
  'AI function': [0, 227, 225, 114],
  麦克风开关: [6, 128, 0, 0],
  返回: [3, 0, 36, 2],
  fn锁屏: [10, 13, 0, 0],
  锁屏: [0, 0, 227, 15],
  r_FN: [10, 1, 1, 0],
  '音量<->键盘亮度': [10, 15, 0, 0],
  '音量<->键盘亮度2': [10, 13, 0, 0],
  '音量<->键盘亮度3': [10, 14, 0, 0],
  刷新: [3, 0, 39, 2],
  程序打开1: [6, 128, 0, 1],
  程序打开2: [6, 128, 0, 2],
  程序打开3: [6, 128, 0, 3],
  dpi_loop: [20, 0, 0, 0],
  'dpi+': [20, 0, 1, 0],
  'dpi-': [20, 0, 2, 0],
  dpi_shift: [20, 0, 4, 0],
  profile_value: [8, 0, 0, 0],
  Profile加: [8, 0, 1, 0],
  Profile减: [8, 0, 2, 0],
  profile_loop: [8, 0, 3, 0],
  profile_exchange: [8, 0, 4, 0],
  profile_exchange2: [8, 0, 4, 1],
  profile_exchange3: [8, 0, 4, 2],
  profile_exchange4: [8, 0, 4, 3],
  profile_exchange5: [8, 0, 4, 4],
  'Open website': [18, 0, 0, 0],
  OLED_FontColor: [11, 10, 1, 0],
  OLED_BackColor: [11, 10, 2, 0],
  OLED_Confirm: [11, 10, 3, 0],
  WIN_L: [0, 0, 227, 15],
  Ctrl_SHIFT_ESC: [0, 224, 225, 41],
  WIN_D: [0, 0, 227, 7],
  WIN_E: [0, 0, 227, 8],
  Ctrl_C: [0, 0, 224, 6],
  Ctrl_V: [0, 0, 224, 25],
  KEYCODE_F13: [0, 104, 0, 0],
};

/** @public */
export const CountdownKeyCodes: NamedCells = { 倒计时: [10, 24, 0, 0] };

/** The four bytes of device and media functions, by their name in configurations and on pages. */
export const FunctionKeyCodes: NamedCells = { ...functionCells, ...CountdownKeyCodes };

/** Without the countdown (倒计时): devices also use its four bytes for other functions. */
export const functionKeyCodeList: readonly (readonly number[])[] = Object.values(functionCells);

const functionKeyCodeListWithCountdown = Object.values(FunctionKeyCodes);

/** Public API, unused here. */
export const getFunctionKeyCodeList = (withCountdown: boolean) =>
  withCountdown ? functionKeyCodeListWithCountdown : functionKeyCodeList;

/** Public API, unused here. The result always includes the countdown. */
export const getFunctionKeyCodeMap = (_withCountdown: boolean) => FunctionKeyCodes;

/** The device functions that keyboard pages offer, in display order. */
export const keyboardFunctionNames = [
  'fn',
  '上一曲',
  '下一曲',
  '播放暂停',
  '停止',
  '静音',
  '音量加',
  '音量减',
  '播放器',
  '计算器',
  '邮件',
  '我的电脑',
  '搜索',
  '主页',
  '亮度加',
  '亮度减',
  '刷新',
  '放大',
  '缩小',
  '麦克风开关',
] as const;

export const GamepadKeyCodes: NamedCells = {
  XRIGHT: [21, 1, 0, 0],
  XLEFT: [21, 1, 1, 0],
  YUP: [21, 1, 2, 0],
  YDOWN: [21, 1, 3, 0],
  ZFORWARD: [21, 1, 4, 0],
  ZBACKWARD: [21, 1, 5, 0],
  XRN: [21, 1, 6, 0],
  XRP: [21, 1, 7, 0],
  YRP: [21, 1, 8, 0],
  YRN: [21, 1, 9, 0],
  ZRP: [21, 1, 10, 0],
  ZRN: [21, 1, 11, 0],
  TH: [21, 2, 0, 0],
  Elevator: [21, 2, 1, 0],
  Accelerator: [21, 2, 2, 0],
  Rudder: [21, 2, 3, 0],
  Trigger: [21, 2, 4, 0],
  UP: [21, 3, 0, 0],
  DOWN: [21, 3, 1, 0],
  LEFT: [21, 3, 2, 0],
  RIGHT: [21, 3, 3, 0],
  Dirbut1: [21, 0, 0, 0],
  Dirbut2: [21, 0, 1, 0],
  Dirbut3: [21, 0, 2, 0],
  Dirbut4: [21, 0, 3, 0],
  Dirbut5: [21, 0, 4, 0],
  Dirbut6: [21, 0, 5, 0],
  Dirbut7: [21, 0, 6, 0],
  Dirbut8: [21, 0, 7, 0],
  Dirbut9: [21, 0, 8, 0],
  Dirbut10: [21, 0, 9, 0],
  Dirbut11: [21, 0, 10, 0],
  Dirbut12: [21, 0, 11, 0],
  LUP: [255, 255, 255, 1],
  LDOWN: [255, 255, 255, 2],
  LLEFT: [255, 255, 255, 3],
  LRIGHT: [255, 255, 255, 4],
  LCLICK: [255, 255, 255, 5],
  LT: [255, 255, 255, 6],
  RT: [255, 255, 255, 7],
  LB: [255, 255, 255, 8],
  RB: [255, 255, 255, 9],
  RUP: [255, 255, 255, 10],
  RDOWN: [255, 255, 255, 11],
  RLEFT: [255, 255, 255, 12],
  RRIGHT: [255, 255, 255, 13],
  RCLICK: [255, 255, 255, 14],
  A: [255, 255, 255, 15],
  B: [255, 255, 255, 16],
  X: [255, 255, 255, 17],
  Y: [255, 255, 255, 18],
  START: [255, 255, 255, 23],
  SELECT: [255, 255, 255, 24],
  MENU: [255, 255, 255, 25],
};

/** Returns a function that finds the name for the four bytes of an action; the first name if several match. */
const namesByCell = <K>(entries: readonly (readonly [K, readonly number[]])[]) => {
  const names = new Map<number, K>();
  for (const [name, cell] of entries) {
    const code = bytesToU32BE(cell);
    if (cell.length === 4 && !names.has(code)) names.set(code, name);
  }
  return (cell: readonly number[]) => (cell.length === 4 ? names.get(bytesToU32BE(cell)) : undefined);
};

export const mouseKeyOfCell = namesByCell(
  Object.values(MouseKey).map((key) => [key, MouseKeyCodes[key]] as const),
);
export const functionNameOfCell = namesByCell(Object.entries(functionCells));
export const gamepadNameOfCell = namesByCell(Object.entries(GamepadKeyCodes));

const isMouseKey = (code: PackedKeyCode): code is MouseKey => code in MouseKeyCodes;

const isUsage = (code: PackedKeyCode) => code >= 0 && code <= 255;

export const hidToMatrix = (code: PackedKeyCode): KeyActionCode => {
  if (isUsage(code)) return [0, 0, code, 0];
  if (isMouseKey(code)) {
    const [kind = 0, a = 0, b = 0, c = 0] = MouseKeyCodes[code];
    return [kind, a, b, c];
  }
  return u32ToBytesBE(code);
};

/** Returns the code that the key table (`KeyTable`) has for an action. */
export const matrixToKeyCode = (cell: KeyActionCode): PackedKeyCode =>
  cell[0] === 0 && cell[1] === 0 && cell[3] === 0 ? cell[2] : bytesToU32BE(cell);

/**
 * Returns the code by which configurations name a key; `cell` is the key's default action. The key table has different
 * codes for mouse functions and for actions whose first byte is 128 or more, so compare codes with `sameKey`.
 */
export const matrixToHid = (cell: KeyActionCode): PackedKeyCode => {
  const code = matrixToKeyCode(cell);
  return isUsage(code) ? code : (mouseKeyOfCell(cell) ?? code >>> 0);
};

const sameAction = (a: PackedKeyCode, b: PackedKeyCode) =>
  matrixToKeyCode(hidToMatrix(a)) === matrixToKeyCode(hidToMatrix(b));

/** Use this to compare codes, not `===`: some actions have two codes, a `MouseKey` and their four bytes. */
export const sameKey = (a: PackedKeyCode, b: PackedKeyCode): boolean =>
  a === b || (!(isUsage(a) && isUsage(b)) && sameAction(a, b));

/** Returns the action of a slot; zeros, which mean no action, for a slot past the end. */
export const cellAt = (matrix: KeyMatrix, slot: number): KeyActionCode => {
  const at = slot * 4;
  return [matrix[at] ?? 0, matrix[at + 1] ?? 0, matrix[at + 2] ?? 0, matrix[at + 3] ?? 0];
};
