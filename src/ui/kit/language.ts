import { useEffect, useState } from 'react';
import { safeLocalStorage } from '#base/localStore';
import { isLanguageCode, type LanguageCode } from '#i18n/codes';
import { languagePackCache, loadLanguagePack } from '#i18n/loader';
import { anyText, getCurrentStrings, getString } from '#i18n/text';
import { appStore } from '#store';

const storageKey = 'currentLanguage';
const automaticKey = '自动识别语言';

/** Where the storage is full, an old choice must not come back in place of the new one. */
export function remember(key: string, value: string | undefined): void {
  if (!value || !safeLocalStorage.setItem(key, value)) safeLocalStorage.removeItem(key);
}

/** Whether the language goes by the system or the browser. */
export const isLanguageAutomatic = () => safeLocalStorage.getItem(automaticKey) === 'true';

export const setLanguageAutomatic = (isAutomatic: boolean) => remember(automaticKey, `${isAutomatic}`);

/** As long as the user has not chosen a language. */
export const startAutomatically = () => {
  if (safeLocalStorage.getItem(automaticKey) !== 'false') setLanguageAutomatic(true);
};

/** A choice left over from earlier counts only once the start has gone by it; else it would come back unasked. */
let isChoiceValid = false;

/** Keeps the language that the application starts with from now on; nothing forgets it. */
export function persistLanguage(code: string | undefined): void {
  isChoiceValid = true;
  remember(storageKey, code);
}

export function getPersistedLanguage(): LanguageCode | undefined {
  const code = isChoiceValid ? safeLocalStorage.getItem(storageKey) : null;
  return code !== null && isLanguageCode(code) ? code : undefined;
}

/**
 * The texts alone, for views that don't change the language.
 * @public
 */
export const useStrings = () => ({ getString, strings: getCurrentStrings() });

function chosenLanguage(): string {
  return getPersistedLanguage() ?? (appStore.languageCode || 'cn');
}

/** Texts and language of a view; keeps the store in step with a choice made in another window. */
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
    /** Fetches a language's texts without switching to it. Nothing in the application calls it. */
    async loadLanguage(code: string) {
      setIsLoading(true);
      await loadLanguagePack(code);
      setIsLoading(false);
    },
    /** Nothing in the application calls it. */
    getCachedLanguages: () => [...languagePackCache.keys()],
  };
}
