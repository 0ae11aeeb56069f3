import type { UiMacro } from '#keys/macro';
import { idToWidthAndHeight, ShareKind } from '#services/cloud/shareKinds';
import type { ImageLikeItem } from '#services/kv/items';
import { encodeBuffer } from './jsonPayload';
import { Library, newWork } from './library';
import { readMacro } from './readers/index';
import { replaceStoredMacros } from './storedMacros';

/** The parts of the store that are needed for macros. */
interface MacroOwner {
  宏列表: UiMacro[];
  getCurrentDeviceId(): number | undefined;
}

/** Returns the library's copies of a macro: the editor's under the macro's own ID, and older forms under other IDs. */
const worksOfMacro = async (id: string): Promise<ImageLikeItem[]> =>
  (await Library.list('macro')).filter((work) => work.id === id || (id && readMacro(work.data)?.id === id));

/** Converts a macro to the form in which it is stored and shared. */
export const macroWork = (macro: UiMacro, deviceId: number, describe: string): ImageLikeItem =>
  newWork({
    id: macro.id,
    title: macro.name,
    describe,
    screen_type: ShareKind.macro,
    data: encodeBuffer(macro),
    ...idToWidthAndHeight(deviceId),
  });

/** Keeps the editor's list of macros and the library's copies in sync. */
export const MacroLibrary = {
  getAllImageLikeMacroItemsFromIotDb: () => Library.list('macro'),

  async saveLocalStorageMacroToIotDb(owner: MacroOwner, macro: UiMacro, describe = ''): Promise<boolean> {
    const deviceId = owner.getCurrentDeviceId();
    if (!deviceId || !macro.id) return false;
    return Library.save('macro', macroWork(macro, deviceId, describe));
  },

  /** Adds the library's macros that are missing in the editor's list. Macros in the list don't change. */
  async syncIotDbMacrosToLocalStorage(owner: MacroOwner): Promise<void> {
    const stored = (await Library.list('macro')).flatMap((work) => {
      const macro = readMacro(work.data);
      return macro?.id ? [{ macro, isEditorsCopy: macro.id === work.id }] : [];
    });
    const known = new Set(owner.宏列表.map(({ id }) => id));
    const added = new Map<string, UiMacro>();
    for (const { macro, isEditorsCopy } of stored) {
      // If there are two copies of a macro, use the editor's: it has the user's later changes.
      if (!known.has(macro.id) && (isEditorsCopy || !added.has(macro.id))) added.set(macro.id, macro);
    }
    if (added.size === 0) return;
    owner.宏列表 = [...owner.宏列表, ...added.values()];
    replaceStoredMacros(owner.宏列表);
  },

  getIotDbMacroIdByLocalStorageMacroId: async (id: string): Promise<string | undefined> =>
    (await worksOfMacro(id)).at(-1)?.id,

  /** Deletes all copies in the library: one left over would restore the macro. Also returns true if there was none. */
  async deleteMacro(id: string): Promise<boolean> {
    const outcomes = await Promise.all((await worksOfMacro(id)).map((work) => Library.remove('macro', work)));
    return outcomes.every(Boolean);
  },
};
