import { safeLocalStorage } from '#base/localStore';
import { appStore } from '#store';
import { persistLanguage, remember, startAutomatically } from '#ui/kit/language';
import { languageOfBrowser } from '#ui/kit/menus/chooseLanguage';

const doneKey = '浏览器语言';

/** At the first visit, switches to the browser's language or, if that isn't offered, to the best replacement. */
export function adoptBrowserLanguage(): void {
  if (safeLocalStorage.getItem(doneKey) !== null) return;
  startAutomatically();
  const code = languageOfBrowser();
  appStore.languageCode = code;
  persistLanguage(code);
  remember(doneKey, code);
}
