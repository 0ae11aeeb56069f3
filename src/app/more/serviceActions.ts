import { sleep, tryAwait } from '#base/waiting';
import { syncNowBus } from '#devices/buses';
import { iotManager } from '#services/iot/iotManager';
import { localAccess } from '#services/localAccess';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { leaveServiceEffect } from '#store/light/zones';
import { canSwitchLocalServices, switchLocalServices } from '#store/localServices';
import { offerServiceUpdate } from '../prompts/serviceUpdate';

/** Milliseconds for the device to switch to another light effect before the page reloads. */
const LIGHT_WRITE_TIME = 1000;

export async function checkIotServiceUpdate(): Promise<void> {
  const [isOutdated, failure] = await tryAwait(iotManager.checkUpdateForWeb());
  // If the browser blocks the services, a message about this is already visible.
  if (failure || localAccess.isBlocked) return;
  if (isOutdated) offerServiceUpdate();
  else notify('info', '当前IOT版本为最新无需升级');
}

export const turnOnIotDriver = (): void => switchLocalServices(true);

export async function turnOffIotDriver(): Promise<void> {
  if (!canSwitchLocalServices()) return;
  leaveServiceEffect(appStore.getCurrentDevice());
  syncNowBus.next();
  await sleep(LIGHT_WRITE_TIME);
  switchLocalServices(false);
}
