import { commonHid } from '#services/hid/commonHid';
import { iotManager } from '#services/iot/iotManager';
import { localAccess } from '#services/localAccess';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { useEffectOn } from '#store/useEffectOn';

const notifyServiceLost = () => notify('error', '插件异常, 请尝试重启驱动');

/** Says so when the connection to one of the local services could not be restored. */
export function useIotReconnectFailedToast(): void {
  // Whoever restarts in the middle of a firmware upgrade leaves the device in its boot loader.
  // And where the browser is in the way, no restart helps.
  const mayNotify = !isUpgrading(appStore.firmwareUpgradeDevice) && !localAccess.isBlocked;
  useEffectOn(
    mayNotify && iotManager.connectionStatus === 'reconnect_failed',
    (hasFailed) => hasFailed && notifyServiceLost(),
  );
  // While the IoT manager is away too, other messages say why no device comes.
  useEffectOn(
    mayNotify && commonHid.isUnreachable,
    (isAway) => isAway && iotManager.initialState === 'finished' && notifyServiceLost(),
  );
}
