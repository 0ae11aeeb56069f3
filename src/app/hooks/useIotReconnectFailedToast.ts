import { commonHid } from '#services/hid/commonHid';
import { iotManager } from '#services/iot/iotManager';
import { tell } from '#services/tell';
import { useWatch } from '#store/useWatch';

const tellLost = () => tell('error', '插件异常, 请尝试重启驱动');

/** Says so when the connection to one of the local services could not be restored. */
export function useIotReconnectFailedToast(): void {
  useWatch(iotManager.connectionStatus, (status) => status === 'reconnect_failed' && tellLost());
  // While the IoT manager is away too, other messages say why no device comes.
  useWatch(
    commonHid.isUnreachable,
    (isAway) => isAway && iotManager.initialState === 'finished' && tellLost(),
  );
}
