import { tryAwait } from '#base/waiting';
import { localeToLanguageCode } from '#i18n/codes';
import { shellBridge } from '#services/platform/desktop';
import { appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';
import { getPersistedLanguage, persistLanguage, startAutomatically } from '#ui/kit/language';
import { chooseOfferedLanguage, markAsChosen, offeredLanguages } from '#ui/kit/menus/chooseLanguage';

async function followSystemLanguage(): Promise<void> {
  if (!shellBridge || !appStore.autoLanguage) return;
  startAutomatically();
  if (getPersistedLanguage()) return;

  const [locale] = await tryAwait(shellBridge.getSystemLocale());
  // The user may have chosen a language in the meantime.
  if (locale === undefined || getPersistedLanguage()) return;
  const wanted = localeToLanguageCode(locale);
  const offered = offeredLanguages();
  const { currentLanguage } = appStore.companyConfig;
  appStore.languageCode = chooseOfferedLanguage(wanted, offered, currentLanguage);

  const isWanted = offered.includes(wanted);
  if (isWanted) await markAsChosen();
  // Don't store the company's language as a replacement: a later version may offer the system's language.
  if (isWanted || !currentLanguage) persistLanguage(appStore.languageCode);
}

/** At each start of the desktop edition, uses the system's language unless a language is stored. */
export const useAutoLanguageDetection = () => useEffectOn(undefined, () => void followSystemLanguage());
