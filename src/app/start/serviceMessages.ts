import { sleep } from '#base/waiting';
import {
  DeviceError,
  type DeviceErrorEvent,
  deviceErrorBus,
  type HttpStatusEvent,
  httpStatusBus,
  messageBus,
} from '#services/streams';
import { appStore } from '#store';
import { endExpiredSession } from '#store/account/session';
import { showToast } from './toasts';

/** How long loading indicators stay after a reply, in milliseconds: quick replies would make them flicker. */
const settledDelay = 1200;
const errorDelay = 1000;

let newestRequest = 0;

async function followRequest({ status }: HttpStatusEvent): Promise<void> {
  if (status === 'pending') {
    newestRequest += 1;
    appStore.isWaitingServerResponse = true;
    appStore.isWaitingShareImage = true;
    return;
  }
  const request = newestRequest;
  await sleep(status === 'settled' ? settledDelay : errorDelay);
  // Signing in takes two requests. Keep the loading indicators if the second one has already started.
  if (request !== newestRequest) return;
  appStore.isWaitingServerResponse = false;
  if (status === 'error') appStore.isWaitingShareImage = false;
}

function followDeviceError({ errorCode }: DeviceErrorEvent): void {
  const isUnsupported = errorCode === DeviceError.DEVICE_NOT_SUPPORTED;
  appStore.isConnectingWirelessDevicesInWebHidMode = false;
  appStore.isDeviceSupportedInNewDriver = !isUnsupported;
  appStore.showJumpToOldDriverModal = isUnsupported;
}

export function followServices(): void {
  messageBus.subscribe(showToast);
  httpStatusBus.subscribe(followRequest);
  httpStatusBus.subscribe((event) => endExpiredSession(appStore, event));
  deviceErrorBus.subscribe(followDeviceError);
}
