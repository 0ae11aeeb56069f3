import { LocalStore, safeLocalStorage } from '#base/localStore';
import { isRecord } from '#base/unknownData';

const KEY = 'unfinishedUpgrades';
/** Milliseconds after which whoever plugs in a boot loader hardly means that upgrade. */
const KEPT_TIME = 7 * 24 * 3_600_000;

type Upgrade = [id: string, begun: unknown];

function unfinished(): Upgrade[] {
  const stored = LocalStore.getLocalStorage(KEY);
  const upgrades = isRecord(stored) ? Object.entries(stored) : [];
  return upgrades.filter(([, begun]) => Date.now() - Number(begun) < KEPT_TIME);
}

const keep = (upgrades: readonly Upgrade[]) =>
  safeLocalStorage.setItem(KEY, JSON.stringify(Object.fromEntries(upgrades)));

/** If it breaks off, the device can't tell its ID any more. */
export const noteUpgrade = (id: number) => keep([...unfinished(), [`${id}`, Date.now()]]);

/** That of a model, or all. */
export function forgetUpgrades(id?: number): void {
  const upgrades = unfinished();
  const others = upgrades.filter(([other]) => id !== undefined && other !== `${id}`);
  if (others.length < upgrades.length) keep(others);
}

/** The ID of the device whose upgrade broke off; undefined when there are several. */
export function unfinishedUpgrade(): string | undefined {
  const [upgrade, ...others] = unfinished();
  return others.length === 0 ? upgrade?.[0] : undefined;
}
