import { spawn } from 'node:child_process';
import { build, preview } from 'vite';
import { startSimulator } from '../simulator/index';

/** Serves the web edition beside stand-ins of the local services, until Ctrl+C. */
export async function serve(args: string[]) {
  const simulator = await startSimulator();
  await build({ logLevel: 'warn' });
  const site = await preview({ logLevel: 'warn' });
  const address = site.resolvedUrls!.local[0]!;
  console.log(`\n  ${address}\n\n  Ctrl+C ends the application and its simulated devices.\n`);
  if (!args.includes('--no-browser')) openBrowser(address);

  const stop = async () => {
    await Promise.allSettled([site.close(), simulator.stop()]);
    process.exit(0);
  };
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
}

function openBrowser(address: string) {
  const commands: Partial<Record<NodeJS.Platform, string[]>> = {
    darwin: ['open', address],
    win32: ['cmd', '/c', 'start', '', address],
    linux: process.env['DISPLAY'] || process.env['WAYLAND_DISPLAY'] ? ['xdg-open', address] : undefined,
  };
  const [command, ...rest] = commands[process.platform] ?? [];
  if (!command) return;
  const opener = spawn(command, rest, { stdio: 'ignore', detached: true });
  opener.on('error', () => {});
  opener.unref();
}
