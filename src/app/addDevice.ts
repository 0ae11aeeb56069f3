import { appStore } from '#store';
import { recordKey } from '#store/devices';
import { useEffectOn } from '#store/useEffectOn';
import { switchDevice } from './switchDevice';

/** The devices that were there when the user added the one that is awaited. */
let earlier: readonly string[] | undefined;

const deviceKeys = () => appStore.getCurrentDeviceList().map(recordKey);

/** Opens the browser's list of devices; the one that joins by it becomes the current one. */
export async function addDevice(): Promise<void> {
  earlier = deviceKeys();
  // After a list that was just closed, a device that is plugged in later must not take over.
  if (!(await appStore.handleRequestDevice())) earlier = undefined;
}

/** Goes over to an added device once it has its record, which is seconds after it was chosen. */
export function useAddedDevice(): void {
  useEffectOn(appStore.showJumpToOldDriverModal, (isUnsupported) => {
    // It will never join.
    if (isUnsupported) earlier = undefined;
  });
  const added =
    earlier && appStore.getCurrentDeviceList().find((record) => !earlier?.includes(recordKey(record)));
  useEffectOn(added, () => {
    if (!added) return;
    earlier = undefined;
    switchDevice(added);
  });
}
