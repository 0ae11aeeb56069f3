/*
 * Tests how a language choice is resolved and stored, against a fake desktop bridge. The bridge
 * leaves the system's locale pending until a test answers, which allows other choices to be made
 * in between. Before each test, the store returns to Chinese with the automatic entry on offer.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { fillStorage } from '#tests/support/fullStorage';

/**
 * `vi.mock` is moved to the top of the module, so the bridge it uses must be created by
 * `vi.hoisted`.
 */
const { bridge, answer } = vi.hoisted(() => {
  const answer = { locale: (_: string) => {} };
  const bridge = {
    getSystemLocale: () =>
      new Promise<string>((resolve) => {
        // Each request replaces the resolver, so `answer.locale` answers the latest one.
        answer.locale = resolve;
      }),
    languageMarker: { exists: async () => false, create: vi.fn(async () => {}) },
    setTrayLabels: () => {},
  };
  return { bridge, answer };
});
vi.mock('#services/platform/desktop', async (original) => ({
  ...(await original<object>()),
  shellBridge: bridge,
}));

const { appStore } = await import('#store');
const { getPersistedLanguage } = await import('../language');
const { chooseLanguage, chooseOfferedLanguage } = await import('./chooseLanguage');

const stored = () => [appStore.languageCode, localStorage.getItem('currentLanguage')];

beforeEach(() => {
  appStore.autoLanguage = true;
  appStore.languageCode = 'cn';
  appStore.languageOptions = ['auto', 'cn', 'en', 'fr'].map((languageCode) => ({
    languageCode,
    configLanguageValue: '',
    displayText: '',
    enabled: true,
    default: false,
  }));
});

test('the automatic entry switches once the system has told its language', async () => {
  // The locale is still pending, so the current language is returned for now.
  expect(chooseLanguage('auto')).toBe('cn');
  answer.locale('fr-CA');
  await vi.waitFor(() => expect(stored()).toEqual(['fr', 'fr']));
  expect(localStorage.getItem('自动识别语言')).toBe('true');
  expect(bridge.languageMarker.create).toHaveBeenCalledOnce();
});

test('a language picked meanwhile stays', async () => {
  chooseLanguage('auto');
  // Sets the store as the menu's owner would; `chooseLanguage` only returns the code here.
  appStore.languageCode = chooseLanguage('en');
  answer.locale('fr-CA');
  // Gives the late answer time to be handled; otherwise the check would pass before it could
  // overwrite anything.
  await new Promise((resolve) => setTimeout(resolve));
  expect(stored()).toEqual(['en', 'en']);
});

test('an old choice does not come back in place of one that the full storage refuses', () => {
  chooseLanguage('en');
  fillStorage();
  chooseLanguage('fr');
  // 'en' was stored first and must not be read back once 'fr' couldn't be written.
  expect(getPersistedLanguage()).toBeUndefined();
});

// The order of preference: the wanted language, the company's even if not offered, English, the
// first one offered and finally 'cn'.
test.each([
  ['fr', ['auto', 'cn', 'fr'], undefined, 'fr'],
  ['de', ['auto', 'cn', 'en'], '法语', 'fr'],
  ['de', ['auto', 'cn', 'en'], undefined, 'en'],
  ['de', ['auto', 'ru'], undefined, 'ru'],
  ['de', ['auto'], undefined, 'cn'],
] as const)('%s wanted, %j offered, company %s: %s', (wanted, offered, company, language) => {
  expect(chooseOfferedLanguage(wanted, offered, company)).toBe(language);
});
