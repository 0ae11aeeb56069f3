import { type ComponentType, useLayoutEffect } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { MagneticPanelSubpage } from '#store/navigation';
import { SlidingTabs } from '../frames/SlidingTabs';
import { SwitchTypePanel } from './SwitchTypePanel';
import { SimulationTestPanel } from './simulation/SimulationTestPanel';
import { type MagneticSubpage, magneticSubpages } from './subpages';
import { TravelSettingsPanel } from './travel/TravelSettingsPanel';

const pages: Readonly<Record<MagneticSubpage, { readonly name: TextKey; readonly Panel: ComponentType }>> = {
  [MagneticPanelSubpage.行程设置]: { name: '行程设置', Panel: TravelSettingsPanel },
  [MagneticPanelSubpage.轴体设置]: { name: '轴体设置', Panel: SwitchTypePanel },
  [MagneticPanelSubpage.模拟测试]: { name: '模拟测试', Panel: SimulationTestPanel },
};

export function MagneticPanel() {
  // A layout effect runs before the effects of the inner panels, which may select all keys.
  useLayoutEffect(() => {
    // Clear the selection: a key may have been clicked while the tab was loading.
    appStore.取消选择();
    return () => {
      // Reset here: clicking the current page's entry in the navigation closes the tab without a reset.
      appStore.reset_键盘状态_UI层();
      appStore.按键选择方式 = '单选';
    };
  }, []);

  return (
    <SlidingTabs
      tabs={magneticSubpages().map((page) => {
        const { name, Panel } = pages[page];
        return { text: getString(name), panel: <Panel /> };
      })}
      current={appStore.current磁轴设置SubpageIndex}
      onSelect={(position) => {
        appStore.current磁轴设置SubpageIndex = position;
      }}
    />
  );
}
