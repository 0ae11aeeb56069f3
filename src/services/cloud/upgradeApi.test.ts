/*
 * Takes firmware packages through the whole path against a simulated cloud: a release is
 * registered, its version queried, then the package downloaded and unpacked. The number of tokens
 * in the version text decides how the body is read: up to one token means a single raw deflate
 * stream, more mean an archive. `cloud` is set up again before each test, and two tests compare
 * its entire request log.
 */
import { deflateRawSync } from 'node:zlib';
import { deflateSync, zipSync, zlibSync } from 'fflate';
import { beforeEach, expect, it, vi } from 'vitest';
import type { CloudFault, CloudStandIn } from '#simulator/cloud/index';
import type { FirmwareRelease } from '#simulator/cloud/releases';
import { testCloud } from '#tests/support/cloud';
import { isRefusal } from './apiResult';
import { isAppTooOld, UpgradeApi } from './upgradeApi';

const image = (seed: number) => Uint8Array.from({ length: 3000 }, (_, index) => (index * seed) % 251);

/** Random images as long as real ones: a lenient reader may reject a short or regular image by mere chance. */
function realImages(): Uint8Array[] {
  // The fixed start gives the same images on each run. `Math.imul` keeps the low 32 bits exact,
  // which a plain product beyond 2 ** 53 would not. The top byte of the state is used: 65 after
  // the first step.
  let state = 1;
  const byte = () => {
    state = (Math.imul(state, 1_103_515_245) + 12_345) >>> 0;
    return state >>> 24;
  };
  return Array.from({ length: 10 }, () => Uint8Array.from({ length: 100_000 }, byte));
}
const [fw, fwRF] = [image(1), image(2)];
const six = { fw, fwRF, fwOled: image(3), fwMled: image(4), fwNordic: image(5), fwFlash: image(6) };

/** An archive with a flipped bit in an image. Stored uncompressed, so that only the checksum reveals the damage. */
const flipped = zipSync({ 'firmwareRFFile.bin': fwRF, 'firmwareFile.bin': fw }, { level: 0 });
// The local header takes 30 bytes and the name 18, so the first image fills bytes 48 to 3047. Byte
// 1000 is therefore in `fwRF`, and `fw` stays intact.
flipped[1000]! ^= 1;

/** An archive with a flipped bit in the name of an image, which would otherwise count as missing. */
const renamed = Buffer.from(zipSync({ 'firmwareRFFile.bin': fwRF, 'firmwareFile.bin': fw }));
// An archive holds each name twice, and the last occurrence is in the central directory. There R
// becomes S, while the local header keeps the old name.
renamed[renamed.lastIndexOf('RFFile')]! ^= 1;

let cloud: CloudStandIn;
beforeEach(async () => {
  cloud = await testCloud();
  vi.spyOn(console, 'warn').mockReturnValue();
});

async function download(version: string, images: FirmwareRelease['images']) {
  cloud.releases.addFirmware(7, { version, images });
  const { data } = await UpgradeApi.getFwVersion(7);
  return UpgradeApi.downloadAllDevUpgradeFile(data!);
}

// A damaged image comes back as null, a missing one has no entry, and neither costs the caller the
// other images.
it.each([
  ['one image', 'v305', { fw }, { fw }],
  ['no token', '__', deflateSync(fw), { fw }],
  ['all images', 'v305_rfv2', six, six],
  ['a missing member', 'v305_oledv2', { fw, fwRF }, { fw, fwRF }],
  ['a damaged member', 'v305_rfv2', flipped, { fw, fwRF: null }],
])('unpacks a package with %s', async (_, version, images, expected) => {
  expect(await download(version, images)).toEqual(expected);
});

it.each([
  ['a stream that is cut short', 'v305', deflateSync(fw).subarray(0, 100)],
  ['an empty body', 'v305', new Uint8Array()],
  ['an archive that is cut short', 'v305_rfv2', flipped.subarray(0, -30)],
  ['an archive with a flipped bit in a name', 'v305_rfv2', renamed],
  ['a stream in place of an archive', 'v305_rfv2', deflateSync(fw)],
])('rejects %s', async (_, version, body) => {
  await expect(download(version, body)).rejects.toThrow();
});

// `deflateSync` of fflate writes a raw stream, unlike its namesake in `node:zlib`; `zlibSync` adds
// a header and a checksum.
it.each<[string, (image: Uint8Array) => Uint8Array]>([
  ['an archive', (fw) => zipSync({ fw })],
  ['a zlib header', zlibSync],
  ['a plain file', (fw) => fw],
  ['one more byte', (fw) => Uint8Array.of(...deflateSync(fw), 0)],
  ['a missing byte', (fw) => deflateSync(fw).subarray(0, -1)],
])('never takes %s for a single image', async (_, spoil) => {
  for (const real of realImages()) await expect(download('v305', spoil(real))).rejects.toThrow();
});

// The stream itself is valid, so only a limit on the unpacked size can reject it.
it('stops at an image that claims to be larger than any chip', async () => {
  const bomb = deflateRawSync(new Uint8Array(65 * 1024 * 1024), { level: 1 });
  await expect(download('v305', bomb)).rejects.toThrow('too large');
});

// `..%2Fapi` passes URL parsing as a single segment and is caught only once `%2F` is replaced by a
// slash. The log must hold just the first two paths: the others are refused before any request.
it('has no package when the download fails, or would leave the downloads', async () => {
  const outside = ['../api/v2/list', '..%2Fapi/v2/list', 'a/%2e%2E/..\\api'];
  for (const file_path of ['missing one', 'coded%20one?key=1', ...outside]) {
    expect(await UpgradeApi.downloadAllDevUpgradeFile({ file_path, version_str: 'v1' })).toBeUndefined();
  }
  expect(cloud.requests.map(({ path }) => path)).toEqual([
    '/download/missing%20one',
    '/download/coded%20one',
  ]);
});

// `errCode` and `data` are the same in all five cases, so callers must use `isRefusal` to tell
// them apart.
it.each<[CloudFault, boolean]>([
  [{}, true],
  [{ dead: true }, false],
  [{ reply: { status: 404, body: { code: 1 } } }, false],
  [{ reply: { body: '<html>' } }, false],
  [{ reply: { body: { code: 0, data: { file_path: 5 } } } }, false],
])('tells "no firmware" from a failed query: %j', async (fault, expected) => {
  cloud.hinder(fault);
  const result = await UpgradeApi.getFwVersion(7);
  expect([result.errCode, result.data, isRefusal(result)]).toEqual([-1, undefined, expected]);
});

// Parts compare as numbers: 3.10.0 is above 3.2.20, though it would sort lower as text. A
// malformed or absent version blocks nothing.
it.each([
  ['3.2.9', false],
  ['3.2.20', false],
  ['3.10.0', true],
  ['9.x', false],
  [undefined, false],
])('the application is too old for a package that needs %s: %s', (lowest_app_version_str, isTooOld) => {
  expect(isAppTooOld({ file_path: '', version_str: '', lowest_app_version_str })).toBe(isTooOld);
});

it('updates no application outside the desktop edition', async () => {
  expect(await UpgradeApi.upgradeSoftware('mac', 'app.zip', undefined, () => {})).toBe(false);
  expect(cloud.requests).toEqual([]);
});
