import type { ComboConfig, KeyConfig, KeyIdentity } from '#keys/keyConfigs';
import { hidCodeMapHtmlCode } from '#keys/keyTable';
import { actionCode } from './identity';

export const MAX_COMBO_KEYS = 3;
const isPlain = (code: number) => code <= 255;

const isAlone = (key: string) => !isPlain(actionCode(key));
/** The keys that stay beside a new one: media and device keys can't be combined. */
const besides = (keys: readonly string[], key: string) => ([key, ...keys].some(isAlone) ? [] : keys);

/** Adds the key to a picked combination or, if it is there, takes it out; a full list stays as it is. */
export function toggleKey(keys: readonly string[], key: string): string[] {
  if (keys.includes(key)) return keys.filter((other) => other !== key);
  const others = besides(keys, key);
  return others.length < MAX_COMBO_KEYS ? [...others, key] : [...others];
}

/** A typed key joins the combination; once that is full, it takes the last place. */
export const typeKey = (keys: readonly string[], key: string, size = MAX_COMBO_KEYS): string[] =>
  keys.includes(key) ? [...keys] : [...besides(keys, key).slice(0, size - 1), key];

/** The combination of up to three keys as the action of the key `identity`. */
export function toCombo(identity: Readonly<KeyIdentity>, keys: readonly string[]): ComboConfig {
  const [first = 0, second = 0, third = 0] = keys.map(actionCode);
  // A media or device key takes the whole cell, and only the middle part can hold one.
  return isPlain(first)
    ? { type: 'combo', ...identity, skey: first, key: second, key2: third }
    : { type: 'combo', ...identity, skey: 0, key: first, key2: 0 };
}

/** Names of the keys that an action presses. An unused place holds 0. */
export const actionKeys = (codes: readonly number[]): string[] =>
  codes.flatMap((code) => (code === 0 ? [] : (hidCodeMapHtmlCode(code) ?? [])));

/** Key names of a combination; none for any other action. */
export const fromCombo = (config: KeyConfig): string[] =>
  config.type === 'combo' ? actionKeys([config.skey, config.key, config.key2]) : [];
