import { type AppStore, appStore } from '#store';
import { MagneticPanelSubpage } from '#store/navigation';

export type MagneticSubpage = (typeof MagneticPanelSubpage)[keyof typeof MagneticPanelSubpage];

/** Returns the sub-tabs to show, from top to bottom. They depend on the keyboard and the operating system. */
export function magneticSubpages(store: AppStore = appStore): MagneticSubpage[] {
  const { 行程设置, 轴体设置, 模拟测试 } = MagneticPanelSubpage;
  return [
    行程设置,
    ...(store.shouldSwitchBeDisplayed ? [轴体设置] : []),
    ...(store.getPlatform() === 'mac' ? [] : [模拟测试]),
  ];
}

/** Returns the current sub-tab. The store only has its position in the list of shown sub-tabs. */
export const currentMagneticSubpage = (store: AppStore = appStore): MagneticSubpage | undefined =>
  magneticSubpages(store)[store.current磁轴设置SubpageIndex];
