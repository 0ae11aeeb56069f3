/*
 * Builds the keyboard page's tab list from the current device's options and the store's `debug`
 * flag. Each tab is stored at its enum position and only its `enabled` value depends on the
 * keyboard, so positions mean the same for every device.
 */
import { type AppStore, appStore } from '#store';
import { KeyboardPageSubpage } from '#store/navigation';
import { PageLoadingFallback } from '#ui/kit/page/PageLoadingFallback';
import { CustomKeysPanel } from './custom/CustomKeysPanel';
import type { PageTab } from './frames/TabbedPanel';
import { OtherSettingsPanel, offeredSettings } from './other/OtherSettingsPanel';
import { AdvancedPanel, MagneticPanel } from './panels';

const loading = <PageLoadingFallback />;

/** Returns all tabs, at their positions in `KeyboardPageSubpage`. Tabs that don't suit the keyboard are disabled. */
export function keyboardTabs(store: AppStore = appStore): PageTab[] {
  const { debug } = store;
  const { noMagneticSwitch, isYC3123 } = store.getCurrentDevice().deviceType.other ?? {};
  // A device without `other`, or without this option, counts as magnetic.
  const isMagnetic = debug || !noMagneticSwitch;
  const tabs: PageTab[] = [];
  tabs[KeyboardPageSubpage.自定义按键] = { label: '自定义按键', panel: <CustomKeysPanel />, enabled: true };
  tabs[KeyboardPageSubpage.磁轴设置] = {
    label: '磁轴设置',
    panel: <MagneticPanel fallback={loading} />,
    enabled: isMagnetic,
  };
  tabs[KeyboardPageSubpage.高级设置] = {
    label: '高级键',
    panel: <AdvancedPanel isMagnetic fallback={loading} />,
    enabled: isMagnetic,
  };
  tabs[KeyboardPageSubpage.其他设置] = {
    label: '其他设置',
    panel: <OtherSettingsPanel />,
    enabled: debug || Object.values(offeredSettings(store)).some(Boolean),
  };
  // Has the same label as `高级设置` but its own position and panel variant. With `debug`, both are
  // shown.
  tabs[KeyboardPageSubpage.高级设置_Nomag] = {
    label: '高级键',
    panel: <AdvancedPanel isMagnetic={false} fallback={loading} />,
    enabled: debug || Boolean(isYC3123),
  };
  return tabs;
}
