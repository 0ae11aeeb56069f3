import { isBootInterface } from '#devices/records';
import type { FirmwareUpgradePart, ShownDeviceRecord, UpgradeMethod } from '#devices/types';
import type { FirmwarePackage } from '#services/cloud/firmwarePackage';
import { versionTokens } from '#services/cloud/upgradeApi';

/** The tag in a token of a package's version text, the image that it names, and the chip that gets it. */
const tags: readonly (readonly [tag: string, image: keyof FirmwarePackage, method: UpgradeMethod])[] = [
  ['rfv', 'fwRF', 'rf'],
  ['nordicv', 'fwNordic', 'nordic'],
  ['mledv', 'fwMled', 'mled'],
  ['oledv', 'fwOled', 'oled'],
  ['flashv', 'fwFlash', 'flash'],
];

/** An image of a package, with the token that holds its version. */
export interface OfferedPart extends FirmwareUpgradePart {
  token: string;
}

/**
 * The images that the version text names and the package holds, the main one first. Undefined when one of them is
 * damaged: without it the others would be an upgrade by halves that counts as done.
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

/** Letters are dropped, also hexadecimal ones. Without digits it is NaN, which is never newer. */
const versionOf = (token: string, radix: number) => Number.parseInt(token.replace(/\D/g, ''), radix);

const withoutToken = ({ method, file }: OfferedPart): FirmwareUpgradePart => ({ method, file });

type Device = Pick<ShownDeviceRecord, 'type' | 'version' | 'filter'>;

/** What is newer than the device has, leaving out the chips whose version is unknown. */
export const newerKnownParts = (
  offered: readonly OfferedPart[],
  { version }: Device,
): FirmwareUpgradePart[] =>
  offered
    .filter(({ method, token }) => versionOf(token, 16) > (version[method] ?? Number.POSITIVE_INFINITY))
    .map(withoutToken);

/** With either of its versions above this, the radio of a receiver counts in decimal. */
const DECIMAL_ABOVE = 200;

function isFirmwarePartNewer({ method, token }: OfferedPart, { type, version }: Device): boolean {
  const isDecimal =
    type === 'dongle' && method === 'rf' && Math.max(version.usb ?? 0, version.rf ?? 0) > DECIMAL_ABOVE;
  return versionOf(token, isDecimal ? 10 : 16) > (version[method] ?? 0);
}

/** What is newer than the device has; undefined when it hasn't told the version of a chip that the package is for. */
export function newerParts(
  offered: readonly OfferedPart[],
  device: Device,
): FirmwareUpgradePart[] | undefined {
  if (offered.some(({ method }) => !device.version[method])) return undefined;
  return offered.filter((part) => isFirmwarePartNewer(part, device)).map(withoutToken);
}

/**
 * A device that still has its normal interface is stuck in the boot loader of its radio. Undefined when the image for it
 * is damaged.
 */
export function recoveryParts(
  { fw, fwRF }: FirmwarePackage,
  { filter }: Device,
): FirmwareUpgradePart[] | undefined {
  const [method, file] = filter && isBootInterface(filter) ? (['usb', fw] as const) : (['rf', fwRF] as const);
  if (file === null) return undefined;
  return file ? [{ method, file }] : [];
}
