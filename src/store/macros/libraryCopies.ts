// Macros are kept in local storage. With the local services, the library has a copy of each.
import { deepEqual } from '#base/equality';
import { SerialQueue } from '#base/serialQueue';
import type { TextKey } from '#i18n/text';
import { notify } from '#services/notify';
import { Library } from '#works/library';
import { MacroLibrary } from '#works/macroLibrary';
import { readMacro } from '#works/readers/index';
import { storedMacros } from '#works/storedMacros';
import type { AppStore } from '../index';
import { blankMacro, storeMacros } from './list';

/** Runs one operation at a time. Each reads the list anew, so none restores a deleted macro or an old version. */
const queue = new SerialQueue();

/** Copies a macro from local storage, without unsaved changes. Returns false if that fails or the macro was deleted. */
export const copyToLibrary = (store: AppStore, id: string): Promise<boolean> =>
  queue.run(async () => {
    const macro = storedMacros().find((stored) => stored.id === id);
    return macro !== undefined && MacroLibrary.saveLocalStorageMacroToIotDb(store, macro);
  });

/** Copies new and changed macros to the library, and adds macros to the list that only the library has. */
export async function syncWithLibrary(store: AppStore): Promise<void> {
  try {
    const copies = new Map((await Library.list('macro')).map(({ id, data }) => [id, readMacro(data)]));
    for (const macro of storedMacros()) {
      // Skip unchanged macros: saving a copy changes its company, which hides it in the edition it came from.
      if (!deepEqual(copies.get(macro.id), macro)) await copyToLibrary(store, macro.id);
    }
    await queue.run(() => MacroLibrary.syncIotDbMacrosToLocalStorage(store));
  } catch (error) {
    console.warn("[Macros] The library's macros could not be taken over", error);
  }
}

/** Returns an error text if the copy couldn't be deleted. */
async function deleteCopy(id: string): Promise<TextKey | undefined> {
  if ((await MacroLibrary.getAllImageLikeMacroItemsFromIotDb()).length === 0) return '宏不存在于IOT DB中';
  const hasCopy = (await MacroLibrary.getIotDbMacroIdByLocalStorageMacroId(id)) !== undefined;
  return hasCopy && (await MacroLibrary.deleteMacro(id)) ? undefined : '删除当前作品失败';
}

export const deleteMacro = (store: AppStore, id: string): Promise<void> =>
  queue.run(async () => {
    const refusal = store.isUseIotSDK ? await deleteCopy(id) : undefined;
    if (refusal) return notify('error', refusal);
    const others = store.宏列表.filter((macro) => macro.id !== id);
    if (!storeMacros(store, others)) return notify('error', '删除当前作品失败');
    // Deselect the deleted macro: otherwise the key pages would still assign it.
    if (store.currentSelectedMacro_键盘设置_宏设置.id === id) {
      store.currentSelectedMacro_键盘设置_宏设置 = blankMacro();
    }
    notify('success', '删除当前作品成功');
  });
