import { appStore } from '#store';
import { recordKey } from '#store/devices';
import { useEffectOn } from '#store/useEffectOn';
import { switchDevice } from './switchDevice';

/** Keys of the devices that were connected before the user opened the chooser. Unset if no new device is expected. */
let keysBeforeChoice: readonly string[] | undefined;

const deviceKeys = () => appStore.getCurrentDeviceList().map(recordKey);

/** Opens the browser's device chooser. A device that is chosen there becomes the current one. */
export async function addDevice(): Promise<void> {
  keysBeforeChoice = deviceKeys();
  // If no new device was opened, stop waiting: otherwise, a device that is plugged in later would become current.
  if (!(await appStore.handleRequestDevice())) keysBeforeChoice = undefined;
}

/** Makes an added device the current one when its record appears, which may be seconds after it was chosen. */
export function useAddedDevice(): void {
  useEffectOn(appStore.showJumpToOldDriverModal, (isUnsupported) => {
    // Don't wait for an unsupported device: it never gets a record.
    if (isUnsupported) keysBeforeChoice = undefined;
  });
  const added =
    keysBeforeChoice &&
    appStore.getCurrentDeviceList().find((record) => !keysBeforeChoice?.includes(recordKey(record)));
  useEffectOn(added, () => {
    if (!added) return;
    keysBeforeChoice = undefined;
    switchDevice(added);
  });
}
