/*
 * Builds one synchronised setting for each group of keyboard options. Each joins two sides: get
 * and set work on the record, ask and send on the device. An undefined ask or send marks an
 * operation that isn't available, so the synchronisation can leave it out. The record is looked up
 * at each access, while the model's abilities are evaluated once, when the settings are built.
 */
import type { DJ, KeyboardMagnetismMode } from '#devices/dj';
import { powerSaveCompanies } from '#devices/modelLists';
import type { OldKeyboardOption, SleepTimes } from '#devices/types';
import type { OptionalOperation } from '#protocol/common/keyboardDefaults';
import type { KeyboardOption, KeyboardProtocol } from '#protocol/deviceProtocol';
import { hasSwitchSettings } from '../keyLayers';
import { field, type SettingAccess, SyncedSetting } from '../syncedSetting';
import type { SyncContext } from '../syncTask';
import { mainLight, sideLight } from './lights';

/** Returns all settings of a keyboard except its keys, in the order in which they are read and written. */
export function keyboardSettings(dev: KeyboardProtocol, record: DJ, context: SyncContext) {
  const setting = <T extends NonNullable<unknown>>(access: SettingAccess<T>) =>
    new SyncedSetting(access, record, context);
  /** Omits operations that the family lacks: otherwise their missing results would be retried, or shown as errors. */
  const ifOffered = <Call>(operation: OptionalOperation, call: Call) =>
    dev.offers(operation) ? call : undefined;
  const { company, other } = record.deviceType;
  // A function, so that a replaced options object is found at the next access.
  const options = () => record.其他设置;
  const showPowerSaving = (on: boolean) => {
    record.其他设置.省电模式是否开启 = on;
  };
  const hasLowPower = other?.isSupportLowPowerMode === true;
  // Showing the state takes less than editing it: a listed company is enough to have the mode
  // read, even without low power support.
  const showsPowerSaving = hasLowPower || powerSaveCompanies.has(company ?? '');
  const side = sideLight(dev, record);
  return {
    light: setting(mainLight(dev, record)),
    sideLight: setting({
      ...side,
      ask: ifOffered('getSideLightSetting', side.ask),
      send: ifOffered('setSideLightSetting', side.send),
    }),
    sleepTime: setting<SleepTimes>({
      ...field(options, 'sleepTime'),
      ask: () => dev.getSleepTime(),
      send: ifOffered('setSleepTime', (times) => dev.setSleepTime(times)),
      isBlock: true,
    }),
    reportRate: setting<number>({
      ...field(options, 'reportRate'),
      ask: ifOffered('getReportRate', () => dev.getReportRate()),
      send: ifOffered('setReportRate', (hertz) => dev.setReportRate(hertz)),
    }),
    autoOsen: setting<boolean>({
      ...field(options, 'autoOsen'),
      ask: () => dev.getAutoOsen(),
      send: ifOffered('setAutoOsen', (on) => dev.setAutoOsen(on)),
    }),
    debounce: setting<number>({
      ...field(options, 'debounce'),
      ask: () => dev.getDeBounce(),
      send: (value) => dev.setDeBounce(value),
    }),
    options: setting<KeyboardOption>({
      // Gathers one block from two places in the record. The names differ on both sides, so a
      // field added here needs its counterpart in set, or the keyboard's value for it would never
      // reach the record.
      get: () => ({
        防误触开关: record.磁轴.防误触模式,
        RTStab: record.磁轴.RTStab_value,
        WASDSwap: record.磁轴.WASDSwap,
        system: record.KB改键设置.当前Fn系统,
        fnIndex: record.KB改键设置.当前Fn按键层,
      }),
      set: ({ 防误触开关, RTStab, WASDSwap, system, fnIndex }) => {
        Object.assign(record.磁轴, { 防误触模式: 防误触开关, RTStab_value: RTStab, WASDSwap });
        Object.assign(record.KB改键设置, { 当前Fn系统: system, 当前Fn按键层: fnIndex });
      },
      ask: ifOffered('getKBOption', () => dev.getKBOption()),
      send: ifOffered('setKBOption', (option) => dev.setKBOption(option)),
      isBlock: true,
    }),
    sku: setting<number>({
      ...field(() => record.sku, 'skuValue'),
      ask: () => dev.getSku(),
      send: ifOffered('setSku', (sku) => dev.setSku(sku)),
    }),
    magnetismMode: setting<KeyboardMagnetismMode>({
      ...field(() => record.磁轴, '磁轴键盘模式'),
      ask: hasSwitchSettings(record)
        ? ifOffered('getKeyMagnetismMode', () => dev.getKeyMagnetismMode())
        : undefined,
      send: ifOffered('setKeyMagnetismMode', (mode) => dev.setKeyMagnetismMode(mode)),
    }),
    led: setting<OldKeyboardOption>({
      ...field(options, 'LED'),
      ask: ifOffered('getOldKBOption', () => dev.getOldKBOption(0)),
      send: ifOffered('setOldKBOption', async ({ ledOff }) => {
        // Read the block first: the keyboard's own keys may have changed other options in it, such as the system.
        const held = await dev.getOldKBOption(0);
        // If the block can't be read, this returns false without sending, so the change counts as
        // refused and no guessed options are written. Otherwise just ledOff is replaced in what
        // the keyboard holds.
        return held !== undefined && dev.setOldKBOption(0, { ...held, ledOff });
      }),
      isBlock: true,
      // Compares the one option that send changes. Differences elsewhere in the block would
      // otherwise cause writes that can't remove them.
      isSame: (a, b) => a?.ledOff === b?.ledOff,
      keepsLightSync: true,
    }),
    powerSaving: setting<boolean>({
      // Without low power support the record offers no value of its own, while an answer from the
      // keyboard is still shown through set.
      get: () => (hasLowPower ? options().低功耗模式是否开启 : undefined),
      set: (on) => {
        if (hasLowPower) options().低功耗模式是否开启 = on;
        showPowerSaving(on);
      },
      ask: showsPowerSaving ? () => dev.getKbPowerSaveMode() : undefined,
      send: ifOffered('setKbPowerSaveMode', async (on) => {
        const isSent = await dev.setKbPowerSaveMode(on);
        // The displayed state follows once the keyboard has accepted the value; after a refusal it
        // stays as it was.
        if (isSent) showPowerSaving(on);
        return isSent;
      }),
    }),
  };
}

/**
 * Derived from the returned object, so a setting added above appears here by itself.
 */
export type KeyboardSettings = ReturnType<typeof keyboardSettings>;
