import type { DeviceCallState } from '#devices/types';
import { getString, type TextKey } from '#i18n/text';

/** Why the window is locked. */
export interface RootLockMessage {
  /** Names the situation. */
  readonly key: string;
  /** Already looked up. */
  readonly text: string;
}

export interface BusyFacts {
  readonly 恢复默认状态事件: DeviceCallState;
  readonly 读取设备状态事件: DeviceCallState;
  readonly isAway: boolean;
  readonly areKeysBeingRead: boolean;
  readonly isInitializingDevice: boolean;
  readonly isDeviceInWirelessMode: boolean;
  readonly isLoading: boolean;
  /** How far a screen is, 0 to 1, for which the device has to wait. */
  readonly screenProgress: number | undefined;
  /** Of the connection to the local services. */
  readonly connectionMessage: string | undefined;
  /** An update of the application restarts the services by itself. */
  readonly isUpdatingApplication: boolean;
}

export const isRunning = (event: DeviceCallState) => event !== 'none_调用结束';

const lock = (key: string, text: TextKey): RootLockMessage => ({ key, text: getString(text) });

const slowReading = () => lock('reading-device-configs-wireless', '读取设备配置加载文本_无线模式');

/** The one thing the user is told to wait for: the rarest and longest first. */
export function lockMessage(facts: BusyFacts): RootLockMessage | undefined {
  const { isDeviceInWirelessMode: isWireless, connectionMessage } = facts;
  if (isRunning(facts.恢复默认状态事件)) return lock('resetting', '恢复出厂提示文本');
  if (facts.isInitializingDevice) return lock('initializing-device', '初始化设备加载文本');
  if (isRunning(facts.读取设备状态事件)) {
    return isWireless ? slowReading() : lock('reading-device-configs-wired', '读取设备配置加载文本_有线模式');
  }
  if (connectionMessage && !facts.isUpdatingApplication) {
    return { key: 'iot-connection-status', text: connectionMessage };
  }
  if (!facts.isLoading) return undefined;
  if (facts.isAway) return lock('wireless-device-disconnected', '设备未连接');
  if (facts.areKeysBeingRead && isWireless) return slowReading();
  const { key, text } = lock('global-loading', '请稍候');
  const { screenProgress } = facts;
  return { key, text: screenProgress === undefined ? text : `${text} ${Math.floor(screenProgress * 100)}%` };
}
