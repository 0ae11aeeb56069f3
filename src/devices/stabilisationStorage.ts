import { LocalStore } from '#base/localStore';

const levelKey = (deviceId: number | undefined) => `${deviceId}_RTStab_value`;
const switchKey = (deviceId: number | undefined) => `${deviceId}_RTStab_open`;

/** A keyboard holds no level while its stabilisation is off, so the level to go back to is kept here, per model. */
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
