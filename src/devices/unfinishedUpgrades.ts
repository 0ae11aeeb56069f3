import { LocalStore, safeLocalStorage } from '#base/localStore';
import { isRecord } from '#base/unknownData';

const KEY = 'unfinishedUpgrades';
/** One week in milliseconds. A boot loader that connects later is probably not from the interrupted upgrade. */
const KEPT_TIME = 7 * 24 * 3_600_000;

type Upgrade = [id: string, begun: unknown];

function unfinished(): Upgrade[] {
  const stored = LocalStore.getLocalStorage(KEY);
  const upgrades = isRecord(stored) ? Object.entries(stored) : [];
  return upgrades.filter(([, begun]) => Date.now() - Number(begun) < KEPT_TIME);
}

const keep = (upgrades: readonly Upgrade[]) =>
  safeLocalStorage.setItem(KEY, JSON.stringify(Object.fromEntries(upgrades)));

/**
 * Stores a device's ID before an upgrade, because the device can't report it any more if the upgrade is interrupted.
 */
export const noteUpgrade = (id: number) => keep([...unfinished(), [`${id}`, Date.now()]]);

/** Removes the stored upgrades of a model, or all of them if no ID is given. */
export function forgetUpgrades(id?: number): void {
  const upgrades = unfinished();
  const others = upgrades.filter(([other]) => id !== undefined && other !== `${id}`);
  if (others.length < upgrades.length) keep(others);
}

/** Returns the ID of the device whose upgrade was interrupted; undefined if there are none or several. */
export function unfinishedUpgrade(): string | undefined {
  const [upgrade, ...others] = unfinished();
  return others.length === 0 ? upgrade?.[0] : undefined;
}
