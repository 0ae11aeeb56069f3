/*
 * Arranges the panels that change a key's action as sliding tabs, and keeps the index of the
 * current one.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { SlidingTabs } from '../frames/SlidingTabs';
import { ComboPanel } from './ComboPanel';
import { FunctionPanel } from './FunctionPanel';
import { MacroAssignPanel } from './MacroAssignPanel';
import { ClearFunctionPanel, DisableKeyPanel } from './RemoveFunctionPanels';

/** The tab 自定义按键 (custom keys): gives the selected key another action, or none. */
export function CustomKeysPanel() {
  // An index into `tabs` below. The last place holds one of two panels, depending on the layer, so
  // index 3 stays valid when `isFnLayer` changes, but then stands for the other panel.
  const [current, setCurrent] = useState(0);
  return (
    <SlidingTabs
      current={current}
      onSelect={setCurrent}
      tabs={[
        { text: getString('组合键'), panel: <ComboPanel /> },
        { text: getString('宏设置'), panel: <MacroAssignPanel /> },
        { text: getString('功能'), panel: <FunctionPanel /> },
        appStore.isFnLayer
          ? { text: getString('清空功能'), panel: <ClearFunctionPanel /> }
          : { text: getString('禁用按键'), panel: <DisableKeyPanel /> },
      ]}
    />
  );
}
