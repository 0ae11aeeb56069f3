/*
 * Checks which one message wins when several busy facts hold at once. Each row of the table names
 * only the facts that differ from an idle device, and the key it expects, or undefined where the
 * user may go on.
 */
import { expect, it } from 'vitest';
import { type BusyFacts, lockMessage } from './lockMessage';

const idle: BusyFacts = {
  恢复默认状态事件: 'none_调用结束',
  读取设备状态事件: 'none_调用结束',
  isAway: false,
  areKeysBeingRead: false,
  isInitializingDevice: false,
  isDeviceInWirelessMode: false,
  isLoading: false,
  screenProgress: undefined,
  connectionMessage: undefined,
  isUpdatingApplication: false,
};
/**
 * The lost connection and the loading flag are set too, so that rows built on this also show that
 * reading outranks both.
 */
const reading = { 读取设备状态事件: 'ing_调用中', connectionMessage: 'lost', isLoading: true } as const;
const initializing = { ...reading, isInitializingDevice: true };

// Keys being read without `isLoading` lock nothing: that fact only picks the text once loading has
// locked the window.
it.each<[Partial<BusyFacts>, string | undefined]>([
  [{}, undefined],
  [{ ...initializing, 恢复默认状态事件: 'start_开始调用' }, 'resetting'],
  [initializing, 'initializing-device'],
  [reading, 'reading-device-configs-wired'],
  [{ ...reading, isDeviceInWirelessMode: true }, 'reading-device-configs-wireless'],
  [{ connectionMessage: 'lost', isLoading: true }, 'iot-connection-status'],
  [{ connectionMessage: 'lost', isUpdatingApplication: true }, undefined],
  [{ isLoading: true, areKeysBeingRead: true }, 'global-loading'],
  [
    { isLoading: true, areKeysBeingRead: true, isDeviceInWirelessMode: true },
    'reading-device-configs-wireless',
  ],
  [{ areKeysBeingRead: true, isDeviceInWirelessMode: true }, undefined],
  [{ isLoading: true, isAway: true, areKeysBeingRead: true }, 'wireless-device-disconnected'],
])('%o locks the window as %s', (facts, key) => {
  // Only keys are compared, so the texts may change freely.
  expect(lockMessage({ ...idle, ...facts })?.key).toBe(key);
});
