import type { Page, Request } from 'playwright-core';
import { expect } from 'vitest';
import { languageCodes, languageCodeToDisplayName } from '#i18n/codes';
import { loadLanguagePack } from '#i18n/loader';
import type { TextKey } from '#i18n/text';
import type { AppStore } from '#store';
import { labelFaults } from './labelFaults';
import { waitUntilIdle } from './page';

/** Runs in the page. Resolves when the texts are drawn in their fonts, if the language was loaded before. */
async function showLanguage(code: string): Promise<void> {
  const frame = () => new Promise(requestAnimationFrame);
  localStorage.setItem('currentLanguage', code);
  (Reflect.get(window, 'appStore') as AppStore).languageCode = code;
  // Move the pointer: while it rests, the page redraws only once a second.
  document.dispatchEvent(new Event('pointermove'));
  await frame();
  await frame();
  while (document.fonts.status === 'loading') {
    await document.fonts.ready;
    await frame();
    await frame();
  }
}

/** Runs in the page. Whether all finite animations have ended: a panel that is sliding in is partly out of sight. */
const isAtRest = () =>
  document
    .getAnimations()
    .every(({ playState, effect }) => playState !== 'running' || effect?.getTiming().iterations === Infinity);

async function vocabularyIn(page: Page, code: string) {
  const pack = await loadLanguagePack(code);
  const texts = Object.values(pack).map((text) => text.trim());
  const lists = {
    rawKeys: Object.keys(pack).filter((key) => !texts.includes(key)),
    words: texts.join(' ').match(/\p{L}+/gu),
    names: ['ms', ...languageCodes.map(languageCodeToDisplayName)],
    mayHoldHan: ['cn', 'tw', 'jp'].includes(code),
  };
  return page.evaluateHandle(
    ({ rawKeys, words, names, mayHoldHan }) => ({
      rawKeys: new Set(rawKeys),
      words: new Set(words),
      names: new Set(names),
      mayHoldHan,
    }),
    lists,
  );
}

/**
 * Checks the texts of an open application's views in every language, and returns to English after each view. `shown` is
 * a text that is visible now: its translation shows that a language has been loaded.
 */
export async function languageSweep(page: Page, shown: TextKey = '宏编辑') {
  const vocabularies = new Map<string, Awaited<ReturnType<typeof vocabularyIn>>>();
  for (const code of languageCodes) {
    await page.evaluate(showLanguage, code);
    const text = (await loadLanguagePack(code))[shown]!;
    await page.getByLabel(text, { exact: true }).or(page.getByText(text)).first().waitFor();
    vocabularies.set(code, await vocabularyIn(page, code));
  }
  await page.evaluate(showLanguage, 'en');
  /** Maps "language fault" to the first view that has the fault. */
  const faults = new Map<string, string>();

  const scripts = new Set<Request>();
  page.on('request', (request) => request.resourceType() === 'script' && scripts.add(request));
  page.on('requestfinished', (request) => scripts.delete(request));

  /** Waits for the view: pages and panels load their code when they are first drawn, and lists load rows. */
  async function loaded(): Promise<void> {
    await page.mouse.move(0, 0);
    await page.evaluate(showLanguage, 'en');
    await expect.poll(() => scripts.size).toBe(0);
    await page.evaluate(showLanguage, 'en');
    await page
      .getByText('Loading')
      .or(page.locator('[aria-busy="true"]'))
      .first()
      .waitFor({ state: 'hidden' });
    await page.waitForFunction(isAtRest);
  }

  /** Pass `redraw` for views that don't redraw by themselves when the language changes. */
  async function inEveryLanguage(view: string, redraw?: () => Promise<void>): Promise<void> {
    for (const [code, vocabulary] of vocabularies) {
      await page.evaluate(showLanguage, code);
      await redraw?.();
      for (const fault of await page.evaluate(labelFaults, vocabulary)) {
        if (!faults.has(`${code} ${fault}`)) faults.set(`${code} ${fault}`, view);
      }
    }
    await page.evaluate(showLanguage, 'en');
  }

  /** Checks every tab. Nested tabs come later in the page, so the last tab that wasn't checked yet is the next one. */
  async function lookAtTabs(view: string, place = page.locator('body')): Promise<void> {
    const seen = new Set<string>();
    const namesOf = (selected: boolean) =>
      place
        .getByRole('tab', { selected, disabled: false })
        .evaluateAll((tabs) => tabs.map((tab) => tab.ariaLabel ?? tab.textContent));
    for (;;) {
      await waitUntilIdle(page);
      await loaded();
      const open = await namesOf(true);
      await inEveryLanguage([view, ...open].join(' > '));
      for (const name of open) seen.add(name);
      const name = (await namesOf(false)).findLast((tab) => !seen.has(tab));
      if (name === undefined) return;
      await place.getByRole('tab', { name, exact: true }).click();
      await place.getByRole('tab', { name, exact: true, selected: true }).waitFor();
    }
  }

  return {
    async look(view: string, redraw?: () => Promise<void>): Promise<void> {
      await loaded();
      await inEveryLanguage(view, redraw);
    },
    lookAtTabs,
    async lookAtPages(...names: string[]): Promise<void> {
      for (const name of names) {
        const entry = page.getByRole('navigation').getByRole('button', { name, exact: true });
        await entry.click();
        await entry.and(page.locator('[aria-current="true"]')).waitFor();
        await lookAtTabs(name);
      }
    },
    faults: () => [...faults].map(([fault, view]) => `${view}: ${fault}`),
  };
}
