import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { switchLocalServices } from '#store/localServices';
import { CompatibilityModal } from './CompatibilityModal';

interface UnsupportedDeviceDialogProps {
  /** Text of the button that declines the local services. */
  readonly declineText: TextKey;
}

function close(): void {
  appStore.showJumpToOldDriverModal = false;
  appStore.isConnectingWirelessDevicesInWebHidMode = false;
}

/** Shown for a wireless device that needs the local services, or for a device that only the older driver supports. */
export function UnsupportedDeviceDialog({ declineText }: UnsupportedDeviceDialogProps) {
  const actions = { onClose: close, onCancel: close };
  if (appStore.isConnectingWirelessDevicesInWebHidMode) {
    return (
      <CompatibilityModal
        {...actions}
        type="switchToIot"
        title={getString('切换至IOT驱动')}
        content={getString('无线模式设备连接驱动需要切换至iot模式')}
        confirmButtonText={getString('切换至IOT驱动')}
        cancelButtonText={getString(declineText)}
        onConfirm={() => switchLocalServices(true)}
      />
    );
  }
  return (
    <CompatibilityModal
      {...actions}
      type="jumpToOldDriver"
      title={getString('跳转至IOT网页版驱动')}
      content={getString(
        appStore.isUseIotSDK ? '设备列表中存在未加入此版本驱动的设备' : '当前设备暂未加入此版本驱动',
      )}
      confirmButtonText={getString('跳转至IOT网页版驱动')}
      cancelButtonText={getString('取消')}
      onConfirm={() => location.assign(appStore.oldDriverUrl)}
    />
  );
}
