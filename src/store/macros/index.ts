import { clamp } from '#base/numbers';
import { finishBeforeQuitting } from '#base/unfinishedWork';
import { getString } from '#i18n/text';
import { MAX_LOOPS, type UiMacro } from '#keys/macro';
import { notify } from '#services/notify';
import { messageBus } from '#services/streams';
import { storedMacros } from '#works/storedMacros';
import { freeNumber } from '#works/titles';
import type { AppStore } from '../index';
import { normalised, unreleasedCodes, withClosingDelay } from './events';
import { addNewMacro, blankMacro, storeMacros } from './list';
import { type Direction, type Input, Recording } from './recording';

export { blankMacro, storedMacros };

export interface MacroEditState {
  /** With "single", the editor waits for one key or mouse button to insert. */
  isRecord: 'stop' | 'start' | 'single';
  /** Whether `fixedTime`, in milliseconds, replaces the recorded delays. */
  isFixed: boolean;
  fixedTime: number;
}

/** The user's macros, shared by all devices. */
export interface Macros {
  宏列表: UiMacro[];
  /** The macro that is open in the editor. Unless it's blank, it's an element of `宏列表` (macro list), not a copy. */
  currentSelectMacro: UiMacro;
  宏编辑: MacroEditState;
  /**
   * Index of the position that was just added, or of the placeholder for the next key or mouse button. With
   * `savesOnMouse`, pressing a mouse button also saves the macro.
   */
  macroInsertion: { index: number; savesOnMouse?: boolean };
  /** Adds a macro and opens it in the editor. Returns false if that fails, or if a recording has started meanwhile. */
  createMacro(): Promise<boolean>;
  _getNewMacroIndex(): number;
  startRecording(): void;
  recordInput(input: Input, direction: Direction): void;
  /** Call this when the window loses the focus, as with Alt+Tab: it doesn't receive the releases of pressed keys. */
  releaseRecordedKeys(timeStamp: number): void;
  /** Ends a recording, or the capture of a single key. */
  stopRecording(save?: boolean): Promise<void>;
  /** Public API, unused here. */
  checkAreAllKeysReleased(): Promise<boolean>;
  /** Returns false if the repeat count was out of range. It's clamped then, but nothing is saved. */
  saveMacro(): Promise<false | undefined>;
  restoreCurrentMacroFromLocalStorage(): void;
}

const STANDARD_DELAY = 50;

/** Delay after an event whose duration wasn't measured, in milliseconds. */
export const standardDelay = ({ isFixed, fixedTime }: MacroEditState) =>
  isFixed ? fixedTime : STANDARD_DELAY;

/** Copies a macro to the library. Returns true also without the local services, where there is no library. */
async function keepCopy(store: AppStore, id: string): Promise<boolean> {
  if (!store.isUseIotSDK) return true;
  // Loaded on demand: the start-up doesn't need the compression.
  const copying = import('./libraryCopies').then(({ copyToLibrary }) => copyToLibrary(store, id));
  return finishBeforeQuitting(copying).catch(() => false);
}

export const loopRange = { min: 1, max: MAX_LOOPS };

export const notifyLoopLimit = (count: number): void =>
  notify('error', count < loopRange.min ? '宏循环次数不能小于1' : '宏循环次数超过最大限值65535');

/** Clamps the repeat count, if the macro uses it. Returns false, and shows a message, if it was out of `loopRange`. */
function checkLoopTime(macro: UiMacro): boolean {
  const allowed = clamp(macro.loopTime, loopRange.min, loopRange.max);
  if (macro.type !== '循环次数' || allowed === macro.loopTime) return true;
  notifyLoopLimit(macro.loopTime);
  macro.loopTime = allowed;
  return false;
}

/** Returns false, and shows a message, if keys are still pressed at the macro's end. */
function checkReleases({ event }: UiMacro): boolean {
  const codes = unreleasedCodes(event);
  if (codes.length === 0) return true;
  const keys = codes.map((code) => `[${code}]`).join(' ');
  messageBus.next({ type: 'error', message: [keys, ' ', '没有对应的抬起事件', ',', '保存宏失败'] });
  return false;
}

export const macros = (store: AppStore): Macros => {
  let recording: Recording | undefined;
  const startRecording = (macro: UiMacro) => new Recording(macro, store.getPlatform() === 'mac');

  return {
    宏列表: storedMacros(),
    currentSelectMacro: blankMacro(),
    宏编辑: { isRecord: 'stop', isFixed: false, fixedTime: STANDARD_DELAY },
    macroInsertion: { index: 0 },

    _getNewMacroIndex: () =>
      freeNumber(
        getString('新的宏'),
        store.宏列表.map(({ name }) => name),
      ),

    async createMacro() {
      const macro = addNewMacro(store);
      if (!macro || !(await keepCopy(store, macro.id))) return false;
      // If a recording has started meanwhile, leave its macro open.
      if (store.宏编辑.isRecord !== 'stop') return false;
      store.currentSelectMacro = macro;
      return true;
    },

    startRecording() {
      const isBlank = store.宏列表.length === 0 || store.currentSelectMacro.id === '';
      const macro = isBlank ? addNewMacro(store) : store.currentSelectMacro;
      if (!macro) return;
      macro.event = withClosingDelay(normalised(macro.event), standardDelay(store.宏编辑));
      store.currentSelectMacro = macro;
      store.宏编辑.isRecord = 'start';
      recording = startRecording(macro);
    },

    recordInput(input, direction) {
      const { isRecord, isFixed, fixedTime } = store.宏编辑;
      if (isRecord !== 'start') return;
      if (recording?.macro !== store.currentSelectMacro) recording = startRecording(store.currentSelectMacro);
      recording.take(input, direction, isFixed ? fixedTime : undefined);
    },

    releaseRecordedKeys(timeStamp) {
      const { isFixed, fixedTime } = store.宏编辑;
      recording?.releaseKeys(timeStamp, isFixed ? fixedTime : undefined);
    },

    async stopRecording(save = true) {
      const macro = store.currentSelectMacro;
      const wasLive = store.宏编辑.isRecord === 'start';
      store.宏编辑.isRecord = 'stop';
      recording?.finish();
      recording = undefined;
      macro.event = withClosingDelay(macro.event, standardDelay(store.宏编辑));
      if (wasLive && !checkReleases(macro)) return store.restoreCurrentMacroFromLocalStorage();
      // While the user edits single events, a release may still be missing. Keep the changes then, but don't save them.
      if (save && unreleasedCodes(macro.event).length === 0) await store.saveMacro();
    },

    checkAreAllKeysReleased: async () => checkReleases(store.currentSelectMacro),

    async saveMacro() {
      const open = store.currentSelectMacro;
      if (store.宏编辑.isRecord !== 'stop') return void notify('error', '请先停止录制');
      if (!checkLoopTime(open)) return false;
      if (!checkReleases(open)) return void store.restoreCurrentMacroFromLocalStorage();
      open.event = normalised(open.event);
      const index = store.宏列表.findIndex(({ id }) => id === open.id);
      const id = open.id || crypto.randomUUID();
      const list = index < 0 ? [...store.宏列表, { ...open, id }] : store.宏列表.with(index, open);
      if (storeMacros(store, list) && (await keepCopy(store, id))) notify('success', '保存成功');
      else notify('error', '保存失败');
    },

    restoreCurrentMacroFromLocalStorage() {
      const open = store.currentSelectMacro;
      Object.assign(open, storedMacros().find(({ id }) => id === open.id) ?? { event: [] });
    },
  };
};
