/*
 * Turns component files into views that are loaded on demand. The glob patterns give a table from
 * file path to loader function, and piece looks up one path in it and wraps the loader with
 * lazyView. Both the table and the lookups are made when this module is evaluated, but a
 * component's own code is fetched only later. The exports are the navigation pages, grouped in one
 * object, and single pieces whose props are declared here because the glob knows no component
 * types.
 */
import type { ComponentType } from 'react';
import { type LazyView, lazyView } from '../ui/kit/runtime/lazyView';

/** What is loaded the first time it is drawn. A piece that this build doesn't have draws nothing. */
const files = import.meta.glob<Readonly<Record<string, unknown>>>([
  '../pages/*/*Page.tsx',
  '../pages/*/{AiFloat,AiLightEffectsEntryButton,LogInOrRegisterPopUp,SaveToMyWorksDialog}.tsx',
  './*/*Page.tsx',
  './*/{CompatibilityModal,IotDownloadPrompt,IotInstallGuidePrompt,WebFooterLinks}.tsx',
]);

/**
 * Has to stay one shared function: isMissing recognises an absent piece by comparing with this
 * very reference.
 */
const nothing = () => null;

/**
 * Props is a promise by the caller. The component arrives as unknown and is cast, so the compiler
 * doesn't notice if its real props differ from those declared here.
 */
function piece<Props extends object = object>(file: string, name: string): LazyView<Props> {
  const load = files[`${file}.tsx`];
  if (!load) return nothing;
  return lazyView(async () => {
    const component = (await load())[name];
    // Unlike an absent file, a wrong export name is reported, but not before the piece is loaded.
    if (!component) throw new Error(`${file} has no component ${name}`);
    return component as ComponentType<Props>;
  });
}

/**
 * Lets callers tell an absent piece from one that is merely not loaded yet.
 */
export const isMissing = (component: LazyView) => component === nothing;

/** The pages of the navigation. */
export const pages = {
  Page_键盘设置页: piece('../pages/keyboard/KeyboardSettingsPage', 'Page_键盘设置页'),
  Page_Fn设置页: piece('../pages/keyboard/FnSettingsPage', 'Page_Fn设置页'),
  Page_宏编辑页: piece('../pages/keyboard/MacroPage', 'Page_宏编辑页'),
  Page_屏幕设置页: piece('../pages/light/ScreenPage', 'Page_屏幕设置页'),
  Page_灯光设置页: piece('../pages/light/LightPage', 'Page_灯光设置页'),
  MouseLight: piece('../pages/light/MouseLightPage', 'MouseLight'),
  LightSync: piece('../pages/lightsync/LightSyncPage', 'LightSync'),
  Page_LocalConfigs_本地配置: piece('../pages/community/LocalConfigsPage', 'Page_LocalConfigs_本地配置'),
  Page_社区分享: piece('../pages/community/CommunityPage', 'Page_社区分享'),
  Page_UserCenter_个人中心: piece('../pages/community/UserCenterPage', 'Page_UserCenter_个人中心'),
  Page_更多页: piece('./more/MorePage', 'Page_更多页'),
  Page_更多页_web: piece('./more/WebMorePage', 'Page_更多页_web'),
  Mouse_改键设置: piece('../pages/mouse/MouseRemapPage', 'Mouse_改键设置'),
  Mouse_指针设置: piece('../pages/mouse/MousePointerPage', 'Mouse_指针设置'),
  Mouse_性能设置: piece('../pages/mouse/MousePerformancePage', 'Mouse_性能设置'),
};

/** What takes the whole window. */
export const Page_欢迎页 = piece('./welcome/WelcomePage', 'Page_欢迎页');
export const Page_RecoveryMode = piece('./recovery/RecoveryPage', 'Page_RecoveryMode');
export const KeyboardTesting = piece('../pages/keyboard/KeyboardTestingPage', 'KeyboardTesting');

/**
 * The file name doesn't end in Page, so the glob has to list it by name. A new piece of this sort
 * must be added there too.
 */
export const LogInOrRegisterPopUp = piece<{ onClose: () => void }>(
  '../pages/community/LogInOrRegisterPopUp',
  'LogInOrRegisterPopUp',
);

export const SaveToMyWorksDialog = piece<{
  type: 'config' | 'fnConfig';
  visible: boolean;
  onClose: () => void;
  onSave: (name: string) => void;
}>('../pages/keyboard/SaveToMyWorksDialog', 'SaveToMyWorksDialog');

export const AiFloat = piece<{
  deviceName: string;
  useProductionServer: boolean;
  company: string | undefined;
  deviceType: string | undefined;
  connectedDeviceTypes: readonly string[];
}>('../pages/light/AiFloat', 'AiFloat');

export const AiLightEffectsEntryButton = piece(
  '../pages/light/AiLightEffectsEntryButton',
  'AiLightEffectsEntryButton',
);

/**
 * Repeats the props of CompatibilityModal in the prompts folder. Change both together.
 */
export const CompatibilityModal = piece<{
  type: 'switchToIot' | 'jumpToOldDriver';
  title: string;
  content: string;
  confirmButtonText: string;
  cancelButtonText: string;
  onClose: () => void;
  onConfirm: () => void;
  onCancel: () => void;
}>('./prompts/CompatibilityModal', 'CompatibilityModal');

export const IotDownloadPrompt = piece('./prompts/IotDownloadPrompt', 'IotDownloadPrompt');

export const IotInstallGuidePrompt = piece<{ setIsIotInstallGuideClosed: (closed: boolean) => void }>(
  './prompts/IotInstallGuidePrompt',
  'IotInstallGuidePrompt',
);

export const WebFooterLinks = piece<{
  defaultColor?: string;
  pressColor?: string;
  bannerPosition?: 'right' | 'top';
  showPartnerPromo?: boolean;
}>('./footer/WebFooterLinks', 'WebFooterLinks');
