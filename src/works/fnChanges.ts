import type { KeyMatrix } from '#keys/actionCodes';
import {
  type FnSystem,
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

/** Nobody can choose a function without a name, or change its key, so these tell layers apart for certain. */
const isFixed = ({ type }: KeyConfig) => type === 'ConfigUnknown';

/**
 * What the user has changed on an Fn layer of a model. The layer doesn't tell its system, so it is taken for the one
 * whose factory layer it comes closest to. Undefined where nothing speaks against `system`.
 */
export function fnChanges(
  layer: readonly KeyConfig[],
  { base, fn, mac = fn, ios = fn }: Pick<KeyboardProfile, 'base' | 'fn' | 'mac' | 'ios'>,
  system?: FnSystem,
): KeyConfig[] | undefined {
  const compare = (factoryLayer: KeyMatrix) => {
    const factory = matrixToConfigs(base, factoryLayer, 'keyboard');
    const keys = [...layer, ...factory.filter((key) => !layer.some((other) => samePhysicalKey(other, key)))];
    const changes = keys
      .map((key) => actionOn(layer, key))
      .filter((action) => !isSame(action, actionOn(factory, action)));
    const misfits = changes.filter((action) => isFixed(action) || isFixed(actionOn(factory, action))).length;
    return { changes, misfits };
  };
  const systems = { win: compare(fn), mac: compare(mac), ios: compare(ios), android: compare(fn) };
  const [closest = systems.win] = Object.values(systems).sort(
    (a, b) => a.misfits - b.misfits || a.changes.length - b.changes.length,
  );
  if (system && systems[system].misfits === closest.misfits) return undefined;
  return closest.changes.filter((action) => !isFixed(action));
}
