/*
 * Describes pictures of mice and the numbered circles that mark the buttons on them. Short rows of
 * number, button, position and optional name go through `layout`, which turns each into a full
 * spot and adds the picture, its size, the size of the circles and the colours. Rows that several
 * mice have in common are kept apart and spread into the layouts that extend them. The table is
 * built once, when the module loads, and `getMouseLayout` looks up names in it. Coordinates only
 * fit the picture they are listed with, so the two have to change together.
 */
import { MouseKey, MouseKeyNames } from '#keys/actionCodes';
import ambidextrous from './pictures/ambidextrous.svg';
import classic from './pictures/classic.svg';
import compact from './pictures/compact.svg';
import ergonomic from './pictures/ergonomic.svg';
import honeycomb from './pictures/honeycomb.svg';
import mini from './pictures/mini.svg';
import multiButton from './pictures/multiButton.svg';
import rocker from './pictures/rocker.svg';
import sideView from './pictures/sideView.svg';
import thumbPad from './pictures/thumbPad.svg';

/**
 * CSS colours of a spot in one state, so `transparent` is as valid as a hex value.
 */
interface MouseSpotColors {
  readonly back: string;
  /** Colour of the number. */
  readonly clor: string;
  readonly border: string;
}

/**
 * The position is that of a corner, so the centre depends on the layout's diameter: with 28
 * pixels, a spot at 75, 81 has its centre at 89, 95.
 */
export interface MouseButtonSpot {
  /** Name of the button: a Chinese source text to translate. */
  readonly code: string;
  /**
   * Identifies the button in any layout. The printed number can't do this: 3 is Forward on the
   * default mouse, but Middle on the gaming mouse.
   */
  readonly value: MouseKey;
  /** Top left corner of the circle, in pixels of the unscaled picture. */
  readonly x: number;
  readonly y: number;
  /** The number printed in the circle. */
  readonly order: number;
  /** Whether the button can't be remapped. */
  readonly isFixed: boolean;
}

/**
 * Each state needs colours in `looks` and becomes a property of every layout, so a new state
 * doesn't compile until it has both.
 */
type SpotLook = 'active' | 'hover' | 'chose' | 'modifyBk' | 'disableBk';

export interface MouseLayout extends Readonly<Record<SpotLook, MouseSpotColors>> {
  readonly mouse_url: string;
  /**
   * Size of the unscaled picture in pixels. The coordinates of the spots refer to it, so both have
   * to be scaled by the same factor.
   */
  readonly mouse_w: number;
  readonly mouse_h: number;
  /** Diameter of a spot in pixels, despite the name. */
  readonly radius: number;
  /** Font size of a spot's number. */
  readonly size: number;
  /**
   * Keeps the order of the rows, which may differ from the printed numbers: the third spot of
   * `classicSeven` has the number 6. Search by `order` or `value` instead of using the number as
   * an index.
   */
  readonly mouselayout: readonly MouseButtonSpot[];
}

/**
 * The number is white unless a second colour is passed, as for the dark digits of `modifyBk`.
 */
const look = (back: string, clor = '#ffffff'): MouseSpotColors => ({ back, clor, border: 'transparent' });

/**
 * All layouts refer to these same objects, because `layout` only copies the references. A colour
 * changed here changes for every mouse.
 */
const looks: Readonly<Record<SpotLook, MouseSpotColors>> = {
  active: look('#989898'),
  hover: look('#71A4F1'),
  chose: look('#71A4F1'),
  modifyBk: look('#54D4BC', '#3E3E3E'),
  disableBk: look('#FE4545'),
};

/** `name` replaces the button's usual name from `MouseKeyNames`. */
type SpotRow = readonly [order: number, button: keyof typeof MouseKey, x: number, y: number, name?: string];

/** Buttons that can't be remapped, because no firmware has a slot for them. */
const fixedButtons: readonly MouseKey[] = [MouseKey.PageUp, MouseKey.PageDown];

/**
 * Expands rows into spots. The picture's size is only passed if it isn't 310 by 466. For example,
 * the row `[6, 'SCROLLUP', 145, 58, up]` becomes a spot at 145, 58 with the number 6, the code
 * 滚轮向上 and the value `MouseKey.SCROLLUP`.
 */
const layout = (
  mouse_url: string,
  [radius, size]: readonly [diameter: number, fontSize: number],
  rows: readonly SpotRow[],
  [mouse_w, mouse_h]: readonly [number, number] = [310, 466],
): MouseLayout => ({
  ...looks,
  mouse_url,
  mouse_w,
  mouse_h,
  radius,
  size,
  mouselayout: rows.map(([order, button, x, y, name]) => {
    // Rows hold the name of a key instead of its value, so the compiler rejects a misspelt button.
    const value = MouseKey[button];
    // `isFixed` follows from the button and can't be set in a row: PageUp and PageDown are fixed
    // wherever they appear.
    return { code: name ?? MouseKeyNames[value], value, x, y, order, isFixed: fixedButtons.includes(value) };
  }),
});

/**
 * Passed as the fifth item of a row. Rows without it, such as the wheel rows of `thumbPadTen`,
 * show the usual name.
 */
const [up, down, dpi] = ['滚轮向上', '滚轮向下', '鼠标Dpi'];

// biome-ignore format: a table
const classicSeven: readonly SpotRow[] = [
  [1, 'Left', 74, 85], [2, 'Right', 210, 85], [6, 'SCROLLUP', 145, 58, up], [7, 'SCROLLDOWN', 145, 120, down],
  [5, 'Middle', 145, 90], [3, 'Forward', 34, 193], [4, 'Back', 34, 253],
];

// biome-ignore format: a table
const thumbPadTen = (...[front, middle, rear]: readonly [SpotRow[1], SpotRow[1], SpotRow[1]]): SpotRow[] => [
  [1, 'Left', 135, 83], [2, 'Middle', 175, 83], [3, 'Right', 215, 83],
  [4, front, 96, 130], [5, middle, 108, 187], [6, rear, 127, 240], [7, 'Forward', 71, 169], [8, 'Back', 94, 240],
  [9, 'SCROLLUP', 160, 50], [10, 'SCROLLDOWN', 189, 117],
];

// biome-ignore format: a table
const defaultLayout = layout(classic, [28, 18], [
  [1, 'Left', 75, 81], [2, 'Right', 206, 81], [5, 'Middle', 141, 90], [3, 'Forward', 30, 189], [4, 'Back', 30, 249],
]);

/** Layouts by their name in the catalogue (`mouseLayout`). */
// biome-ignore format: a table
export const MouseLayoutTable: ReadonlyMap<string, MouseLayout> = new Map(Object.entries({
  VandryMouselayout5: defaultLayout,
  VandryMouselayout5_right: layout(ambidextrous, [28, 18], [
    [1, 'Left', 71, 81], [2, 'Right', 206, 81], [5, 'Middle', 141, 90], [4, 'Forward', 246, 188], [3, 'Back', 34, 188],
  ]),
  VandryMouselayout5_GamingMouse: layout(classic, [28, 18], [
    [1, 'Left', 75, 81], [2, 'Right', 206, 81], [3, 'Middle', 141, 90], [4, 'Forward', 30, 189], [5, 'Back', 30, 249],
  ]),
  VandryMouselayout7: layout(classic, [26, 16], classicSeven),
  VandryMouselayout8: layout(classic, [26, 16], [...classicSeven, [8, 'Dpi', 145, 148, dpi]]),
  VandryMouselayout9: layout(ergonomic, [26, 16], [
    [1, 'Left', 74, 106], [2, 'Right', 216, 106], [6, 'SCROLLUP', 142, 42, up], [7, 'SCROLLDOWN', 142, 94, down],
    [5, 'Middle', 142, 68], [3, 'Forward', 26, 163], [4, 'Back', 26, 219], [8, 'DPI_INC', 142, 120],
    [9, 'DPI_DEC', 142, 148],
  ]),
  VandryMouselayout10: layout(thumbPad, [24, 16], thumbPadTen('AI', 'PRINT_SCREEN', 'WIN_D')),
  VandryMouselayout11: layout(thumbPad, [24, 16], [
    ...thumbPadTen('AI', 'PRINT_SCREEN', 'WIN_D'), [11, 'Dpi', 201, 153, dpi],
  ]),
  ModelMouselayout8_twoSided: layout(honeycomb, [25, 18], [
    [1, 'Left', 71, 64], [2, 'Right', 206, 64], [7, 'SCROLLUP', 143, 48, up], [3, 'Middle', 143, 81],
    [8, 'SCROLLDOWN', 143, 113, down], [4, 'Forward', 246, 188], [5, 'Back', 34, 188], [6, 'Dpi', 143, 142, dpi],
  ]),
  ModelMouselayout8_compact: layout(compact, [22, 16], [
    [1, 'Left', 97, 42], [2, 'Right', 169, 42], [7, 'SCROLLUP', 133, 18, up], [3, 'Middle', 133, 42],
    [8, 'SCROLLDOWN', 133, 66, down], [4, 'Back', 65, 105], [5, 'Forward', 65, 144], [6, 'Dpi', 133, 90, dpi],
  ], [288, 300]),
  ModelMouselayout7_compact: layout(mini, [22, 16], [
    [1, 'Left', 88, 51], [2, 'Middle', 142, 51], [3, 'Right', 183, 51], [4, 'SCROLLUP', 142, 17, up],
    [5, 'SCROLLDOWN', 142, 80, down], [6, 'Forward', 69, 101], [7, 'Back', 69, 140],
  ], [300, 288]),
  ModelMouselayout11_clipboard: layout(thumbPad, [24, 16], [
    ...thumbPadTen('CTRL_C', 'CTRL_V', 'CTRL_X'), [11, 'PAIR', 201, 153],
  ]),
  ModelMouselayout11_sideView: layout(sideView, [24, 16], [
    [1, 'WIN_D', 33, 253], [2, 'Computer', 46, 184], [3, 'LEDMODELOOP', 73, 143], [4, 'Forward', 95, 196],
    [5, 'Back', 99, 280], [6, 'SCROLLUP', 210, 110], [7, 'Middle', 222, 138], [8, 'SCROLLDOWN', 235, 166],
    [9, 'Dpi', 255, 224, dpi], [10, 'Left', 197, 191], [11, 'Right', 272, 187],
  ]),
  ModelMouselayout8_pageKeys: layout(rocker, [26, 16], [
    [1, 'Back', 61, 241], [2, 'Forward', 64, 162], [3, 'Left', 118, 60], [4, 'Right', 235, 151],
    [5, 'PageUp', 170, 123], [6, 'PageDown', 170, 164], [7, 'DPI_DEC', 188, 201], [8, 'DPI_INC', 130, 165],
  ]),
  ModelMouselayout12: layout(multiButton, [26, 16], [
    [1, 'F7', 127, 269], [2, 'F8', 73, 258], [3, 'F9', 75, 195], [4, 'F5', 53, 131], [5, 'SCROLLUP', 83, 79, up],
    [6, 'Middle', 103, 98], [7, 'SCROLLDOWN', 125, 116, down], [8, 'Dpi', 159, 134, dpi], [9, 'F6', 177, 79],
    [10, 'Left', 122, 159], [11, 'Right', 190, 124], [12, 'profile_loop', 181, 162],
  ]),
}));

/** Returns the plain five-button mouse if the name is unknown or missing. */
export const getMouseLayout = (name?: string): MouseLayout =>
  MouseLayoutTable.get(name ?? '') ?? defaultLayout;
