export const palette = {
  /** Main buttons; controls that are hovered, selected or switched on; the filled part of sliders. */
  teal: '#74EBD5',
  tealDark: '#58BAA8',
  /** Second accent, beside teal: for example, hovered menu entries and lift travels. */
  blue: '#71A4F1',
  blueDark: '#5582C7',
  /** End colour of gradients that start with teal; glow around keys. */
  lilac: '#9FACE6',
  /** Text and icons on light backgrounds and on teal; faces of keys. */
  ink: '#3E3E3E',
  /** Face of a key that is hovered or has a coloured overlay for its state. */
  inkLight: '#575757',
  /** Dead zone: the part of a key's travel that the keyboard ignores. */
  deadZone: '#525252',
  /** Idle icons and texts on light panels; disabled sliders and keys. */
  grey: '#989898',
  /** Idle borders; cancel buttons; buttons and switches that are off or disabled. */
  silver: '#D5D5D5',
  /** Outline of a key. */
  rim: '#CFCFCF',
  track: '#D9D9D9',
  snow: '#F9F9F9',
  white: '#FFFFFF',
  /** Disabled keys, rapid-trigger travel. */
  yellow: '#FAFF00',
  /** System keys, selected keys, press travel, empty battery. */
  red: '#FE4545',
  /** Hint texts; the button that stops a recording. */
  alarm: '#FF5555',
} as const;
