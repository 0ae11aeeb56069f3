import type { PlatformName } from '#services/platform/shellBridge';
import type { ShellRuntime } from './runtime';

/** Manages the start of the application when the user logs in. The window then stays hidden in the tray. */
export function createLoginItem({ app }: ShellRuntime, platform: PlatformName) {
  const supported = platform !== 'linux';
  // On Windows, `--hidden` marks a start at login. `getLoginItemSettings` finds the entry only by the same arguments.
  const item = { path: app.getPath('exe'), args: ['--hidden'] };
  return {
    isSet: () => supported && app.getLoginItemSettings(item).openAtLogin,
    set(openAtLogin: boolean) {
      if (supported) app.setLoginItemSettings({ ...item, openAtLogin });
    },
    hasStartedApplication: () =>
      platform === 'mac' ? app.getLoginItemSettings().wasOpenedAtLogin : app.commandLine.hasSwitch('hidden'),
  };
}
