import { spawn } from 'node:child_process';
import { build, type Plugin, preview } from 'vite';
import { allProfileIds } from '#profiles/families';
import { startSimulator } from '#simulator';
import { modelKeyboard } from '#simulator/devices/models';

/** A new browser would look for devices by itself, where the simulated ones aren't. */
const localServices: Plugin = {
  name: 'local-services',
  transformIndexHtml: () => [{ tag: 'script', children: `localStorage['IOTSwitch'] ??= 'true'` }],
};

/**
 * Serves the web edition beside stand-ins of the local services, until Ctrl+C. Arguments are the models of the
 * keyboards to plug in.
 */
export async function serve(args: string[]) {
  const models = args.filter((arg) => !arg.startsWith('-'));
  const keyboards = await Promise.all((models.length > 0 ? models : ['S75X_A']).map(pluggedIn));
  const simulator = await startSimulator({ devices: [...keyboards, 'mouse'] });
  const outDir = '.cache/start';
  await build({ logLevel: 'warn', plugins: [localServices], build: { outDir, emptyOutDir: true } });
  const site = await preview({ logLevel: 'warn', build: { outDir } });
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

async function pluggedIn(model: string) {
  const keyboard = await modelKeyboard(model);
  if (keyboard) return keyboard;
  console.error(`No keyboard is called ${model}. There are:\n${(await allProfileIds()).join(' ')}`);
  process.exit(1);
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
