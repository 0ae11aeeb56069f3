// Reads ZIP archives whose content gets flashed or installed. fflate's own reader can't be used for that: it neither
// verifies checksums nor recognises links.

import { inflateSync } from 'fflate';

export interface ZipEntry {
  /** Path in the archive; a folder's path ends with "/". */
  name: string;
  size: number;
  isLink: boolean;
  /** Unix permissions; 0 if the archive has none. */
  mode: number;
  /** Throws if the content is damaged. */
  read(): Uint8Array;
}

const END_MARK = 0x06054b50;
const ENTRY_MARK = 0x02014b50;
const DAMAGED = 'The ZIP archive is damaged';
const STORED = 0;
const FILE_TYPE_BITS = 0o170000;
const MODE_BITS = 0o777;
const LINK = 0o120000;

const crcTable = Uint32Array.from({ length: 256 }, (_, byte) => {
  let crc = byte;
  for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? 0xedb88320 ^ (crc >>> 1) : crc >>> 1;
  return crc;
});

export const crc32 = (bytes: Uint8Array): number =>
  ~bytes.reduce((crc, byte) => crcTable[(crc ^ byte) & 255]! ^ (crc >>> 8), ~0) >>> 0;

/** Throws if the bytes aren't a ZIP archive, or its directory is damaged. */
export function zipEntries(archive: Uint8Array): ZipEntry[] {
  const view = new DataView(archive.buffer, archive.byteOffset, archive.length);
  const word = (at: number) => view.getUint16(at, true);
  const long = (at: number) => view.getUint32(at, true);

  function contentOf(entry: number, name: string): Uint8Array {
    const [method, crc, packedSize] = [word(entry + 10), long(entry + 16), long(entry + 20)];
    const [size, header] = [long(entry + 24), long(entry + 42)];
    const start = header + 30 + word(header + 26) + word(header + 28);
    const packed = archive.subarray(start, start + packedSize);
    const content =
      method === STORED ? new Uint8Array(packed) : inflateSync(packed, { out: new Uint8Array(size) });
    if (content.length !== size || crc32(content) !== crc) throw new Error(`${name} is damaged`);
    return content;
  }

  // Search backwards for the end record: a comment may follow its 22 bytes.
  let end = archive.length - 22;
  while (end >= 0 && long(end) !== END_MARK) end--;
  if (end < 0) throw new Error('Not a ZIP archive');

  const textAt = (start: number, length: number) =>
    new TextDecoder().decode(archive.subarray(start, start + length));

  const directory = long(end + 16);
  let next = directory;
  const entries = Array.from({ length: word(end + 10) }, () => {
    const entry = next;
    const [header, nameLength] = [long(entry + 42), word(entry + 28)];
    const name = textAt(entry + 46, nameLength);
    // No checksum covers the names, but the archive has each name twice, so compare the two.
    if (long(entry) !== ENTRY_MARK || textAt(header + 30, word(header + 26)) !== name)
      throw new Error(DAMAGED);
    next = entry + 46 + nameLength + word(entry + 30) + word(entry + 32);
    const attributes = word(entry + 40);
    const isLink = (attributes & FILE_TYPE_BITS) === LINK;
    const mode = attributes & MODE_BITS;
    return { name, size: long(entry + 24), isLink, mode, read: () => contentOf(entry, name) };
  });
  if (next !== directory + long(end + 12)) throw new Error(DAMAGED);
  return entries;
}
