/*
 * Installs a signed package over the application's own folder, on request together with a driver.
 * `createUpdater` lets one update run at a time and turns errors into `false`, while `install`
 * does the work. It first downloads and checks everything without writing a file, then fills a
 * `Staging`, and changes the application only with the final `swap`. An error in an earlier step
 * therefore leaves the installed files alone.
 */
import { posix } from 'node:path';
import { inflateRawSync } from 'node:zlib';
import type { Progress } from '#base/download';
import { errorText } from '#base/errors';
import { isRecord, parseJson } from '#base/unknownData';
import { type ZipEntry, zipEntries } from '#base/zip';
import { fileAddress } from '#services/platform/cloudServices';
import type { DriverUpdateRequest, UpdateRequest } from '#services/platform/shellBridge';
import type { FetchOutside } from '../runtime';
import { downloadSigned, requireSignature } from './signedFiles';
import { Staging } from './staging';

export interface UpdateSettings {
  applicationPath: string;
  downloadBase: string;
  fetchOutside: FetchOutside;
  /** Key that verifies updates, see `requireSignature`. If it is empty, no update is installed. */
  publicKey: string;
  stopOlderDriver(): Promise<unknown>;
  onProgress: Progress;
}

const VERSION_FILE = 'APPVersion.json';

/** Maximum size of the version file, in bytes. It is read before the package's signature is verified. */
const MAX_VERSION_FILE = 65_536;

/**
 * Takes the last entry of that name, since entries are unpacked in order. A version file that is
 * absent, too large or without a text `APPVersion` leads to the same error.
 */
function readVersions(entries: ZipEntry[]) {
  const entry = entries.findLast(({ name }) => name === VERSION_FILE);
  const versions = entry && entry.size <= MAX_VERSION_FILE && parseJson(entry.read());
  if (!isRecord(versions) || typeof versions.APPVersion !== 'string') {
    throw new Error('The package names no version');
  }
  return { versions, version: versions.APPVersion };
}

/** The application can't start without these files, and an update deletes the old ones. */
const vitalFiles = ['dist/index.html', 'shell/main.cjs', 'shell/preload.cjs', 'package.json'];

function requireVitalFiles(entries: ZipEntry[]): void {
  const missing = vitalFiles.find((file) => !entries.some(({ name }) => name === file));
  if (missing) throw new Error(`The package lacks ${missing}`);
  // Accept any company: an update may change it.
  if (!entries.some(({ name }) => /^company\/.*[^/]$/.test(name)))
    throw new Error('The package lacks a company');
}

/** Throws for an entry that could write outside the application folder, on any system. */
function safeEntry(entry: ZipEntry): ZipEntry {
  // Convert backslashes first: `dist\..\..\x` becomes `dist/../../x`, and the split then finds its
  // `..` parts. The colon rules out names with a drive, such as `C:x`.
  const name = entry.name.replaceAll('\\', '/');
  if (entry.isLink || name.startsWith('/') || name.includes(':') || name.split('/').includes('..')) {
    throw new Error(`The package has a forbidden entry: ${entry.name}`);
  }
  // Gives each path one spelling, because later checks compare names exactly: `dist//index.html`
  // becomes `dist/index.html`. A slash at the end is kept, and tells `unpack` that the entry is a
  // folder.
  return { ...entry, name: posix.normalize(name) };
}

async function unpack(entries: ZipEntry[], staging: Staging, onProgress: Progress) {
  for (const [index, { name, read, mode }] of entries.entries()) {
    // Counts only the entries already done, so the last of 9 reports 8/9. The caller has to report
    // the end.
    onProgress(index / entries.length);
    await (name.endsWith('/') ? staging.addFolder(name) : staging.addFile(name, read(), mode));
  }
}

async function install({ platform, packagePath, driver }: UpdateRequest, settings: UpdateSettings) {
  const { applicationPath, downloadBase, fetchOutside, publicKey, onProgress } = settings;
  if (!publicKey) throw new Error('This build has no key to verify updates with');
  // Maps a step's progress from 0 to 1 onto its part of the whole. Half of the driver's download
  // gives 0.25 + 0.25 * 0.5 = 0.375.
  const share =
    (from: number, to: number): Progress =>
    (fraction) =>
      onProgress(from + (to - from) * fraction);

  function addressOf(path: string): string {
    const address = fileAddress(downloadBase, path.split('/'));
    if (!address) throw new Error('The path leads out of the downloads');
    return address;
  }

  async function fetchDriver({ path, serverVersion }: DriverUpdateRequest) {
    const file = await downloadSigned(fetchOutside, addressOf(path), share(0.25, 0.5));
    // The signature covers the compressed bytes and the full version, such as `V3.1`. Only the
    // first run of digits, here `3`, goes into the version file.
    requireSignature(file, serverVersion, publicKey);
    return { image: inflateRawSync(file.bytes), version: /\d+/.exec(serverVersion)?.[0] ?? '' };
  }

  const address = /^https?:/.test(packagePath) ? packagePath : addressOf(packagePath);
  const archive = await downloadSigned(fetchOutside, address, share(0, 0.25));
  const entries = zipEntries(archive.bytes).map(safeEntry);
  const { versions, version } = readVersions(entries);
  // Ties the content to the version it names: a package that says 2.0.0 but was signed as 1.5.0 is
  // refused.
  requireSignature(archive, version, publicKey);
  requireVitalFiles(entries);
  const newDriver = driver && (await fetchDriver(driver));

  const staging = await Staging.open(applicationPath);
  try {
    await unpack(entries, staging, newDriver ? share(0.5, 0.75) : share(0.25, 1));
    if (newDriver) {
      onProgress(0.75);
      const [file, field] =
        platform === 'mac' ? ['iot_driver', 'IOTMacVersion'] : ['iot_driver.exe', 'IOTVersion'];
      await staging.addFile(file, newDriver.image, 0o755);
      // Must follow `unpack`, which has staged the package's own version file. This one takes its
      // place and adds the driver's version.
      await staging.addFile(
        VERSION_FILE,
        JSON.stringify({ ...versions, [field]: newDriver.version }, null, 4),
      );
    }
    // Wait with this until only the swap is left, so that a failed download doesn't stop the
    // driver for nothing. Windows can't overwrite the file of a running program.
    await settings.stopOlderDriver();
    await staging.swap();
  } finally {
    await staging.close();
  }
  onProgress(1);
}

/** Returns a function that installs an update. After a failure, it returns false and the application is unchanged. */
export function createUpdater(settings: UpdateSettings): (request: UpdateRequest) => Promise<boolean> {
  let isRunning = false;
  return async (request) => {
    if (isRunning) return false;
    // Set before the first `await`, so that a call made right after this one already sees it.
    isRunning = true;
    try {
      await install(request, settings);
      return true;
    } catch (error) {
      console.error('[Shell] The update was not installed:', errorText(error));
      return false;
    } finally {
      isRunning = false;
    }
  };
}
