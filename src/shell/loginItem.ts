import type { PlatformName } from '#services/platform/shellBridge';
import type { ShellRuntime } from './runtime';

/** Start at login, which leaves the window in the tray. */
export function createLoginItem({ app }: ShellRuntime, platform: PlatformName) {
  const supported = platform !== 'linux';
  // Windows tells by the argument who started the application, and finds the entry by it again.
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
