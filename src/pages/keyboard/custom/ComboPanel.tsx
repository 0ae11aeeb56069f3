/*
 * Lets the user pick the keys of a combination from grids and confirm them in the header. The
 * picked keys are kept in the store's list 改键_组合键列表_全局, which decides whether confirming is
 * possible. Where quick key bindings are supported, except on the Fn page, the header also offers
 * the dialog that swaps WASD.
 */
import { useEffect } from 'react';
import { getString } from '#i18n/text';
import { ComboGrids } from '#pages/shared/pickers/CharacterGrids';
import { PanelScroll } from '#pages/shared/pickers/PanelScroll';
import { appStore } from '#store';
import { HomePageIndex } from '#store/navigation';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { Hint } from '#ui/kit/text/Hint';
import { useKeyCellLabels } from '../useKeyCellLabels';
import { AssignHeader, isKeyAssignable } from './assigning';
import styles from './customKeys.module.css';
import { WasdSwapDialog } from './WasdSwapDialog';

/** Assigns a combination of up to three keys to the selected key. */
export function ComboPanel() {
  const { basic, extended } = useKeyCellLabels().multilingualKeyCodeCellText;
  const hasQuickKeys =
    appStore.isSupportQuickKeybindings() && appStore.currentHomePageIndex !== HomePageIndex.Fn层设置页;

  // The flag is in the store and outlives this panel. Without this cleanup, the dialog would be
  // open again when the panel is next mounted.
  useEffect(
    () => () => {
      appStore.isShowQuickKeybindingsDialogWindow = false;
    },
    [],
  );

  return (
    <div className={styles.panel}>
      <AssignHeader
        kind="组合键"
        isChosen={appStore.改键_组合键列表_全局.length > 0}
        hint={<Hint text="组合键最多可选择3个字符" />}
      >
        {hasQuickKeys && (
          <SecondaryButton
            text={getString('快捷改键')}
            onClick={() => {
              // `WasdSwapDialog`, mounted below the grids, reads this flag and appears.
              appStore.isShowQuickKeybindingsDialogWindow = true;
            }}
          />
        )}
      </AssignHeader>
      <PanelScroll>
        <ComboGrids basic={basic} extended={extended} disabled={!isKeyAssignable()} />
      </PanelScroll>
      <WasdSwapDialog />
    </div>
  );
}
