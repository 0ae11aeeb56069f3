import { getString } from '#i18n/text';
import type { UiMacro } from '#keys/macro';
import { notify } from '#services/notify';
import { replaceStoredMacros, storedMacros } from '#works/storedMacros';
import type { AppStore } from '../index';
import { normalised } from './events';

/** Stands for "no macro": its `id` is empty. */
export const blankMacro = (): UiMacro => ({
  id: '',
  name: '',
  delay: 1,
  loopTime: 1,
  type: '循环次数',
  event: [],
});

/** Replaces the user's macros. Returns false, with the list unchanged, if they can't be stored. */
export function storeMacros(store: AppStore, macros: UiMacro[]): boolean {
  if (!replaceStoredMacros(macros)) return false;
  store.宏列表 = macros;
  return true;
}

/**
 * Stores the selected macro as it was just assigned to a key or button. Other macros' changes stay unsaved: the user may
 * only have tried them. Returns false, and shows a message, if the storage is full.
 */
export function storeAssignedMacro({ currentSelectedMacro_键盘设置_宏设置: assigned }: AppStore): boolean {
  const macros = storedMacros().map((macro) =>
    macro.id === assigned.id ? { ...assigned, event: normalised(assigned.event) } : macro,
  );
  const isStored = replaceStoredMacros(macros);
  if (!isStored) notify('error', '保存失败', assigned.name);
  return isStored;
}

/** Adds an empty macro with the next free name. Returns undefined, and shows a message, if it can't be stored. */
export function addNewMacro(store: AppStore): UiMacro | undefined {
  const name = getString('新的宏') + store._getNewMacroIndex();
  const macro = { ...blankMacro(), id: crypto.randomUUID(), name };
  if (storeMacros(store, [...store.宏列表, macro])) return macro;
  notify('error', '保存失败');
  return undefined;
}

export function renameMacro(store: AppStore, macro: UiMacro, name: string): void {
  if (name.trim() === '') {
    notify('error', '宏名称不能为空');
    return;
  }
  const oldName = macro.name;
  macro.name = name;
  if (storeMacros(store, store.宏列表)) return;
  macro.name = oldName;
  notify('error', '保存失败');
}

/** Returns the macro to show in the editor: the open macro if the list has it, otherwise the first or a blank one. */
export function macroToShow({ 宏列表: macros, currentSelectMacro: open }: AppStore): UiMacro {
  const listed = macros.find(({ id }) => id === open.id) ?? macros[0];
  return listed ?? (open.id === '' ? open : blankMacro());
}
