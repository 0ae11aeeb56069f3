/*
 * Gathers the icons' path data in one table, keyed by name. Some entries hold their own paths;
 * others reuse a glyph from `./glyphs` under a second name, so changing that glyph there changes
 * the pictogram too. Shared pieces such as `ring` and `box` are spliced into the path text. In
 * `info` or `clock`, the part after the piece starts with an absolute `M`, so it doesn't depend on
 * where the piece ended.
 */
import { box, disc, type Glyph } from './glyph';
import { actionGlyphs, functionGlyphs, pageGlyphs, ring, speaker } from './glyphs';

/* Icons for `Pictogram`. Most paths come from the Tabler icon set (see glyphs.LICENSE.txt). */

const sparkles =
  'M16 18a2 2 0 0 1 2 2a2 2 0 0 1 2-2a2 2 0 0 1-2-2a2 2 0 0 1-2 2m0-12a2 2 0 0 1 2 2a2 2 0 0 1 2-2a2 2 0 0 1-2-2a2 2 0 0 1-2 2M9 18a6 6 0 0 1 6-6a6 6 0 0 1-6-6a6 6 0 0 1-6 6a6 6 0 0 1 6 6';

/**
 * Coordinates belong to a grid of 24, which `icon` in guidePictures.ts scales to the wanted size.
 * `line` is stroked and `fill` is painted; `play` and `sparkles` give the same path to both, so
 * the stroke widens the filled shape. Segments of length .01, such as `M12 9h.01` in `info`, are
 * dots: round line caps turn them into discs as wide as the stroke, while flat caps would leave
 * almost nothing to see.
 */
export const pictograms = {
  cross: { line: 'M18 6L6 18M6 6l12 12' },
  check: { line: 'M5 12l5 5L20 7' },
  plus: { line: 'M12 5v14m-7-7h14' },
  minus: { line: 'M5 12h14' },
  chevronLeft: { line: 'M15 6l-6 6l6 6' },
  chevronRight: { line: 'M9 6l6 6l-6 6' },
  chevronUp: { line: 'M6 15l6-6l6 6' },
  chevronDown: { line: 'M6 9l6 6l6-6' },
  arrowUp: { line: 'M12 5v14m6-8l-6-6l-6 6' },
  rotate: { line: 'M19.95 11a8 8 0 1 0-.5 4m.5 5v-5h-5' },
  dots: pageGlyphs.更多,
  minimize: { line: 'M5 18h14' },
  maximize: { line: box(5, 5, 14, 14, 2) },
  info: { line: `${ring}M12 9h.01M11 12h1v4h1` },
  question: actionGlyphs.问号,
  success: { line: `${ring}M9 12l2 2l4-4` },
  warning: {
    line: 'M12 9v4m-1.637-9.409L2.257 17.125a1.914 1.914 0 0 0 1.636 2.871h16.214a1.914 1.914 0 0 0 1.636-2.87L13.637 3.59a1.914 1.914 0 0 0-3.274 0M12 16h.01',
  },
  save: actionGlyphs.保存,
  download: actionGlyphs.写入,
  trash: functionGlyphs.删除所有帧,
  edit: actionGlyphs.编辑,
  share: actionGlyphs.分享,
  search: functionGlyphs.搜索,
  refresh: actionGlyphs.同步,
  reset: actionGlyphs.恢复出厂,
  clock: { line: `${ring}M12 7v5l3 3` },
  globe: { line: `${ring}M3.6 9h16.8M3.6 15h16.8M11.5 3a17 17 0 0 0 0 18M12.5 3a17 17 0 0 1 0 18` },
  star: {
    line: 'M12 17.75l-6.172 3.245l1.179-6.873l-5-4.867l6.9-1l3.086-6.253l3.086 6.253l6.9 1l-5 4.867l1.179 6.873z',
  },
  user: { line: 'M8 7a4 4 0 1 0 8 0a4 4 0 0 0-8 0M6 21v-2a4 4 0 0 1 4-4h4a4 4 0 0 1 4 4v2' },
  eye: { line: 'M10 12a2 2 0 1 0 4 0a2 2 0 0 0-4 0M21 12q-3.6 6-9 6t-9-6q3.6-6 9-6t9 6' },
  eyeOff: {
    line: 'M10.585 10.587a2 2 0 0 0 2.829 2.828M16.681 16.673A8.7 8.7 0 0 1 12 18q-5.4 0-9-6q1.908-3.18 4.32-4.674m2.86-1.146A9 9 0 0 1 12 6q5.4 0 9 6q-1 1.665-2.138 2.87M3 3l18 18',
  },
  bulb: {
    line: 'M3 12h1m8-9v1m8 8h1M5.6 5.6l.7.7m12.1-.7l-.7.7M9 16a5 5 0 1 1 6 0a3.5 3.5 0 0 0-1 3a2 2 0 0 1-4 0a3.5 3.5 0 0 0-1-3m.7 1h4.6',
  },
  sparkles: { fill: sparkles, line: sparkles },
  wand: {
    line: 'M6 21L21 6l-3-3L3 18zm9-15l3 3M9 3a2 2 0 0 0 2 2a2 2 0 0 0-2 2a2 2 0 0 0-2-2a2 2 0 0 0 2-2m10 10a2 2 0 0 0 2 2a2 2 0 0 0-2 2a2 2 0 0 0-2-2a2 2 0 0 0 2-2',
  },
  soundOn: { line: `M15 8a5 5 0 0 1 0 8m2.7-11a9 9 0 0 1 0 14${speaker}` },
  soundOff: functionGlyphs.静音,
  sun: {
    line: `${disc(12, 12, 4)}M3 12h1m8-9v1m8 8h1m-9 8v1M5.6 5.6l.7.7m12.1-.7l-.7.7m0 11.4l.7.7m-12.1-.7l-.7.7`,
  },
  waveform: { line: 'M4 10.5v3M8 7v10m4-9v8m4-12v16m4-10v4' },
  screen: functionGlyphs.我的电脑,
  brush: functionGlyphs.画笔,
  palette: {
    line: 'M12 21a9 9 0 0 1 0-18c4.97 0 9 3.582 9 8c0 1.06-.474 2.078-1.318 2.828S17.693 15 16.5 15H14a2 2 0 0 0-1 3.75A1.3 1.3 0 0 1 12 21M8.5 10v.01M12.5 7v.01M16.5 10v.01',
  },
  play: { line: 'M7 4v16l13-8z', fill: 'M7 4v16l13-8z' },
  pause: { fill: box(6, 4, 4, 16, 1.5) + box(14, 4, 4, 16, 1.5) },
  keyboard: {
    line: `${box(2, 6, 20, 12, 2)}M6 10v.01M10 10v.01M14 10v.01M18 10v.01M6 14v.01M18 14v.01M10 14h4`,
  },
  robot: {
    line: 'M6 6a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2zm6-4v2m-3 8v9m6-9v9M5 16l4-2m6 0l4 2M9 18h6M10 8v.01M14 8v.01',
  },
  gift: {
    line: 'M3 9a1 1 0 0 1 1-1h16a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1zm9-1v13M19 12v7a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-7m2.5-4a2.5 2.5 0 0 1 0-5A4.8 8 0 0 1 12 8a4.8 8 0 0 1 4.5-5a2.5 2.5 0 0 1 0 5',
  },
} as const satisfies Record<string, Glyph>;

/**
 * Comes from the table's keys, so renaming or removing an entry makes typed uses of the old name
 * fail to compile, such as the calls of `icon` in guidePictures.ts.
 */
export type PictogramName = keyof typeof pictograms;
