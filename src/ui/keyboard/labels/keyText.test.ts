/*
 * Checks that a tip takes the legend in the current keyboard language, or else the key's own name.
 */
import { expect, it } from 'vitest';
import { appStore } from '#store';
import { legendOrName } from './keyText';

it.each([
  ['english', 'Powersave', 'PwrSave'],
  ['german', 'KeyY', 'Z'],
  ['german', 'Powersave', 'Powersave'],
  ['german', 'MIC', 'MIC'],
] as const)('with %s caps a tip calls %s "%s"', (language, key, text) => {
  appStore.keyboardLanguage = language;
  expect(legendOrName(key)).toBe(text);
});
