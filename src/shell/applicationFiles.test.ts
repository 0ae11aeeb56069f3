/*
 * Runs the page's file handler, the language marker and `readInfo` against real files in a
 * temporary folder. `beforeEach` makes a new folder for each test and `afterEach` deletes it, so
 * no test sees the files of another.
 */
import { writeFileSync } from 'node:fs';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { languageMarker, readInfo } from './applicationFiles';
import { pageAddress, servePageFiles } from './pageFiles';

let folder: string;

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'application-'));
});
afterEach(() => rm(folder, { recursive: true, force: true }));

it('gives the page its build and the company folder, and no other file', async () => {
  for (const part of ['dist', 'company', 'company-secrets']) await mkdir(join(folder, part));
  const files = ['dist/index.html', 'dist/a b.js', 'company/logo.png', 'company-secrets/key', 'package.json'];
  // The content of each file is its own path, so a reply's body proves which file was served.
  for (const file of files) await writeFile(join(folder, file), file);
  const serve = servePageFiles(folder);
  const read = async (path: string) => {
    const response = await serve(new Request(new URL(path, pageAddress)));
    return response.ok ? [response.headers.get('content-type'), await response.text()] : response.status;
  };
  expect(await read('index.html?x#y')).toEqual(['text/html; charset=utf-8', 'dist/index.html']);
  expect(await read('a%20b.js')).toEqual(['text/javascript', 'dist/a b.js']);
  expect(await read('company/logo.png')).toEqual(['image/png', 'company/logo.png']);
  // `URL` doesn't treat `%2f` as a slash, so these ".." parts survive until `decodeURIComponent`
  // and have to be stopped by `resolveWithin`. The last path ends in `company-secrets`, which a
  // mere comparison with the prefix `company` would let through.
  const outside = ['..%2fpackage.json', 'company/..%2fpackage.json', 'company/..%2fcompany-secrets%2fkey'];
  // `company` without a final slash is looked up as `dist/company`, which doesn't exist. A lone
  // `%` makes the decoding throw, which also ends in 404.
  for (const path of [...outside, 'package.json', 'company', '%', '%00']) expect(await read(path)).toBe(404);
  // `dist/index.html` exists, so it's the foreign host that causes the 404.
  expect((await serve(new Request('studio://elsewhere/index.html'))).status).toBe(404);

  await writeFile(join(folder, 'dist/sandbox.html'), '');
  const scripts = async (address: string) =>
    (await serve(new Request(address))).headers
      .get('content-security-policy')
      ?.match(/script-src [^;]*/)?.[0];
  // `//index.html` serves the same document as `/index.html`, so it needs the same policy.
  for (const path of ['index.html', '/index.html', 'company/logo.png', 'a%20b.js'])
    expect(await scripts(`studio://page/${path}`)).toBe("script-src 'self'");
  expect(await scripts('studio://page/sandbox.html')).toContain('unsafe-eval');
});

it('marks a choice of language where it can be written', async () => {
  // This folder is never created, so writing into it fails for every user, and the marker has to
  // go to the second folder.
  const readOnly = join(folder, 'missing');
  const marker = languageMarker([readOnly, folder]);
  expect(await marker.hasLanguageMarker()).toBe(false);
  await marker.createLanguageMarker();
  expect(await marker.hasLanguageMarker()).toBe(true);
  expect(await languageMarker([readOnly]).hasLanguageMarker()).toBe(false);
});

it('starts with damaged files too', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  expect(readInfo(folder, '/user')).toMatchObject({
    companyConfig: '',
    versionRecord: '',
    userDataPath: '/user',
  });
  // The folder is still empty: one message for `CONFIG.json` and one for `APPVersion.json`.
  expect(log).toHaveBeenCalledTimes(2);

  writeFileSync(join(folder, 'APPVersion.json'), '\uFEFF{}');
  expect(readInfo(folder, '/user').versionRecord).toBe('{}');
});
