import type { DJ } from '#devices/dj';
import { notify } from '#services/notify';

/** A device that saves power keeps its lights as they are. */
export const isSavingPower = (record: DJ): boolean => record.其他设置.省电模式是否开启;

/** The same for something that the user tries, who is then told why it doesn't work. */
export function refusesLights(record: DJ): boolean {
  if (isSavingPower(record)) notify('error', '省电模式下无法设置灯效');
  return isSavingPower(record);
}
