/*
 * Checks how the store's setters change the switch settings of the selected keys, and which
 * changes they queue for the keyboard. A test builds a store around a keyboard record, selects
 * keys, calls setters and then compares the settings in that record. Keys must be selected before
 * a key setter runs, because with an empty selection it returns without changing or queueing
 * anything. Limits and rounding depend on the model's options, its company and its firmware
 * versions, so the tables vary these.
 */
import { expect, it } from 'vitest';
import type { DeviceModelOptions, DeviceRecord } from '#devices/types';
import type { DksSetting } from '#keys/magnetism';
import { keyboardFixture } from '#tests/support/testStore';
import type { AppStore } from './index';

const dks: DksSetting = { type: 'DKS', 触发点行程: 1, 修改按键: [] };
/**
 * A key that loses its advanced binding gets its travels from here: 1.2 for press from
 * `downDefault`, 1.5 for release from `default`.
 */
const travel = { travel: { min: 0.1, max: 4, step: 0.1, default: 1.5, downDefault: 1.2 } };

it('changes marked keys, then the single and the multiple selection, and names each once', () => {
  const { store, record, posted } = keyboardFixture(['KeyA', 'KeyB', 'KeyC']);
  // Marked in reverse, to show that the queued names follow the order of the picture's cells and
  // not the order of marking.
  for (const key of ['KeyB', 'KeyA'])
    Object.assign(store.keyboardState.keys[key] ?? {}, { isSelected: true });
  store.当前选中按键_单键 = 'KeyC';
  // KeyA is marked as well, so it must not be named twice. KeyZ has no switch settings: nothing is
  // changed for it, but the queued change still names it.
  store.当前选中按键_多键 = ['KeyA', 'KeyZ'];
  // This version has steps of 0.01 mm, which turns 1.234 into 1.23. The step is read from the
  // record at each call, so setting the version this late still works.
  record.deviceType.version.usb = 0x300;
  store.设置按下(1.234);
  expect(record.磁轴.所有按键.map(({ 行程设置 }) => 行程设置)).toEqual(
    Array(3).fill({ type: '行程设置', 死区: 0.3, 顶部死区: 0.3, 行程按下: 1.23, 行程抬起: 2.8 }),
  );
  expect(posted()).toEqual([['磁轴修改', ['KeyA', 'KeyB', 'KeyC', 'KeyZ']]]);
});

// The model names no dead zone, so the page starts with 0.3 and allows at most 1. A release travel
// of 5 therefore ends at 4 - 0.3 = 3.7, and a dead zone of 7 at 1.
it.each<[string, (store: AppStore) => void, object]>([
  ['release travel up to the dead zone', (s) => s.设置抬起(5), { 行程抬起: 3.7 }],
  ['release travel not below 0.1', (s) => s.设置抬起(0.05), { 行程抬起: 0.1 }],
  ['press travel up to the maximum', (s) => s.设置按下(9), { 行程按下: 4 }],
  ['dead zone within its range', (s) => s.设置死区(7), { 死区: 1 }],
  ['top dead zone', (s) => s.设置顶部死区(0.123), { 顶部死区: 0.12 }],
])('limits the %s', (_name, set, changed) => {
  const { store, setting } = keyboardFixture(['KeyA'], { travelSetting: travel }, { version: { rf: 0x300 } });
  store.当前选中按键_单键 = 'KeyA';
  set(store);
  expect(setting('KeyA')?.行程设置).toMatchObject(changed);
});

// 1.234 is 246.8 steps of 0.005, which rounds to 247 steps or 1.235. With old firmware the dead
// zone may reach 4 - 0.1 = 3.9, so 2.5 stays, where newer firmware would cut it to 1.
it.each<[string, number, (store: AppStore) => void, object]>([
  ['steps of 0.005 mm', 0x500, (s) => s.设置按下(1.234), { 行程按下: 1.235 }],
  ['dead zones over the whole travel', 0x2ff, (s) => s.设置死区(2.5), { 死区: 2.5 }],
])('keeps to the %s of its firmware', (_name, usb, set, changed) => {
  const { store, setting } = keyboardFixture(['KeyA'], {}, { version: { usb } });
  store.当前选中按键_单键 = 'KeyA';
  set(store);
  expect(setting('KeyA')?.行程设置).toMatchObject(changed);
});

// The release travel is the special case: setting it on an advanced key puts the press travel at 2
// instead of the model's 1.2.
it.each<[string, (store: AppStore) => void, object]>([
  ['dead zone', (s) => s.设置死区(0.5), { 死区: 0.5, 顶部死区: 0.3, 行程按下: 1.2, 行程抬起: 1.5 }],
  ['press travel', (s) => s.设置按下(1), { 死区: 0.3, 行程按下: 1, 行程抬起: 1.5 }],
  ['release travel', (s) => s.设置抬起(1), { 死区: 0.3, 行程按下: 2, 行程抬起: 1 }],
])('setting the %s of DKS keys makes them plain keys', (_name, set, changed) => {
  // Two keys are needed here. If the keys to skip were determined inside the loop, the first key
  // would already be plain and the second would be left out.
  const keys = ['KeyA', 'KeyB'];
  const { store, setting, posted } = keyboardFixture(keys, { travelSetting: travel });
  for (const key of keys) Object.assign(setting(key) ?? {}, { 行程设置: dks, 轴体: '磁玉', RT: true });
  store.当前选中按键_多键 = keys;
  // No plain key is selected, so the setter may remove the advanced bindings. With a plain key
  // among them, the DKS keys would be skipped.
  expect(store.getIsTravelAndDeadZoneDisabled()).toBe(true);
  set(store);
  const plain = { 轴体: '磁玉', RT: false, 行程设置: { type: '行程设置', ...changed } };
  expect(keys.map(setting)).toMatchObject([plain, plain]);
  expect(posted()).toEqual([['磁轴修改', keys]]);
});

it('new dead zones leave the travels of the key on show that was selected last', () => {
  const { store, setting } = keyboardFixture(['KeyA', 'KeyD']);
  for (const key of ['KeyA', 'KeyD']) store.keyboardState.keys[key]!.isSelected = true;
  // The picture's order ends with KeyD, but this selection ends with KeyA. The page must show
  // KeyA's 0.5 after the dead zones are written, so the multiple selection is synchronised last.
  store.当前选中按键_多键 = ['KeyD', 'KeyA'];
  Object.assign(setting('KeyA')!.行程设置, { 行程按下: 0.5 });
  store.设置死区(0.2);
  expect(store.get按下行程()).toBe(0.5);
});

it('ignores values that are no number and switch types that are not offered', () => {
  const { store, record, posted } = keyboardFixture(['KeyA'], { supportedSwitchTypes: ['磁玉'] });
  // Kept as text because the setters change the settings in place; a reference to the array would
  // be equal to itself whatever happened.
  const before = JSON.stringify(record.磁轴.所有按键);
  store.当前选中按键_单键 = 'KeyA';
  const { 设置按下, 设置抬起, 设置死区, 设置顶部死区, 设置rt按下, 设置rt抬起 } = store;
  for (const set of [设置按下, 设置抬起, 设置死区, 设置顶部死区, 设置rt按下, 设置rt抬起]) set(Number.NaN);
  store.轴体设置_当前选中轴体 = '天王';
  store.保存轴体设置();
  expect([JSON.stringify(record.磁轴.所有按键), posted()]).toEqual([before, []]);
  store.轴体设置_当前选中轴体 = '磁玉';
  store.保存轴体设置();
  expect(record.磁轴.所有按键[0]?.轴体).toBe('磁玉');
});

it('switches rapid trigger on with its travels and keeps them when it goes off', () => {
  const { store, setting } = keyboardFixture(['KeyA', 'KeyB']);
  store.当前选中按键_单键 = 'KeyB';
  // KeyB's own rapid trigger travels are still 0, so setting one of them takes the other from the
  // page, here 0.2.
  store.state_行程设置.RT抬起_当前值 = 0.2;
  store.设置rt按下(0.5);
  expect(setting('KeyB')).toMatchObject({ RT: true, rt按下: 0.5, rt抬起: 0.2 });
  store.当前选中按键_单键 = 'KeyA';
  // Copies KeyA's travels of 0 to the page. Switching on must replace them with 0.3 before it
  // writes them to the key.
  store.同步选中按键行程设置('KeyA');
  store.设置RT(true);
  expect(setting('KeyA')).toMatchObject({ RT: true, rt按下: 0.3, rt抬起: 0.3 });
  store.设置RT(false);
  // Setting a travel also switches rapid trigger on again. It doesn't update the page, which still
  // holds 0.3 for the press travel.
  store.设置rt按下(0.5);
  expect(setting('KeyA')).toMatchObject({ RT: true, rt按下: 0.5, rt抬起: 0.3 });
  store.设置RT(false);
  expect(setting('KeyA')).toMatchObject({ RT: false, rt按下: 0.5 });
  // Without this, switching on would write the page's old 0.3 over the key's 0.5.
  store.同步选中按键行程设置('KeyA');
  store.state_行程设置.RT抬起_当前值 = 0.2;
  store.设置RT(true);
  expect(setting('KeyA')).toMatchObject({ RT: true, rt按下: 0.5, rt抬起: 0.2 });
});

// The columns after the options are precision, step, decimals and maximum. A stored precision
// beats the step of the firmware, an older receiver version lowers the step despite newer USB
// firmware, and a company's maximum counts even with old firmware: 3.5, not 4.
it.each<[Partial<DeviceRecord>, DeviceModelOptions, string | null, number, number, number]>([
  [{}, {}, '0.005mm', 0.005, 3, 3.3],
  [{ version: { usb: 0x2ff } }, {}, null, 0.1, 1, 4],
  [{ version: { usb: 0x500, rf: 0x300 } }, { travelSetting: travel }, null, 0.01, 2, 4],
  [{ version: { usb: 0x500 }, company: 'velmor' }, {}, null, 0.005, 3, 3.5],
  [{ version: { usb: 0x200 }, company: 'velmor' }, {}, null, 0.1, 1, 3.5],
])('%o has its step, decimals and maximum', (fields, other, precision, step, decimals, maximum) => {
  const { store, record } = keyboardFixture([], other, fields);
  Object.assign(record.磁轴, { precision });
  expect([store.defaultStepForCurrentDevice, store.travelPrecision, store.选中按键行程最大值]).toEqual([
    step,
    decimals,
    maximum,
  ]);
});

it('keeps the level of RT stabilisation while it is off', () => {
  const { store, record } = keyboardFixture([], {}, { id: 8 });
  store.toggleRTStab();
  store.设置RTStab(75);
  expect(record.磁轴.RTStab_value).toBe(75);
  store.toggleRTStab();
  expect([record.磁轴.RTStab_value, store.getRTStabValue()]).toEqual([0, 75]);
  // The record holds 0 at this point, so the 75 can't come from there. Each change also saves the
  // level under the device's id, from which a new page state reads it.
  store.resetAllPageState();
  store.toggleRTStab();
  expect([record.磁轴.RTStab_value, store.state_行程设置.isRTStab启用]).toEqual([75, true]);
});

it('a binding that is put on a key ends its remap', () => {
  const { store, record, setting } = keyboardFixture(['KeyA']);
  store.当前选中按键_单键 = 'KeyA';
  // Gives the key a remap in the base layer, which the DKS binding then has to remove; otherwise
  // both would define the key.
  store.禁用按键();
  store.add磁轴({ ...setting('KeyA')!, 行程设置: dks });
  expect([setting('KeyA')?.行程设置, record.KB改键设置.所有改键信息[0]?.configs]).toEqual([dks, []]);
});
