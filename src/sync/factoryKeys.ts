import type { DJ } from '#devices/dj';
import { cellAt, type KeyMatrix, matrixToHid } from '#keys/actionCodes';
import { type KeyConfig, type KeyIdentity, matrixToConfigs } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';
import { factoryFnLayer } from '#protocol/common/keyMatrix';
import { occurrences } from '#protocol/common/slotLookup';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import type { AppStore } from '#store';
import { type StoredKeyInfo, writeStoredKeyInfo } from '#store/keyData/storedKeys';
import { defaultTravel } from '#store/keyData/travel';
import { forgetStoredKeys, isOnlyOfModel } from './keyCache';
import { fnLayerNames, hasSwitchSettings, subLayerCount } from './keyLayers';

/** The keys of a factory layer in slot order. */
const keysOf = (matrix: KeyMatrix): KeyIdentity[] =>
  occurrences(matrix)
    .map((index, slot) => ({ original: matrixToHid(cellAt(matrix, slot)), index }))
    .filter(({ original }) => original !== 0);

/** Every key of a layer switched off, as on the sub-layers that no advanced key uses. */
export const disabledKeys = (matrix: KeyMatrix): KeyConfig[] =>
  matrixToConfigs(
    matrix,
    matrix.map(() => 0),
    'keyboard',
  );

/** A key as it leaves the factory. */
const factoryMode = (record: DJ, key: KeyIdentity): MagnetismMode => {
  const { press, release } = defaultTravel(record);
  return {
    ...key,
    mode: 'normal',
    option: 'normal',
    travel: press,
    liftTravel: release,
    deadZoneTravel: 0.3,
    fire: false,
    firePressTravel: 0,
    fireLiftTravel: 0,
  };
};

/** The keys of a keyboard that was just reset, known without asking it. */
function factoryKeyInfo(dev: KeyboardProtocol, record: DJ): StoredKeyInfo {
  const { defaultMatrix } = dev;
  const { reportRate } = record.其他设置;
  const subLayers = Array.from({ length: subLayerCount(record) }, (_, sonProfile) => sonProfile);
  const profiles = Array.from({ length: record.deviceType.layer ?? 1 }, (_, profile) => profile);
  // Only the keyboard can tell whether it has kept the types of its switches.
  const areSwitchesKnown = hasSwitchSettings(record) && !record.deviceType.other?.isSwitchReplaceable;
  return {
    configs: profiles.flatMap((profile) =>
      subLayers.map((sonProfile) => ({
        profile,
        sonProfile,
        configs: sonProfile === 0 ? [] : disabledKeys(defaultMatrix),
        reportRate,
      })),
    ),
    磁轴: areSwitchesKnown
      ? [{ profile: 0, modes: keysOf(defaultMatrix).map((key) => factoryMode(record, key)) }]
      : [],
    fnConfigs: fnLayerNames(record).map(({ profile, fnSys }) => ({
      profile,
      sonProfile: 0,
      configs: matrixToConfigs(defaultMatrix, factoryFnLayer(dev, fnSys), 'keyboard'),
      reportRate,
      isFn: true,
      fnSys,
    })),
  };
}

/**
 * Stores the factory state for a keyboard that was reset. Of two equal ones nobody knows which it was, so there the
 * keyboards are read.
 */
export function storeFactoryKeys(store: AppStore, dev: KeyboardProtocol, record: DJ): void {
  const id = record.deviceType.id ?? 0;
  forgetStoredKeys(store, record);
  if (!isOnlyOfModel(store, record)) return;
  writeStoredKeyInfo(id, factoryKeyInfo(dev, record));
}
