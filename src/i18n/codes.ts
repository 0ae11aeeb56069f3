interface Language {
  /** Chinese names that stand for the language in company configurations; the first is the usual one. */
  readonly configNames: readonly string[];
  readonly displayName: string;
  readonly dateLocale: string;
}

/** In the order of the web edition's language menu. */
const languages = {
  cn: { configNames: ['中文简体'], displayName: '中文简体', dateLocale: 'zh-cn' },
  en: { configNames: ['英语'], displayName: 'English', dateLocale: 'en' },
  tw: { configNames: ['中文繁体'], displayName: '中文繁體', dateLocale: 'zh-tw' },
  jp: { configNames: ['日语', '日文'], displayName: '日本語', dateLocale: 'ja' },
  kr: { configNames: ['韩语'], displayName: '한국어', dateLocale: 'ko' },
  ru: { configNames: ['俄语'], displayName: 'Русский', dateLocale: 'ru' },
  vn: { configNames: ['越南语'], displayName: 'Tiếng Việt', dateLocale: 'vi' },
  ua: { configNames: ['乌克兰语'], displayName: 'Українська', dateLocale: 'uk' },
  fa: { configNames: ['波斯语'], displayName: 'فارسی', dateLocale: 'fa' },
  ar: { configNames: ['阿拉伯语'], displayName: 'العربية', dateLocale: 'ar' },
  fr: { configNames: ['法语'], displayName: 'Français', dateLocale: 'fr' },
  de: { configNames: ['德语'], displayName: 'Deutsch', dateLocale: 'de' },
  es: { configNames: ['西班牙语'], displayName: 'Español', dateLocale: 'es' },
  nl: { configNames: ['荷兰语'], displayName: 'Nederlands', dateLocale: 'nl' },
  tr: { configNames: ['土耳其语'], displayName: 'Turkish', dateLocale: 'tr' },
  pl: { configNames: ['波兰语'], displayName: 'Polski', dateLocale: 'pl' },
  it: { configNames: ['意大利语'], displayName: 'Italiano', dateLocale: 'it' },
  pt: { configNames: ['葡萄牙语'], displayName: 'Português', dateLocale: 'pt' },
  bm: { configNames: ['马来西亚语'], displayName: 'Malay', dateLocale: 'bm' },
} as const satisfies Record<string, Language>;

export type LanguageCode = keyof typeof languages;
/** @public */
export type ConfigLanguageName = (typeof languages)[LanguageCode]['configNames'][number];

export const languageCodes = Object.keys(languages) as LanguageCode[];

export const configLanguageNames = languageCodes.map((code) => languages[code].configNames[0]);

export const isLanguageCode = (code: string): code is LanguageCode => Object.hasOwn(languages, code);

export function languageNameToCode(name: string): LanguageCode {
  return (
    languageCodes.find((code) => (languages[code].configNames as readonly string[]).includes(name)) ?? 'cn'
  );
}

export const languageCodeToDisplayName = (code: string): string =>
  languages[isLanguageCode(code) ? code : 'cn'].displayName;

export const toDateLocale = (code: string): string =>
  languages[isLanguageCode(code) ? code : 'cn'].dateLocale;

/** Returns the standard tag, for `Intl` and the `lang` attribute: there, Malay is "ms", and "bm" is Bambara. */
export const toLanguageTag = (code: string): string => (code === 'bm' ? 'ms' : toDateLocale(code));

/** Language codes by the first part of a locale. Malay is left out: in a locale, "bm" is Bambara. */
const codesByLocale = new Map<string, LanguageCode>(
  languageCodes
    .filter((code) => code !== 'tw' && code !== 'bm')
    .map((code) => [languages[code].dateLocale.slice(0, 2), code]),
);

const withoutRegion = (tag: string) => codesByLocale.get(tag.split(/[-_]/)[0] ?? '') ?? 'en';

/** For the operating system's locale. Only Taiwan gets Traditional Chinese. */
export function localeToLanguageCode(locale: string): LanguageCode {
  const tag = locale.toLowerCase().replace('_', '-');
  return tag === 'zh-tw' || tag === 'zh-hant-tw' ? 'tw' : withoutRegion(tag);
}

/** For the browser's preferred language. Taiwan and Hong Kong get Traditional Chinese. */
export function detectBrowserLanguage(preferred = navigator.language): LanguageCode {
  const tag = preferred.toLowerCase();
  const code = withoutRegion(tag);
  return code === 'cn' && /tw|hk/.test(tag) ? 'tw' : code;
}
