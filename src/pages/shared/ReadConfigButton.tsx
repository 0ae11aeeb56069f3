import { getString } from '#i18n/text';
import { appStore } from '#store';
import { NormalButton } from '#ui/kit/buttons/StateButton';

/** Reads the mouse's settings again. */
export const ReadConfigButton = () => (
  <NormalButton
    text={getString('读取设备配置')}
    h={35}
    style={{ minWidth: 160 }}
    disabled={!appStore.isDeviceConnected}
    onClick={() => appStore.读取设备配置()}
  />
);
