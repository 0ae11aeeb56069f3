import { useState } from 'react';
import { tryAwait } from '#base/waiting';
import { getString, type TextKey } from '#i18n/text';
import { type ConnectionStatus, iotManager } from '#services/iot/iotManager';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { useEffectOn } from '#store/useEffectOn';
import { accessAdvice } from '../prompts/accessAdvice';

/** Reconnects to the local services if the connection is lost. Returns a message while they can't be reached. */
export function useIotConnectionMessage(): string | undefined {
  const [message, setMessage] = useState<TextKey>();

  const follow = async (status: ConnectionStatus | undefined, isCurrent: () => boolean) => {
    switch (status) {
      case 'disconnected':
        if (iotManager.isUpdating) return;
        setMessage('IOT 连接意外断开, 尝试自动重连中...');
        await tryAwait(iotManager.reconnect());
        return;
      case 'reconnecting':
        return setMessage('正在尝试重启IOT');
      case 'reconnect_failed':
        return setMessage('插件异常, 请尝试重启驱动');
      // Treat both alike: 'connected' may replace 'reconnect_success' before the page redraws.
      case 'connected':
      case 'reconnect_success': {
        if (!message) return;
        const [, failure] = await tryAwait(appStore.handleAutoConnectDevice());
        if (!failure && isCurrent()) setMessage(undefined);
        return;
      }
      default:
        setMessage(undefined);
    }
  };

  // Don't reconnect during a firmware upgrade: it isn't necessary, and a browser prompt could cover the progress.
  const status = isUpgrading(appStore.firmwareUpgradeDevice) ? undefined : iotManager.connectionStatus;
  useEffectOn(status, () => {
    let isCurrent = true;
    void follow(status, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  });

  return accessAdvice() ?? (message && getString(message));
}
