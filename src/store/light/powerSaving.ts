import type { DJ } from '#devices/dj';
import { notify } from '#services/notify';

/** Whether the device's power saving mode is on. Its lights can't be changed then. */
export const isSavingPower = (record: DJ): boolean => record.其他设置.省电模式是否开启;

/** Returns true, and shows a message, if the lights can't be changed because of the power saving mode. */
export function refusesLights(record: DJ): boolean {
  if (isSavingPower(record)) notify('error', '省电模式下无法设置灯效');
  return isSavingPower(record);
}
