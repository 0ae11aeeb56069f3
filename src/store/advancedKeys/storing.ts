import type { DJ } from '#devices/dj';
import type { KeyIdentity } from '#keys/keyConfigs';
import type { MagnetKeySetting, TravelSettingKind } from '#keys/magnetism';
import type { AppStore } from '../index';
import { keyIdentity } from '../keyData/identity';
import { baseLayer, removeConfig } from '../keyData/layers';
import { enqueueKeyChange } from '../keyData/pendingChanges';
import { magnetSetting } from '../keyData/travel';

export interface SelectedMagnetKey {
  record: DJ;
  identity: Readonly<KeyIdentity>;
  setting: MagnetKeySetting;
}

/** Returns the selected key of a magnetic keyboard, or undefined if it can't get an advanced binding. */
export function selectedMagnetKey(store: AppStore): SelectedMagnetKey | undefined {
  const record = store.getCurrentDevice();
  const identity = store.当前选中按键_单键 === null ? undefined : keyIdentity(store.当前选中按键_单键);
  const setting = magnetSetting(record, store.当前选中按键_单键);
  return baseLayer(record) && identity && setting ? { record, identity, setting } : undefined;
}

/** Gives the key an advanced binding, which replaces its remap or other binding. */
export function bindKey({ record, identity, setting }: SelectedMagnetKey, binding: TravelSettingKind): void {
  const layer = baseLayer(record);
  if (layer) removeConfig(layer, identity);
  setting.行程设置 = binding;
  enqueueKeyChange(record, '磁轴修改', [setting.按键], undefined, ['行程设置']);
}

export const keyListText = (store: AppStore, keys: readonly string[]): string =>
  keys.map((key) => store.keyCodeToDisplayText[key] ?? key).join('\n+ ');
