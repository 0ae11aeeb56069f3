import { isBootInterface } from '#devices/records';
import type { FirmwareUpgradePart, ShownDeviceRecord, UpgradeMethod } from '#devices/types';
import type { FirmwarePackage } from '#services/cloud/firmwarePackage';
import { versionTokens } from '#services/cloud/upgradeApi';

/** Tags in a package's version text, such as "rfv" in "v105_rfv106". Each has an image in the package, for one chip. */
const tags: readonly (readonly [tag: string, image: keyof FirmwarePackage, method: UpgradeMethod])[] = [
  ['rfv', 'fwRF', 'rf'],
  ['nordicv', 'fwNordic', 'nordic'],
  ['mledv', 'fwMled', 'mled'],
  ['oledv', 'fwOled', 'oled'],
  ['flashv', 'fwFlash', 'flash'],
];

/** An image of a package, with the part of the version text that has its version, such as "rfv106". */
export interface OfferedPart extends FirmwareUpgradePart {
  token: string;
}

/**
 * Returns the images that the version text names and the package contains, the main one first. Returns undefined if one
 * of them is damaged: the other images alone would be an incomplete upgrade that counts as done.
 */
export function offeredParts(versionText: string, images: FirmwarePackage): OfferedPart[] | undefined {
  const [first, ...others] = versionTokens(versionText);
  if (first === undefined || images.fw === undefined) return [];
  const tagged = others.flatMap((token) =>
    tags
      .filter(([tag]) => token.includes(tag))
      .map(([, image, method]) => ({ method, file: images[image], token })),
  );
  const named = [{ method: 'usb' as const, file: images.fw, token: first }, ...tagged];
  if (named.some(({ file }) => file === null)) return undefined;
  return named.flatMap(({ file, ...part }) => (file ? { ...part, file } : []));
}

/** Reads only digits, even of hexadecimal numbers. Returns NaN if there are none, which never counts as newer. */
const versionOf = (token: string, radix: number) => Number.parseInt(token.replace(/\D/g, ''), radix);

const withoutToken = ({ method, file }: OfferedPart): FirmwareUpgradePart => ({ method, file });

type Device = Pick<ShownDeviceRecord, 'type' | 'version' | 'filter'>;

/** Returns the parts that are newer than the device's, except for chips whose version is unknown. */
export const newerKnownParts = (
  offered: readonly OfferedPart[],
  { version }: Device,
): FirmwareUpgradePart[] =>
  offered
    .filter(({ method, token }) => versionOf(token, 16) > (version[method] ?? Number.POSITIVE_INFINITY))
    .map(withoutToken);

/** Receivers count radio versions in decimal if their USB or radio version is above this number. */
const DECIMAL_ABOVE = 200;

function isFirmwarePartNewer({ method, token }: OfferedPart, { type, version }: Device): boolean {
  const isDecimal =
    type === 'dongle' && method === 'rf' && Math.max(version.usb ?? 0, version.rf ?? 0) > DECIMAL_ABOVE;
  return versionOf(token, isDecimal ? 10 : 16) > (version[method] ?? 0);
}

/** Returns the newer parts. Returns undefined if the device didn't report the version of a chip that has an image. */
export function newerParts(
  offered: readonly OfferedPart[],
  device: Device,
): FirmwareUpgradePart[] | undefined {
  if (offered.some(({ method }) => !device.version[method])) return undefined;
  return offered.filter((part) => isFirmwarePartNewer(part, device)).map(withoutToken);
}

/**
 * Returns the firmware for the chip that is stuck in its boot loader: the radio chip if the device still has its normal
 * interface, otherwise the main chip. Empty if the package lacks this firmware, undefined if it's damaged.
 */
export function recoveryParts(
  { fw, fwRF }: FirmwarePackage,
  { filter }: Device,
): FirmwareUpgradePart[] | undefined {
  const [method, file] = filter && isBootInterface(filter) ? (['usb', fw] as const) : (['rf', fwRF] as const);
  if (file === null) return undefined;
  return file ? [{ method, file }] : [];
}
