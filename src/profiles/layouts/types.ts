/** One key cap, or one of the three touch zones of a rotary knob. In pixels of the picture. */
export interface KeyboardUiInfoKey {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly type: 'key' | 'knob';
  /** What the cap shows, line by line. Knob zones have none. */
  readonly displayText?: readonly string[];
}

/** The geometry of a keyboard's picture. */
export interface KeyboardUiInfo {
  readonly width: number;
  readonly height: number;
  /** By page key code name. */
  readonly layout: Readonly<Record<string, KeyboardUiInfoKey>>;
}
