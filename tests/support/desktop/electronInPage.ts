// Replaces the module `electron` for the preload script in a test page.

type Listener = (event: unknown, ...values: unknown[]) => void;
type Wire = (role: string, values: unknown[]) => Promise<unknown>;

/** Sends a message to the shell. The test exposes this in iframes, too, where the shell must not reply. */
const wire = Reflect.get(window, 'shellWire') as Wire;
const listeners = new Map<string, Set<Listener>>();

Reflect.set(window, 'shellNotice', (role: string, values: unknown[]) => {
  for (const listener of listeners.get(role) ?? []) listener({ sender: 'private' }, ...values);
});

export const ipcRenderer = {
  invoke: (role: string, ...values: unknown[]) => wire(role, values),
  send(role: string, ...values: unknown[]) {
    void wire(role, values);
  },
  sendSync(role: string) {
    const request = new XMLHttpRequest();
    request.open('POST', `/shell/${role}`, false);
    request.send();
    return JSON.parse(request.responseText);
  },
  on(role: string, listener: Listener) {
    const heard = listeners.get(role) ?? new Set();
    listeners.set(role, heard.add(listener));
  },
  off: (role: string, listener: Listener) => listeners.get(role)?.delete(listener),
};

export const contextBridge = {
  exposeInMainWorld(name: string, value: unknown) {
    Object.defineProperty(window, name, { value: Object.freeze(value) });
  },
};

export const webFrame = { setZoomFactor: (factor: number) => ipcRenderer.send('zoom', factor) };
