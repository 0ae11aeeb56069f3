import { spawn } from 'node:child_process';
import { build, type Plugin, preview } from 'vite';
import { allProfileIds } from '#profiles/families';
import { startSimulator } from '#simulator';
import { demoAccount } from '#simulator/cloud/accounts';
import { type CloudStandIn, standInBuildSetting } from '#simulator/cloud/index';
import { firmwareFile } from '#simulator/devices/boot/builds';
import { deviceKinds, type Pluggable } from '#simulator/devices/deviceKinds';
import { mouseModel, mouseModelNames } from '#simulator/devices/mice/models';
import { modelKeyboard } from '#simulator/devices/models';
import { addSampleWorks } from './sampleWorks';

/** Turns on the local services for new visitors: a browser's own HID access doesn't find simulated devices. */
const localServices: Plugin = {
  name: 'local-services',
  transformIndexHtml: () => [{ tag: 'script', children: `localStorage['IOTSwitch'] ??= 'true'` }],
};

export const signInHint = `Sign in as ${demoAccount.email} with the password ${demoAccount.password}.`;

/**
 * Starts the simulated local services, cloud and AI service. Arguments name the keyboards and mice to plug in. Adds the
 * mouse MC01, which has every feature, if there is no mouse among them, and always a receiver with a screen.
 */
export async function startStandIns(args: string[]) {
  const models = args.filter((arg) => !arg.startsWith('-'));
  const devices = await Promise.all((models.length > 0 ? models : ['S75X_A']).map(pluggedIn));
  if (!models.some(mouseModel)) devices.push(deviceKinds.modelMouse({ model: 'MC01' }));
  // The receiver has no paired devices: reading a keyboard by radio would delay the start. Its version has a single
  // digit because receivers count in decimal, and `offerUpgrade` in hexadecimal.
  devices.push(deviceKinds.receiver({ version: 5, keyboard: undefined, mouse: undefined }));
  const simulator = await startSimulator({ devices });
  for (const device of devices) offerUpgrade(simulator.cloud, device);
  await prepareCloud(simulator.cloud, devices);
  // In milliseconds, slow enough to see what the pages show while they wait.
  simulator.ai.pauses = { effect: 3000, chat: 80 };
  return simulator;
}

/** Serves the web edition and the simulated services until Ctrl+C. */
export async function serve(args: string[]) {
  const simulator = await startStandIns(args);
  const outDir = '.cache/start';
  await build({
    logLevel: 'warn',
    define: standInBuildSetting,
    plugins: [localServices],
    build: { outDir, emptyOutDir: true },
  });
  const site = await preview({ logLevel: 'warn', build: { outDir } });
  const address = site.resolvedUrls!.local[0]!;
  console.log(`\n  ${address}\n\n  ${signInHint}`);
  console.log('  The AI service is a script: simulator/ai/ lists the words that it knows.');
  console.log(`  Ctrl+C ends the application and its simulated devices.\n`);
  if (!args.includes('--no-browser')) openBrowser(address);

  const stop = async () => {
    await Promise.allSettled([site.close(), simulator.stop()]);
    process.exit(0);
  };
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
}

async function prepareCloud(cloud: CloudStandIn, [first]: readonly Pluggable[]) {
  await addSampleWorks(cloud, cloud.accounts.add(demoAccount), first?.device.id ?? 0);
  cloud.accounts.onVerifyCode = (email, code) => console.log(`  Verification code for ${email}: ${code}`);
}

/** Offers firmware one version newer than the device's, large enough that its progress can be watched. */
function offerUpgrade({ releases }: CloudStandIn, { device, boot }: Pluggable) {
  if (!boot) return;
  const version = device.versions.usb + 1;
  const { file } = firmwareFile(boot, 'usb', version, 20_000);
  releases.addFirmware(device.id, { version: `v${version.toString(16)}`, images: { fw: file } });
}

async function pluggedIn(model: string) {
  if (mouseModel(model)) return deviceKinds.modelMouse({ model });
  return modelKeyboard(model).catch(async ({ message }: Error) => {
    const models = [...(await allProfileIds()), ...mouseModelNames];
    console.error(`${message}. There are these keyboards and mice:\n${models.join(' ')}`);
    process.exit(1);
  });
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
