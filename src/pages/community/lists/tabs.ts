import type { AppStore } from '#store';
import { CommunitySubpage } from '#store/navigation';

export type CommunityTab = keyof typeof CommunitySubpage;

function offers(store: AppStore): Record<CommunityTab, boolean> {
  const { type, lightLayout, other } = store.getCurrentDevice().deviceType;
  return {
    灯效分享: lightLayout !== undefined && store.supportStaticLightEffects,
    动画分享: other?.screen !== undefined,
    // Downloads are saved to the local configurations, which some companies leave out.
    配置分享: type !== 'dongle' && !store.isNoLocalConfig(),
    宏分享: type !== 'dongle',
  };
}

export function communityTabs(store: AppStore): CommunityTab[] {
  const offered = offers(store);
  return [
    ...(['灯效分享', '动画分享'] as const).filter((tab) => offered[tab] || store.debug),
    ...(['配置分享', '宏分享'] as const).filter((tab) => offered[tab]),
  ];
}

/** The stored sub-page counts only for macros: the macro editor sets it to open the tab of shared macros. */
export function firstTab(store: AppStore): CommunityTab {
  const offered = offers(store);
  if (offered.宏分享 && store.current社区分享SubpageIndex === CommunitySubpage.宏分享) return '宏分享';
  if (offered.灯效分享) return '灯效分享';
  if (offered.动画分享) return '动画分享';
  const { type } = store.getCurrentDevice().deviceType;
  return type === 'mouse' || store.isNoLocalConfig() ? '宏分享' : '配置分享';
}
