import { commonHid } from '#services/hid/commonHid';
import { iotManager } from '#services/iot/iotManager';
import { localAccess } from '#services/localAccess';
import { tell } from '#services/tell';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { useWatch } from '#store/useWatch';

const tellLost = () => tell('error', '插件异常, 请尝试重启驱动');

/** Says so when the connection to one of the local services could not be restored. */
export function useIotReconnectFailedToast(): void {
  // Whoever restarts in the middle of a firmware upgrade leaves the device in its boot loader.
  // And where the browser is in the way, no restart helps.
  const mayTell = !isUpgrading(appStore.firmwareUpgradeDevice) && !localAccess.isBlocked;
  useWatch(
    mayTell && iotManager.connectionStatus === 'reconnect_failed',
    (hasFailed) => hasFailed && tellLost(),
  );
  // While the IoT manager is away too, other messages say why no device comes.
  useWatch(
    mayTell && commonHid.isUnreachable,
    (isAway) => isAway && iotManager.initialState === 'finished' && tellLost(),
  );
}
