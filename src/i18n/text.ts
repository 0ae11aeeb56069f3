import type { strings_json_cn } from './JSON/strings_json_cn';
import { type LanguagePack, languagePackCache, loadLanguagePack } from './loader';

export type TextKey = keyof typeof strings_json_cn;

let currentLanguage = () => 'cn';
let lastShown: LanguagePack | undefined;
let requested: string | undefined;

/** Sets the function that returns the current language. Until then, the language is Chinese. */
export function followLanguage(languageCode: () => string): void {
  currentLanguage = languageCode;
}

/** Returns the texts in the current language or, while these are being loaded, in the previous one. */
export function getCurrentStrings(): LanguagePack {
  const code = currentLanguage();
  const pack = languagePackCache.get(code);
  if (pack) {
    requested = undefined;
    lastShown = pack;
    return pack;
  }
  // This runs on every redraw: load the table only once after a change of language.
  if (requested !== code) {
    requested = code;
    void loadLanguagePack(code).then((loaded) => {
      if (requested === code) lastShown = loaded;
    });
  }
  return lastShown ?? languagePackCache.get('cn') ?? {};
}

/** Reads own properties only: `key` may come from outside and be a word such as "constructor". */
function entry(key: string): string | undefined {
  const strings = getCurrentStrings();
  const text = Object.hasOwn(strings, key) ? strings[key] : undefined;
  return typeof text === 'string' && text ? text : undefined;
}

export const getString = (key: TextKey, fallback?: string): string => entry(key) ?? (fallback || key);

/** Like `getString`, for keys that the compiler can't check: server messages, effect IDs, words of the AI service. */
export const anyText = (text: string): string => entry(text) ?? text;

/** Translates a message. The parts of a list are translated one by one, so it can also contain names and numbers. */
export const toastText = (message: string | readonly string[]): string =>
  typeof message === 'string' ? anyText(message) : message.map(anyText).join('');

export const textLines = (key: TextKey): string[] => getString(key).split('\n');

/** Message that pictures can only be sent by cable: line 4 of the drawing board's help, without its number. */
export const wirelessWriteNotice = (): string => textLines('弹窗_屏幕设置画板提示文本')[3]?.slice(2) ?? '';
