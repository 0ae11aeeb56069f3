import { LocalStore } from '#base/localStore';

const levelKey = (deviceId: number | undefined) => `${deviceId}_RTStab_value`;
const switchKey = (deviceId: number | undefined) => `${deviceId}_RTStab_open`;

/** Returns the level to restore when RT stabilisation is switched on again. Keyboards don't keep it while it's off. */
export const storedStabilisation = (deviceId: number | undefined): number =>
  Number(LocalStore.getLocalStorage(levelKey(deviceId)));

export function saveStabilisation(deviceId: number, level: number, isOn: boolean): void {
  LocalStore.setLocalStorage(levelKey(deviceId), level);
  LocalStore.setLocalStorage(switchKey(deviceId), isOn);
}

export function removeStabilisation(deviceId: number): void {
  LocalStore.removeLocalStorage(levelKey(deviceId));
  LocalStore.removeLocalStorage(switchKey(deviceId));
}
