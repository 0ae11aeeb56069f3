import { tryAwait } from '#base/waiting';
import {
  detectBrowserLanguage,
  type LanguageCode,
  languageNameToCode,
  localeToLanguageCode,
} from '#i18n/codes';
import { shellBridge } from '#services/platform/desktop';
import { appStore } from '#store';
import { persistLanguage, setLanguageAutomatic } from '../language';

const automatic = 'auto';

/** The next start goes by the stored choice only if it finds this mark. */
export async function markAsChosen() {
  try {
    await shellBridge?.languageMarker.create();
  } catch (error) {
    console.warn('[Language] The choice could not be marked', error);
  }
}

export const offeredLanguages = () => appStore.languageOptions.map(({ languageCode }) => languageCode);

/** The wanted language, or the one that stands in for it where it isn't offered. */
export function chooseOfferedLanguage(
  wanted: LanguageCode,
  offered: readonly string[],
  companyLanguage: string | undefined,
): string {
  const languages = offered.filter((code) => code !== automatic);
  if (languages.includes(wanted)) return wanted;
  if (companyLanguage) return languageNameToCode(companyLanguage);
  return languages.includes('en') ? 'en' : (languages[0] ?? 'cn');
}

/** The language of the browser, as far as it is offered. */
export const languageOfBrowser = (): string =>
  chooseOfferedLanguage(detectBrowserLanguage(), offeredLanguages(), undefined);

let choices = 0;

/** Switches to the system's language as soon as the system has told it. */
async function followSystem(getSystemLocale: () => Promise<string>) {
  const choice = ++choices;
  const [locale] = await tryAwait(getSystemLocale());
  // The user may have picked a language while the system was asked.
  if (choice !== choices || locale === undefined) return;
  const code = chooseOfferedLanguage(
    localeToLanguageCode(locale),
    offeredLanguages(),
    appStore.companyConfig.currentLanguage,
  );
  appStore.languageCode = code;
  persistLanguage(code);
}

/** Carries out the choice of an entry; answers the language that is in force now. */
export function chooseLanguage(code: string): string {
  if (code !== automatic || !appStore.autoLanguage) {
    choices++;
    setLanguageAutomatic(false);
    persistLanguage(code);
    if (code) void markAsChosen();
    return code;
  }
  setLanguageAutomatic(true);
  if (shellBridge) {
    void followSystem(shellBridge.getSystemLocale);
    void markAsChosen();
  } else {
    appStore.languageCode = languageOfBrowser();
    persistLanguage(appStore.languageCode);
  }
  return appStore.languageCode;
}
