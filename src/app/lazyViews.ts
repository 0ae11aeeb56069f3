import { type LazyView, lazyView } from '#ui/kit/runtime/lazyView';

const nothing = () => null;

/** Stands for a view that doesn't exist yet, and draws nothing. */
const unbuilt = <Props extends object = object>(): LazyView<Props> => nothing;

export const isMissing = (component: LazyView) => component === nothing;

/** The pages of the navigation. */
export const pages = {
  Page_键盘设置页: lazyView(
    async () => (await import('#pages/keyboard/KeyboardSettingsPage')).Page_键盘设置页,
  ),
  Page_Fn设置页: lazyView(async () => (await import('#pages/keyboard/FnSettingsPage')).Page_Fn设置页),
  Page_宏编辑页: unbuilt(),
  Page_屏幕设置页: unbuilt(),
  Page_灯光设置页: unbuilt(),
  MouseLight: unbuilt(),
  LightSync: unbuilt(),
  Page_LocalConfigs_本地配置: unbuilt(),
  Page_社区分享: unbuilt(),
  Page_UserCenter_个人中心: unbuilt(),
  Page_更多页: unbuilt(),
  Page_更多页_web: unbuilt(),
  Mouse_改键设置: unbuilt(),
  Mouse_指针设置: unbuilt(),
  Mouse_性能设置: unbuilt(),
};

/** What takes the whole window. */
export const Page_RecoveryMode = unbuilt();
export const KeyboardTesting = unbuilt();

export const LogInOrRegisterPopUp = unbuilt<{ onClose: () => void }>();

export const SaveToMyWorksDialog = unbuilt<{
  type: 'config' | 'fnConfig';
  visible: boolean;
  onClose: () => void;
  onSave: (name: string) => void;
}>();

export const AiFloat = unbuilt<{
  deviceName: string;
  useProductionServer: boolean;
  company: string | undefined;
  deviceType: string | undefined;
  connectedDeviceTypes: readonly string[];
}>();

export const AiLightEffectsEntryButton = unbuilt();

export const CompatibilityModal = lazyView(
  async () => (await import('./prompts/CompatibilityModal')).CompatibilityModal,
);

export const IotDownloadPrompt = lazyView(
  async () => (await import('./prompts/IotDownloadPrompt')).IotDownloadPrompt,
);

export const IotInstallGuidePrompt = lazyView(
  async () => (await import('./prompts/IotInstallGuidePrompt')).IotInstallGuidePrompt,
);

export const WebFooterLinks = unbuilt<{
  defaultColor?: string;
  pressColor?: string;
  bannerPosition?: 'right' | 'top';
  showPartnerPromo?: boolean;
}>();
