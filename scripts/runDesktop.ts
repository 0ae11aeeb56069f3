import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { standInBuildSetting } from '#simulator/cloud/index';
import { buildDesktopFolder, hasRealServices } from './desktopFolder';
import { signInHint, startStandIns } from './serve';

const folder = '.cache/desktop';

/** Runs the desktop edition until it is closed, with simulated devices if the real device services are missing. */
export async function runDesktop(args: string[]): Promise<void> {
  const simulator = hasRealServices() ? undefined : await startStandIns(args);
  try {
    await buildDesktopFolder(folder, simulator && standInBuildSetting);
    if (simulator)
      console.log(`\n  There is no iot_manager folder, so the devices are simulated.\n  ${signInHint}\n`);
    // Not spawnSync: the simulated services run in this process. Electron's first start downloads its runtime.
    const command = ['node_modules/electron/cli.js', folder, ...(simulator ? ['--stand-ins'] : [])];
    const [status] = await once(spawn(process.execPath, command, { stdio: 'inherit' }), 'exit');
    if (status) throw new Error(`The desktop edition ended with ${status}`);
  } finally {
    await simulator?.stop();
  }
}
