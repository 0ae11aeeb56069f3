/*
 * Builds the navigation list for the current device from fixed tables, one for each kind of page
 * set. Control runs in two steps: followDeviceKind turns the device type into two shared flags,
 * then buildNavigationItems picks a table by these flags and tests each entry's condition against
 * the store and the device. The first step has to run again when the device type changes, or the
 * list stays that of the former kind. Conditions only disable an entry and never remove it.
 */
import type { ShownDeviceRecord } from '#devices/types';
import { getString, type TextKey } from '#i18n/text';
import { isDesktopBuild } from '#services/platform/desktop';
import { type AppStore, appStore } from '#store';
import { PageKindFlags } from '#store/navigation';
import type { PageIcon } from '#ui/artwork/sideNavigation';
import type { LazyView } from '#ui/kit/runtime/lazyView';
import { pages } from '../lazyViews';

type PageKinds = typeof PageKindFlags;

/** Stores the kind of the current device for the pages. Without a device, the last kind stays. */
export function followDeviceKind({ type }: ShownDeviceRecord, flags: PageKinds = PageKindFlags): void {
  if (!type) return;
  // Everything but a keyboard counts as a mouse here, so a 'dongle' sets both flags. Code that
  // reads them has to test isDanglePage first.
  flags.isMousePage = type !== 'keyboard';
  flags.isDanglePage = type === 'dongle';
}

interface Entry {
  /**
   * The label doubles as the icon name if no icon is set. '社区分享' is listed apart from the icon
   * names, so its entry has to set an icon; the cast in buildNavigationItems would hide a
   * forgotten one.
   */
  readonly label: (PageIcon & TextKey) | '社区分享';
  /** Only set if it differs from the label. */
  readonly icon?: PageIcon;
  readonly page: LazyView;
  /**
   * Without a condition the entry is always enabled. The result may be any value, such as a layout
   * object, because only its truthiness counts.
   */
  readonly when?: (store: AppStore, device: ShownDeviceRecord) => unknown;
}

const macros: Entry = { label: '宏编辑', page: pages.Page_宏编辑页 };
/**
 * Has no condition, so a dongle always offers it. The keyboard list copies it and adds one.
 */
const screen: Entry = { label: '屏幕设置', page: pages.Page_屏幕设置页 };
const light: Entry = {
  label: '灯光设置',
  page: pages.Page_灯光设置页,
  // One of the two layouts is enough: a mouse may only have sideLightLayout.
  when: ({ debug }, { lightLayout, sideLightLayout }) => debug || lightLayout || sideLightLayout,
};

/**
 * Closes each list, but not at the same position: it starts at 7 for keyboards and mice, and at 1
 * for a dongle.
 */
const general: readonly Entry[] = [
  {
    label: '社区分享',
    icon: '社区共享',
    page: pages.Page_社区分享,
    when: ({ companyConfig, isShowSharingPage }) => !companyConfig.newSingleDriver && isShowSharingPage,
  },
  {
    label: '个人中心',
    page: pages.Page_UserCenter_个人中心,
    // Hidden without the local services, which store the user's session and works.
    when: ({ isUseIotSDK, companyConfig, isShowUserCenterPage }) =>
      isUseIotSDK && !companyConfig.newSingleDriver && isShowUserCenterPage,
  },
  {
    label: '更多',
    page: isDesktopBuild ? pages.Page_更多页 : pages.Page_更多页_web,
    when: ({ showMorePage }) => showMorePage,
  },
];

/**
 * Keyboards and mice both have five entries before these, so 灯光协同 is at 5 and 本地配置 at 6 in either
 * list.
 */
const configurable: readonly Entry[] = [
  { label: '灯光协同', page: pages.LightSync, when: (store) => store.shouldShowLightSyncPage() },
  {
    label: '本地配置',
    page: pages.Page_LocalConfigs_本地配置,
    // isShowSharingPage hides this page together with 社区分享, whereas newSingleDriver hides 社区分享 and
    // leaves this one.
    when: (store) => store.isUseIotSDK && !store.isNoLocalConfig() && store.isShowSharingPage,
  },
  ...general,
];

/** Keep the order: pages use these positions to open each other, see `HomePageIndex` and `MouseHomePageIndex`. */
const lists = {
  keyboard: [
    { label: '键盘设置', page: pages.Page_键盘设置页 },
    { label: 'Fn层设置', page: pages.Page_Fn设置页, when: (_, { other }) => !other?.noFnLayer },
    macros,
    { ...screen, when: ({ debug }, { other }) => debug || other?.screen },
    light,
    ...configurable,
  ],
  mouse: [
    { label: '改键设置', page: pages.Mouse_改键设置 },
    { label: '指针设置', page: pages.Mouse_指针设置 },
    { label: '性能设置', page: pages.Mouse_性能设置 },
    macros,
    { ...light, page: pages.MouseLight },
    ...configurable,
  ],
  dongle: [screen, ...general],
} satisfies Record<string, readonly Entry[]>;

export interface NavigationItem {
  /** Already translated. */
  readonly text: string;
  readonly icon: PageIcon;
  readonly page: LazyView;
  /** Disabled items aren't drawn, but they keep their position in the list. */
  readonly enabled: boolean;
}

export function buildNavigationItems(
  store: AppStore = appStore,
  { isMousePage, isDanglePage }: PageKinds = PageKindFlags,
): NavigationItem[] {
  // The device only feeds the conditions. Which list is used depends on the flags alone.
  const { deviceType } = store.getCurrentDevice();
  const list: readonly Entry[] = lists[isDanglePage ? 'dongle' : isMousePage ? 'mouse' : 'keyboard'];
  // Conditions are evaluated once for each call, so a later change in the store shows only after
  // the list is built again.
  return list.map(({ label, icon, page, when }) => ({
    text: getString(label),
    icon: icon ?? (label as PageIcon),
    page,
    enabled: !when || Boolean(when(store, deviceType)),
  }));
}
