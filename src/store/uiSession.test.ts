/*
 * Tests the session's own operations on a fixture store: numbering and opening macros, choosing a
 * generic layout, and the light editor's history and layer requests. Each test creates its own
 * session with `createUiSession`, so none depends on the shared `uiSession`.
 */
import { expect, test } from 'vitest';
import { LocalStore } from '#base/localStore';
import { SupportedDevices } from '#devices/catalogue/index';
import { layout67, layout104 } from '#profiles/layouts/genericLayouts';
import { keyboardFixture } from '#tests/support/testStore';
import { blankMacro } from './macros';
import { createUiSession } from './uiSession';

test('a new macro takes the lowest free number, and the first macro opens if none was', () => {
  const { store } = keyboardFixture();
  // Only 1 and 3 are taken: a name counts even with text around it, but the bare base name and a
  // bare "2" do not. The new macros thus get 2 and 4.
  store.宏列表 = ['新的宏1', 'my 新的宏3 copy', '新的宏', '2'].map((name) => ({
    ...blankMacro(),
    id: name,
    name,
  }));
  const session = createUiSession(store);
  session.createMacro();
  session.createMacro();
  expect(store.宏列表.slice(4).map(({ name }) => name)).toEqual(['新的宏2', '新的宏4']);
  expect(LocalStore.getLocalStorage('ALL_MACROS')).toEqual(store.宏列表);
  // The macro open before was not in the list, so the first listed one opens, not the new one.
  expect(store.currentSelectMacro.name).toBe('新的宏1');
});

test.each([
  ['keyboard', layout67],
  ['mouse', layout104],
])('the generic layout for a %s of the catalogue', (kind, layout) => {
  const model = SupportedDevices.find(
    ({ type, keyLayout }) => type === kind && !keyLayout?.startsWith('Common'),
  );
  const session = createUiSession(keyboardFixture([], {}, { id: model?.id }).store);
  // Empty the layout first: a session starts with `layout104`, so the mouse case would otherwise
  // pass without the call.
  session.currentDeviceLayout = [];
  session.同步CurrentDeviceLayout();
  expect(session.currentDeviceLayout).toBe(layout);
});

test('the light editor undoes ten steps, redoes them, and asks for the layer that it names', () => {
  const { store, record } = keyboardFixture(
    [],
    {},
    { lightLayout: { isRgb: true, types: [{ type: 'LightUserPicture' }] } },
  );
  const editor = createUiSession(store).state_灯效编辑;
  const frame = (rgb: number) => [{ key: 'KeyA', rgb }];
  // Adds frames 0 to 10, one more than the limit, so frame 0 drops out.
  for (let rgb = 0; rgb < 11; rgb++) editor.add需撤回的数据(frame(rgb));
  editor.totalFrame = [frame(11)];
  // Ten of the twelve calls have an effect, ending at frame 1; the last two find the list empty.
  // The redo list then has frame 2 on top, which the redo below restores.
  for (let step = 0; step < 12; step++) editor.撤回自定义灯效();
  expect(editor.totalFrame).toEqual([frame(1)]);
  editor.恢复自定义灯效();
  editor.selectedCustomizationLayerToWrite = 2;
  editor.writeSelectedCustomizationLayer();
  expect(record.灯效编辑).toMatchObject({
    写入自定义层: 'start_开始调用',
    写入自定义层_index: 2,
    灯效rgb_frames: [{ allKey: frame(2) }],
  });
  expect(record.light).toMatchObject({
    lightType: 'LightUserPicture',
    data: { LightUserPicture: { option_value: 2 } },
  });
});
