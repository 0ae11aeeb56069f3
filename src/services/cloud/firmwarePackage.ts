import { inflateSync } from 'fflate';
import { type ZipEntry, zipEntries } from '#base/zip';

/** The images of a device's chips; `fw` is the main one. */
export interface FirmwarePackage {
  fw?: Uint8Array;
  fwRF?: Uint8Array;
  fwOled?: Uint8Array;
  fwMled?: Uint8Array;
  fwNordic?: Uint8Array;
  fwFlash?: Uint8Array;
}

/** A member that is missing, damaged or empty is no image. */
function imageOf(entries: ZipEntry[], member: string): Uint8Array | undefined {
  try {
    const image = entries.find(({ name }) => name === member)?.read();
    return image?.length ? image : undefined;
  } catch {
    return undefined;
  }
}

/** Several images come as a ZIP archive, a single one as raw deflate. Throws when the body is neither. */
export function unpackFirmware(body: Uint8Array, imageCount: number): FirmwarePackage {
  if (imageCount <= 1) {
    const fw = inflateSync(body);
    if (fw.length === 0) throw new Error('The firmware image is empty');
    return { fw };
  }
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
