/*
 * Runs the updater on a temporary application folder, with packages from a simulated download
 * server. Before each test, the folder is filled with `installed`, and the server gets a signed
 * package and a signed driver that would install without errors. A test then changes one thing,
 * calls the updater, and compares all files in the folder with `updated` or `installed`. The
 * progress reports and the logged error show which way the update took.
 */
import { chmod, mkdir, mkdtemp, readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join, relative } from 'node:path';
import { deflateSync, strToU8, type Zippable, zipSync } from 'fflate';
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import type { UpdateRequest } from '#services/platform/shellBridge';
import { Releases } from '#simulator/cloud/releases';
import { testCloudServer } from '#tests/support/cloud';
import { createUpdater, type UpdateSettings } from './applicationUpdate';

const installed = {
  'APPVersion.json': '{"APPVersion":"1.0.0"}',
  'CurrentCompany.json': 'old',
  clickLanguage: '',
  'company/company_x/CONFIG.json': 'old',
  'dist/old.js': 'old',
  'iot_manager/kept': 'old',
  'iot_manager/service': 'old',
};
const packaged = {
  'APPVersion.json': '{"APPVersion":"2.0.0","IOTVersion":"1"}',
  'company/company_x/CONFIG.json': 'new',
  'dist/assets/new.js': 'new',
  'dist/index.html': 'new',
  'iot_manager/service': 'new',
  'package.json': 'new',
  'shell/main.cjs': 'new',
  'shell/preload.cjs': 'new',
};
/**
 * `CurrentCompany.json` and `dist/old.js` are gone, because the package lacks them.
 * `clickLanguage` stays, and so does the file in `iot_manager` that only the installation has.
 */
const updated = { ...packaged, clickLanguage: '', 'iot_manager/kept': 'old' };
const driver = { path: 'driver', serverVersion: 'V3.1' };
const some = strToU8('x');

/**
 * `more` comes last, so that it can also replace a packaged file, for example with an unreadable
 * version file.
 */
const archive = (more: Zippable = {}, isPacked = (_path: string) => true) =>
  zipSync({
    ...Object.fromEntries(
      Object.entries(packaged).flatMap(([path, text]) => (isPacked(path) ? [[path, strToU8(text)]] : [])),
    ),
    'empty/': new Uint8Array(),
    ...more,
  });

let releases: Releases;
let settings: UpdateSettings;
let progress: number[];
/**
 * Keeps the expected errors out of the test output, and records them for the failure cases.
 */
const log = vi.spyOn(console, 'error').mockReturnValue();

beforeEach(async () => {
  const cloud = await testCloudServer();
  const applicationPath = await mkdtemp(join(tmpdir(), 'update-'));
  onTestFinished(() => rm(applicationPath, { recursive: true }));
  for (const [path, text] of Object.entries(installed)) {
    await mkdir(dirname(join(applicationPath, path)), { recursive: true });
    await writeFile(join(applicationPath, path), text);
  }
  releases = cloud.releases;
  // The signed version has to equal the `APPVersion` inside the archive.
  releases.addSigned('app.zip', archive(), '2.0.0');
  // The updater expects raw deflate data without a zlib header, which is what `deflateSync` of
  // fflate makes.
  releases.addSigned('driver', deflateSync(strToU8('program')), 'V3.1');
  progress = [];
  settings = {
    applicationPath,
    downloadBase: `${cloud.origin}/download`,
    fetchOutside: fetch,
    publicKey: releases.publicKey,
    stopOlderDriver: vi.fn(),
    onProgress: (fraction) => progress.push(fraction),
  };
});

const update = (request: Partial<UpdateRequest> = {}) =>
  createUpdater(settings)({ platform: 'win64', packagePath: 'app.zip', ...request });

/**
 * Maps each file's path to its text, with forward slashes on Windows too. Staged files left behind
 * in the folder would show up as extra keys. Empty folders don't appear.
 */
async function files(folder = settings.applicationPath): Promise<Record<string, string>> {
  const found: Record<string, string> = {};
  for (const entry of await readdir(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) Object.assign(found, await files(path));
    else found[relative(settings.applicationPath, path).replaceAll('\\', '/')] = await readFile(path, 'utf8');
  }
  return found;
}

/** Expected progress while the entries are unpacked. */
const unpacking = (from: number, to: number) => {
  // One more for the `empty/` folder, which makes 9 entries. From 0.25 to 1, the reports are 0.25,
  // 0.333 and so on up to 0.917: each is made before its entry is unpacked, so the end value is
  // missing.
  const count = Object.keys(packaged).length + 1;
  return Array.from({ length: count }, (_, done) => from + ((to - from) * done) / count);
};

/**
 * Windows has no such permission bit, so there the check passes for any file.
 */
const isProgram = async (file: string) =>
  process.platform === 'win32' || ((await stat(join(settings.applicationPath, file))).mode & 0o100) > 0;

it("replaces the application's own parts whole, and adds the other files, one update at a time", async () => {
  // The archive is packed without file modes, so the permission expected below has to come from
  // the installed file.
  await chmod(join(settings.applicationPath, 'iot_manager/service'), 0o755);
  const install = createUpdater(settings);
  const request = { platform: 'win64', packagePath: `${settings.downloadBase}/app.zip` } as const;
  // The second call starts while the first is still downloading, and is refused instead of queued.
  expect(await Promise.all([install(request), install(request)])).toEqual([true, false]);
  expect(await files()).toEqual(updated);
  // Needs its own check, since `files` lists no empty folders.
  expect(await readdir(join(settings.applicationPath, 'empty'))).toEqual([]);
  expect(await isProgram('iot_manager/service')).toBe(true);
  // 0.25 comes twice: at the end of the download, and before the first entry is unpacked.
  expect(progress).toEqual([0.25, ...unpacking(0.25, 1), 1]);
  expect(settings.stopOlderDriver).toHaveBeenCalledOnce();
});

it.each([
  ['win64', 'iot_driver.exe', { IOTVersion: '3' }],
  ['mac', 'iot_driver', { IOTVersion: '1', IOTMacVersion: '3' }],
] as const)('installs the older driver on %s', async (platform, file, versions) => {
  expect(await update({ platform, driver })).toBe(true);
  // The text is compared exactly, so the order of the keys counts. On Windows, `IOTVersion`
  // changes from 1 to 3 in its place. On macOS it stays 1, and `IOTMacVersion` follows it.
  const versionFile = JSON.stringify({ APPVersion: '2.0.0', ...versions }, null, 4);
  expect(await files()).toEqual({ ...updated, [file]: 'program', 'APPVersion.json': versionFile });
  expect(progress).toEqual([0.25, 0.5, ...unpacking(0.5, 0.75), 0.75, 1]);
  expect(await isProgram(file)).toBe(true);
});

/**
 * Returns a function, because `releases` doesn't exist yet when the table of cases is built. The
 * altered package is signed again, so that its signature can't be the reason for the refusal.
 */
const offering = (more: Zippable, isPacked?: (path: string) => boolean) => () =>
  releases.addSigned('app.zip', archive(more, isPacked), '2.0.0');

it.each<[string, () => unknown, string]>([
  ['a build without a key', () => Object.assign(settings, { publicKey: '' }), 'no key'],
  ['a foreign key', () => Object.assign(settings, { publicKey: new Releases().publicKey }), 'signature'],
  ['a missing signature', () => releases.files.delete('app.zip.sig'), '404'],
  ['a changed package', () => releases.files.set('app.zip', archive({ extra: some })), 'signature'],
  [
    'a package signed as another version',
    () => releases.addSigned('app.zip', archive(), '1.5.0'),
    'signature',
  ],
  ['a package without a version', offering({ 'APPVersion.json': some }), 'no version'],
  ['a package of nothing but a version', offering({}, (path) => path === 'APPVersion.json'), 'lacks'],
  ['a package without a company', offering({}, (path) => !path.startsWith('company/')), 'lacks'],
  ['a missing driver', () => releases.files.delete('driver'), '404'],
  ['a driver of another version', () => releases.addSigned('driver', deflateSync(some), 'V2'), 'signature'],
  ['an entry with ".."', offering({ 'dist\\..\\..\\x': some }), 'forbidden'],
  ['an absolute entry', offering({ '/x': some }), 'forbidden'],
  ['an entry with a drive', offering({ 'C:x': some }), 'forbidden'],
  ['a link', offering({ link: [some, { os: 3, attrs: 0o120777 << 16 }] }), 'forbidden'],
  ['a swap that fails half-way', offering({ 'clickLanguage/below a file': some }), 'EEXIST'],
])('leaves the application as it was after %s', async (_, spoil, reason) => {
  spoil();
  // Every case asks for the driver too, as two of them spoil only the driver.
  expect(await update({ driver })).toBe(false);
  // The updater returns the same `false` for every failure. Only the log tells whether the
  // intended check stopped it.
  expect(log).toHaveBeenLastCalledWith(expect.any(String), expect.stringContaining(reason));
  // In the last case, the installed `clickLanguage` is a file where the package needs a folder.
  // The swap has begun by then, so it must put back what it has already replaced.
  expect(await files()).toEqual(installed);
});
