/*
 * Shows the keyboard in its Fn view with custom key assignment as the only tab, and marks the
 * store as being on the Fn layer while the page is mounted. The components read plain store fields
 * during rendering, so the page relies on `useFrameRateRerender` to show changes.
 */
import { useEffect } from 'react';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { isKeyAssignable } from './custom/assigning';
import { CustomKeysPanel } from './custom/CustomKeysPanel';
import { Action, LegendEntry, SwitchTypeLegend } from './frames/actions';
import { KeyPage } from './frames/KeyPage';
import { OnboardLayerSelector } from './OnboardLayerSelector';

const RestoreAction = () => (
  <Action text="恢复按键" disabled={!isKeyAssignable()} onClick={() => appStore.恢复按键_Fn层设置页()} />
);

/** The Fn page: sets what the keys do while Fn is held down. */
export function Page_Fn设置页() {
  useFrameRateRerender();

  useEffect(() => {
    // Must be undone on leaving, or the store would still report the Fn layer on the next page.
    appStore.isFnLayer = true;
    return () => {
      appStore.isFnLayer = undefined;
    };
  }, []);

  return (
    <KeyPage
      kind={KeyboardViewKind.FnSettings}
      legend={
        <>
          <LegendEntry text="按键已修改" colour="var(--color-key-background-changed)" />
          <LegendEntry text="系统按键" colour="var(--color-key-background-system)" />
          <SwitchTypeLegend />
        </>
      }
      layer={
        <>
          <OnboardLayerSelector
            type="fnSettings"
            onSave={(layer) => {
              // The keyboard settings page sets `layerToShare` instead, but both raise the same
              // dialog flag.
              appStore.fnLayerToShare = layer;
              appStore.showSaveToMyWorkDialog = true;
            }}
          />
          <RestoreAction />
        </>
      }
      tabs={[{ label: '自定义按键', panel: <CustomKeysPanel />, enabled: true }]}
    />
  );
}
