import { handMadeLayouts } from '#profiles/layouts/handMade';
import type { TemplateMap } from '#ui/artwork/templateRecord';
import { type KeyCap, lightKeyboard } from './lightKeyboard';

interface Model {
  readonly layoutId: string;
  readonly width: number;
  readonly height: number;
  /** Properties that differ for single keys, by key code. */
  readonly styles: Readonly<Record<string, Partial<KeyCap>>>;
}

const models = {
  Keyboard_83_TurkishQ_LightSettings: {
    layoutId: 'Common83_TurkishQ',
    width: 773,
    height: 299,
    styles: { Digit3: { spacing: -0.3 }, Digit2: { spacing: -0.2 } },
  },
  Keyboard_83_tovenQX518_LightSettings: {
    layoutId: 'Common83_tovenQX518',
    width: 753,
    height: 294,
    styles: { Backquote: { legendSize: 16 }, Backspace: { legend: 'Backspace' } },
  },
} as const satisfies Record<string, Model>;

const PITCH = 46;

/** The keys of a layout, from last to first. Each is drawn one pixel larger on all sides than in the layout. */
function capsOf({ layoutId, styles }: Model): KeyCap[] {
  const keys = Object.entries(handMadeLayouts[layoutId]!.layout).filter(([, { type }]) => type === 'key');
  const top = Math.min(...keys.map(([, { y }]) => y));
  // Round down: the arrow keys are slightly lower than the rest of their row.
  const row = (y: number) => Math.floor((y - top) / PITCH);
  return keys
    .sort(([, a], [, b]) => row(b.y) - row(a.y) || b.x - a.x)
    .map(([code, { x, y, width, height, displayText }]) => ({
      code,
      x: x - 1,
      y: y - 1,
      width: width + 2,
      height: height + 2,
      legend: displayText?.[0] ?? '',
      ...styles[code],
    }));
}

export type Keyboard83Name = keyof typeof models;

/** Draws the template of one keyboard. Call this only when needed: the template has 415 keys, 83 for each state. */
export function keyboard83Template<Name extends Keyboard83Name>(name: Name): TemplateMap<Name> {
  const model: Model = models[name];
  return { [name]: lightKeyboard(model.width, model.height, capsOf(model)) } as TemplateMap<Name>;
}
