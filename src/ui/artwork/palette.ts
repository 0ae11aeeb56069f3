/** The colours of the artwork. Each carries one meaning wherever it stands. */
export const palette = {
  /** Hover, chosen, on. */
  teal: '#74EBD5',
  tealDark: '#58BAA8',
  /** The chosen item under the pointer, the lift side, a dislike. */
  blue: '#71A4F1',
  blueDark: '#5582C7',
  /** The far end of the gradients that start in teal. */
  lilac: '#9FACE6',
  /** Text and glyphs on light grounds and on teal; the ground of the dark panels. */
  ink: '#3E3E3E',
  /** A key's face under the pointer, or under the colour of its state. */
  inkLight: '#575757',
  /** What the keyboard ignores of a key's travel. */
  deadZone: '#525252',
  /** Glyphs at rest on light panels. */
  grey: '#989898',
  /** Frames at rest, off, disabled. */
  silver: '#D5D5D5',
  /** The outline of a key, and a switch type without a colour of its own. */
  rim: '#CFCFCF',
  /** The empty part of sliders and gauges. */
  track: '#D9D9D9',
  snow: '#F9F9F9',
  white: '#FFFFFF',
  /** Disabled key. */
  yellow: '#FAFF00',
  /** System key, selection, empty battery. */
  red: '#FE4545',
  /** Hints and a running recording. */
  alarm: '#FF5555',
} as const;
