import { handMadeLayouts } from '#profiles/layouts/handMade';
import type { TemplateMap } from '#ui/artwork/templateRecord';
import { type KeyCap, lightKeyboard } from './lightKeyboard';

interface Model {
  readonly layoutId: string;
  readonly width: number;
  readonly height: number;
  /** What single caps have of their own. */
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

/** The caps of a layout, from the last to the first. Here each has its rim, one pixel around what can be clicked. */
function capsOf({ layoutId, styles }: Model): KeyCap[] {
  const keys = Object.entries(handMadeLayouts[layoutId]!.layout).filter(([, { type }]) => type === 'key');
  const top = Math.min(...keys.map(([, { y }]) => y));
  // The arrows stand a little lower than their rows.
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

/** The template of one picture, drawn when it is asked for: a keyboard has 415 keys, 83 for each state. */
export function keyboard83Template<Name extends Keyboard83Name>(name: Name): TemplateMap<Name> {
  const model: Model = models[name];
  return { [name]: lightKeyboard(model.width, model.height, capsOf(model)) } as TemplateMap<Name>;
}
