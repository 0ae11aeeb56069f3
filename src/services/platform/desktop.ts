import { type ShellBridge, shellBridgeName } from './shellBridge';

/** Calls to the desktop process; undefined in the web edition. */
export const shellBridge: ShellBridge | undefined = Reflect.get(globalThis, shellBridgeName);

export const isDesktopBuild = shellBridge !== undefined;
