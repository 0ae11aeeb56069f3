import type { ComboConfig, KeyConfig, KeyIdentity } from '#keys/keyConfigs';
import { hidCodeMapHtmlCode } from '#keys/keyTable';
import { actionCode } from './identity';

const MAX_KEYS = 3;
const isPlain = (code: number) => code <= 255;

/** Adds the key to a picked combination or, if it is there, takes it out; a full list stays as it is. */
export function toggleKey(keys: readonly string[], key: string): string[] {
  if (keys.includes(key)) return keys.filter((other) => other !== key);
  return keys.length < MAX_KEYS ? [...keys, key] : [...keys];
}

/** The combination of up to three keys as the action of the key `identity`. */
export function toCombo(identity: Readonly<KeyIdentity>, keys: readonly string[]): ComboConfig {
  const [first = 0, second = 0, third = 0] = keys.map(actionCode);
  // A media or device key takes the whole cell, and only the middle part can hold one.
  return isPlain(first)
    ? { type: 'combo', ...identity, skey: first, key: second, key2: third }
    : { type: 'combo', ...identity, skey: 0, key: first, key2: 0 };
}

/** Key names of a combination; none for any other action. */
export const fromCombo = (config: KeyConfig): string[] =>
  config.type === 'combo'
    ? [config.skey, config.key, config.key2]
        .map((code) => (code === 0 ? undefined : hidCodeMapHtmlCode(code)))
        .filter((key) => key !== undefined)
    : [];
