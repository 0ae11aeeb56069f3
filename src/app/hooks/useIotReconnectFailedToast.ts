import { commonHid } from '#services/hid/commonHid';
import { iotManager } from '#services/iot/iotManager';
import { localAccess } from '#services/localAccess';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { useEffectOn } from '#store/useEffectOn';

const notifyServiceLost = () => notify('error', '插件异常, 请尝试重启驱动');

export function useIotReconnectFailedToast(): void {
  // Don't ask the user to restart the application during a firmware upgrade, since this would leave the device in its
  // boot loader, or if the browser blocks the services, since this wouldn't help.
  const mayNotify = !isUpgrading(appStore.firmwareUpgradeDevice) && !localAccess.isBlocked;
  useEffectOn(
    mayNotify && iotManager.connectionStatus === 'reconnect_failed',
    (hasFailed) => hasFailed && notifyServiceLost(),
  );
  // Notify only if the IoT manager is connected: otherwise, other messages already explain why no device appears.
  useEffectOn(
    mayNotify && commonHid.isUnreachable,
    (isAway) => isAway && iotManager.initialState === 'finished' && notifyServiceLost(),
  );
}
