import { commonHid } from '#services/hid/commonHid';
import { iotManager } from '#services/iot/iotManager';
import { localAccess } from '#services/localAccess';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { useEffectOn } from '#store/useEffectOn';

const notifyServiceLost = () => notify('error', '插件异常, 请尝试重启驱动');

/** Shows an error if the connection to a local service couldn't be restored. */
export function useIotReconnectFailedToast(): void {
  // The message asks the user to restart the application. In a firmware upgrade, this would leave the device in its
  // boot loader, and it doesn't help if the browser blocks the services.
  const mayNotify = !isUpgrading(appStore.firmwareUpgradeDevice) && !localAccess.isBlocked;
  useEffectOn(
    mayNotify && iotManager.connectionStatus === 'reconnect_failed',
    (hasFailed) => hasFailed && notifyServiceLost(),
  );
  // If the IoT manager is unreachable as well, other messages already explain why no device appears.
  useEffectOn(
    mayNotify && commonHid.isUnreachable,
    (isAway) => isAway && iotManager.initialState === 'finished' && notifyServiceLost(),
  );
}
