import type { DJ, KeyboardMagnetismMode } from '#devices/dj';
import type { OldKeyboardOption, SleepTimes } from '#devices/types';
import type { KeyboardOption, KeyboardProtocol } from '#protocol/deviceProtocol';
import { hasSwitchSettings } from './keyReads';
import { mainLight, sideLight } from './lights';
import { type SettingAccess, SyncedSetting } from './syncedSetting';

/** Companies whose keyboards show their power-save mode without offering it. */
const powerSaveCompanies: ReadonlySet<string> = new Set(['velmor', 'Fennic402S']);

const setting = <T extends NonNullable<unknown>>(access: SettingAccess<T>) => new SyncedSetting(access);

/** A field of one of the record's groups, which are replaced as a whole now and then. */
const field = <Group, Name extends keyof Group>(group: () => Group, name: Name) => ({
  get: () => group()[name],
  set: (value: Group[Name]) => {
    group()[name] = value;
  },
});

/** Every setting of a keyboard but for its keys, in the order in which they are read and written. */
export function keyboardSettings(dev: KeyboardProtocol, record: DJ) {
  const { company, other } = record.deviceType;
  const options = () => record.其他设置;
  const showPowerSaving = (on: boolean) => {
    record.其他设置.省电模式是否开启 = on;
  };
  const hasLowPower = other?.isSupportLowPowerMode === true;
  return {
    light: setting(mainLight(dev, record)),
    sideLight: setting(sideLight(dev, record)),
    sleepTime: setting<SleepTimes>({
      ...field(options, 'sleepTime'),
      ask: () => dev.getSleepTime(),
      send: (times) => dev.setSleepTime(times),
      isBlock: true,
    }),
    reportRate: setting<number>({
      ...field(options, 'reportRate'),
      ask: () => dev.getReportRate(),
      send: (hertz) => dev.setReportRate(hertz),
    }),
    autoOsen: setting<boolean>({
      ...field(options, 'autoOsen'),
      ask: () => dev.getAutoOsen(),
      send: (on) => dev.setAutoOsen(on),
    }),
    debounce: setting<number>({
      ...field(options, 'debounce'),
      ask: () => dev.getDeBounce(),
      send: (value) => dev.setDeBounce(value),
    }),
    options: setting<KeyboardOption>({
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
      ask: () => dev.getKBOption(),
      send: (option) => dev.setKBOption(option),
      isBlock: true,
    }),
    sku: setting<number>({
      ...field(() => record.sku, 'skuValue'),
      ask: () => dev.getSku(),
      send: (sku) => dev.setSku(sku),
    }),
    magnetismMode: setting<KeyboardMagnetismMode>({
      ...field(() => record.磁轴, '磁轴键盘模式'),
      ask: async () => (hasSwitchSettings(record) ? dev.getKeyMagnetismMode() : undefined),
      send: (mode) => dev.setKeyMagnetismMode(mode),
    }),
    led: setting<OldKeyboardOption>({
      ...field(options, 'LED'),
      ask: () => dev.getOldKBOption(0),
      send: (option) => dev.setOldKBOption(0, option),
      isSame: (a, b) => a?.ledOff === b?.ledOff,
      isQuiet: true,
    }),
    powerSaving: setting<boolean>({
      get: () => (hasLowPower ? options().低功耗模式是否开启 : undefined),
      set: (on) => {
        if (hasLowPower) options().低功耗模式是否开启 = on;
        showPowerSaving(on);
      },
      ask: async () =>
        hasLowPower || powerSaveCompanies.has(company ?? '') ? dev.getKbPowerSaveMode() : undefined,
      send: async (on) => {
        const isSent = await dev.setKbPowerSaveMode(on);
        if (isSent) showPowerSaving(on);
        return isSent;
      },
    }),
  };
}

export type KeyboardSettings = ReturnType<typeof keyboardSettings>;
