/*
 * Puts the language settings into the shared store, waits for the fonts and then renders one sheet
 * of button, slider and status panels. Last, it publishes the store, the React root, the event
 * logs and some helpers as `window.gallery`.
 */
import '#ui/kit/theme/theme.css';
import './widgets.css';
import { createRoot } from 'react-dom/client';
import { languageCodes, languageCodeToDisplayName } from '#i18n/codes';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import { disposeComponent, getComponent } from '#ui/kit/runtime/templateComponent';
import { loadFonts } from '#ui/kit/theme/fonts';
import { splitGifFrames } from '#works/gif/decodeGif';
import { Buttons, clicks } from './widgets/Buttons';
import { reports, Sliders } from './widgets/Sliders';
import { Status } from './widgets/Status';

/** Shows the basic widgets on their usual backgrounds. `?language=en` changes the language. */
function Sheet() {
  useFrameRateRerender();
  return (
    <main className="sheet">
      <Buttons />
      <Sliders />
      <Status />
    </main>
  );
}

// Set before the first render, which already reads it. `cn` replaces only a missing parameter.
appStore.languageCode = new URLSearchParams(location.search).get('language') ?? 'cn';
appStore.autoLanguage = true;
appStore.languageOptions = ['auto', ...languageCodes].map((languageCode) => ({
  configLanguageValue: languageCode,
  languageCode,
  displayText: languageCodeToDisplayName(languageCode),
  enabled: true,
  default: languageCode === 'cn',
}));

// `window.gallery` appears only after this wait, so a browser test has to wait for it too.
await loadFonts();
const root = createRoot(document.getElementById('root')!);
root.render(<Sheet />);

/** Browser tests use this object to operate the page. */
const gallery = {
  appStore,
  clicks,
  reports,
  root,
  getComponent,
  disposeComponent,
  splitGifFrames,
  SvgToolkit,
};
export type Gallery = typeof gallery;
Object.assign(window, { gallery });
