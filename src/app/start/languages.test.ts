/*
 * Checks how a company's configuration and the user's earlier choice determine the offered
 * languages and the one to start in. The table runs `companyLanguages` on each pair; a second test
 * covers the default mark and the web's list.
 */
import { expect, it } from 'vitest';
import { languageCodes } from '#i18n/codes';
import type { CompanyConfig } from '#services/build/versions';
import { companyLanguages, webLanguageOptions } from './languages';

const french: CompanyConfig = { language: ['法语', '英语', '德语', '荷兰语'], currentLanguage: '法语' };
const fixed = { ...french, noAutoLanguage: true };

// Columns: title, configuration, earlier choice, offered codes in order, start code, and whether
// that code must be stored. For example, `jp` with the fixed offer isn't among `fr`, `en`, `de`
// and `nl`, so the start falls back to `fr`, which has to be stored over `jp`.
it.each<[string, CompanyConfig, string | null, string[], string, boolean]>([
  ['starts in the language of the company', french, null, ['auto', 'fr', 'en', 'de', 'nl'], 'fr', false],
  ['keeps a choice that is not offered', french, 'jp', ['auto', 'fr', 'en', 'de', 'nl'], 'jp', true],
  ['keeps to the offer where the choice is fixed', fixed, 'jp', ['fr', 'en', 'de', 'nl'], 'fr', true],
  [
    'takes the first where even its own is missing',
    { ...fixed, language: ['德语'] },
    null,
    ['de'],
    'de',
    true,
  ],
  ['goes by a choice of the offer', fixed, 'nl', ['fr', 'en', 'de', 'nl'], 'nl', true],
  ['ignores what is no language', french, 'auto', ['auto', 'fr', 'en', 'de', 'nl'], 'fr', false],
  ['reads one language without brackets', { ...fixed, language: '法语' }, null, ['fr'], 'fr', false],
  ['has languages without a usable file', { language: [] }, null, ['auto', 'cn', 'en'], 'cn', false],
])('%s', (_, config, chosen, offered, code, isChoice) => {
  const languages = companyLanguages(config, chosen);
  expect(languages.options.map(({ languageCode }) => languageCode)).toEqual(offered);
  expect(languages).toMatchObject({ code, isChoice, isAutomatic: config.noAutoLanguage !== true });
});

it('marks the own language of the company, and offers all of them on the web', () => {
  // `toMatchObject` also compares the array's length, so a second default would fail here.
  expect(companyLanguages(french, null).options.filter((option) => option.default)).toMatchObject([
    { configLanguageValue: '法语', displayText: 'Français', enabled: true },
  ]);
  const codes = webLanguageOptions().map(({ languageCode }) => languageCode);
  expect(codes).toEqual(['auto', ...languageCodes]);
});
