/*
 * Decides from a model's data, version and connection whether two features are offered.
 */
import type { ShownDeviceRecord } from '#devices/types';

type Model = Pick<ShownDeviceRecord, 'other' | 'version' | 'connect'>;

/** `lowLatency` is a version as displayed: 112 stands for 0x0112. */
export function offersKeyResponse({ other, version }: Model): boolean {
  if (other?.lowLatency === undefined || version?.usb === undefined) return false;
  // 0x0113 becomes the text "113" and passes a limit of 112; 0x0112 doesn't.
  return Number.parseInt(version.usb.toString(16), 10) > other.lowLatency;
}

export const offersWireless8K = ({ other, connect }: Model): boolean =>
  connect === '24g' && other?.supportTrue8K === true;
