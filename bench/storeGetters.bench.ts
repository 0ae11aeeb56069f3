/*
 * Fills a store with one keyboard whose keys carry changes, then times groups of store getters on
 * it. Each figure is the average time for one call of a whole group, after 200 calls to warm up.
 * The first group therefore covers a loop through all keys, not a single key.
 */
import '#tests/support/memoryStorage';
import { createAppStore } from '#store';
import { keyIdentity } from '#store/keyData/identity';
import { addDevice } from '#tests/support/testStore';

/** Measures the store getters that a redraw of the keyboard page calls, on a keyboard with every key changed. */
export function measure(): Record<string, string> {
  const store = createAppStore();
  const record = addDevice(store, {});
  store.keyboardState = store.createKeyboardState();
  const keys = Object.keys(store.keyboardState.keys);
  for (const key of keys) {
    const identity = keyIdentity(key);
    if (identity) record.KB改键设置.所有改键信息[0]?.configs.push({ type: 'forbidden', ...identity });
  }
  for (const key of keys) {
    // The spread comes after the zeros, so fields from `keyIdentity` replace them; they stay for a
    // key without an identity.
    store.addConfig({
      type: 'combo',
      ...{ original: 0, index: 0, ...keyIdentity(key) },
      skey: 4,
      key: 0,
      key2: 0,
    });
  }

  const perCall = (read: () => unknown): string => {
    for (let run = 0; run < 200; run += 1) read();
    const start = performance.now();
    for (let run = 0; run < 1000; run += 1) read();
    // The milliseconds of 1000 calls equal the microseconds of one: 50 ms in total are 50 µs per
    // call.
    return `${(performance.now() - start).toFixed(1)} µs`;
  };
  return {
    'marks of all keys of the picture': perCall(() => {
      for (const key of keys) {
        store.shouldShowDisabledStatus(key);
        store.shouldShowChangedStatus(key);
        store.checkIsSystemKey(key);
      }
    }),
    'current device and connection': perCall(() => [store.getCurrentDevice(), store.isDeviceConnected]),
    'advanced bindings': perCall(() => store.高级键_当前绑定项),
    'travel limits and step': perCall(() => [store.选中按键行程最大值, store.travelPrecision]),
    'disabled keys': perCall(() => store.禁用按键列表),
  };
}
