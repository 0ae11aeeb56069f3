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

const keysOf = (matrix: KeyMatrix): KeyIdentity[] =>
  occurrences(matrix)
    .map((index, slot) => ({ original: matrixToHid(cellAt(matrix, slot)), index }))
    .filter(({ original }) => original !== 0);

/** Returns a layer in which every key is disabled, like the sub-layers that no advanced key uses. */
export const disabledKeys = (matrix: KeyMatrix): KeyConfig[] =>
  matrixToConfigs(
    matrix,
    matrix.map(() => 0),
    'keyboard',
  );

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

/** Returns the keys that a keyboard has after a reset, so that it needn't be read. */
function factoryKeyInfo(dev: KeyboardProtocol, record: DJ): StoredKeyInfo {
  const { defaultMatrix } = dev;
  const { reportRate } = record.其他设置;
  const subLayers = Array.from({ length: subLayerCount(record) }, (_, sonProfile) => sonProfile);
  const profiles = Array.from({ length: record.deviceType.layer ?? 1 }, (_, profile) => profile);
  // Omit the settings of replaceable switches: the keyboard may have kept their types, so they have to be read.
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

/** Stores the factory keys after a reset, unless another keyboard of the model is connected: both would share them. */
export function storeFactoryKeys(store: AppStore, dev: KeyboardProtocol, record: DJ): void {
  const id = record.deviceType.id ?? 0;
  forgetStoredKeys(store, record);
  if (!isOnlyOfModel(store, record)) return;
  writeStoredKeyInfo(id, factoryKeyInfo(dev, record));
}
