import type { strings_json_cn } from './JSON/strings_json_cn';
import { type LanguagePack, languagePackCache, loadLanguagePack } from './loader';

export type TextKey = keyof typeof strings_json_cn;

let currentLanguage = () => 'cn';
let lastShown: LanguagePack | undefined;
let requested: string | undefined;

/** Ties the texts to the place where the application keeps its current language. */
export function followLanguage(languageCode: () => string): void {
  currentLanguage = languageCode;
}

/** Table of the current language. While it loads, the one shown before stays, so that views can ask at any time. */
export function getCurrentStrings(): LanguagePack {
  const code = currentLanguage();
  const pack = languagePackCache.get(code);
  if (pack) {
    requested = undefined;
    lastShown = pack;
    return pack;
  }
  // Views ask on every redraw: one load for each change of language.
  if (requested !== code) {
    requested = code;
    void loadLanguagePack(code).then((loaded) => {
      if (requested === code) lastShown = loaded;
    });
  }
  return lastShown ?? languagePackCache.get('cn') ?? {};
}

/** Own entries only: words from outside may be names that every object has. */
function entry(key: string): string | undefined {
  const strings = getCurrentStrings();
  const text = Object.hasOwn(strings, key) ? strings[key] : undefined;
  return typeof text === 'string' && text ? text : undefined;
}

/** Text of the interface. `fallback` stands in where the current language lacks the key. */
export const getString = (key: TextKey, fallback?: string): string => entry(key) ?? (fallback || key);

/** For texts known only while the program runs: messages of servers, effect ids, words of the AI service. */
export const anyText = (text: string): string => entry(text) ?? text;

/** Message of a toast. The parts of a list are looked up one by one, so that names and numbers can stand between texts. */
export const toastText = (message: string | readonly string[]): string =>
  typeof message === 'string' ? anyText(message) : message.map(anyText).join('');

/** Lines of a text that is shown in rows. */
export const textLines = (key: TextKey): string[] => getString(key).split('\n');

/** Says why a keyboard without a cable takes no pictures: the last note of the drawing board, less its number. */
export const wirelessWriteNotice = (): string => textLines('弹窗_屏幕设置画板提示文本')[3]?.slice(2) ?? '';
