import { isCount } from '#base/checks';
import { LocalStore } from '#base/localStore';

export const standbyRange = { min: 0, max: 65535 };

const DEFAULT_SECONDS = 300;

/** Returns the standby time to restore when the switch is turned on, in seconds. Never 0, which stands for "off". */
export function keptStandby(storageKey: string): number {
  const seconds = LocalStore.getLocalStorage(storageKey);
  return isCount(seconds) && seconds > 0 && seconds <= standbyRange.max ? seconds : DEFAULT_SECONDS;
}

export const keepStandby = (storageKey: string, seconds: number) =>
  LocalStore.setLocalStorage(storageKey, seconds);
