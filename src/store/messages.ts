import { sessionLanguageStrings } from '#i18n/sessionStrings';

/** Refusal to remap an Fn key, by UI language. */
export const fnKeyRefusal = (languageCode: string): string =>
  sessionLanguageStrings(languageCode).Fn按键无法修改;
