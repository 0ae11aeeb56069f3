import { cp, mkdir, mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { inject } from 'vitest';
import type { PlatformName } from '#services/platform/shellBridge';
import type { Command } from '#shell/commands';
import { startShell } from '#shell/shell';
import type { Simulator, SimulatorOptions } from '#simulator';
import { cloudOrigin } from '#simulator/cloud/index';
import build from '../../../company/build.json';
import { drive, type LivePage, testSimulator } from '../application';
import { DEAD_PORT, type PageOptions, type TestBrowser } from '../browser';
import { type Display, type StandInOptions, standInRuntime } from './standInRuntime';

const root = join(import.meta.dirname, '../../..');

const userAgents: Partial<Record<PlatformName, string>> = {
  win64: 'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 Chrome/150.0.0.0 Safari/537.36',
  mac: 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/537.36 Chrome/150.0.0.0 Safari/537.36',
};

export interface DesktopOptions {
  platform?: PlatformName;
  display?: Partial<Display>;
  locale?: string;
  /** Replaces the text of the company's CONFIG.json. */
  companyConfig?: string;
  /** Replaces the build's public key for verifying updates. */
  updatePublicKey?: string;
  isSecond?: boolean;
  startedAtLogin?: boolean;
  /** As `npm run desktop` on a fresh clone: no `iot_manager` folder, and starting a service always succeeds. */
  hasStandIns?: boolean;
  /** Returns what a system command prints; undefined makes it fail. */
  answerCommand?: (command: Command) => string | undefined;
  openPath?: StandInOptions['openPath'];
  context?: PageOptions;
  /** Folder of the built page. Only benchmarks set it: tests get it from Vitest. */
  siteFolder?: string;
}

/**
 * A `companyConfig` in English that shows sign-in and sharing, which the delivered file hides.
 * @public
 */
export const sharingCompany = JSON.stringify({
  company: build.currentCompany,
  displayName: 'Corvash',
  language: ['英语'],
  currentLanguage: '英语',
  newSingleDriver: false,
});

/** Returns a command's output on a computer with free ports and the delivered version of every service. */
const answerCommand = ({ values }: Command) => (values?.['EXE_PATH'] ? '0.1.6\r\n' : '');

/**
 * Starts the desktop edition: the real desktop process and preload script run on a simulated Electron, the built page
 * runs in Chromium. Everything ends with the browser context.
 */
export async function startDesktop(browser: Pick<TestBrowser, 'newContext'>, options: DesktopOptions = {}) {
  const { platform = 'win64', locale = 'en-US', isSecond = false, startedAtLogin = false } = options;
  const display = { width: 1920, height: 1080, scaleFactor: 1, taskBar: 40, ...options.display };
  const folder = await mkdtemp(join(tmpdir(), 'desktop-'));
  const [applicationPath, userDataPath] = [join(folder, 'application'), join(folder, 'user')];
  await writeApplication(applicationPath, options);
  if (!options.hasStandIns) await writeServices(applicationPath);
  await mkdir(userDataPath);

  const context = await browser.newContext({
    userAgent: userAgents[platform],
    locale,
    // The simulated window sets the page's size.
    viewport: null,
    ...options.context,
  });
  const standIn = await standInRuntime({
    context,
    display,
    locale,
    applicationPath,
    userDataPath,
    isSecond,
    startedAtLogin,
    hasStandIns: options.hasStandIns ?? false,
    openPath: options.openPath ?? (() => ''),
  });
  context.on('close', async () => {
    // The shell may still be copying the services into the folder.
    await standIn.finishRequests();
    await rm(folder, { recursive: true, force: true });
  });
  startShell(standIn.runtime, {
    platform,
    cloudStandIn: cloudOrigin(options.context?.ports?.cloud ?? DEAD_PORT),
    hidPort: options.context?.ports?.commonHid ?? DEAD_PORT,
    updatePublicKey: options.updatePublicKey,
    async run(command) {
      const output = (options.answerCommand ?? answerCommand)(command);
      if (output === undefined) throw new Error(`${command.file} failed`);
      return output;
    },
  });
  standIn.ready();
  await standIn.windows[0]?.loaded;
  return Object.assign(standIn, { applicationPath, userDataPath });
}

interface LiveDesktop extends LivePage {
  /** The simulated Electron with its windows and records. */
  readonly desktop: Awaited<ReturnType<typeof startDesktop>>;
}

/**
 * Opens the desktop edition in English, with sign-in, sharing and simulated devices. If `devices` is a running
 * simulator, this doesn't wait until its devices are read, since they may be broken.
 */
export async function openDesktop(
  browser: Pick<TestBrowser, 'newContext'>,
  devices: NonNullable<SimulatorOptions['devices']> | Simulator,
  options: DesktopOptions = {},
): Promise<LiveDesktop> {
  const simulator = 'ports' in devices ? devices : await testSimulator({ devices });
  const context = { ports: simulator.ports, ...options.context };
  const desktop = await startDesktop(browser, { companyConfig: sharingCompany, ...options, context });
  const live = drive(desktop.page, simulator);
  if (simulator !== devices) await live.waitUntilIdle();
  return { ...live, desktop };
}

async function writeApplication(folder: string, { companyConfig, siteFolder }: DesktopOptions) {
  await cp(join(root, 'company'), join(folder, 'company'), { recursive: true });
  await cp(join(root, 'APPVersion.json'), join(folder, 'APPVersion.json'));
  await symlink(siteFolder ?? inject('siteFolder'), join(folder, 'dist'));
  const config = join(folder, `company/company_${build.currentCompany}/CONFIG.json`);
  if (companyConfig !== undefined) await writeFile(config, companyConfig);
}

async function writeServices(folder: string) {
  await mkdir(join(folder, 'iot_manager'));
  await writeFile(join(folder, 'iot_manager/iot_manager_rs.exe'), '');
}
