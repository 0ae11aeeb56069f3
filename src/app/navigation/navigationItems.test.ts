/*
 * Checks which pages the navigation offers for a device, and at which positions. For each case,
 * listFor builds a fresh store with one device and runs followDeviceKind and buildNavigationItems
 * on it, and drawn turns the result into a short string to compare. The last test compares the
 * lists with the index objects that other code uses to open pages.
 */
import { expect, it } from 'vitest';
import type { DeviceRecord } from '#devices/types';
import { type AppStore, createAppStore } from '#store';
import { HomePageIndex, MouseHomePageIndex } from '#store/navigation';
import { addDevice } from '#tests/support/testStore';
import { buildNavigationItems, followDeviceKind } from './navigationItems';

/**
 * The case gets its own kind object instead of the shared PageKindFlags, so the kind of one case
 * can't leak into the next.
 */
function listFor(fields: Partial<DeviceRecord>, settings: Partial<AppStore> = {}) {
  // Later arguments win in Object.assign, so a case can still turn isUseIotSDK off through its
  // settings.
  const store = Object.assign(createAppStore(), { isUseIotSDK: true }, settings);
  const kind = { isMousePage: false, isDanglePage: false };
  followDeviceKind(addDevice(store, fields).deviceType, kind);
  return buildNavigationItems(store, kind);
}

/**
 * Positions are taken before disabled items drop out, so a gap in the numbers, such as 2 followed
 * by 4, shows that item 3 exists but is disabled.
 */
const drawn = (items: ReturnType<typeof listFor>) =>
  items.flatMap(({ icon, enabled }, position) => (enabled ? `${position} ${icon}` : [])).join(', ');

const lightLayout = { types: [], isRgb: true };

it.each<[string, Partial<DeviceRecord>, Partial<AppStore>, string]>([
  [
    'a keyboard',
    { lightLayout },
    {},
    '0 键盘设置, 1 Fn层设置, 2 宏编辑, 4 灯光设置, 6 本地配置, 7 社区共享, 8 个人中心, 9 更多',
  ],
  [
    'a keyboard without Fn layer but with a screen, for a company that shares nothing',
    { other: { noFnLayer: true, screen: { size: { w: 160, h: 80 }, mode: '16' } } },
    { companyConfig: { newSingleDriver: true } },
    '0 键盘设置, 2 宏编辑, 3 屏幕设置, 6 本地配置, 9 更多',
  ],
  [
    'any keyboard while everything is shown for a test',
    {},
    { debug: true, isShowSharingPage: false, isShowUserCenterPage: false, showMorePage: false },
    '0 键盘设置, 1 Fn层设置, 2 宏编辑, 3 屏幕设置, 4 灯光设置',
  ],
  [
    'a mouse of a company without local configurations',
    { type: 'mouse', sideLightLayout: lightLayout, company: 'tovenQX518' },
    {},
    '0 改键设置, 1 指针设置, 2 性能设置, 3 宏编辑, 4 灯光设置, 7 社区共享, 8 个人中心, 9 更多',
  ],
  [
    'a keyboard without the local services',
    {},
    { isUseIotSDK: false },
    '0 键盘设置, 1 Fn层设置, 2 宏编辑, 7 社区共享, 9 更多',
  ],
  ['a receiver', { type: 'dongle' }, {}, '0 屏幕设置, 1 社区共享, 2 个人中心, 3 更多'],
])('offers %s its pages', (_, fields, settings, expected) => {
  expect(drawn(listFor(fields, settings))).toBe(expected);
});

// Disabled items count here too: a keyboard without a screen still has 屏幕设置 at position 3.
it('keeps every page where the others look for it', () => {
  const icons = (fields: Partial<DeviceRecord>) => listFor(fields).map(({ icon }) => icon);
  const keyboard = icons({});
  expect(Object.values(HomePageIndex).map((position) => keyboard[position])).toEqual(
    '键盘设置 Fn层设置 宏编辑 屏幕设置 灯光设置 灯光协同 本地配置 社区共享 更多'.split(' '),
  );
  // A type that is neither 'keyboard' nor 'dongle' gets the mouse list, with 宏编辑 at 3 and 灯光设置 at
  // 4.
  const audio = icons({ type: 'audio' });
  expect(Object.values(MouseHomePageIndex).map((position) => audio[position])).toEqual([
    '宏编辑',
    '灯光设置',
  ]);
});
