import { localTexts } from '#base/localStore';
import { detectBrowserLanguage } from '#i18n/codes';
import { appStore } from '#store';
import { persistLanguage, remember, startAutomatically } from '#ui/kit/language';
import { chooseOfferedLanguage, offeredLanguages } from '#ui/kit/menus/chooseLanguage';

const doneKey = '浏览器语言';

/** The first visit speaks the language of the browser, as far as it is offered. */
export function adoptBrowserLanguage(): void {
  if (localTexts.getItem(doneKey) !== null) return;
  startAutomatically();
  const code = chooseOfferedLanguage(
    detectBrowserLanguage(),
    offeredLanguages(),
    appStore.companyConfig.currentLanguage,
  );
  appStore.languageCode = code;
  persistLanguage(code);
  remember(doneKey, code);
}
