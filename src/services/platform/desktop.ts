import { type ShellBridge, shellBridgeName } from './shellBridge';

/** The way to the desktop process; none in the web edition. */
export const shellBridge: ShellBridge | undefined = Reflect.get(globalThis, shellBridgeName);

export const isDesktopBuild = shellBridge !== undefined;
