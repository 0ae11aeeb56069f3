/** A key cap, or one of the three zones of a rotary knob. All sizes are in pixels of the picture. */
export interface KeyboardUiInfoKey {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly type: 'key' | 'knob';
  /** The lines of text on the cap. Knob zones have none. */
  readonly displayText?: readonly string[];
}

/** The geometry of a keyboard's picture. */
export interface KeyboardUiInfo {
  readonly width: number;
  readonly height: number;
  /** By the key's `htmlCode` in the key table. */
  readonly layout: Readonly<Record<string, KeyboardUiInfoKey>>;
}
