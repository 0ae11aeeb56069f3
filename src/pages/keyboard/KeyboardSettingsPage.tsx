/*
 * Puts together the keyboard settings page from a legend, the onboard layer selector, a restore
 * button and the tabs of `keyboardTabs`. The current sub-page in the store decides which legend
 * entries appear and whether the restore button is available. Saving a layer and opening dialogs
 * also go through store fields, and leaving the page resets the state that belongs to it.
 */
import { useEffect } from 'react';
import { appStore } from '#store';
import { KeyboardPageSubpage, MagneticPanelSubpage } from '#store/navigation';
import { useFrameRateRerender } from '#store/redraw';
import { fixedTravels } from '#ui/keyboard/interaction/fixedMode';
import { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { ParentAnimatingProvider } from '#ui/kit/page/ParentAnimating';
import styles from './frames/actionColumn.module.css';
import { Action, LegendEntry, SwitchTypeLegend } from './frames/actions';
import { KeyPage } from './frames/KeyPage';
import { keyboardTabs } from './keyboardTabs';
import { currentMagneticSubpage } from './magnetic/subpages';
import { OnboardLayerSelector } from './OnboardLayerSelector';
import { RtStabDialog } from './RtStabDialog';

function Legend() {
  // The magnetic tab explains the travel colours and leaves out the entry for disabled keys. The
  // "2.00" samples are fixed text, not the travel of a selected key.
  const isMagneticTab = appStore.current键盘设置页SubpageIndex === KeyboardPageSubpage.磁轴设置;
  return (
    <>
      <LegendEntry text="按键已修改" colour="var(--color-key-background-changed)" />
      {!isMagneticTab && <LegendEntry text="按键已禁用" colour="var(--color-key-background-forbidden)" />}
      <SwitchTypeLegend />
      {isMagneticTab && (
        <>
          <LegendEntry text="按下行程" colour="var(--color-travel-press)" sample="2.00" />
          <LegendEntry text="抬起行程" colour="var(--color-travel-lift)" sample="2.00" />
          <LegendEntry text="RT行程" colour="var(--color-travel-rapid)" sample="2.00" />
        </>
      )}
    </>
  );
}

function RestoreAction() {
  const { current键盘设置页SubpageIndex: tab, 当前选中按键_单键: key } = appStore;
  // Leaves an empty row in place of the button, since this tab has no keys to restore.
  if (tab === KeyboardPageSubpage.其他设置) return <div className={styles.actionRow} />;
  const isTesting = currentMagneticSubpage() === MagneticPanelSubpage.模拟测试;
  // A fixed mode selects all keys automatically: the button would reset all of them.
  const isFixed = tab === KeyboardPageSubpage.磁轴设置 && fixedTravels() !== undefined;
  // Needs a selected key, and stays disabled during the simulated test, in a fixed mode and
  // whenever the store has nothing to offer for a reset.
  return (
    <Action
      text="恢复按键"
      disabled={key === null || isTesting || isFixed || !appStore.isResetButtonEnabled()}
      onClick={() => {
        appStore.恢复按键_键盘设置页();
        appStore.reset_键盘状态_UI层();
      }}
    />
  );
}

/**
 * Only notes the layer and raises the dialog flag; nothing is saved at this point.
 */
function saveLayer(layer: number) {
  appStore.layerToShare = layer;
  appStore.showSaveToMyWorkDialog = true;
}

/** The keyboard settings page: key assignments, magnetic switches, advanced keys and other settings. */
export function Page_键盘设置页() {
  useFrameRateRerender();

  // The effect does nothing on mounting and returns only a cleanup. With the empty dependency
  // list, that runs once, on leaving the page, so the RT dialog's flag and the keyboard's UI state
  // don't carry over to the next visit.
  useEffect(
    () => () => {
      appStore.isShowRTStabSettingsDialogWindow = false;
      appStore.reset_键盘状态_UI层();
    },
    [],
  );

  return (
    <ParentAnimatingProvider>
      <KeyPage
        kind={KeyboardViewKind.KeyboardSettings}
        legend={<Legend />}
        layer={
          <>
            <OnboardLayerSelector type="keyboardSettings" onSave={saveLayer} />
            <RestoreAction />
          </>
        }
        tabs={keyboardTabs()}
      />
      <RtStabDialog />
    </ParentAnimatingProvider>
  );
}
