import { createHash, generateKeyPairSync, sign } from 'node:crypto';
import { deflateRawSync } from 'node:zlib';
import { zipSync } from 'fflate';
import { accepted, type Routes, refused } from './routes';

const members = {
  fw: 'firmwareFile.bin',
  fwRF: 'firmwareRFFile.bin',
  fwOled: 'firmwareOledFile.bin',
  fwMled: 'firmwareMledFile.bin',
  fwNordic: 'firmwareNordicFile.bin',
  fwFlash: 'firmwareFlashFile.bin',
};

export interface FirmwareRelease {
  /** Such as "v305", or "v305_rfv201" for a package of several images. */
  version: string;
  /** Images by chip, or a finished package, for example a damaged one. */
  images: Partial<Record<keyof typeof members, Uint8Array>> | Uint8Array;
  lowestAppVersion?: string;
}

function pack({ version, images }: FirmwareRelease): Uint8Array {
  if (images instanceof Uint8Array) return images;
  if (!/[^_]_+[^_]/.test(version)) return deflateRawSync(images.fw ?? '');
  const byChip = new Map(Object.entries(images));
  const files = Object.entries(members).filter(([chip]) => byChip.get(chip));
  return zipSync(Object.fromEntries(files.map(([chip, member]) => [member, byChip.get(chip)!])));
}

const answer = (release: unknown) => (release ? accepted(release) : refused(1, 'No version found'));

/** Stands in for the service that reports new versions and offers their files. */
export class Releases {
  /** Files by their path below `/download/`. */
  readonly files = new Map<string, Uint8Array>();
  /** Version replies: for the application by company, for the local services by operating system. */
  readonly appVersions = new Map<unknown, object>();
  readonly iotVersions = new Map<unknown, object>();
  readonly #firmware = new Map<unknown, object>();
  readonly #keys = generateKeyPairSync('ed25519');

  /** A build that has this as its `updatePublicKey` accepts the files of `addSigned`. */
  get publicKey(): string {
    return this.#keys.publicKey.export({ format: 'der', type: 'spki' }).toString('base64');
  }

  /** Makes this the newest firmware of a model. */
  addFirmware(deviceId: number, release: FirmwareRelease): void {
    const { version: version_str, lowestAppVersion: lowest_app_version_str = '1.0.0' } = release;
    const file_path = `firmware/${deviceId}/${version_str}`;
    this.files.set(file_path, pack(release));
    this.#firmware.set(deviceId, { file_path, version_str, lowest_app_version_str });
  }

  /** Offers an application package or the local services for download, with the signature at `<path>.sig`. */
  addSigned(path: string, file: Uint8Array, version: string): void {
    const digest = createHash('sha256').update(file).digest('hex');
    this.files.set(path, file);
    this.files.set(`${path}.sig`, sign(null, Buffer.from(`${version}\n${digest}`), this.#keys.privateKey));
  }

  readonly routes: Routes = {
    '/api/v2/get_fw_version': ({ body }) => answer(this.#firmware.get(body.dev_id)),
    '/api/v2/get_app_version': ({ body }) => answer(this.appVersions.get(body.company)),
    '/api/v2/get_iot_version': ({ body }) => answer(this.iotVersions.get(body.sys_type)),
  };
}
