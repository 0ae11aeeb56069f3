import type { Page } from 'playwright-core';
import type { AppStore } from '../../../src/store';

/** Runs a function of a development page with its store. */
export const withStore = async <Result>(page: Page, action: (store: AppStore) => Result) =>
  (await page.evaluateHandle(() => Reflect.get(window, 'appStore') as AppStore)).evaluate(action);

export const toasts = (page: Page) => page.locator('[data-sonner-toast] [data-title]');
