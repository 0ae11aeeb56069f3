/*
 * Tests when the welcome page may close, by overriding a few facts of a common baseline in each
 * row.
 */
import { expect, it } from 'vitest';
import { isWelcomeOver } from './leaveRule';

/**
 * With these facts alone the result is false, so a row expecting true proves that its own change
 * ends the search.
 */
const searching = {
  isUseIotSDK: true,
  isBootDevice: false,
  isAutoConnectWhenDeviceIsConnected: false,
  isDeviceConnected: false,
  isShowDeviceRecoveryPage: false,
  isOpenedIot: 'ing',
} as const;

it.each<[Partial<Parameters<typeof isWelcomeOver>[0]>, boolean]>([
  [{}, false],
  [{ isOpenedIot: 'failed' }, false],
  [{ isOpenedIot: 'success' }, true],
  [{ isDeviceConnected: true }, true],
  [{ isDeviceConnected: true, isUseIotSDK: false }, false],
  [{ isDeviceConnected: true, isBootDevice: true }, false],
  [{ isOpenedIot: 'success', isAutoConnectWhenDeviceIsConnected: true }, false],
])('the search with %o is over: %s', (facts, isOver) => {
  expect(isWelcomeOver({ ...searching, ...facts })).toBe(isOver);
});
