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
  // The user may have been quicker.
  if (locale === undefined || getPersistedLanguage()) return;
  const wanted = localeToLanguageCode(locale);
  const offered = offeredLanguages();
  const { currentLanguage } = appStore.companyConfig;
  appStore.languageCode = chooseOfferedLanguage(wanted, offered, currentLanguage);

  const isWanted = offered.includes(wanted);
  if (isWanted) await markAsChosen();
  // The language of the company stands in only as long as the system's isn't offered.
  if (isWanted || !currentLanguage) persistLanguage(appStore.languageCode);
}

/** The first start on a desktop speaks the language of the system. */
export const useAutoLanguageDetection = () => useEffectOn(undefined, () => void followSystemLanguage());
