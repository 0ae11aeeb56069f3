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

/** Creates a marker file: without it, the next start of the desktop edition ignores the stored language. */
export async function markAsChosen() {
  try {
    await shellBridge?.languageMarker.create();
  } catch (error) {
    console.warn('[Language] The choice could not be marked', error);
  }
}

export const offeredLanguages = () => appStore.languageOptions.map(({ languageCode }) => languageCode);

/** Returns the wanted language or, if that isn't offered, the best replacement. */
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

export const languageOfBrowser = (): string =>
  chooseOfferedLanguage(detectBrowserLanguage(), offeredLanguages(), undefined);

let choices = 0;

/** Switches to the system's language, once the desktop process has reported it. */
async function followSystem(getSystemLocale: () => Promise<string>) {
  const choice = ++choices;
  const [locale] = await tryAwait(getSystemLocale());
  // The user may have picked another language in the meantime.
  if (choice !== choices || locale === undefined) return;
  const code = chooseOfferedLanguage(
    localeToLanguageCode(locale),
    offeredLanguages(),
    appStore.companyConfig.currentLanguage,
  );
  appStore.languageCode = code;
  persistLanguage(code);
}

/** Stores the chosen menu entry. Returns the language to show, which the caller has to set in the store. */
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
