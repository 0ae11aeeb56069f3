import { commonHid } from '#services/hid/commonHid';
import { iotManager } from '#services/iot/iotManager';
import { messageBus } from '#services/streams';
import { useWatch } from '#store/useWatch';

const tell = () => messageBus.next({ type: 'error', message: '插件异常, 请尝试重启驱动' });

/** Says so when the connection to one of the local services could not be restored. */
export function useIotReconnectFailedToast(): void {
  useWatch(iotManager.connectionStatus, (status) => status === 'reconnect_failed' && tell());
  // While the IoT manager is away too, other messages say why no device comes.
  useWatch(commonHid.isUnreachable, (isAway) => isAway && iotManager.initialState === 'finished' && tell());
}
