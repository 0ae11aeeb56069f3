import { isCount } from '#base/checks';
import { LocalStore } from '#base/localStore';

export const standbyRange = { min: 0, max: 65535 };

const DEFAULT_SECONDS = 300;

/** The standby time that a switch brings back. Never 0, with which the mouse wouldn't sleep although it is on. */
export function keptStandby(storageKey: string): number {
  const seconds = LocalStore.getLocalStorage(storageKey);
  return isCount(seconds) && seconds > 0 && seconds <= standbyRange.max ? seconds : DEFAULT_SECONDS;
}

export const keepStandby = (storageKey: string, seconds: number) =>
  LocalStore.setLocalStorage(storageKey, seconds);
