import type { KeyMatrix } from '#keys/actionCodes';
import {
  isSameAction,
  type KeyConfig,
  type KeyIdentity,
  matrixToConfigs,
  ownAction,
  samePhysicalKey,
} from '#keys/keyConfigs';
import type { KeyboardProfile } from '#profiles/loader';

/** What a key does on a layer that only tells of changed ones. */
const actionOn = (layer: readonly KeyConfig[], key: Readonly<KeyIdentity>): KeyConfig =>
  layer.find((config) => samePhysicalKey(config, key)) ?? ownAction(key);

/** No factory layer has macros, and one that was saved has no slot yet. */
const isSame = (action: KeyConfig, factory: KeyConfig): boolean =>
  action.type !== 'ConfigMacro' && isSameAction(action, factory);

/**
 * What the user has changed on an Fn layer of a model. The layer doesn't tell its system, so it is taken for the one
 * whose factory layer it comes closest to.
 */
export function fnChanges(
  layer: readonly KeyConfig[],
  { base, fn, mac = fn, ios = fn }: Pick<KeyboardProfile, 'base' | 'fn' | 'mac' | 'ios'>,
): KeyConfig[] {
  const changesFrom = (factoryLayer: KeyMatrix) => {
    const factory = matrixToConfigs(base, factoryLayer, 'keyboard');
    const keys = [...layer, ...factory.filter((key) => !layer.some((other) => samePhysicalKey(other, key)))];
    return keys
      .map((key) => actionOn(layer, key))
      .filter((action) => !isSame(action, actionOn(factory, action)));
  };
  const [closest = []] = [fn, mac, ios].map(changesFrom).sort((a, b) => a.length - b.length);
  // Functions without a name can't be chosen, so the model itself has them.
  return closest.filter(({ type }) => type !== 'ConfigUnknown');
}
