import type { LanguageCode } from '#i18n/codes';

/** By the language codes that `franc` returns (ISO 639-3). */
// biome-ignore format: a table
const languages: Readonly<Record<string, LanguageCode>> = {
  cmn: 'cn', eng: 'en', kor: 'kr', rus: 'ru', vie: 'vn', ukr: 'ua', pes: 'fa', jpn: 'jp',
  zlm: 'ar', uig: 'ar', arb: 'ar', fra: 'fr', crs: 'fr', deu: 'de', gsw: 'de', nds: 'de',
  spa: 'es', nld: 'nl', tur: 'tr',
};

/** By parts of a browser's language tag. The order matters: the first part that the tag contains counts. */
// biome-ignore format: a table
const tagParts: Readonly<Record<string, LanguageCode>> = {
  tw: 'tw', hk: 'tw', zh: 'cn', ko: 'kr', en: 'en', fr: 'fr', de: 'de', ru: 'ru',
  vn: 'vn', ua: 'ua', fa: 'fa', ar: 'ar', es: 'es', nl: 'nl', tr: 'tr', ja: 'jp',
};

/** Returns the language of a text, or the browser's if the text is too short to detect it. */
export async function detectChatLanguage(
  text: string,
  browserTag = navigator.language,
): Promise<LanguageCode> {
  const { franc } = await import('franc-min');
  const found = franc(text, { only: Object.keys(languages), minLength: 3 });
  if (found !== 'und') return languages[found] ?? 'cn';
  return Object.entries(tagParts).find(([part]) => browserTag.toLowerCase().includes(part))?.[1] ?? 'cn';
}
