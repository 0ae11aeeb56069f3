import { sessionLanguageStrings } from '#i18n/sessionStrings';

/** Message that Fn keys can't be remapped. */
export const fnKeyRefusal = (languageCode: string): string =>
  sessionLanguageStrings(languageCode).Fn按键无法修改;
