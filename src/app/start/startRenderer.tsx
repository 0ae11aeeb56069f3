import { createRoot } from 'react-dom/client';
import { importWithRetry } from '#base/importWithRetry';
import { safeLocalStorage, safeSessionStorage } from '#base/localStore';
import { tryAwait } from '#base/waiting';
import { deviceManager } from '#devices/deviceManager';
import { isLanguageCode } from '#i18n/codes';
import { languagePackCache, loadLanguagePack } from '#i18n/loader';
import { shellBridge } from '#services/platform/desktop';
import type { ShellBridge } from '#services/platform/shellBridge';
import { appStore } from '#store';
import { runDeviceTaskLoop } from '#sync/taskLoop';
import { persistLanguage, setLanguageAutomatic } from '#ui/kit/language';
import { languageOfBrowser } from '#ui/kit/menus/chooseLanguage';
import { loadFonts } from '#ui/kit/theme/fonts';
import { confirmBeforeUnload } from '../windowControls';
import { releaseClickedButtons } from './clickedButtons';
import { companyLanguages, webLanguageOptions } from './languages';
import { RootRouter } from './RootRouter';
import { followServices } from './serviceMessages';
import { driverName, followShell } from './shellMessages';
import { completeStrokes } from './systemKeys';

/** Height of the desktop page in CSS pixels. The zoom factor fits it to the window. */
const designHeight = 884;

const zoomKey = 'pageZoom';

/**
 * Fits the page to the window's usual size. If the window is maximized when the page reloads, the last zoom factor is
 * kept: a new one would be too large for the usual size.
 */
async function zoomPage({ window: shellWindow, getScaleFactor }: ShellBridge): Promise<void> {
  const last = Number(safeSessionStorage.getItem(zoomKey));
  const [isFull] = last ? await tryAwait(shellWindow.coversWorkArea()) : [];
  const zoom = isFull ? last : ((window.innerHeight / designHeight) * devicePixelRatio) / getScaleFactor();
  safeSessionStorage.setItem(zoomKey, `${zoom}`);
  shellWindow.setZoom(zoom);
}

/** Returns the user's earlier choice. Without the marker file, the stored language may be from another installation. */
async function chosenLanguage({ languageMarker }: ShellBridge): Promise<string | null> {
  try {
    return (await languageMarker.exists()) ? safeLocalStorage.getItem('currentLanguage') : null;
  } catch (error) {
    console.warn('[Start] The chosen language could not be read', error);
    return null;
  }
}

async function prepareDesktop(shell: ShellBridge): Promise<void> {
  const config = appStore.companyConfig;
  appStore.driverDisplayName = config.productName || driverName(config);

  const { options, code, isChoice, isAutomatic } = companyLanguages(config, await chosenLanguage(shell));
  appStore.languageOptions = options;
  appStore.autoLanguage = isAutomatic;
  appStore.languageCode = code;
  if (isChoice) persistLanguage(code);
  if (!isAutomatic) setLanguageAutomatic(false);

  document.title = appStore.driverDisplayName;
  await zoomPage(shell);
}

function prepareWeb(): void {
  const chosen = safeLocalStorage.getItem('currentLanguage');
  const isKnown = chosen !== null && isLanguageCode(chosen);
  appStore.languageOptions = webLanguageOptions();
  appStore.autoLanguage = true;
  appStore.languageCode = isKnown ? chosen : languageOfBrowser();
  if (isKnown) persistLanguage(chosen);
}

async function usesLocalServices(): Promise<boolean> {
  try {
    return await deviceManager.getIOTSwitch();
  } catch (error) {
    console.error('[Start] The way to the devices could not be read', error);
    return shellBridge !== undefined;
  }
}

/** Moves AI works from the browser's database to the local services. Retries failed ones at the next start. */
function migrateAiWorks(): void {
  import('#pages/light/ai/works/migration')
    .then(({ migrateOnceConnected }) => migrateOnceConnected())
    .catch((error) => console.warn('[Start] The AI works could not be moved', error));
}

/** Milliseconds before the remaining code is loaded, so that it doesn't slow down the start. */
const LOAD_AHEAD_DELAY = 5000;

/** Ignores failures: the code is requested again when it is needed. */
const loadRest = () =>
  tryAwait(importWithRetry(() => import('./loadAhead')).then(({ loadAhead }) => loadAhead()));

async function loadTexts(code: string): Promise<void> {
  await loadLanguagePack(code);
  if (!languagePackCache.has(code)) await loadLanguagePack('cn');
}

/** The application appears even if some of the preparations fail. */
export async function startRenderer({ div }: { div: HTMLElement }): Promise<void> {
  // Call this before other key listeners are added: they must not receive the incomplete events that it replaces.
  completeStrokes();
  if (shellBridge) followShell(shellBridge, appStore.companyConfig);
  if (appStore.isBootDevice) appStore.isShowDeviceRecoveryPage = true;
  followServices();
  releaseClickedButtons();
  confirmBeforeUnload();
  appStore.isUseIotSDK = await usesLocalServices();
  if (appStore.isUseIotSDK) setTimeout(migrateAiWorks);
  if (!shellBridge) prepareWeb();
  else await prepareDesktop(shellBridge).catch((error) => console.error('[Start] Incomplete start', error));
  runDeviceTaskLoop();
  const { languageCode } = appStore;
  // Load texts and fonts first: widgets measure their texts when they are created.
  await Promise.all([loadFonts(languageCode), loadTexts(languageCode)]);
  createRoot(div).render(<RootRouter />);
  if (!shellBridge) setTimeout(loadRest, LOAD_AHEAD_DELAY);
}
