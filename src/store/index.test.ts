/*
 * Checks that members of a slice stay live on the shared store, and that assembling refuses a name
 * defined twice.
 */
import { expect, it } from 'vitest';
import { createAppStore } from './index';

it('keeps accessors alive and refuses a name that two parts define', () => {
  const store = createAppStore();
  expect(store.getCurrentDevice().name).toBe('离线设备');
  store.当前选中按键_多键 = ['KeyA'];
  expect(store._当前选中按键_多键).toEqual(['KeyA']);

  const part = () => ({ addConfig: () => {} });
  expect(() => createAppStore([part, part])).toThrow('addConfig');
});
