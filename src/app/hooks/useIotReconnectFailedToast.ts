import { iotManager } from '#services/iot/iotManager';
import { messageBus } from '#services/streams';
import { useWatch } from './useWatch';

/** Says so when the connection to the local services could not be restored. */
export function useIotReconnectFailedToast(): void {
  useWatch(iotManager.connectionStatus, (status) => {
    if (status === 'reconnect_failed') {
      messageBus.next({ type: 'error', message: '插件异常, 请尝试重启驱动' });
    }
  });
}
