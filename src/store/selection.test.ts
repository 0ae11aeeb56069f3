/*
 * Checks the store's keyboard view against records built by `keyboardFixture`: layout sizes, cells
 * and selection, key marks, and the layer being edited. The tests change the record or the store
 * directly and then read the getters again, which compute their answers on each call. The mark
 * test therefore depends on its order, since each step builds on the layer entries and flags set
 * before it.
 */
import { expect, it } from 'vitest';
import type { KeyLayoutId } from '#devices/types';
import { loadKeyboardUiInfo } from '#profiles/layouts';
import { keyboardFixture } from '#tests/support/testStore';
import { keyIdentity } from './keyData/identity';
import { markableKeys } from './selection';

/**
 * The cast hides the case of no identity, which `markableKeys` checks for, so pass only key names
 * that `keyIdentity` knows.
 */
const identity = (key: string) => ({ ...keyIdentity(key) }) as { original: number; index: number };

// An unknown layout name and a missing one both count as 104 keys.
it.each<[KeyLayoutId | undefined, number]>([
  ['Special33', 33],
  ['Common87_model_UK', 87],
  ['Unknown', 104],
  [undefined, 104],
])('layout %s names %i keys', (keyLayout, count) => {
  expect(keyboardFixture([], {}, { keyLayout }).store.keyCount).toBe(count);
});

it('builds one cell per key and knob part and selects all that have a switch', () => {
  const knob = ['AudioVolumeDown', 'AudioVolumeMute', 'AudioVolumeUp'];
  const { store } = keyboardFixture([], { knobKeyCodes: knob }, { keyLayout: 'Common87' });
  // 87 layout keys plus 3 knob parts make 90 cells; `selectAll` then leaves the knob parts out,
  // hence 87 below.
  expect(Object.keys(store.keyboardState.keys)).toHaveLength(90);
  store.selectAll();
  expect(store.当前选中按键_多键).toHaveLength(87);
  store.reset_键盘状态_UI层();
  expect([store.当前选中按键_多键, store.当前选中按键_单键]).toEqual([[], null]);
  expect(Object.values(store.keyboardState.keys).some((cell) => cell.isSelected)).toBe(false);
});

it('knows the keys of a model once its picture is there', async () => {
  const knobKeyCodes = ['AudioVolumeDown', 'AudioVolumeMute', 'AudioVolumeUp'];
  const { store } = keyboardFixture([], { knobKeyCodes }, { keyLayout: 'Common85_S75X_A' });
  const { layout } = (await loadKeyboardUiInfo(store.keyLayout))!;
  const { keys } = await store.createKeyboardStateAsync();
  // Sorted, because only the set of names matters and not the order of the cells.
  expect(Object.keys(keys).sort()).toEqual(Object.keys(layout).sort());
});

it('tells remapped, disabled and system keys of the layer on show', () => {
  const { store, record, base, fn } = keyboardFixture(['KeyQ'], { forceSystemKeyCodes: ['Escape'] });
  base().push(
    { type: 'combo', ...identity('KeyB_index1'), skey: 4, key: 0, key2: 0 },
    { type: 'forbidden', ...identity('KeyC') },
  );
  fn().push({ type: 'ConfigUnknown', ...identity('KeyZ'), value: [10, 99, 0, 0] });
  record.磁轴.WASDSwap = true;
  record.磁轴.snapKeys = [{ key1: 'KeyJ', key2: 'KeyK' }];

  const changed = () => ['KeyB', 'KeyB_index1', 'KeyW', 'KeyK', 'KeyC'].filter(store.getIs改键);
  // KeyB stays unchanged because KeyB_index1 is a different physical key. KeyW counts through the
  // WASD swap and KeyK through its snap pair, while a forbidden key is disabled, not remapped.
  expect(changed()).toEqual(['KeyB_index1', 'KeyW', 'KeyK']);
  expect([store.getIs禁用('KeyC'), store.checkIsSystemKey('Fn')]).toEqual([true, false]);
  const markable = () =>
    ['KeyQ', 'KeyW', 'KeyK', 'KeyC', 'KeyZ', 'Escape'].filter((key) => markableKeys(store).has(key));
  expect(markable()).toEqual(['KeyW', 'KeyK', 'KeyC']);

  store.isFnLayer = true;
  // Swaps and snap pairs count on the base layer only, and `ConfigUnknown` is no remap type.
  expect(changed()).toEqual([]);
  // The order is that of insertion: the fixed Fn keys, the model's forced keys, then keys found in
  // the Fn layers.
  expect([...store.系统按键]).toEqual(['Fn', 'r_Fn', 'Fn_index1', 'Escape', 'KeyZ']);
  expect(['KeyZ', 'Escape', 'KeyQ'].filter(store.checkIsSystemKey)).toEqual(['KeyZ', 'Escape']);
  expect(markable()).toEqual(expect.arrayContaining(['KeyZ', 'Escape']));

  store.isFnLayer = undefined;
  record.isOnline = false;
  // Nothing has removed KeyC's entry, yet an offline keyboard reports no disabled key.
  expect(store.getIs禁用('KeyC')).toBe(false);
});

it('edits the layer that the keyboard is on', () => {
  const { store, record } = keyboardFixture();
  store.板载 = 3;
  record.KB改键设置.当前Fn按键层 = 1;
  expect([record.KB改键设置.当前按键层, store.板载_fn层]).toEqual([3, 1]);
  expect([store.totalLayers, store.totalFnLayers]).toEqual([4, 1]);
  record.KB改键设置.当前Fn系统 = 'mac';
  // The count is looked up by the current Fn system, so switching the system alone changes it.
  expect(store.totalFnLayers).toBe(0);
});
