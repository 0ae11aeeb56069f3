import '#tests/support/simulatedHid';

import { expect, it } from 'vitest';
import type { UiMacroEvent } from '#keys/macro';
import { readStoredKeyInfo, writeStoredKeyInfo } from '#store/keyData/storedKeys';
import { blankMacro } from '#store/macros';
import { cellOf, controls, simulatedPage } from '#tests/support/syncEngine';

const page = simulatedPage();
const name = 'magneticKeyboard';

const readsOfLayers = () =>
  controls.log(name).filter(({ bytes }) => [138, 144, 229].includes(bytes[0] ?? 0)).length;

it('saves reading the keys at the next connection', async () => {
  await page.plug(name);
  page.store.板载 = 1;
  await page.pass();
  expect(readsOfLayers()).toBeGreaterThan(100);
  controls.clearLog(name);
  const record = await page.restart(name, true);
  expect([record.KB改键设置.当前按键层, readsOfLayers()]).toEqual([1, 0]);
});

it('lets the switch types follow from layer to layer', async () => {
  const record = await page.plug(name);
  const typeOfA = () => record.磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyA')?.轴体;
  for (const layer of [1, 0]) {
    page.store.板载 = layer;
    await page.pass();
  }
  page.select('KeyA');
  page.store.轴体设置_当前选中轴体 = '磁玉';
  page.store.保存轴体设置();
  page.store.板载 = 1;
  await page.pass();
  expect([typeOfA(), record.磁轴.所有按键.length > 50]).toEqual(['磁玉', true]);
});

it('tells which macro slots are taken', async () => {
  const record = await page.plug(name);
  const assign = async (key: string, isFn = false) => {
    const event: UiMacroEvent[] = [
      { type: 'keyboard', keyCode: 'KeyB', isDown: true },
      { type: 'delay', delay: 20 },
    ];
    page.select(key);
    page.store.isFnLayer = isFn || undefined;
    page.store.currentSelectedMacro_键盘设置_宏设置 = { ...blankMacro(), id: 'm', event };
    page.store.设置改键('宏设置');
    await page.pass();
  };
  await assign('KeyA');
  await assign('KeyB', true);
  await assign('KeyC');
  await assign('KeyA');
  expect([cellOf(name, 'KeyA'), cellOf(name, 'KeyC')]).toEqual([
    [9, 0, 0, 0],
    [9, 0, 2, 0],
  ]);

  // All others on the other layers.
  const info = readStoredKeyInfo(9999);
  const taken = Array.from({ length: 50 }, (_, macroIndex) => ({
    ...{
      type: 'ConfigMacro' as const,
      original: 4,
      index: macroIndex,
      macro: [],
      repeatCount: 1,
      macroIndex,
    },
    macroType: 'repeat_times' as const,
  }));
  info.configs.find(({ profile }) => profile === 3)?.configs.push(...taken);
  writeStoredKeyInfo(9999, info);
  const again = await page.restart(name, true);
  await assign('KeyD');
  expect(cellOf(name, 'KeyD')).toEqual([0, 0, 7, 0]);
  expect(page.shownKeys(again).base).toEqual(page.shownKeys(record).base);
});

it('starts from the factory keys when a keyboard of an internet café has been reset', async () => {
  const café = ['café', 'magneticKeyboard', { id: 2802 }] as const;
  await page.plug(...café);
  page.remap('KeyA', 'KeyB');
  await page.pass();
  localStorage.setItem('2802_RTStab_value', '50');
  controls.unplug('café');
  const record = await page.plug('reset café', 'magneticKeyboard', { id: 2802, cafeReset: true });
  expect(page.shownKeys(record).base).toEqual({});
  expect(record.磁轴.所有按键.length).toBeGreaterThan(50);
  expect(localStorage.getItem('2802_RTStab_value')).toBeNull();
});
