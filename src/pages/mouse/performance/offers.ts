import type { ShownDeviceRecord } from '#devices/types';

type Model = Pick<ShownDeviceRecord, 'other' | 'version' | 'connect'>;

/** The catalogue writes versions as they are shown: 0x0112 is 112. */
export function offersKeyResponse({ other, version }: Model): boolean {
  if (other?.lowLatency === undefined || version?.usb === undefined) return false;
  return Number.parseInt(version.usb.toString(16), 10) > other.lowLatency;
}

export const offersWireless8K = ({ other, connect }: Model): boolean =>
  connect === '24g' && other?.supportTrue8K === true;
