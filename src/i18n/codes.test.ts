/*
 * Pins down how locales, configuration names and language codes map to each other, including the
 * fallbacks for unknown input.
 */
import { expect, it } from 'vitest';
import {
  detectBrowserLanguage,
  languageCodes,
  languageCodeToDisplayName,
  languageNameToCode,
  localeToLanguageCode,
  toDateLocale,
} from './codes';

// The two columns differ where only the browser function looks for "tw" or "hk" anywhere in the
// tag. For `zh_Hant_TW`, the desktop function replaces just the first underscore, gets
// `zh-hant_tw` and falls back to `cn`.
it.each([
  ['en-US', 'en', 'en'],
  ['EN_IN', 'en', 'en'],
  ['zh', 'cn', 'cn'],
  ['zh-TW', 'tw', 'tw'],
  ['zh_TW', 'tw', 'tw'],
  ['zh-Hant-TW', 'tw', 'tw'],
  ['zh_Hant_TW', 'cn', 'tw'],
  ['zh-HK', 'cn', 'tw'],
  ['es-AR', 'es', 'es'],
  ['fr-BE', 'fr', 'fr'],
  ['uk-UA', 'ua', 'ua'],
  ['ms-MY', 'en', 'en'],
  ['bm-ML', 'en', 'en'],
  ['sr-Latn-RS', 'en', 'en'],
  ['', 'en', 'en'],
])('locale %s: %s for the desktop, %s for a browser', (locale, desktop, browser) => {
  expect(localeToLanguageCode(locale)).toBe(desktop);
  expect(detectBrowserLanguage(locale)).toBe(browser);
});

it('converts names and codes, unknown ones to Chinese', () => {
  expect(languageCodes.join()).toBe('cn,en,tw,jp,kr,ru,vn,ua,fa,ar,fr,de,es,nl,tr,pl,it,pt,bm');
  expect(['日文', '日语', '中文繁体', '马来西亚语', 'Japanese', ''].map(languageNameToCode)).toEqual([
    'jp',
    'jp',
    'tw',
    'bm',
    'cn',
    'cn',
  ]);
  // `constructor` exists on every plain object's prototype, so it shows that only own keys count
  // as codes.
  expect(['tw', 'tr', 'auto', 'constructor'].map(languageCodeToDisplayName)).toEqual([
    '中文繁體',
    'Turkish',
    '中文简体',
    '中文简体',
  ]);
  expect(['kr', 'bm', 'auto'].map(toDateLocale)).toEqual(['ko', 'bm', 'zh-cn']);
});
