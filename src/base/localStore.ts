import { errorText } from './errors';
import { parseJson } from './unknownData';

interface TextStorage extends Pick<Storage, 'getItem' | 'removeItem'> {
  /** False when the storage is full: the old text stays. It never throws, so whoever only remembers something goes on. */
  setItem(key: string, text: string): boolean;
}

/**
 * A browser may forbid storage, and then throws at its mere name. Texts are kept in memory in that case, for as long
 * as the page lives.
 */
function storageOrMemory(name: 'localStorage' | 'sessionStorage'): TextStorage {
  const texts = new Map<string, string>();
  const memory: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> = {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
  };
  const usable = () => {
    try {
      globalThis[name].getItem('');
      return globalThis[name];
    } catch {
      return memory;
    }
  };
  return {
    getItem: (key) => usable().getItem(key),
    setItem: (key, text) => {
      try {
        usable().setItem(key, text);
        return true;
      } catch (failure) {
        console.warn(`[Storage] ${key} can't be stored: ${errorText(failure)}`);
        return false;
      }
    },
    removeItem: (key) => usable().removeItem(key),
  };
}

/** In place of `localStorage` and `sessionStorage`, for plain texts whose changes aren't announced. */
export const safeLocalStorage = storageOrMemory('localStorage');
export const safeSessionStorage = storageOrMemory('sessionStorage');

/** Names of the values that the application keeps under a fixed key. */
const WebLoaclKey = {
  ALL_MACROS: 'ALL_MACROS',
  DebugDevice: 'DebugDevices',
  IOTSwitch: 'IOTSwitch',
  DKS_STORAGE: 'DKS_STORAGE',
  TGL_STORAGE: 'TGL_STORAGE',
  MT_STORAGE: 'MT_STORAGE',
  SNAPKEY_STORAGE: 'SNAPKEY_STORAGE',
  MACRO_STORAGE: 'MACRO_STORAGE',
  ALL_GUNS: 'ALL_GUNS',
  DISABLE_OPEN_OLD_DRIVER_PROMPT_TIME: 'DISABLE_OPEN_OLD_DRIVER_PROMPT_TIME',
  DISABLE_DOWNLOAD_IOT_PROMPT_TIME: 'DISABLE_DOWNLOAD_IOT_PROMPT_TIME',
  DISABLE_COMPATIBILITY_PROMOPT: 'DISABLE_COMPATIBILITY_PROMOPT',
} as const;

/** Detail of the window event "local-storage-update". */
interface LocalStorageUpdate {
  key: string;
  /** As passed by the writer; null after a removal. */
  value: unknown;
}

declare global {
  interface WindowEventMap {
    'local-storage-update': CustomEvent<LocalStorageUpdate>;
  }
}

const announce = (detail: LocalStorageUpdate) => {
  globalThis.dispatchEvent?.(new CustomEvent('local-storage-update', { detail }));
};

/** JSON values in local storage; every change is announced before the call returns, also one that isn't kept. */
export const LocalStore = {
  WebLoaclKey,

  /** False when the storage is full: the old value stays. */
  setLocalStorage(key: string, value: unknown): boolean {
    const isStored = safeLocalStorage.setItem(key, JSON.stringify(value));
    announce({ key, value });
    return isStored;
  },

  /** Null when nothing is stored or the text isn't JSON. Anything may be stored: callers check what they get. */
  getLocalStorage(key: string): unknown {
    return parseJson(safeLocalStorage.getItem(key) ?? 'null') ?? null;
  },

  removeLocalStorage(key: string): void {
    safeLocalStorage.removeItem(key);
    announce({ key, value: null });
  },
};
