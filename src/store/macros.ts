import { LocalStore } from '#base/localStore';
import type { UiMacro } from '#keys/macro';

export interface MacroEditState {
  /** "single" waits for one key to insert. */
  isRecord: 'stop' | 'start' | 'single';
  /** Recorded delays are replaced by `fixedTime`. */
  isFixed: boolean;
  fixedTime: number;
}

export interface MacroFields {
  宏列表: UiMacro[];
  currentSelectMacro: UiMacro;
  宏编辑: MacroEditState;
}

export interface MacroOperations {
  createMacro(): Promise<boolean>;
  _getNewMacroIndex(): number;
  stopRecording(save?: boolean): Promise<void>;
  checkAreAllKeysReleased(): Promise<boolean>;
  saveMacro(): Promise<false | undefined>;
  restoreCurrentMacroFromLocalStorage(): void;
}

/** The user's macros, shared by all devices. */
export interface Macros extends MacroFields, Partial<MacroOperations> {}

/** Stands for "no macro": its `id` is empty. */
export const blankMacro = (): UiMacro => ({
  id: '',
  name: '',
  delay: 1,
  loopTime: 1,
  type: '循环次数',
  event: [],
});

function storedMacros(): UiMacro[] {
  const stored = LocalStore.getLocalStorage(LocalStore.WebLoaclKey.ALL_MACROS);
  return Array.isArray(stored) ? stored : [];
}

export const macros = (): MacroFields => ({
  宏列表: storedMacros(),
  currentSelectMacro: blankMacro(),
  宏编辑: { isRecord: 'stop', isFixed: false, fixedTime: 50 },
});
