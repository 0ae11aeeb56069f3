import { useEffect } from 'react';
import { getString } from '#i18n/text';
import { LayerDropDown } from '#pages/shared/LayerDropDown';
import { SaveToMyWorksDialog } from '#pages/shared/works/SaveToMyWorksDialog';
import { appStore } from '#store';
import type { MouseProps } from '../mousePage';
import styles from './remapPage.module.css';

function closeDialog() {
  appStore.MsShowSaveToMyWorkDialog = false;
}

function save(name: string) {
  // Ignore a second Enter: the dialog stays open until the next redraw.
  if (!appStore.MsShowSaveToMyWorkDialog) return;
  closeDialog();
  void appStore.handleSaveConfig(name, false);
}

/** Switches the mouse to another onboard profile, or saves a profile to the user's library. */
export function MouseProfileDropDown({ mouse }: MouseProps) {
  useEffect(() => closeDialog, []);
  return (
    <>
      <LayerDropDown
        label={getString('板载')}
        current={mouse.KB改键设置.当前按键层}
        count={mouse.deviceType.layer ?? 8}
        className={styles.profile}
        onChoose={(profile) => {
          mouse.KB改键设置.当前按键层 = profile;
        }}
        onSave={(profile) => {
          appStore.layerToShare = profile;
          appStore.MsShowSaveToMyWorkDialog = true;
        }}
      />
      <SaveToMyWorksDialog
        type="config"
        visible={appStore.MsShowSaveToMyWorkDialog}
        onClose={closeDialog}
        onSave={save}
      />
    </>
  );
}
