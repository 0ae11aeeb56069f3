import type { Page } from 'playwright-core';
import { languageCodes } from '#i18n/codes';
import { loadLanguagePack } from '#i18n/loader';
import type { AppStore } from '#store';

/** Runs a function in the page, and passes it the page's store. */
export const withStore = async <Result>(page: Page, action: (store: AppStore) => Result) =>
  (await page.evaluateHandle(() => Reflect.get(window, 'appStore') as AppStore)).evaluate(action);

/** The visible messages, except for those that are fading out: a message that is repeated then would be found twice. */
export const toasts = (page: Page) =>
  page.locator('[data-sonner-toast]:not([data-removed="true"]) [data-title]');

/** Holds Escape for a second: a view that captures all keys then gives them back to the page. */
export async function holdEscape(page: Page): Promise<void> {
  await page.keyboard.down('Escape');
  // The page's own timer for this second was started earlier, so it has fired by then.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  await page.keyboard.up('Escape');
}

/** The only device name that the page translates. */
const universalDevice = '万能驱';

/**
 * True when no device is being read or written, and nothing locks the window. Runs in the page. `translated` are the
 * names that the page may show for `universalDevice`.
 */
function isIdle(translated: readonly string[]): boolean {
  const store = Reflect.get(window, 'appStore') as AppStore | undefined;
  if (!store?.isDeviceConnected || store.初始化设备列表.length > 0) return false;
  // The page shows a new device only after its next redraw.
  const shownName = document.querySelector('.device-name')?.textContent ?? '';
  const { displayName = '' } = store.getCurrentDevice().deviceType;
  const names = translated.includes(displayName) ? translated : [displayName];
  if (!names.some((name) => shownName.includes(name))) return false;
  if (store.isInitializingDevice || store.isLoading) return false;
  const open: unknown[] = ['start_开始调用', 'ing_调用中'];
  const isBusy = store.getCurrentDeviceList().some(
    (record) =>
      record.按键修改动作 ||
      Object.values(record)
        .flatMap((field) => (field && typeof field === 'object' ? Object.values(field) : [field]))
        .some((value) => open.includes(value)),
  );
  return !isBusy && !document.querySelector('.screen-lock');
}

/** Waits until key changes and requests are carried out. Plain settings may take a second longer: poll for them. */
export async function waitUntilIdle(page: Page): Promise<void> {
  const packs = await Promise.all(languageCodes.map(loadLanguagePack));
  const names = packs.map((pack) => pack[universalDevice]!);
  // By default Playwright checks in every animation frame, which would make the page draw them all.
  await page.waitForFunction(isIdle, names, { timeout: 60_000, polling: 50 });
}
