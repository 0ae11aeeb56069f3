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
  /** Text of the company's CONFIG.json in place of the delivered one. */
  companyConfig?: string;
  /** The key that verifies updates, in place of the build's. */
  updatePublicKey?: string;
  isSecond?: boolean;
  startedAtLogin?: boolean;
  /** As `npm run desktop` on a fresh clone: no `iot_manager` folder, and every service counts as started. */
  hasStandIns?: boolean;
  /** What a system command prints; nothing makes it fail. */
  answerCommand?: (command: Command) => string | undefined;
  openPath?: StandInOptions['openPath'];
  context?: PageOptions;
  /** The built page, where there is no test run to provide it. */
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

/** A computer with free ports, on which every program has the version of the delivered services. */
const answerCommand = ({ values }: Command) => (values?.['EXE_PATH'] ? '0.1.6\r\n' : '');

/**
 * Starts the desktop edition: the real shell and the real preload script on a stand-in of the platform, the
 * built page in Chromium. Everything ends with the test.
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
    // Pages have the size of their window.
    viewport: null,
    ...options.context,
  });
  context.on('close', () => void rm(folder, { recursive: true, force: true }));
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
  /** What lies around the page. */
  readonly desktop: Awaited<ReturnType<typeof startDesktop>>;
}

/**
 * The desktop edition in English, with sign-in and sharing and with simulated devices. Stand-ins that run already may
 * take their place: then nothing is waited for, since their devices needn't work.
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
