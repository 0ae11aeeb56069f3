/*
 * Builds an application store around a hand-made keyboard record, so that tests can change keys
 * without a simulated device or a sync loop. `keyboardFixture` creates the store, has `addDevice`
 * register the record, then fills in the switch settings. The functions it returns read the live
 * record at each call, so they also show changes made after the fixture was built.
 */
import { DJ } from '#devices/dj';
import type { DeviceModelOptions, DeviceRecord } from '#devices/types';
import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetKeySetting } from '#keys/magnetism';
import { type AppStore, createAppStore } from '#store';
import { recordKey } from '#store/devices';
import { plainKey } from '#store/keyData/travel';

/** A store with one online keyboard, for tests. */
export interface KeyboardFixture {
  store: AppStore;
  record: DJ;
  /** Remapped keys of the base layer and the Fn layer. */
  base: () => KeyConfig[];
  fn: () => KeyConfig[];
  setting: (key: string) => MagnetKeySetting | undefined;
  /** Kind and keys of every pending change, oldest first. */
  posted: () => [kind: string, keys: (string | number)[]][];
}

export function addDevice(store: AppStore, fields: Partial<DeviceRecord>, isOnline = true): DJ {
  // `fields` comes last, so a test can override any of these defaults.
  const deviceType = {
    id: 2348,
    devAddr: 'path',
    type: 'keyboard',
    connect: 'usb',
    company: 'vandry',
    keyLayout: 'Common104',
    layer: 4,
    fnSysLayer: { win: 1 },
    magnetism: true,
    isBoot: false,
    version: {},
    dongleVersion: {},
    ...fields,
  } as DeviceRecord;
  const record = new DJ({ isOnline, name: 'keyboard', deviceType });
  record.KB改键设置.所有改键信息 = [{ profile: 0, sonProfile: 0, configs: [] }];
  record.KB改键设置.所有Fn改键信息 = [{ profile: 0, sonProfile: 0, isFn: true, fnSys: 'win', configs: [] }];
  // Look this up before the record is stored: afterwards the key would always be found. Adding a
  // second record with the same key replaces the first and counts as not new.
  const isNew = !store.deviceDic.has(recordKey(record));
  store.deviceDic.set(recordKey(record), record);
  // The key is listed as initializing only during the update.
  store.初始化设备列表 = [recordKey(record)];
  store.updateCurrentDevice(record, isNew);
  store.初始化设备列表 = [];
  return record;
}

export function removeDevice(store: AppStore, record: DJ): void {
  record.isOnline = false;
  store.updateCurrentDevice(record);
}

/** Creates a store with a keyboard, and switch settings for the given keys unless `other.noMagneticSwitch` is set. */
export function keyboardFixture(
  keys: readonly string[] = [],
  other: DeviceModelOptions = {},
  fields: Partial<DeviceRecord> = {},
): KeyboardFixture {
  const store = createAppStore();
  // `other` replaces any `other` inside `fields`.
  const record = addDevice(store, { ...fields, other });
  if (!other.noMagneticSwitch) record.磁轴.所有按键 = keys.map((key) => plainKey(record, key));
  store.keyboardState = store.createKeyboardState();
  return {
    store,
    record,
    base: () => record.KB改键设置.所有改键信息[0]?.configs ?? [],
    fn: () => record.KB改键设置.所有Fn改键信息[0]?.configs ?? [],
    setting: (key) => record.磁轴.所有按键.find((setting) => setting.按键 === key),
    // The backlog comes first and the current change, if there is one, last: two waiting and one
    // current give three pairs.
    posted: () =>
      [...record.按键修改积压, ...(record.按键修改动作 ? [record.按键修改动作] : [])].map(
        ({ type, keys: changed }) => [type, changed],
      ),
  };
}
