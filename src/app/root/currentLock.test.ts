/*
 * Checks which reason wins when several could lock the window at once. Each row names facts that
 * are applied to a keyboard fixture, and the key that `currentLock` should then return.
 */
import { expect, it, onTestFinished } from 'vitest';
import { safeSessionStorage } from '#base/localStore';
import { type KeyboardFixture, keyboardFixture } from '#tests/support/testStore';
import { currentLock } from './currentLock';

const facts = {
  reset: ({ record }) => (record.恢复默认状态事件 = 'start_开始调用'),
  arrival: ({ store }) => (store.初始化设备列表 = [store.getCurrentDeviceIdAddr()]),
  reading: ({ record }) => (record.读取设备状态事件 = 'ing_调用中'),
  keys: ({ record }) => (record.areKeysBeingRead = true),
  radio: ({ record }) => (record.deviceType.connect = '24g'),
  sleep: ({ record }) => (record.isSleep = true),
  page: ({ store }) => (store.isLoading = true),
  // Changes nothing in the store: the message about the services is an argument, so the test
  // passes 'lost' if a row has this name.
  services: () => {},
  update: () => safeSessionStorage.setItem('appUpPath', 'path'),
} satisfies Record<string, (fixture: KeyboardFixture) => unknown>;

// The second to fourth rows drop the winning reason one at a time, so that the next one shows.
// `keys` needs `page` to have an effect: `['keys', 'radio']` alone gives undefined.
it.each<[(keyof typeof facts)[], string | undefined]>([
  [[], undefined],
  [['page', 'services', 'reading', 'arrival', 'reset'], 'resetting'],
  [['page', 'services', 'reading', 'arrival'], 'initializing-device'],
  [['page', 'services', 'reading'], 'reading-device-configs-wired'],
  [['page', 'services', 'reading', 'radio'], 'reading-device-configs-wireless'],
  [['page', 'services'], 'iot-connection-status'],
  [['services', 'update'], undefined],
  [['page', 'keys'], 'global-loading'],
  [['page', 'keys', 'radio'], 'reading-device-configs-wireless'],
  [['keys', 'radio'], undefined],
  [['page', 'keys', 'sleep'], 'wireless-device-disconnected'],
])('%j locks the window as %s', (names, key) => {
  // Registered before the facts run: session storage outlives the test, and a failed expectation
  // would skip a cleanup at the end.
  onTestFinished(() => safeSessionStorage.removeItem('appUpPath'));
  const fixture = keyboardFixture();
  for (const name of names) facts[name](fixture);
  expect(currentLock(fixture.store, names.includes('services') ? 'lost' : undefined)?.key).toBe(key);
});
