import type { DJ } from '#devices/dj';
import { defaultSwitchType } from '#devices/switches';
import type { MagnetKeySetting, PlainTravelSetting } from '#keys/magnetism';

/** Press and release travel of the model's plain keys, in millimetres. */
export function defaultTravel(record: DJ): { press: number; release: number } {
  const travel = record.deviceType.other?.travelSetting?.travel;
  return { press: travel?.downDefault || 2, release: travel?.default || 2.8 };
}

export function plainTravel(record: DJ): PlainTravelSetting {
  const { press, release } = defaultTravel(record);
  return { type: '行程设置', 死区: 0.3, 顶部死区: 0.3, 行程按下: press, 行程抬起: release };
}

export const plainKey = (record: DJ, key: string): MagnetKeySetting => ({
  按键: key,
  轴体: defaultSwitchType,
  行程设置: plainTravel(record),
  RT: false,
  rt按下: 0,
  rt抬起: 0,
});

export const magnetSetting = (record: DJ, key: string | null): MagnetKeySetting | undefined =>
  record.磁轴.所有按键.find((setting) => setting.按键 === key);

/** Removes a DKS, MT or TGL binding, but keeps the key's switch type. Returns whether there was a binding. */
export function makePlain(record: DJ, setting: MagnetKeySetting): boolean {
  if (setting.行程设置.type === '行程设置') return false;
  Object.assign(setting, { ...plainKey(record, setting.按键), 轴体: setting.轴体 });
  return true;
}

/** Removes the key's advanced binding. Adds default switch settings if the key has none. */
export function ensurePlainKey(record: DJ, key: string): void {
  const setting = magnetSetting(record, key);
  if (setting) makePlain(record, setting);
  else record.磁轴.所有按键.push(plainKey(record, key));
}
