import { useEffect, useState } from 'react';
import { safeLocalStorage } from '#base/localStore';
import { isLanguageCode, type LanguageCode } from '#i18n/codes';
import { languagePackCache, loadLanguagePack } from '#i18n/loader';
import { anyText, getCurrentStrings, getString } from '#i18n/text';
import { appStore } from '#store';

const storageKey = 'currentLanguage';
const automaticKey = '自动识别语言';

/** Stores the value. If it is empty or can't be stored, removes the old one, which would return at the next start. */
export function remember(key: string, value: string | undefined): void {
  if (!value || !safeLocalStorage.setItem(key, value)) safeLocalStorage.removeItem(key);
}

/** Whether the interface follows the language of the system or browser. */
export const isLanguageAutomatic = () => safeLocalStorage.getItem(automaticKey) === 'true';

export const setLanguageAutomatic = (isAutomatic: boolean) => remember(automaticKey, `${isAutomatic}`);

/** Follows the language of the system or browser from now on, unless the user has chosen a language. */
export const startAutomatically = () => {
  if (safeLocalStorage.getItem(automaticKey) !== 'false') setLanguageAutomatic(true);
};

/** Whether the stored language counts. Until the start-up code accepts it, it may be from another installation. */
let isChoiceValid = false;

export function persistLanguage(code: string | undefined): void {
  isChoiceValid = true;
  remember(storageKey, code);
}

export function getPersistedLanguage(): LanguageCode | undefined {
  const code = isChoiceValid ? safeLocalStorage.getItem(storageKey) : null;
  return code !== null && isLanguageCode(code) ? code : undefined;
}

/**
 * Like `useLanguageStrings`, but only with the texts. Public API, unused here.
 * @public
 */
export const useStrings = () => ({ getString, strings: getCurrentStrings() });

function chosenLanguage(): string {
  return getPersistedLanguage() ?? (appStore.languageCode || 'cn');
}

/** Language and texts for a view. Also updates the store if another window has changed the language. */
export function useLanguageStrings() {
  const [currentLanguage, setCurrentLanguage] = useState(chosenLanguage);
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    setCurrentLanguage(chosenLanguage());
  }, [appStore.languageCode]);

  useEffect(() => {
    const follow = () => {
      const language = chosenLanguage();
      setCurrentLanguage(language);
      if (appStore.languageCode !== language) appStore.languageCode = language;
    };
    const followOtherWindow = ({ key }: StorageEvent) => {
      if (key === storageKey) isChoiceValid = true;
      follow();
    };
    follow();
    window.addEventListener('focus', follow);
    window.addEventListener('storage', followOtherWindow);
    return () => {
      window.removeEventListener('focus', follow);
      window.removeEventListener('storage', followOtherWindow);
    };
  }, []);

  return {
    currentLanguage,
    isLoading,
    strings: getCurrentStrings(),
    getString,
    anyText,
    /** Loads the texts of a language without switching to it. Public API, unused here. */
    async loadLanguage(code: string) {
      setIsLoading(true);
      await loadLanguagePack(code);
      setIsLoading(false);
    },
    /** Public API, unused here. */
    getCachedLanguages: () => [...languagePackCache.keys()],
  };
}
