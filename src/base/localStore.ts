import { errorText } from './errors';
import { parseJson } from './unknownData';

interface TextStorage extends Pick<Storage, 'getItem' | 'removeItem'> {
  /** Returns false, and keeps the old text, if the storage is full. Never throws. */
  setItem(key: string, text: string): boolean;
}

/** Keeps the texts in memory if the browser forbids storage: then even reading `window.localStorage` throws. */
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

/** For plain texts. These never throw, unlike `localStorage`, and send no events, unlike `LocalStore`. */
export const safeLocalStorage = storageOrMemory('localStorage');
export const safeSessionStorage = storageOrMemory('sessionStorage');

/** Keys of local storage. The names are public API; most of them are unused here. */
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

interface LocalStorageUpdate {
  key: string;
  /** The new value as passed to `setLocalStorage`; null after a removal. */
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

/** Stores JSON values. Each write dispatches "local-storage-update", even if the storage was full. */
export const LocalStore = {
  WebLoaclKey,

  /** Returns false, and keeps the old value, if the storage is full. */
  setLocalStorage(key: string, value: unknown): boolean {
    const isStored = safeLocalStorage.setItem(key, JSON.stringify(value));
    announce({ key, value });
    return isStored;
  },

  /** Returns null if nothing is stored or the text isn't JSON. Check the result: it can be any JSON value. */
  getLocalStorage(key: string): unknown {
    return parseJson(safeLocalStorage.getItem(key) ?? 'null') ?? null;
  },

  removeLocalStorage(key: string): void {
    safeLocalStorage.removeItem(key);
    announce({ key, value: null });
  },
};
