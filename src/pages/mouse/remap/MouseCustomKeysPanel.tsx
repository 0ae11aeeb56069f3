/*
 * Shows the tabs and renders the panel of the current one. The tab's name is also written to the
 * store, where `applyMouseRemap` uses it to decide which of the drafts to assign. Only the current
 * panel is mounted, so a switch runs the cleanup of the panel that is left.
 */
import { useEffect, useState } from 'react';
import { syncNowBus } from '#devices/buses';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { useParentAnimating } from '#ui/kit/page/ParentAnimating';
import { UnderlineTab } from '#ui/kit/tabs/UnderlineTab';
import type { MouseProps } from '../mousePage';
import { FireKeyPanel } from './FireKeyPanel';
import { MouseComboPanel } from './MouseComboPanel';
import { MouseFunctionPanel } from './MouseFunctionPanel';
import { MouseMacroAssignPanel } from './MouseMacroAssignPanel';
import { RecoilControlPanel } from './RecoilControlPanel';
import styles from './remapPage.module.css';

/**
 * Each name is both the text key and the value that `chosenKind` switches on, so a renamed tab
 * must change there too. The first entry is the initial tab.
 */
const tabs = [
  { name: '组合键', Panel: MouseComboPanel },
  { name: '宏设置', Panel: MouseMacroAssignPanel },
  { name: '压枪', Panel: RecoilControlPanel },
  { name: '功能', Panel: MouseFunctionPanel },
  { name: '其他', Panel: FireKeyPanel },
] as const;

/** A tab for each kind of action that a mouse button can have. */
export function MouseCustomKeysPanel({ mouse }: MouseProps) {
  const [current, setCurrent] = useState<(typeof tabs)[number]>(tabs[0]);
  const { isParentAnimating } = useParentAnimating();
  useEffect(() => {
    const state = appStore.state_鼠标改键;
    state.当前选择鼠标功能 = current.name;
    // Sync now: guns are read only once their tab is open.
    syncNowBus.next();
    // Also runs between two tabs, where the effect sets the new name right afterwards. When the
    // page closes, the name of the first tab remains.
    return () => {
      state.当前选择鼠标功能 = tabs[0].name;
    };
  }, [current]);

  const offered = tabs.filter(({ name }) => name !== '压枪' || mouse.deviceType.other?.hasRecoilControl);
  return (
    <div id="bottom-wrapper-container" className={styles.customKeys}>
      <div role="tablist">
        {offered.map((tab) => (
          <UnderlineTab
            key={tab.name}
            text={getString(tab.name)}
            isCurrent={tab === current}
            style={{ margin: 0 }}
            textStyle={{ fontSize: 'inherit', lineHeight: 1.15 }}
            onClick={() => isParentAnimating || setCurrent(tab)}
          />
        ))}
      </div>
      <div role="tabpanel">
        <current.Panel mouse={mouse} />
      </div>
    </div>
  );
}
