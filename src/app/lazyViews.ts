/*
 * Wraps pages, dialogs and panels in `lazyView`, each with a function that imports a module and
 * picks one export from it. The imports are dynamic, so the bundler can put these modules into
 * chunks of their own, and a module is requested only when its function is called. A static import
 * of the same module elsewhere would pull its code back into the chunk of the importer.
 */
import { lazyView } from '#ui/kit/runtime/lazyView';

/**
 * Each key equals the name of the export it loads. Keep the paths as plain string literals:
 * bundlers find the chunks by reading them, and can't follow a path that is put together at run
 * time.
 */
export const pages = {
  Page_键盘设置页: lazyView(
    async () => (await import('#pages/keyboard/KeyboardSettingsPage')).Page_键盘设置页,
  ),
  Page_Fn设置页: lazyView(async () => (await import('#pages/keyboard/FnSettingsPage')).Page_Fn设置页),
  Page_宏编辑页: lazyView(async () => (await import('#pages/keyboard/macros/MacroPage')).Page_宏编辑页),
  Page_屏幕设置页: lazyView(async () => (await import('#pages/light/screen/ScreenPage')).Page_屏幕设置页),
  Page_灯光设置页: lazyView(async () => (await import('#pages/light/LightSettingsPage')).Page_灯光设置页),
  MouseLight: lazyView(async () => (await import('#pages/light/effects/MouseLight')).MouseLight),
  LightSync: lazyView(async () => (await import('#pages/lightsync/LightSync')).LightSync),
  Page_LocalConfigs_本地配置: lazyView(
    async () => (await import('#pages/community/library/LocalConfigsPage')).Page_LocalConfigs_本地配置,
  ),
  Page_社区分享: lazyView(async () => (await import('#pages/community/lists/CommunityPage')).Page_社区分享),
  Page_UserCenter_个人中心: lazyView(
    async () => (await import('#pages/community/account/UserCenterPage')).Page_UserCenter_个人中心,
  ),
  Page_更多页: lazyView(async () => (await import('./more/DesktopMorePage')).Page_更多页),
  Page_更多页_web: lazyView(async () => (await import('./more/WebMorePage')).Page_更多页_web),
  Mouse_改键设置: lazyView(async () => (await import('#pages/mouse/remap/RemapPage')).Mouse_改键设置),
  Mouse_指针设置: lazyView(async () => (await import('#pages/mouse/pointer/PointerPage')).Mouse_指针设置),
  Mouse_性能设置: lazyView(
    async () => (await import('#pages/mouse/performance/PerformancePage')).Mouse_性能设置,
  ),
};

/**
 * Not part of `pages`: the store asks for recovery with a flag of its own,
 * `isShowDeviceRecoveryPage`, and not with a page index.
 */
export const Page_RecoveryMode = lazyView(
  async () => (await import('./recovery/RecoveryPage')).Page_RecoveryMode,
);
export const FirmwareUpgradePanel = lazyView(
  async () => (await import('./upgrade/FirmwareUpgradePanel')).FirmwareUpgradePanel,
);
/**
 * `import()` resolves to the namespace of the module, so the name after it has to be a named
 * export. A default export would need `.default`.
 */
export const KeyboardTesting = lazyView(
  async () => (await import('#pages/keyboard/tester/KeyboardTesting')).KeyboardTesting,
);

export const LogInOrRegisterPopUp = lazyView(
  async () => (await import('#pages/community/account/LogInOrRegisterPopUp')).LogInOrRegisterPopUp,
);

export const SaveToMyWorksDialog = lazyView(
  async () => (await import('#pages/shared/works/SaveToMyWorksDialog')).SaveToMyWorksDialog,
);

export const AiFloat = lazyView(async () => (await import('#pages/light/assistant/AiFloat')).AiFloat);

export const AiLightEffectsEntryButton = lazyView(
  async () => (await import('#pages/light/ai/AiLightEffectsEntryButton')).AiLightEffectsEntryButton,
);

export const UnsupportedDeviceDialog = lazyView(
  async () => (await import('./prompts/UnsupportedDeviceDialog')).UnsupportedDeviceDialog,
);

/**
 * This prompt and the next two have a module each, so showing one doesn't request the code of the
 * others.
 */
export const IotRequiredDialog = lazyView(
  async () => (await import('./prompts/IotRequiredDialog')).IotRequiredDialog,
);

export const IotDownloadPrompt = lazyView(
  async () => (await import('./prompts/IotDownloadPrompt')).IotDownloadPrompt,
);

export const IotInstallGuidePrompt = lazyView(
  async () => (await import('./prompts/IotInstallGuidePrompt')).IotInstallGuidePrompt,
);

/**
 * Paths with `./` or `../` depend on the folder of the importing module, those with `#` don't.
 * Moving these lines to another folder would therefore break only the former.
 */
export const WebFooterLinks = lazyView(async () => (await import('./footer/WebFooterLinks')).WebFooterLinks);
