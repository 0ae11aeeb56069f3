/*
 * Holds the table of known keys and finds them by name, label, browser key code, scan code or
 * packed code. While the module loads, the rows become entries, copies for second and third keys
 * are appended, and maps are built from the finished table, so these steps have to stay in this
 * order. A packed code leads to all rows that share it, and an index can choose among them; the
 * other look-ups give the first match. `getKeyIndex` and `htmlCodeOfKey` belong together: one
 * takes the index from a name, the other finds the name from code and index.
 */
import { bytesToU32BE, hidToMatrix, matrixToKeyCode, type PackedKeyCode } from './actionCodes';

export type { PackedKeyCode } from './actionCodes';

export interface KeyTableEntry {
  /** The key's label. */
  value: string;
  /**
   * Undefined in rows that list none. Several rows have 0, and a look-up of 0 finds the first of
   * them, "Fn".
   */
  scanCode: number | undefined;
  /**
   * A HID usage, such as 4 for "KeyA", or four action bytes packed with the first one highest: [3,
   * 0, 233, 0] becomes 50391296. The blank row has -1.
   */
  hidCode: PackedKeyCode;
  /** The browser's legacy key code. */
  keyCode: number | undefined;
  /** The key's name: usually its `KeyboardEvent.code`, but not for "IntlRo" (see `capturedKeyCode`). */
  htmlCode: string;
}

/**
 * Fills the scan code's position in rows that have none, because the usage or action has to follow
 * it.
 */
const none = undefined;

/**
 * A plain number goes into the entry as it is, while a list holds the four bytes of an action.
 * Rows without a browser key code end one element earlier.
 */
type Row = readonly [
  htmlCode: string,
  label: string,
  scanCode: number | undefined,
  usageOrAction: number | readonly number[],
  keyCode?: number,
];

// The order matters: look-ups return the first row that matches.
// "_index1" and "_2" mark a keyboard's second key with the same usage or action.
const rows: readonly Row[] = [
  ['Backquote', '`', 41, 53, 192],
  ['Digit1', '1', 2, 30, 49],
  ['Digit2', '2', 3, 31, 50],
  ['Digit3', '3', 4, 32, 51],
  ['Digit4', '4', 5, 33, 52],
  ['Digit5', '5', 6, 34, 53],
  ['Digit6', '6', 7, 35, 54],
  ['Digit7', '7', 8, 36, 55],
  ['Digit8', '8', 9, 37, 56],
  ['Digit9', '9', 10, 38, 57],
  ['Digit0', '0', 11, 39, 48],
  ['Minus', '-', 12, 45, 189],
  ['Equal', '=', 13, 46, 187],
  ['IntlYen', '__¥', 125, 137],
  ['Backspace', 'BackSpace', 14, 42, 8],
  ['Tab', 'Tab', 15, 43, 9],
  ['KeyQ', 'Q', 16, 20, 81],
  ['KeyW', 'W', 17, 26, 87],
  ['KeyE', 'E', 18, 8, 69],
  ['KeyR', 'R', 19, 21, 82],
  ['KeyT', 'T', 20, 23, 84],
  ['KeyY', 'Y', 21, 28, 89],
  ['KeyU', 'U', 22, 24, 85],
  ['KeyI', 'I', 23, 12, 73],
  ['KeyO', 'O', 24, 18, 79],
  ['KeyP', 'P', 25, 19, 80],
  ['BracketLeft', '[', 26, 47, 219],
  ['BracketRight', ']', 27, 48, 221],
  ['Backslash', '\\', 43, 49, 220],
  ['CapsLock', 'Caps Lock', 58, 57, 20],
  ['KeyA', 'A', 30, 4, 65],
  ['KeyS', 'S', 31, 22, 83],
  ['KeyD', 'D', 32, 7, 68],
  ['KeyF', 'F', 33, 9, 70],
  ['KeyG', 'G', 34, 10, 71],
  ['KeyH', 'H', 35, 11, 72],
  ['KeyJ', 'J', 36, 13, 74],
  ['KeyK', 'K', 37, 14, 75],
  ['KeyL', 'L', 38, 15, 76],
  ['Semicolon', ';', 39, 51, 186],
  ['Quote', "'", 40, 52, 222],
  ['IntlRo', '__]', 43, 50],
  ['Enter', 'Enter', 28, 40, 13],
  ['ShiftLeft', 'Shift', 42, 225, 16],
  ['IntlBackslash', 'L_\\', 86, 100, 226],
  ['KeyZ', 'Z', 44, 29, 90],
  ['KeyX', 'X', 45, 27, 88],
  ['KeyC', 'C', 46, 6, 67],
  ['KeyV', 'V', 47, 25, 86],
  ['KeyB', 'B', 48, 5, 66],
  ['KeyB_index1', 'B', 48, 5, 66],
  ['KeyN', 'N', 49, 17, 78],
  ['KeyM', 'M', 50, 16, 77],
  ['Comma', ',', 51, 54, 188],
  ['Period', '.', 52, 55, 190],
  ['Slash', '/', 53, 56, 191],
  ['R_IntlBackslash', '__\\', 115, 135, 193],
  ['ShiftRight', 'r_Shift', 54, 229, 16],
  ['ControlLeft', 'Ctrl', 29, 224, 17],
  ['AltLeft', 'Alt', 56, 226, 18],
  ['Space', '(space)', 57, 44, 32],
  ['AltRight', 'r_Alt', 0xe38, 230, 18],
  ['ControlRight', 'r_Ctrl', 0xe1d, 228, 17],
  ['Insert', 'Insert', 0xee52, 73, 45],
  ['Delete', 'Delete', 0xee53, 76, 46],
  ['ArrowLeft', '←', 0xee4b, 80, 37],
  ['Home', 'Home', 0xee47, 74, 36],
  ['End', 'End', 0xee4f, 77, 35],
  ['ArrowUp', '↑', 0xee48, 82, 38],
  ['ArrowDown', '↓', 0xee50, 81, 40],
  ['PageUp', 'Page\nUp', 0xee49, 75, 33],
  ['PageDown', 'Page\nDown', 0xee51, 78, 34],
  ['ArrowRight', '→', 0xee4d, 79, 39],
  ['NumLock', 'Num\nLock', 69, 83, 144],
  ['Numpad7', 'num_7', 71, 95, 103],
  ['NumpadHome', 'num_Home', 0xe47, 74],
  ['Numpad4', 'num_4', 75, 92, 100],
  ['NumpadLeft', 'num_←', 0xe04b, 80, 37],
  ['Numpad1', 'num_1', 79, 89, 97],
  ['NumpadDivide', 'num_/', 0xe35, 84, 111],
  ['Numpad8', 'num_8', 72, 96, 104],
  ['NumpadUp', 'num_↑', 0xe048, 82, 38],
  ['Numpad5', 'num_5', 76, 93, 101],
  ['Numpad2', 'num_2', 80, 90, 98],
  ['NumpadDown', 'num_↓', 0xe050, 81, 40],
  ['Numpad0', 'num_0', 82, 98, 96],
  ['NumpadMultiply', 'num_*', 55, 85, 106],
  ['Numpad9', 'num_9', 73, 97, 105],
  ['NumpadPageUp', 'num_Pgup', 0xe49, 75, 33],
  ['Numpad6', 'num_6', 77, 94, 102],
  ['NumpadRight', 'num_→', 0xe04d, 79, 39],
  ['Numpad3', 'num_3', 81, 91, 99],
  ['NumpadPageDown', 'num_Pgdn', 0xe51, 78, 34],
  ['NumpadDecimal', 'num_.', 83, 99, 110],
  ['NumpadSubtract', 'num_-', 74, 86, 109],
  ['NumpadAdd', 'num_+', 78, 87, 107],
  ['NumpadEnter', 'num_Enter', 0xe1c, 88, 13],
  ['Escape', 'Esc', 1, 41, 27],
  ['F1', 'F1', 59, 58, 112],
  ['F2', 'F2', 60, 59, 113],
  ['F3', 'F3', 61, 60, 114],
  ['F4', 'F4', 62, 61, 115],
  ['F5', 'F5', 63, 62, 116],
  ['F6', 'F6', 64, 63, 117],
  ['F7', 'F7', 65, 64, 118],
  ['F8', 'F8', 66, 65, 119],
  ['F9', 'F9', 67, 66, 120],
  ['F10', 'F10', 68, 67, 121],
  ['F11', 'F11', 87, 68, 122],
  ['F12', 'F12', 88, 69, 123],
  ['PrintScreen', 'Print\nScreen', 0xe37, 70, 44],
  ['ScrollLock', 'Scroll\nLock', 70, 71, 145],
  ['Pause', 'Pause', 0xe45, 72, 19],
  ['MetaLeft', 'Win', 0xe5b, 227, 91],
  ['MetaRight', 'r_Win', 0xe5c, 231, 92],
  ['ContextMenu', '(Application)', none, 101, 93],
  ['NonConvert', 'No Transform(JP)', 123, 139, 29],
  ['Convert', 'Transform(JP)', 121, 138, 28],
  ['KanaMode', 'Kana', 112, 136],
  ['Fn', 'fn', 0, [10, 1, 0, 0]],
  ['LaunchCalculator', 'Calculator', none, [3, 0, 146, 1]],
  ['AudioVolumeDown', 'U-', none, [3, 0, 234, 0]],
  ['Music', 'Music', none, [3, 0, 131, 1]],
  ['AudioVolumeUp', 'U+', none, [3, 0, 233, 0]],
  ['AudioVolumeMute', 'Mute', none, [3, 0, 226, 0]],
  ['MediaPlayPause', 'Play', none, [3, 0, 205, 0]],
  ['MediaPlayPause', 'Play', none, [3, 1, 205, 0]],
  ['Stop', 'Stop', none, [3, 0, 183, 0]],
  ['BrowserZoomOut', 'narrow', none, [0, 0, 227, 45]],
  ['BrowserZoomIn', 'enlarge', none, [0, 0, 227, 46]],
  ['MediaTrackPrevious', 'Prev', none, [3, 0, 182, 0]],
  ['MediaTrackNext', 'Next', none, [3, 0, 181, 0]],
  ['', '', -1, -1],
  ['F13', 'F13', none, 104],
  ['Powersave', 'Powersave', none, [10, 12, 0, 0]],
  ['LEDBIRINC', 'LEDBIRINC', none, [13, 2, 1, 0]],
  ['LEDBIRDEC', 'LEDBIRDEC', none, [13, 2, 2, 0]],
  ['AI', 'AI', none, [10, 24, 0, 0]],
  ['AudioVolumeUp_2', 'U+', none, [3, 0, 233, 0]],
  ['AudioVolumeMute_2', 'Mute', none, [3, 0, 226, 0]],
  ['AudioVolumeDown_2', 'U-', none, [3, 0, 234, 0]],
  ['BracketLeft_index1', '[', 26, 47, 219],
  ['BracketRight_index1', ']', 27, 48, 221],
  ['ArrowLeft_index1', '←', 0xee4b, 80, 37],
  ['ArrowRight_index1', '→', 0xee4d, 79, 39],
  ['Space_index1', 'Space', 57, 44, 32],
  ['KeyI_index1', 'I', 23, 12, 73],
  ['Search', 'Search', none, [3, 0, 33, 2]],
  ['Win_l', 'Win_l', none, [0, 0, 227, 15]],
  ['Open_website', 'Open_website', none, [18, 0, 0, 0]],
  ['r_Fn', 'r_Fn', 0, [10, 36, 0, 0]],
  ['ledMode1', 'ledMode1', 0, [13, 6, 0, 0]],
  ['ledMode2', 'ledMode2', 0, [13, 6, 1, 0]],
  ['F19', 'F19', 0, 130],
  ['F20', 'F20', 0, 131],
  ['F21', 'F21', 0, 132],
  ['F22', 'F22', 0, 133],
  ['F23', 'F23', 0, 134],
  ['F24', 'F24', 0, 135],
  ['Volume_Brightness', 'Vol-Bri', 0, [10, 14, 0, 0]],
  ['LED_Mode', 'LED_Mode', 0, [13, 1, 0, 0]],
  ['MIC', 'MIC', 0, [10, 32, 0, 0]],
  ['Emoji', 'Emoji', 0, [0, 0, 227, 51]],
  ['Copy', 'Copy', 0, [0, 0, 224, 6]],
  ['Paste', 'Paste', 0, [0, 0, 224, 25]],
  ['SelectAll', 'SelectAll', 0, [0, 0, 224, 4]],
  ['Undo', 'Undo', 0, [0, 0, 224, 29]],
  ['Cut', 'Cut', 0, [0, 0, 224, 27]],
  ['Enter_index1', 'Enter', 28, 40, 13],
  ['Backspace_index1', 'Backspace', 14, 42, 8],
  ['OpenWebsiteDriver', 'Web', 0, [19, 0, 0, 0]],
  ['DS1', 'DS1', none, 2],
  ['DS2', 'DS2', none, 3],
  ['LEDONOFF', 'LEDONOFF', none, [10, 9, 0, 0]],
  ['profile_loop', 'Rt', none, [8, 0, 3, 0]],
  ['OLED_FontColor', 'OLED_FontColor', none, [11, 10, 1, 0]],
  ['OLED_BackColor', 'OLED_BackColor', none, [11, 10, 2, 0]],
  ['OLED_Confirm', 'OLED_Confirm', none, [11, 10, 3, 0]],
  ['WIN_L', 'WIN_L', none, [0, 0, 227, 15]],
  ['Ctrl_SHIFT_ESC', 'Ctrl_SHIFT_ESC', none, [0, 224, 225, 41]],
  ['WIN_D', 'WIN_D', none, [0, 0, 227, 7]],
  ['WIN_E', 'WIN_E', none, [0, 0, 227, 8]],
  ['Ctrl_C', 'Ctrl_C', none, [0, 0, 224, 6]],
  ['Ctrl_V', 'Ctrl_V', none, [0, 0, 224, 25]],
];

/**
 * Packing the byte lists turns both forms into one number that can serve as a map key. Two arrays
 * with equal bytes would count as different keys.
 */
const entries = rows.map(
  ([htmlCode, value, scanCode, action, keyCode]): KeyTableEntry => ({
    value,
    scanCode,
    hidCode: typeof action === 'number' ? action : bytesToU32BE(action),
    keyCode,
    htmlCode,
  }),
);

/**
 * Names whose second key gets a generated row; other second keys, such as "KeyB_index1", are
 * written out in `rows`. Splitting at any run of white space also removes the line breaks and
 * indentation. Each name here needs a row: for a misspelt one, `find` would return undefined, the
 * `!` would hide that from the type check, and the copy would have nothing but its `htmlCode`.
 */
const keysWithCopy =
  `Fn IntlRo KeyN KeyC AltRight ControlRight ArrowDown PageUp PageDown F1 F2 F3 F4 F5 MediaPlayPause
  LED_Mode NumLock NumpadDivide NumpadMultiply NumpadSubtract NumpadAdd NumpadEnter NumpadDecimal Numpad0 Numpad1
  Numpad2 Numpad3 Numpad4 Numpad5 Numpad6 Numpad7 Numpad8 Numpad9`.split(/\s+/);

/** Removes "_index1" and the like, which mark further keys with the same action. Keeps "_2". */
export const firstKeyName = (htmlCode: string): string => htmlCode.replace(/_index\d$/, '');

/** Fn keys can't be remapped. */
export const fnKeys: readonly string[] = ['Fn', 'r_Fn', 'Fn_index1'];

/**
 * Compares the whole name, so "F1" doesn't match, and a further Fn key has to be added to `fnKeys`
 * to be recognised.
 */
export const isFnKey = (htmlCode: string | null): boolean => htmlCode !== null && fnKeys.includes(htmlCode);

/** Second and third keys with the same action. They come last in the table, so that look-ups find the first key. */
const copies = [...keysWithCopy.map((name) => `${name}_index1`), 'KeyC_index2'].map(
  (htmlCode): KeyTableEntry => ({
    ...entries.find((entry) => entry.htmlCode === firstKeyName(htmlCode))!,
    htmlCode,
  }),
);

/**
 * Appending the copies leaves the positions of the written rows unchanged. "KeyC", "KeyC_index1"
 * and "KeyC_index2" all have code 6 and stay in this order, which the look-ups by code rely on.
 */
export const KeyTable: readonly KeyTableEntry[] = [...entries, ...copies];

/**
 * Builds a map for one field and returns the function that reads it, so the table is scanned once
 * per field and not at each look-up.
 */
const firstRowBy = <K extends keyof KeyTableEntry>(field: K) => {
  const found = new Map<KeyTableEntry[K], KeyTableEntry>();
  // A later row must not replace an earlier one with the same value: "Backslash" and "IntlRo" both
  // have scan code 43, and the look-up has to give "Backslash".
  for (const entry of KeyTable) if (!found.has(entry[field])) found.set(entry[field], entry);
  // Rows without a key code or scan code are in the map under `undefined`. Without this test, a
  // call with no key code would return the first of them, "IntlYen".
  return (value: KeyTableEntry[K] | undefined) => (value === undefined ? undefined : found.get(value));
};

const byHtmlCode = firstRowBy('htmlCode');
const byKeyCode = firstRowBy('keyCode');
const byScanCode = firstRowBy('scanCode');
const byLabel = firstRowBy('value');

/**
 * Unlike the maps above, this one keeps all rows of a code, in table order. Code 80 leads to
 * "ArrowLeft", "NumpadLeft" and "ArrowLeft_index1".
 */
const rowsByHidCode = new Map<PackedKeyCode, KeyTableEntry[]>();
for (const entry of KeyTable) {
  rowsByHidCode.set(entry.hidCode, [...(rowsByHidCode.get(entry.hidCode) ?? []), entry]);
}

/**
 * Returns the table rows with this code. Some configurations identify a key by its `MouseKey`. The table lacks these
 * codes, so they are converted first.
 */
const rowsOf = (code: PackedKeyCode | undefined): readonly KeyTableEntry[] => {
  if (code === undefined) return [];
  // The limit is -1 and not 0 because -1 is the blank row's own code and has to be looked up
  // unconverted. A code without rows gives an empty list, so callers that take the first row get
  // undefined.
  return rowsByHidCode.get(code < -1 ? matrixToKeyCode(hidToMatrix(code)) : code) ?? [];
};

/** Public API, unused here. */
export const keyCodeMapHIDCode = (keyCode?: number) => byKeyCode(keyCode)?.hidCode;
/** Public API, unused here. */
export const hidToKeyCode = (code?: PackedKeyCode) => rowsOf(code)[0]?.keyCode ?? 0;
/** Public API, unused here. */
export const scanCodeMapHIDCode = (scanCode?: number) => byScanCode(scanCode)?.hidCode;
/**
 * The label comes from the first row with the code: 44 gives "(space)" from "Space", not the label
 * of "Space_index1".
 */
export const hidCodeMapKeyName = (code: PackedKeyCode) => rowsOf(code)[0]?.value;
/**
 * Undefined means that the table lacks the name. Of the two rows named "MediaPlayPause", the first
 * one's code is returned, 50384128.
 */
export const htmlCodeMapHIDCode = (htmlCode: string) => byHtmlCode(htmlCode)?.hidCode;
/** Public API, unused here. */
export const htmlCodeMapKeyName = (htmlCode: string) => byHtmlCode(htmlCode)?.value;
/** Public API, unused here. */
export const keyNameMapHtmlCode = (label: string) => byLabel(label)?.htmlCode;

/** Returns a key's name. If several rows have the code, prefers one whose name ends with `index`. */
export const hidCodeMapHtmlCode = (code: PackedKeyCode, index?: number | string): string | undefined => {
  const rows = rowsOf(code);
  // Tests the last characters of the name, whatever they mean: for code 30, an index of 1 matches
  // "Digit1". The second volume key, 50391296, is found with 2, because its name ends in "_2". For
  // an index that counts from 0, `htmlCodeOfKey` is the one to call.
  const named =
    index === undefined ? undefined : rows.find((entry) => entry.htmlCode.endsWith(String(index)));
  // An index that matches no name isn't an error: code 80 with index 2 gives "ArrowLeft".
  return (named ?? rows[0])?.htmlCode;
};

/** Returns which of several keys with the same code is meant, from 0: "_index1" and "_2" both mark the second. */
export const getKeyIndex = (htmlCode: string): number =>
  htmlCode.endsWith('_2') ? 1 : Number(/_index(\d)$/.exec(htmlCode)?.[1] ?? 0);

/** Returns the name of the key with this code and index; if there is none, the first name with this code. */
export const htmlCodeOfKey = (original: PackedKeyCode, index: number): string | undefined => {
  const rows = rowsOf(original);
  // Reads the index from each name with `getKeyIndex`, so "AudioVolumeUp_2" is found with 1 here.
  // Rows without a mark all count as index 0, and the first of them wins: 80 with index 0 gives
  // "ArrowLeft", not "NumpadLeft".
  return (rows.find((entry) => getKeyIndex(entry.htmlCode) === index) ?? rows[0])?.htmlCode;
};

/**
 * Converts `KeyboardEvent.code` to the key table's name. The Japanese Ro key has another name there, because the table
 * uses "IntlRo" for the key beside an ISO Enter.
 */
export const capturedKeyCode = (code: string): string => (code === 'IntlRo' ? 'R_IntlBackslash' : code);
