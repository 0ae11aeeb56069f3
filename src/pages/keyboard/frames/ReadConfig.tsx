import { useEffect } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import styles from './actionColumn.module.css';
import { Action } from './actions';
import { DarkDialogFrame } from './DarkDialogFrame';

/** Reads all settings from the keyboard again. In wireless mode this takes minutes, so the user has to confirm it. */
export const ReadConfigAction = () => (
  <Action
    text="读取设备配置"
    help="弹窗_读取设备配置提示文本"
    disabled={!appStore.isDeviceConnected}
    onClick={() => {
      if (appStore.isInWirelessMode) appStore.isShowReadDeviceConfigPrompt = true;
      else appStore.读取设备配置();
    }}
  />
);

const close = () => {
  appStore.isShowReadDeviceConfigPrompt = false;
};

function Prompt() {
  // Close the prompt if the current keyboard or its connection changes: the question was about the previous one.
  useEffect(() => close, [appStore.getCurrentDeviceIdAddr()]);
  return (
    <DarkDialogFrame label={getString('读取设备配置')} onClose={close}>
      <div className={styles.readConfigPrompt}>
        <p>{getString('无线模式读取设备配置确认弹窗')}</p>
        <div>
          <ConfirmButton
            text={getString('确定')}
            onClick={() => {
              close();
              appStore.读取设备配置();
            }}
          />
          <CancelButton text={getString('取消')} onClick={close} />
        </div>
      </div>
    </DarkDialogFrame>
  );
}

export const ReadConfigPrompt = () => appStore.isShowReadDeviceConfigPrompt && <Prompt />;
