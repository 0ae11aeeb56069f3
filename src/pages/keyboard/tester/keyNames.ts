import { testKeyLayout } from './testKeyLayout';

/** What counts of a key event of the page. */
export type KeyInput = Pick<KeyboardEvent, 'code' | 'key'>;

/** Keys that type a character aren't here: their name is that of the user's own layout. */
const names = new Map(
  testKeyLayout.flatMap(({ code, label }): [string, string][] => {
    if (code.startsWith('Numpad')) return [[code, code === 'NumpadEnter' ? label : `Num ${label}`]];
    const typesCharacter = label.length <= 2 && !/^(Arrow|F\d)/.test(code);
    return typesCharacter ? [] : [[code, label.replace('\n', ' ')]];
  }),
);

export const nameOfCode = (code: string): string => names.get(code) ?? code;

/** An accent key is called "Dead" until the next letter. */
export const displayName = ({ code, key }: KeyInput): string =>
  names.get(code) ?? (key === 'Dead' ? code : key.length === 1 ? key.toUpperCase() : key);

const reservedCodes = /^(AltRight|MetaLeft|MetaRight|ContextMenu|[Ff]([1-9]|1[0-2]))$/;
const reservedKeys = /^(AltGraph|Meta|OS|F1[0-2])$/;

/** The browser or the system would act on it: reload, fill the screen, open a menu. */
export const isReserved = ({ code, key }: KeyInput): boolean =>
  reservedCodes.test(code) || reservedKeys.test(key);
