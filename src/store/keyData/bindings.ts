import type { DJ } from '#devices/dj';
import type { KeyConfigLayer } from '#keys/keyConfigs';
import type { SnapKeyPair } from '#keys/magnetism';
import { keyIdentity, keyName } from './identity';
import { baseLayer, findConfig, removeConfig } from './layers';
import { magnetSetting, makePlain } from './travel';

export type KeyPairKind = 'SnapKey' | 'MDS';

export const pairConfigType = { SnapKey: 'ConfigSnap', MDS: 'ConfigMDS' } as const;
const pairListName = { SnapKey: 'snapKeys', MDS: 'mdsKeys' } as const;

export const hasMagneticSwitches = (record: DJ): boolean => !record.deviceType.other?.noMagneticSwitch;

const holds = (pair: SnapKeyPair, key: string) => pair.key1 === key || pair.key2 === key;

/** Ignores the order of the keys: keyboards report each pair twice, once from each key. */
const isSamePair = (a: SnapKeyPair, b: SnapKeyPair) => holds(a, b.key1) && holds(a, b.key2);

/** Keyboards without magnetic switches store a pair as two configurations with the same number in their key layer. */
function pairsInLayer(record: DJ, kind: KeyPairKind): SnapKeyPair[] {
  const first = new Map<number, string>();
  const pairs: SnapKeyPair[] = [];
  for (const config of baseLayer(record)?.configs ?? []) {
    if (config.type !== pairConfigType[kind]) continue;
    const key2 = keyName(config);
    const key1 = first.get(config.number);
    if (key1 && key2) pairs.push({ key1, key2 });
    else if (key2) first.set(config.number, key2);
  }
  return pairs;
}

/** Returns all pairs of this kind, without duplicates. */
export function pairsOf(record: DJ, kind: KeyPairKind): SnapKeyPair[] {
  const all = [...record.磁轴[pairListName[kind]], ...pairsInLayer(record, kind)];
  return all.filter((pair, at) => all.findIndex((other) => isSamePair(other, pair)) === at);
}

/** Removes unsupported bindings. On magnetic keyboards, moves SnapKey pairs from the layer to `snapKeys`. */
export function fitBindings(record: DJ, layer: KeyConfigLayer): void {
  const { magnetism, other } = record.deviceType;
  if (magnetism) {
    const hasKey = (key: string) => magnetSetting(record, key) !== undefined;
    const pairs = pairsOf(record, 'SnapKey');
    record.磁轴.snapKeys = pairs.filter(({ key1, key2 }) => hasKey(key1) && hasKey(key2));
  }
  const foreign = [
    ...(magnetism ? ['ConfigSnap'] : []),
    ...(magnetism || !other?.isVD6602 ? ['ConfigMDS', 'ConfigMT'] : []),
  ];
  layer.configs = layer.configs.filter(({ type }) => !foreign.includes(type));
}

/** Whether the key's own configuration on the current layer makes it half of a pair. */
export function hasPairConfig(record: DJ, kind: KeyPairKind, key: string): boolean {
  const identity = keyIdentity(key);
  const layer = baseLayer(record);
  return !!identity && !!layer && findConfig(layer.configs, identity)?.type === pairConfigType[kind];
}

export const isPaired = (record: DJ, kind: KeyPairKind, key: string): boolean =>
  record.磁轴[pairListName[kind]].some((pair) => holds(pair, key)) || hasPairConfig(record, kind, key);

export function addPair(record: DJ, kind: KeyPairKind, pair: SnapKeyPair): void {
  record.磁轴[pairListName[kind]].push(pair);
}

export function removePair(record: DJ, kind: KeyPairKind, pair: SnapKeyPair): void {
  const list = pairListName[kind];
  record.磁轴[list] = record.磁轴[list].filter((other) => !isSamePair(other, pair));
  const layer = baseLayer(record);
  for (const key of [pair.key1, pair.key2]) {
    const identity = keyIdentity(key);
    if (layer && identity && hasPairConfig(record, kind, key)) removeConfig(layer, identity);
  }
}

/** Removes the key's advanced bindings. Returns the other keys of the removed pairs. */
export function dissolveBindings(
  record: DJ,
  key: string,
  kinds: readonly KeyPairKind[] = ['SnapKey', 'MDS'],
) {
  const partners: string[] = [];
  for (const kind of kinds) {
    for (const pair of pairsOf(record, kind)) {
      if (!holds(pair, key)) continue;
      removePair(record, kind, pair);
      partners.push(pair.key1 === key ? pair.key2 : pair.key1);
    }
  }
  const setting = magnetSetting(record, key);
  if (setting) makePlain(record, setting);
  return partners;
}
