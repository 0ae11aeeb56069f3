import { testKeyLayout } from './testKeyLayout';

export type KeyInput = Pick<KeyboardEvent, 'code' | 'key'>;

/** Key names by code. Letters, digits and signs of the main block are missing: they depend on the user's layout. */
const names = new Map(
  testKeyLayout.flatMap(({ code, label }): [string, string][] => {
    if (code.startsWith('Numpad')) return [[code, code === 'NumpadEnter' ? label : `Num ${label}`]];
    const typesCharacter = label.length <= 2 && !/^(Arrow|F\d)/.test(code);
    return typesCharacter ? [] : [[code, label.replace('\n', ' ')]];
  }),
);

export const nameOfCode = (code: string): string => names.get(code) ?? code;

/** Browsers report accent keys as "Dead": show their code instead. */
export const displayName = ({ code, key }: KeyInput): string =>
  names.get(code) ?? (key === 'Dead' ? code : key.length === 1 ? key.toUpperCase() : key);

const reservedCodes = /^(AltRight|MetaLeft|MetaRight|ContextMenu|[Ff]([1-9]|1[0-2]))$/;
// Tab may focus the address bar. In Firefox, Alt opens the menu, and ' and / open the search. These take the next keys.
const reservedKeys = /^(AltGraph|Meta|OS|F1[0-2]|Tab|Alt|['/])$/;

/** Whether the browser or the system reacts to the key, for example by reloading the page or opening a menu. */
export const isReserved = ({ code, key }: KeyInput): boolean =>
  reservedCodes.test(code) || reservedKeys.test(key);
