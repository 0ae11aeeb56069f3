import { readBody } from '#base/download';
import { type ZipEntry, zipEntries } from '#base/zip';

/** Null if the package contains the image, but damaged. An upgrade with this image is refused. */
type FirmwareFile = Uint8Array | null;

/** The images of a device's chips; `fw` is the main one. */
export interface FirmwarePackage {
  fw?: FirmwareFile;
  fwRF?: FirmwareFile;
  fwOled?: FirmwareFile;
  fwMled?: FirmwareFile;
  fwNordic?: FirmwareFile;
  fwFlash?: FirmwareFile;
}

/**
 * Maximum size of an unpacked image, in bytes: more than any chip holds. A damaged or hostile package of a few
 * kilobytes could unpack to gigabytes.
 */
const MAX_SIZE = 64 * 1024 * 1024;

function imageOf(entries: ZipEntry[], member: string): FirmwareFile | undefined {
  const entry = entries.find(({ name }) => name === member);
  if (!entry || entry.size === 0) return undefined;
  try {
    return entry.size > MAX_SIZE ? null : entry.read();
  } catch {
    return null;
  }
}

async function inflate(body: Uint8Array): Promise<Uint8Array> {
  const inflated = new Blob([new Uint8Array(body)])
    .stream()
    .pipeThrough(new DecompressionStream('deflate-raw'));
  return readBody(new Response(inflated), undefined, (size) => {
    if (size > MAX_SIZE) throw new Error('The firmware image is too large');
  });
}

/**
 * Throws unless the body is exactly one deflate stream. Some platforms ignore extra bytes after the stream, so this
 * also checks that the stream is incomplete without its last byte.
 */
async function inflateExactly(body: Uint8Array): Promise<Uint8Array> {
  const image = await inflate(body);
  const hasMore = await inflate(body.subarray(0, -1)).then(
    () => true,
    () => false,
  );
  if (hasMore || image.length === 0) throw new Error('The firmware package is no deflated image');
  return image;
}

/** Several images come as a ZIP archive, a single image as raw deflate. Throws if the body has another format. */
export async function unpackFirmware(body: Uint8Array, imageCount: number): Promise<FirmwarePackage> {
  if (imageCount <= 1) return { fw: await inflateExactly(body) };
  const entries = zipEntries(body);
  return {
    fw: imageOf(entries, 'firmwareFile.bin'),
    fwRF: imageOf(entries, 'firmwareRFFile.bin'),
    fwOled: imageOf(entries, 'firmwareOledFile.bin'),
    fwMled: imageOf(entries, 'firmwareMledFile.bin'),
    fwNordic: imageOf(entries, 'firmwareNordicFile.bin'),
    fwFlash: imageOf(entries, 'firmwareFlashFile.bin'),
  };
}
