// With the local services, the library has a copy of every macro.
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

/** Each step reads the list when its turn has come, so none brings back what was deleted or saved meanwhile. */
const queue = new SerialQueue();

/** Copies the macro as local storage has it, without unsaved edits. False when that fails or the macro is gone. */
export const copyToLibrary = (store: AppStore, id: string): Promise<boolean> =>
  queue.run(async () => {
    const macro = storedMacros().find((stored) => stored.id === id);
    return macro !== undefined && MacroLibrary.saveLocalStorageMacroToIotDb(store, macro);
  });

/** Gives the library what is new of the macros in local storage, and the list every macro that only the library has. */
export async function syncWithLibrary(store: AppStore): Promise<void> {
  try {
    const copies = new Map((await Library.list('macro')).map(({ id, data }) => [id, readMacro(data)]));
    for (const macro of storedMacros()) {
      // Written by this edition, a copy would leave the list of the one that it came from.
      if (!deepEqual(copies.get(macro.id), macro)) await copyToLibrary(store, macro.id);
    }
    await queue.run(() => MacroLibrary.syncIotDbMacrosToLocalStorage(store));
  } catch (error) {
    console.warn("[Macros] The library's macros could not be taken over", error);
  }
}

/** Returns why the copy stays; undefined when it is gone. */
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
    // Else the key pages would go on binding it.
    if (store.currentSelectedMacro_键盘设置_宏设置.id === id) {
      store.currentSelectedMacro_键盘设置_宏设置 = blankMacro();
    }
    notify('success', '删除当前作品成功');
  });
