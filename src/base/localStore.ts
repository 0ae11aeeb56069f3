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
export interface LocalStorageUpdate {
  key: string;
  /** As passed by the writer; null after a removal. */
  value: unknown;
}

const announce = (detail: LocalStorageUpdate) => {
  globalThis.dispatchEvent?.(new CustomEvent('local-storage-update', { detail }));
};

/** JSON values in local storage; every change is announced before the call returns. */
export const LocalStore = {
  WebLoaclKey,

  setLocalStorage(key: string, value: unknown): void {
    localStorage.setItem(key, JSON.stringify(value));
    announce({ key, value });
  },

  /** Null when nothing is stored or the text isn't JSON. Callers that don't trust the stored form check it. */
  getLocalStorage<T = unknown>(key: string): T | null {
    const text = localStorage.getItem(key);
    if (text === null) return null;
    try {
      return JSON.parse(text) as T;
    } catch {
      return null;
    }
  },

  removeLocalStorage(key: string): void {
    localStorage.removeItem(key);
    announce({ key, value: null });
  },
};
