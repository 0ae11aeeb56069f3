import type { ComboConfig, KeyConfig, KeyIdentity } from '#keys/keyConfigs';
import { hidCodeMapHtmlCode } from '#keys/keyTable';
import { actionCode } from './identity';

export const MAX_COMBO_KEYS = 3;
const isPlain = (code: number) => code <= 255;

const isAlone = (key: string) => !isPlain(actionCode(key));
/** Returns the keys that can be combined with a new one: none if the new key or another is a media or device key. */
const combinableKeys = (keys: readonly string[], key: string) => ([key, ...keys].some(isAlone) ? [] : keys);

/**
 * Adds the key to a combination, or removes it if it is already included. Doesn't add a fourth key, but a media or
 * device key replaces the whole combination.
 */
export function toggleKey(keys: readonly string[], key: string): string[] {
  if (keys.includes(key)) return keys.filter((other) => other !== key);
  const others = combinableKeys(keys, key);
  return others.length < MAX_COMBO_KEYS ? [...others, key] : [...others];
}

/** Adds a typed key to a combination. If the combination is full, the key replaces the last one. */
export const typeKey = (keys: readonly string[], key: string, size = MAX_COMBO_KEYS): string[] =>
  keys.includes(key) ? [...keys] : [...combinableKeys(keys, key).slice(0, size - 1), key];

/** Returns the configuration with which the key `identity` presses up to three keys at once. */
export function toCombo(identity: Readonly<KeyIdentity>, keys: readonly string[]): ComboConfig {
  const [first = 0, second = 0, third = 0] = keys.map(actionCode);
  // Media and device keys have 4-byte codes that fill the whole action, so they can't be combined with other keys.
  return isPlain(first)
    ? { type: 'combo', ...identity, skey: first, key: second, key2: third }
    : { type: 'combo', ...identity, skey: 0, key: first, key2: 0 };
}

/** Returns the names of the keys with these codes. Unused places contain 0. */
export const actionKeys = (codes: readonly number[]): string[] =>
  codes.flatMap((code) => (code === 0 ? [] : (hidCodeMapHtmlCode(code) ?? [])));

/** Returns the key names of a combination, or an empty list for any other action. */
export const fromCombo = (config: KeyConfig): string[] =>
  config.type === 'combo' ? actionKeys([config.skey, config.key, config.key2]) : [];
