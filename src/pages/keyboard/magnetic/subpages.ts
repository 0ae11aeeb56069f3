import { type AppStore, appStore } from '#store';
import { MagneticPanelSubpage } from '#store/navigation';

export type MagneticSubpage = (typeof MagneticPanelSubpage)[keyof typeof MagneticPanelSubpage];

/** The sub-tabs that the current keyboard has on this system, from top to bottom. */
export function magneticSubpages(store: AppStore = appStore): MagneticSubpage[] {
  const { 行程设置, 轴体设置, 模拟测试 } = MagneticPanelSubpage;
  return [
    行程设置,
    ...(store.shouldSwitchBeDisplayed ? [轴体设置] : []),
    ...(store.getPlatform() === 'mac' ? [] : [模拟测试]),
  ];
}

/** The sub-tab on show. The store only knows its position among those that are offered. */
export const currentMagneticSubpage = (store: AppStore = appStore): MagneticSubpage | undefined =>
  magneticSubpages(store)[store.current磁轴设置SubpageIndex];
