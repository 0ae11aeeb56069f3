import { expect, test } from 'vitest';
import { languageForLocale } from './chooseLanguage';

test.each([
  ['fr-CA', ['auto', 'cn', 'fr'], undefined, 'fr'],
  ['sv-SE', ['auto', 'cn', 'en'], '法语', 'en'],
  ['de-DE', ['auto', 'cn', 'en'], '法语', 'fr'],
  ['de-DE', ['auto', 'cn', 'en'], undefined, 'en'],
  ['de-DE', ['auto', 'ru'], undefined, 'ru'],
  ['de-DE', ['auto'], undefined, 'cn'],
])('the system speaks %s, %j are offered, the company %s: %s', (locale, offered, company, language) => {
  expect(languageForLocale(locale, offered, company)).toBe(language);
});
