/*
 * Holds the icons as plain path data, grouped by where they are used; colour, size and stroke
 * width are added when a glyph is drawn. Shapes that several icons share are constants, and an
 * icon appends its own strokes to them. Such additions normally start with an absolute `M`, so
 * they don't depend on where the shared path ended; `sliders` is the exception. `functionGlyphs`
 * reads two lines from `actionGlyphs` while the module loads, so it must stay below it.
 */
import { box, disc, type Glyph } from './glyph';

/*
 * Icons on a grid of 24 × 24 units. Draw new ones in the same style: round line ends, and a margin of 2 units. Entries
 * marked "Tabler" are, or begin with, paths of the Tabler icon set (see glyphs.LICENSE.txt).
 */

export const speaker =
  'M6 15H4a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1h2l3.5-4.5A.8.8 0 0 1 11 5v14a.8.8 0 0 1-1.5.5z';
/**
 * The handle ends at (15, 15), just on the rim: 10 + 7 × 0.707 ≈ 14.95. Plus and minus signs
 * inside the lens are centred on (10, 10), so they must move with the circle.
 */
const lens = `${disc(10, 10, 7)}M21 21l-6-6`;
/**
 * The arc peaks at y = 13 and the upper rays start at 10.6, which leaves the space above y = 9 to
 * the arrows of the brightness icons. The rays mirror each other around x = 12: 5.6 on the left,
 * 18.4 on the right.
 */
const halfSun = 'M3 17h1m16 0h1M5.6 10.6l.7.7m12.1-.7l-.7.7M8 17a4 4 0 0 1 8 0M3 21h18';
/**
 * The front sheet spans 7 to 21 across and 3 to 17 down, so signs on it are centred on (14, 10).
 * The sheet behind is an open line along its visible edge, since a whole outline would show
 * through the front one.
 */
const sheets =
  'M7 5.667A2.667 2.667 0 0 1 9.667 3h8.666A2.667 2.667 0 0 1 21 5.667v8.666A2.667 2.667 0 0 1 18.333 17H9.667A2.667 2.667 0 0 1 7 14.333zM4.012 7.26A2 2 0 0 0 3 8.997v10c0 1.1.9 2 2 2h10c.75 0 1.158-.385 1.5-1';
/**
 * The blunt end is a half circle: its ends are 4 units apart both ways, or 5.657 in a straight
 * line, which is twice the radius of 2.828.
 */
const pencil = 'M4 20h4L18.5 9.5a2.828 2.828 0 1 0-4-4L4 16zM13.5 6.5l4 4';
/**
 * The can is empty here. 删除所有帧 adds the two bars between y = 11 and 17, inside walls that narrow
 * from 14 units at the top to 12.
 */
const trash = 'M4 7h16M5 7l1 12a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2l1-12M9 7V4a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v3';
/**
 * With a stroke of 2 units the circle reaches 10 units from the centre, which leaves exactly the
 * margin of 2. A larger radius would break it.
 */
export const ring = disc(12, 12, 9);

/** `iconButtons.ts` finds the glyph of a button here by the button's name. */
export const actionGlyphs = {
  ColorPickerPen: {
    line: 'M11 7l6 6M4 16L15.7 4.3a1 1 0 0 1 1.4 0l2.6 2.6a1 1 0 0 1 0 1.4L8 20H4z', // Tabler
    fill: 'M12 8L15.7 4.3a1 1 0 0 1 1.4 0l2.6 2.6a1 1 0 0 1 0 1.4L16 12z',
  },
  保存: { line: 'M6 4h10l4 4v10a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2M8 4v4h6V4M8 20v-6h8v6' },
  停止录制: { line: ring, fill: box(8.5, 8.5, 7, 7, 1.5) },
  开始录制: { line: `${ring}M10 8.5v7l5.5-3.5z`, fill: 'M10 8.5v7l5.5-3.5z' },
  写入: { line: 'M4 17v2a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-2M12 4v6M8 11h8l-4 4.5z', fill: 'M8 11h8l-4 4.5z' },
  分享: {
    line: 'M8.7 10.7l6.6-3.4m-6.6 6l6.6 3.4', // Tabler
    fill: disc(6, 12, 3.5) + disc(18, 6, 3.5) + disc(18, 18, 3.5),
  },
  分享编辑: { line: 'M12 5H7a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-5M12 12l8-8' },
  删除: {
    fill: 'M20 6a1 1 0 0 1 .117 1.993L20 8h-.081L19 19a3 3 0 0 1-2.824 2.995L16 22H8c-1.598 0-2.904-1.249-2.992-2.75l-.005-.167L4.08 8H4a1 1 0 0 1-.117-1.993L4 6zm-10 4a1 1 0 0 0-1 1v6a1 1 0 0 0 2 0v-6a1 1 0 0 0-1-1m4 0a1 1 0 0 0-1 1v6a1 1 0 0 0 2 0v-6a1 1 0 0 0-1-1m0-8a2 2 0 0 1 2 2a1 1 0 0 1-1.993.117L14 4h-4l-.007.117A1 1 0 0 1 8 4a2 2 0 0 1 1.85-1.995L10 2z', // Tabler
  },
  宏编辑: { line: `${pencil}M14 20h6` }, // Tabler
  问号: { line: `${ring}M12 17v.01M12 13.5a1.5 1.5 0 0 1 1-1.5a2.6 2.6 0 1 0-3-4` }, // Tabler
  恢复出厂: { line: 'M19.933 13.041a8 8 0 1 1-9.925-8.788c3.899-1 7.935 1.007 9.425 4.747M20 4v5h-5' }, // Tabler
  操作: { line: 'M6 9l6 6l6-6' }, // Tabler
  添加: { line: `${ring}M9 12h6m-3-3v6` }, // Tabler
  添加宏: {
    fill: 'M12 2l.117.007a1 1 0 0 1 .876.876L13 3v4l.005.15a2 2 0 0 0 1.838 1.844L15 9h4l.117.007a1 1 0 0 1 .876.876L20 10v9a3 3 0 0 1-2.824 2.995L17 22H7a3 3 0 0 1-2.995-2.824L4 19V5a3 3 0 0 1 2.824-2.995L7 2zM11 12v2H9a1 1 0 0 0 0 2h2v2a1 1 0 0 0 2 0v-2h2a1 1 0 0 0 0-2h-2v-2a1 1 0 0 0-2 0zM19 7h-4l-.001-4.001z', // Tabler
  },
  清空: {
    line: 'M20 4l-6 6M10.5 8.5l5 5M10.5 8.5C8.5 11 6 12.5 3 13l8 8c.5-3 2-5.5 4.5-7.5M6 16l2.5-2M8.5 18.5l2-2.5',
  },
  热门: {
    fill: 'M10 2c0-.88 1.056-1.331 1.692-.722c1.958 1.876 3.096 5.995 1.75 9.12l-.08.174l.012.003c.625.133 1.203-.43 2.303-2.173l.14-.224a1 1 0 0 1 1.582-.153C18.733 9.46 20 12.402 20 14.295C20 18.56 16.409 22 12 22s-8-3.44-8-7.706c0-2.252 1.022-4.716 2.632-6.301l.605-.589c.241-.236.434-.43.618-.624C9.285 5.268 10 3.856 10 2M12 20a3 3 0 0 0 3-3c0-1.8-1.8-2.6-2.7-4.5c-1.5 1.2-3.3 2.5-3.3 4.5a3 3 0 0 0 3 3z', // Tabler
  },
  编辑: {
    line: 'M7 7H6a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h9a2 2 0 0 0 2-2v-1M20.385 6.585a2.1 2.1 0 0 0-2.97-2.97L9 12v3h3zM16 5l3 3', // Tabler
  },
  同步: { line: 'M20 11A8.1 8.1 0 0 0 4.5 9M4 5v4h4M4 13a8.1 8.1 0 0 0 15.5 2m.5 4v-4h-4' }, // Tabler
  返回: { line: 'M8 13L3.5 8.5L8 4M3.5 8.5H15a5 5 0 0 1 0 10H8' },
} as const satisfies Record<string, Glyph>;

/** Icons of the side navigation: mostly filled shapes, which stand out beside the white labels. */
export const pageGlyphs = {
  键盘设置: {
    fill:
      box(2, 4, 20, 16, 3) +
      [5, 10.5, 16].map((x) => box(x, 7, 3, 2.5, 0.75) + box(x, 11, 3, 2.5, 0.75)).join('') +
      box(7, 15, 10, 2, 1),
  },
  Fn层设置: {
    line: `${box(3, 3, 18, 18, 3)}M7.5 16V8h4M7.5 12h3.5M14 16v-5M14 12.5a1.75 1.75 0 0 1 3.5 0V16`,
  },
  宏编辑: {
    fill: `M6.9 4.5c3.2 1.2 7 1.2 10.2 0a1.5 1.5 0 0 1 2 1L21.5 14.5h-19l2.4-9a1.5 1.5 0 0 1 2-1z${box(2, 17, 20, 3, 1.5)}`,
  },
  屏幕设置: { fill: `${box(2, 3, 20, 14, 2.5)}M10 17h4v2h-4z${box(6, 19, 12, 2, 1)}` },
  灯光设置: {
    line: 'M3 20h18M12 3v3M5 6l2 2M19 6l-2 2M2 13.5h2.5M22 13.5h-2.5',
    fill: 'M6 17a6 6 0 0 1 12 0z',
  },
  社区共享: {
    fill: 'M22 4v10c0 .9-1.1 1.3-1.7.7L17.6 12H11a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h9a2 2 0 0 1 2 2zM7 9v1a4 4 0 0 0 4 4h4v3a2 2 0 0 1-2 2H6.4l-2.7 2.7C3.1 22.3 2 21.9 2 21V11a2 2 0 0 1 2-2z',
  },
  个人中心: {
    fill: `${disc(12, 7, 5)}M14 14a5 5 0 0 1 5 5v1a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-1a5 5 0 0 1 5-5z`, // Tabler
  },
  更多: { fill: disc(4.5, 12, 2.5) + disc(12, 12, 2.5) + disc(19.5, 12, 2.5) },
  耳机设置: {
    fill: 'M21 18a3 3 0 0 1-2.824 2.995L18 21h-1a3 3 0 0 1-2.995-2.824L14 18v-3a3 3 0 0 1 2.824-2.995L17 12h1c.351 0 .688.06 1 .171V12a7 7 0 0 0-13.996-.24L5 12v.17q.377-.133.791-.163L6 12h1a3 3 0 0 1 2.995 2.824L10 15v3a3 3 0 0 1-2.824 2.995L7 21H6a3 3 0 0 1-2.995-2.824L3 18v-6a9 9 0 0 1 17.996-.265L21 12z', // Tabler
  },
  高级模式: {
    line: 'M3 6h18M3 12h18M3 18h18',
    gap: disc(16, 6, 4) + disc(9, 12, 4) + disc(14, 18, 4),
    top: { fill: disc(16, 6, 2.75) + disc(9, 12, 2.75) + disc(14, 18, 2.75) },
  },
  改键设置: { fill: box(5, 2, 14, 20, 7) + box(11, 5.5, 2, 5, 1) },
  DPI设置: {
    line: `${box(2, 3, 20, 18, 3)}M6 9v6h.8a2.2 3 0 0 0 0-6zM12 15V9h1.5a1.75 1.75 0 0 1 0 3.5H12M18 9v6`,
  },
  性能设置: {
    fill: `M12 2.954a10 10 0 0 1 6.222 17.829A1 1 0 0 1 17.6 21H6.4a1 1 0 0 1-.622-.217A10 10 0 0 1 12 2.954m4.207 5.839a1 1 0 0 0-1.414 0l-2.276 2.274a2.003 2.003 0 0 0-2.514 1.815L10 13a2 2 0 1 0 3.933-.517l2.274-2.276a1 1 0 0 0 0-1.414${disc(5.7, 13, 0.9)}${disc(7.5, 8.5, 0.9)}${disc(12, 6.6, 0.9)}${disc(18.3, 13, 0.9)}`, // Tabler
  },
  本地配置: {
    fill: `${box(2, 3, 20, 5, 1.5)}M3.5 10h17v8a3 3 0 0 1-3 3h-11a3 3 0 0 1-3-3z${box(9, 12.5, 6, 2, 1)}`,
  },
  游戏: {
    fill: 'M15.5 4a6 6 0 0 1 5.945 5.187l1.532 7.883a3.3 3.3 0 0 1-5.632 2.903l-3.776-3.974h-3.14l-3.719 3.916a3.3 3.3 0 0 1-5.629-2.92l1.634-8.173A6 6 0 0 1 8.6 4zM8 7a1 1 0 0 0-1 1v1H6a1 1 0 1 0 0 2h1v1a1 1 0 0 0 2 0v-1h1a1 1 0 0 0 0-2H9V8a1 1 0 0 0-1-1m10 2h-4a1 1 0 0 0 0 2h4a1 1 0 0 0 0-2', // Tabler
  },
  配置中心: {
    fill: `${disc(12, 7.5, 3.5)}${disc(4.8, 8.5, 2.5)}${disc(19.2, 8.5, 2.5)}M12 12.5a5 5 0 0 1 5 5v1a1.5 1.5 0 0 1-1.5 1.5h-7A1.5 1.5 0 0 1 7 18.5v-1a5 5 0 0 1 5-5zM6.4 12.8A7 7 0 0 0 5 17.5V18H2.5A1.5 1.5 0 0 1 1 16.5a4 4 0 0 1 5.4-3.7zM17.6 12.8A7 7 0 0 1 19 17.5V18h2.5a1.5 1.5 0 0 0 1.5-1.5a4 4 0 0 0-5.4-3.7z`,
  },
  场景预设: { line: 'M9 17V5l10-2v12M9 8.5l10-2', fill: disc(6, 17.5, 3.5) + disc(16, 15.5, 3.5) },
  指针设置: {
    line: `${ring}M12 6.5v1M12 16.5v1M6.5 12h1M16.5 12h1M8.1 8.1l.7.7M15.2 15.2l.7.7M8.1 15.9l.7-.7M15.2 8.8l.7-.7`,
  },
  灯光协同: {
    fill: `M12 4a6 6 0 0 1 3.5 10.9V16a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1v-1.1A6 6 0 0 1 12 4z${box(9, 18.5, 6, 2.5, 1.25)}`,
    line: 'M4 6a7.5 7.5 0 0 0 0 8M20 6a7.5 7.5 0 0 1 0 8',
  },
} as const satisfies Record<string, Glyph>;

/**
 * Used as both fill and line, because the round joins of the stroke soften the points, which a
 * fill alone would leave sharp. The gap in 自定义模式 cuts away the lower right part for the pencil. It
 * runs past the edge of the grid on purpose, so that no sliver of the star remains there.
 */
const star = 'M12 3.5l2.6 5.3l5.9.86l-4.25 4.14l1 5.85L12 16.9l-5.25 2.75l1-5.85L3.5 9.66l5.9-.86z';

/** Icons of the magnetic switch presets. */
export const modeGlyphs = {
  舒适模式: {
    fill: `${disc(12, 12, 10)}M15.2 14.286a1 1 0 0 0-1.414.014a2.5 2.5 0 0 1-3.572 0a1 1 0 0 0-1.428 1.4a4.5 4.5 0 0 0 6.428 0a1 1 0 0 0-.014-1.414${disc(9, 10, 1.15)}${disc(15, 10, 1.15)}`, // Tabler
  },
  灵敏模式: { line: 'M13 3v7h6l-8 11v-7H5z', fill: 'M13 3v7h6l-8 11v-7H5z' }, // Tabler
  自定义模式: {
    fill: star,
    line: star,
    gap: 'M10.5 26l1.8-7.5l9-9l8 8L17 26z',
    top: { fill: 'M13 22.8l1.1-3.5l5.5-5.5a1.7 1.7 0 0 1 2.4 2.4l-5.5 5.5z' },
  },
  游戏模式: {
    fill: `${box(1.5, 5.5, 21, 13, 6.5)}M7.25 8.5a1 1 0 0 1 1 1V11h1.5a1 1 0 0 1 0 2h-1.5v1.5a1 1 0 0 1-2 0V13h-1.5a1 1 0 0 1 0-2h1.5V9.5a1 1 0 0 1 1-1z${disc(15, 13.5, 1.5)}${disc(18, 10.5, 1.5)}`,
  },
} as const satisfies Record<string, Glyph>;

/**
 * The width is twice the radius, so both ends are half circles and the straight sides run from y =
 * 9.5 to 14.5.
 */
const mouse = box(5, 2.5, 14, 19, 7);
/**
 * The fills of 鼠标左键 and 鼠标右键 retrace this outline: a quarter circle from (12, 2.5) to y = 9.5,
 * then down to the divider at y = 10. Change them together with the box or the divider.
 */
const mouseButtons = `${mouse}M5 10h14M12 2.5V10`;
/**
 * Narrower and moved left, with its middle at x = 8.5, so that the scroll arrow fits beside it at
 * x = 19.
 */
const smallMouse = `${box(3, 4, 11, 17, 5.5)}M8.5 8v3.5`;
/**
 * The barrel points left and the grip is on the right, so the corner below y = 9 and left of x =
 * 10.5 stays free for the signs of the switching icons.
 */
const pistol = 'M3 4.5h17.5v4.5h-1.2l1.7 8.5h-4.5l-1.5-5h-3a1.5 1.5 0 0 1-1.5-1.5V9H3zM14.5 9v3.5';
const letters = 'M3.5 3.5v8H5a4 4 0 0 0 0-8zM12.5 11.5v-8H15a2.4 2.4 0 0 1 0 4.8h-2.5M20.5 3.5v8';
/**
 * Ends with a move to (18, 9) and no line: the icon must continue directly with `v` and a length
 * to draw the rest of the third track. Profile加 uses `v3` and stops at y = 12, because its plus
 * sign begins at y = 16; Profile减 has only a flat stroke at y = 19 and can go down to 15. The
 * middle knob is left open at the lower right, towards the sign.
 */
const sliders =
  'M4 10a2 2 0 1 0 4 0a2 2 0 0 0-4 0m2-6v4m0 4v8M12 4v10m0 4v2M13.95 15.6A2 2 0 1 0 12 18M16 7a2 2 0 1 0 4 0a2 2 0 0 0-4 0m2-3v1m0 4';

/**
 * `functionKeys.ts` turns each key into a state of the same name, so renaming one changes the
 * template. Icons are 32 px there with a stroke of 2 px, which is 1.5 units on this grid. Strokes
 * of length .01 are dots: the round ends make them as wide as the line.
 */
export const functionGlyphs = {
  fn: { line: 'M4.5 18V6h7M4.5 12h5.5M14 18v-7.5M14 13.5a2.75 2.75 0 0 1 5.5 0V18' },
  上一曲: { line: 'M21 5v14l-8-7zM10 5v14l-8-7z' }, // Tabler
  下一曲: { line: 'M3 5v14l8-7zM14 5v14l8-7z' }, // Tabler
  播放暂停: { line: 'M5 3.5v17l15-8.5zM9 10v4M12 10v4' },
  停止: { line: box(5, 5, 14, 14, 2.5) },
  静音: { line: `${speaker}M15.5 9.5l5 5m0-5l-5 5` }, // Tabler
  音量加: { line: `${speaker}M15 12h6m-3-3v6` }, // Tabler
  音量减: { line: `${speaker}M15 12h6` }, // Tabler
  播放器: { line: `${disc(6, 17, 3)}${disc(16, 17, 3)}M9 17V4h10v13M9 8h10` }, // Tabler
  计算器: {
    line: 'M4 5a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zM8 8a1 1 0 0 1 1-1h6a1 1 0 0 1 1 1v1a1 1 0 0 1-1 1H9a1 1 0 0 1-1-1zM8 14v.01M12 14v.01M16 14v.01M8 17v.01M12 17v.01M16 17v.01', // Tabler
  },
  邮件: { line: `${box(3, 5, 18, 14, 2)}M3 7l9 6l9-6` }, // Tabler
  我的电脑: { line: `${box(3, 4, 18, 12, 1)}M7 20h10M9 16v4M15 16v4` }, // Tabler
  搜索: { line: lens }, // Tabler
  主页: {
    line: 'M5 12H3l9-9l9 9h-2M5 12v7a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-7M9 21v-6a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v6', // Tabler
  },
  亮度加: { line: `${halfSun}M12 9V3l3 3M9 6l3-3` }, // Tabler
  亮度减: { line: `${halfSun}M12 3v6l3-3M9 6l3 3` }, // Tabler
  刷新: { line: actionGlyphs.同步.line },
  放大: { line: `${lens}M7 10h6m-3-3v6` }, // Tabler
  缩小: { line: `${lens}M7 10h6` }, // Tabler
  麦克风开关: {
    line: 'M3 3l18 18M9 5a3 3 0 0 1 6 0v5a3 3 0 0 1-.13.874m-2 2A3 3 0 0 1 9 10.002v-1M5 10a7 7 0 0 0 10.846 5.85m2-2A6.97 6.97 0 0 0 18.998 10M8 21h8m-4-4v4', // Tabler
  },
  鼠标右键: { line: mouseButtons, fill: 'M12 2.5a7 7 0 0 1 7 7v.5h-7z' },
  鼠标左键: { line: mouseButtons, fill: 'M12 2.5a7 7 0 0 0-7 7v.5h7z' },
  鼠标滚轮点击: { line: mouse, fill: box(9.75, 6, 4.5, 7, 2.25) },
  鼠标前进: { line: `${mouse}M12 16.5v-8M9 11.5l3-3l3 3` },
  鼠标后退: { line: `${mouse}M12 8v8M9 13l3 3l3-3` },
  鼠标滚轮向上: { line: `${smallMouse}M19 18V7M16.5 9.5L19 7l2.5 2.5` },
  鼠标滚轮向下: { line: `${smallMouse}M19 7v11M16.5 15.5L19 18l2.5-2.5` },
  选择照片: {
    line: `${box(3, 3, 18, 18, 3)}M15 8h.01M3 16l5-5c.928-.893 2.072-.893 3 0l5 5M14 14l1-1c.928-.893 2.072-.893 3 0l3 3`, // Tabler
  },
  加帧: { line: `${sheets}M11 10h6m-3-3v6` }, // Tabler
  减帧: { line: `${sheets}M11 10h6` }, // Tabler
  复制上一帧: { line: `${sheets}M17 10h-6m2.5-2.5L11 10l2.5 2.5` }, // Tabler
  撤回: { line: actionGlyphs.返回.line },
  恢复: { line: 'M16 13l4.5-4.5L16 4M20.5 8.5H9a5 5 0 0 0 0 10h7' },
  清空当前帧: { line: `${box(3, 3, 18, 18, 3)}M9 9l6 6m0-6l-6 6` },
  删除所有帧: { line: `${trash}M10 11v6m4-6v6` }, // Tabler
  画笔: {
    line: 'M3 21v-4a4 4 0 1 1 4 4zM21 3A16 16 0 0 0 8.2 13.2M21 3a16 16 0 0 1-10.2 12.8M10.6 9a9 9 0 0 1 4.4 4.4',
  }, // Tabler
  画笔颜色: {
    line: 'M12 21a9 9 0 0 1 0-18c4.97 0 9 3.582 9 8c0 1.06-.474 2.078-1.318 2.828S17.693 15 16.5 15H14a2 2 0 0 0-1 3.75A1.3 1.3 0 0 1 12 21', // Tabler
    fill: disc(8, 10.5, 1.5) + disc(12, 7.25, 1.5) + disc(16, 10.5, 1.5),
  },
  橡皮擦: {
    line: 'M19 20H8.5l-4.21-4.3a1 1 0 0 1 0-1.41l10-10a1 1 0 0 1 1.41 0l5 5a1 1 0 0 1 0 1.41L11.5 20m6.5-6.7L11.7 7', // Tabler
  },
  按键层切换: { line: 'M12 4L4 8l8 4l8-4zM4 12l8 4l8-4M4 16l8 4l8-4' }, // Tabler
  枪械切换加: { line: `${pistol}M3 17.5h6m-3-3v6` },
  枪械切换减: { line: `${pistol}M3 17.5h6` },
  枪械切换循环: { line: `${pistol}M3 16.5h6.5l-2-2M9.5 19.5H3l2 2` },
  DPI加: { line: `${letters}M12 15v6M9 18h6` },
  DPI减: { line: `${letters}M9 18h6` },
  DPI: { line: `${letters}M5 16.5h14l-2.5-2.5M19 19.5H5l2.5 2.5` },
  Profile加: { line: `${sliders}v3M16 19h6m-3-3v6` }, // Tabler
  Profile减: { line: `${sliders}v6M16 19h6` }, // Tabler
  右键瞬狙: { line: `${ring}M12 3v4M12 21v-4M3 12h4M21 12h-4M12 12v.01` }, // Tabler
  倒计时: {
    line: 'M6.5 7h11m-11 10h11M6 20v-2a6 6 0 1 1 12 0v2a1 1 0 0 1-1 1H7a1 1 0 0 1-1-1M6 4v2a6 6 0 1 0 12 0V4a1 1 0 0 0-1-1H7a1 1 0 0 0-1 1', // Tabler
  },
} as const satisfies Record<string, Glyph>;

/**
 * Solid, unlike `mouse`: whatever is appended becomes a hole by the even-odd rule, and a shape
 * inside that hole is solid again. So the wheel in 鼠标滚轮点击 is a bar within a hole.
 */
const mouseBody = box(5, 2, 14, 20, 7);
/**
 * Lies 1 unit inside the body on each side, with the radius reduced from 7 to 6 to match. It is
 * painted first, so it fills the holes but never shows around the mouse.
 */
const paper = box(6, 3, 12, 18, 6);

/** A mouse with one button marked, for mouse events in a recorded macro. */
export const mouseButtonGlyphs = {
  鼠标右键: { paper, fill: `${mouseBody}M12.9 3.8a5.3 5.3 0 0 1 4.4 5.2v1.2h-4.4z` },
  鼠标左键: { paper, fill: `${mouseBody}M11.1 3.8a5.3 5.3 0 0 0-4.4 5.2v1.2h4.4z` },
  鼠标滚轮点击: { paper, fill: mouseBody + box(9.5, 4.5, 5, 8, 2.5) + box(11, 6, 2, 5, 1) },
  鼠标前进: { paper, fill: `${mouseBody}M12 6l4 4.5h-2.6V17h-2.8v-6.5H8z` },
  鼠标后退: { paper, fill: `${mouseBody}M12 18l4-4.5h-2.6V7h-2.8v6.5H8z` },
} as const satisfies Record<string, Glyph>;

/**
 * Closes along y = 10 without the line between cuff and hand at x = 8. `like` strokes that line;
 * in `liked` it would vanish in the fill of the same colour, so a strip from 7.25 to 8.75 is cut
 * out instead.
 */
const hand =
  'M8 10l4-7.5a2.8 2.8 0 0 1 2.8 2.8V9h4.1a2.2 2.2 0 0 1 2.2 2.5l-1.1 6.7A2.2 2.2 0 0 1 17.8 20H5a2 2 0 0 1-2-2v-6a2 2 0 0 1 2-2z';

/**
 * The arcs of `wifi` are quarter circles around its dot at (12, 18), with radii of 4, 8 and 12:
 * the first begins 2.828 units left of and above the dot, which is 4 × 0.707.
 */
export const statusGlyphs = {
  bt: { line: 'M7 8l10 8l-5 4V4l5 4l-10 8' }, // Tabler
  wifi: {
    line: 'M12 18h.01M9.172 15.172a4 4 0 0 1 5.656 0M6.343 12.343a8 8 0 0 1 11.314 0M3.515 9.515c4.686-4.687 12.284-4.687 17 0',
  }, // Tabler
  like: { line: `${hand}M8 10v10` },
  liked: { line: hand, fill: hand, gap: box(7.25, 5, 1.5, 17) },
  leaf: {
    fill: 'M3.055 14.328l-.018-.168l-.004-.043a11 11 0 0 1-.047-1.12C3.004 6.707 7.276 3 15.986 3H20a1 1 0 0 1 1 1l-.002 2.057C20.5 14.758 16.258 19 9 19H6.369a16 16 0 0 0-.375 2.11a1 1 0 1 1-1.988-.22q.174-1.568.58-2.947l-.118-.146l-.208-.28l-.157-.229l-.182-.293l-.098-.171l-.065-.122a6 6 0 0 1-.397-.941l-.072-.237l-.085-.327l-.057-.268l-.043-.242zm8.539-4.242c-2.845 1.265-4.854 3.13-6.108 5.583q.098.2.218.4l.185.281l.07.097q.12.164.258.329l.197.224h.649c1.037-2.271 2.777-3.946 5.343-5.086a1 1 0 0 0-.812-1.828', // Tabler
  },
  globe: {
    line: 'M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0m.6-3h16.8M3.6 15h16.8M11.5 3a17 17 0 0 0 0 18m1-18a17 17 0 0 1 0 18',
  }, // Tabler
} as const satisfies Record<string, Glyph>;
