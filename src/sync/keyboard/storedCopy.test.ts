/*
 * Checks what the page may take from the key data stored in the browser and what it must still ask
 * the keyboard. The tests share one simulated page, plug in simulated keyboards and run passes
 * that carry changes to them; restart() keeps the stored data with true and drops it with false.
 * Expectations look at both ends: the record that the page shows, and the keyboard's own cells,
 * tables or traffic log.
 */
import '#tests/support/simulatedHid';

import { expect, it, vi } from 'vitest';
import type { UiMacroEvent } from '#keys/macro';
import { loadProfile } from '#profiles/families';
import { deviceList } from '#protocol/common/pages';
import { recordKey } from '#store/devices';
import { enqueueKeyChange } from '#store/keyData/pendingChanges';
import { readStoredKeyInfo, writeStoredKeyInfo } from '#store/keyData/storedKeys';
import { blankMacro } from '#store/macros';
import {
  cellOf,
  controls,
  fastForwardUntil,
  simulatedPage,
  simulator,
  slotOf,
} from '#tests/support/simulatedPage';

const page = simulatedPage();
const name = 'magneticKeyboard';

const readsOfLayers = () =>
  controls.log(name).filter(({ bytes }) => [138, 144, 229].includes(bytes[0] ?? 0)).length;

it('saves reading the keys at the next connection until one is picked', async () => {
  await page.plug(name);
  page.store.板载 = 1;
  await page.runPass();
  expect(readsOfLayers()).toBeGreaterThan(50);
  // Cleared before the restart, so that the 0 below covers connecting as well as the pass after
  // it.
  controls.clearLog(name);
  const record = await page.restart(name, true);
  await page.runPass();
  expect([record.KB改键设置.当前按键层, readsOfLayers()]).toEqual([1, 0]);
  // The layer is read as soon as a key is selected, while the user still chooses its action.
  page.select('KeyA');
  await page.runPass();
  expect(readsOfLayers()).toBeGreaterThan(10);
  controls.clearLog(name);
  page.remap('KeyA', 'KeyB');
  await page.runPass();
  expect([cellOf(name, 'KeyA', 1), readsOfLayers()]).toEqual([[0, 5, 0, 0], 0]);
});

it('reading ahead leaves the keyboard on the layer that its own key has chosen', async () => {
  await page.plug(name);
  await page.restart(name, true);
  page.select('KeyA');
  // The layer changes inside the simulator, not through the page. The pass must send a message
  // that starts with 132 but none that starts with 4; the first half keeps the test from passing
  // when nothing is sent at all.
  simulator.keyboard(name).settings.profile = 1;
  controls.clearLog(name);
  await page.runPass();
  const [isAsked, isMoved] = [132, 4].map((code) =>
    controls.log(name).some(({ bytes }) => bytes[0] === code),
  );
  expect([isAsked, isMoved]).toEqual([true, false]);
});

// Each replacement leaves valid JSON with a wrong value in it, so parsing alone doesn't reveal the
// damage.
it.each([
  ['a layer', /"configs":\[\{/, '"configs":[null,{'],
  ['a key', /"skey":5/, '"skey":"x"'],
  ['a travel', /"travel":[\d.]+/, '"travel":"x"'],
])('is dropped when %s in it is damaged', async (_, sound, damaged) => {
  const record = await page.plug(name);
  page.remap('KeyA', 'KeyB');
  await page.runPass();
  const stored = localStorage.getItem('KeyInfo_9999') ?? '';
  // Without a match, replace() would return the text unchanged and the test would pass with sound
  // data.
  expect(stored).toMatch(sound);
  localStorage.setItem('KeyInfo_9999', stored.replace(sound, damaged));
  const again = await page.restart(name, true);
  expect([page.shownKeys(again), again.磁轴.所有按键, page.toasts]).toEqual([
    page.shownKeys(record),
    record.磁轴.所有按键,
    [],
  ]);
});

it.each([
  ['the page', [], () => Object.assign(page.store, { 板载: 1 })],
  ['the page, of several keys', ['KeyB'], () => Object.assign(page.store, { 板载: 1 })],
  ['its own key', [], () => controls.switch(name, 'profile', 1)],
])('lets the switch types follow from layer to layer by %s', async (_, more, switchLayer) => {
  const record = await page.plug(name);
  const typeOfA = () => record.磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyA')?.轴体;
  for (const layer of [1, 0]) {
    page.store.板载 = layer;
    await page.runPass();
  }
  page.select('KeyA');
  page.store.当前选中按键_多键 = more;
  page.store.轴体设置_当前选中轴体 = '磁玉';
  page.store.保存轴体设置();
  // No pass runs between saving and switching, so the change is still waiting when the layer
  // changes.
  switchLayer();
  await page.runPass();
  // The length tells a layer that is really shown from a hidden one, whose list is empty.
  expect([typeOfA(), record.磁轴.所有按键.length > 50]).toEqual(['磁玉', true]);
  // Save the type again: it's displayed on this layer, too, but not written there yet.
  page.store.保存轴体设置();
  await page.runPass();
  const types = [0, 1].map((layer) => simulator.keyboard(name).switches?.table(252, layer)[slotOf('KeyA')]);
  expect(types).toEqual([1, 1]);
});

it.each([
  ['', false],
  [' amid another change', true],
])('shows the switch types that were told last after a new start%s too', async (_, isAmidChange) => {
  await page.plug(name);
  // KeyA gets 磁玉pro on layer 0 and then 磁玉 on layer 1, so the second is the one told last. The
  // travel set after the restart must leave it at 1 on layer 1.
  for (const [layer, type] of ['磁玉pro', '磁玉'].entries()) {
    page.store.板载 = layer;
    await page.runPass();
    page.select('KeyA');
    page.store.轴体设置_当前选中轴体 = type;
    page.store.保存轴体设置();
    await page.runPass();
  }
  controls.switch(name, 'profile', 0);
  if (isAmidChange) {
    page.setTravel('KeyB', 1.2);
    // Not awaited, so that the restart comes 30 ms into this pass.
    page.runPass();
    await vi.advanceTimersByTimeAsync(30);
  }
  await page.restart(name, true);
  page.store.板载 = 1;
  await page.runPass();
  page.setTravel('KeyA', 1.2);
  await page.runPass();
  expect(simulator.keyboard(name).switches?.table(252, 1)[slotOf('KeyA')]).toBe(1);
});

it('carries no switch type along that was only on show, or written with a travel', async () => {
  await page.plug(name);
  page.select('KeyA');
  page.store.轴体设置_当前选中轴体 = '磁玉';
  page.store.保存轴体设置();
  await page.runPass();
  page.store.板载 = 1;
  await page.runPass();
  // Restart without the stored copy, as on another computer.
  await page.restart(name, false);
  // Layer 1 comes first, and its own type 0 is written there along with the travel. If that
  // counted as chosen, the visit to layer 0 would replace the 1 there with 0.
  for (const layer of [1, 0]) {
    page.store.板载 = layer;
    await page.runPass();
    page.setTravel('KeyA', 1.2);
    await page.runPass();
  }
  const types = [0, 1].map((layer) => simulator.keyboard(name).switches?.table(252, layer)[slotOf('KeyA')]);
  expect(types).toEqual([1, 0]);
});

it('keeps the bindings when an equal keyboard is reset while the keys are read for a write', async () => {
  await page.plug(name);
  page.select('KeyP');
  page.store.state_高级键_切换开关.组合键 = ['KeyZ'];
  page.store.同步到设备_高级键_长按连点_TGL();
  await page.runPass();
  const record = await page.restart(name, true);
  await page.plug('twin', 'magneticKeyboard');
  await page.store.handleSwitchDevice(recordKey(record));
  const dev = page.keyboard(record);
  // Bound before the spy is set, so that the mock can still call the real read after it has reset
  // the twin.
  const read = dev.getKeyConfig.bind(dev);
  vi.spyOn(dev, 'getKeyConfig').mockImplementationOnce((...layer) => {
    controls.reset('twin');
    return read(...layer);
  });
  enqueueKeyChange(record, '配置修改', []);
  await page.runPass(2);
  expect(cellOf(name, 'KeyP')).toEqual([0, 29, 0, 0]);
});

it('tells which macro slots are taken', async () => {
  const record = await page.plug(name);
  const assign = async (key: string, isFn = false) => {
    const event: UiMacroEvent[] = [
      { type: 'keyboard', keyCode: 'KeyB', isDown: true },
      { type: 'delay', delay: 20 },
      { type: 'keyboard', keyCode: 'KeyB', isDown: false },
    ];
    page.select(key);
    page.store.isFnLayer = isFn || undefined;
    page.store.currentSelectedMacro_键盘设置_宏设置 = { ...blankMacro(), id: 'm', event };
    page.store.设置改键('宏设置');
    await page.runPass();
  };
  // The third number of a cell is the macro slot: KeyA gets 0, KeyB on the Fn layer 1 and KeyC 2.
  // Assigning KeyA again reuses 0 instead of taking 3.
  await assign('KeyA');
  await assign('KeyB', true);
  await assign('KeyC');
  await assign('KeyA');
  expect([cellOf(name, 'KeyA'), cellOf(name, 'KeyC')]).toEqual([
    [9, 0, 0, 0],
    [9, 0, 2, 0],
  ]);

  // Lose the Fn layer that uses macro slot 1 when the keyboard connects.
  writeStoredKeyInfo(9999, { ...readStoredKeyInfo(9999), fnConfigs: [] });
  // A spy on the prototype also reaches a protocol object that the restart creates. Only the first
  // call gets the empty list. KeyE must then get slot 3, because 1 still belongs to KeyB on the Fn
  // layer.
  const lost = vi.spyOn(page.keyboard(record).constructor.prototype, 'getFnKeyConfig');
  lost.mockResolvedValueOnce(deviceList([], false));
  const back = await page.restart(name, true);
  await assign('KeyE');
  expect(cellOf(name, 'KeyE')).toEqual([9, 0, 3, 0]);

  // Use up all macro slots on another layer.
  const again = await page.restart(name, true);
  const keyboard = simulator.keyboard(name);
  const { factoryLayer } = keyboard;
  // A cell has four bytes. These positions point to the third one wherever the factory layer has a
  // value there, and at - 2 leads back to the start: position 6 belongs to the cell that starts at
  // 4. Fifty cells take slots 0 to 49, so KeyD finds none free and keeps its old cell.
  const keys = [...factoryLayer.keys()].filter((at) => at % 4 === 2 && factoryLayer[at]);
  for (const [slot, at] of keys.slice(0, 50).entries()) keyboard.layer(3).set([9, 0, slot, 0], at - 2);
  await assign('KeyD');
  await page.runPass(2);
  expect([cellOf(name, 'KeyD'), page.toasts]).toMatchObject([[0, 0, 7, 0], [{ message: '写入失败' }]]);
  expect(page.shownKeys(again).base).toEqual(page.shownKeys(back).base);
});

it('a macro slot that was given elsewhere on the Fn layer of another system is not free', async () => {
  await page.plug(name);
  for (const system of [1, 0]) {
    controls.switch(name, 'system', system);
    await vi.advanceTimersByTimeAsync(1000);
    await page.runPass();
  }
  await page.restart(name, true);
  const layer = simulator.keyboard(name).fnLayer(1, 0);
  // Written straight to the keyboard after the restart, so the stored copy can't know of it. Slot
  // 0 is now taken, and KeyA must get 1.
  layer.set([9, 0, 0, 0], 4 * slotOf('KeyB'));
  page.bindMacro('KeyA', 'KeyX');
  await page.runPass();
  expect(cellOf(name, 'KeyA')).toEqual([9, 0, 1, 0]);
});

it('reads the keys of an internet café’s keyboard that tells of a reset', async () => {
  const model = { id: 2802, matrix: (await loadProfile('Cafe_02'))!.base };
  await page.plug('café', 'magneticKeyboard', model);
  page.remap('KeyA', 'KeyB');
  await page.runPass();
  localStorage.setItem('2802_RTStab_value', '50');
  controls.unplug('café');
  const record = await page.plug('reset café', 'magneticKeyboard', { ...model, cafeReset: true });
  expect(page.shownKeys(record).base).toEqual({});
  expect(record.磁轴.所有按键.length).toBeGreaterThan(50);
  expect(localStorage.getItem('2802_RTStab_value')).toBeNull();

  // The keyboard still reports its reset after the guest has changed a key.
  page.remap('KeyA', 'KeyC');
  await page.runPass();
  await page.reload();
  // Once the page is connected again, KeyA (4) must still be mapped to KeyC (6), although the
  // keyboard has reported the reset a second time.
  await fastForwardUntil(() => page.store.isDeviceConnected && page.store.初始化设备列表.length === 0);
  expect(page.shownKeys(page.store.getCurrentDevice()).base).toEqual({ '4/0': '0 6 0 0' });
});
