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

/** Returns a key's action. Layers only list changed keys; all others have their own action. */
const actionOn = (layer: readonly KeyConfig[], key: Readonly<KeyIdentity>): KeyConfig =>
  layer.find((config) => samePhysicalKey(config, key)) ?? ownAction(key);

/** A macro always counts as changed: factory layers have none, and `isSameAction` throws for macros without a slot. */
const isSame = (action: KeyConfig, factory: KeyConfig): boolean =>
  action.type !== 'ConfigMacro' && isSameAction(action, factory);

/** Whether users can neither assign nor remap this function: it reliably shows which Fn system a layer is for. */
const isFixed = ({ type }: KeyConfig) => type === 'ConfigUnknown';

/**
 * Returns the user's changes to an Fn layer, compared with the factory layer of the system that fits best. Returns
 * undefined if `system` fits equally well.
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
