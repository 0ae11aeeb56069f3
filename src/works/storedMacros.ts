import { LocalStore } from '#base/localStore';
import type { UiMacro } from '#keys/macro';
import { checkedMacro } from './readers/macroFields';

const { ALL_MACROS } = LocalStore.WebLoaclKey;

function storedValues(): unknown[] {
  const stored = LocalStore.getLocalStorage(ALL_MACROS);
  return Array.isArray(stored) ? stored : [];
}

/** Returns the readable macros in local storage, without duplicate IDs. */
export function storedMacros(): UiMacro[] {
  const macros = storedValues().flatMap((value) => checkedMacro(value) ?? []);
  return [...new Map(macros.map((macro) => [macro.id, macro])).values()].filter(({ id }) => id !== '');
}

/**
 * Replaces the readable macros in local storage. Unreadable ones may be from another edition, so they stay. Returns
 * false if the storage is full.
 */
export function replaceStoredMacros(macros: readonly UiMacro[]): boolean {
  const foreign = storedValues().filter((value) => !checkedMacro(value)?.id);
  return LocalStore.setLocalStorage(ALL_MACROS, [...macros, ...foreign]);
}
