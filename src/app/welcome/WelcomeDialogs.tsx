import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { lazyView } from '#ui/kit/runtime/lazyView';
import { CompatibilityModal } from '../prompts/CompatibilityModal';
import { IotPrompt } from '../widgets/IotPrompt';
import { switchLocalServices } from './localServices';

const guideLength = 7;

const IotInstallGuide = lazyView(async () => (await import('./InstallGuide')).IotInstallGuide);

/** The way to a driver or a connection that knows the device. */
function UnsupportedDeviceDialog() {
  const close = () => {
    appStore.showJumpToOldDriverModal = false;
    appStore.isConnectingWirelessDevicesInWebHidMode = false;
  };
  const actions = { onClose: close, onCancel: close };
  if (appStore.isConnectingWirelessDevicesInWebHidMode) {
    return (
      <CompatibilityModal
        {...actions}
        type="switchToIot"
        title={getString('切换至IOT驱动')}
        content={getString('无线模式设备连接驱动需要切换至iot模式')}
        confirmButtonText={getString('切换至IOT驱动')}
        cancelButtonText={getString('暂不启用')}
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

/** What helps the user of the web edition on when no device can be reached. */
export function WelcomeDialogs() {
  const [step, setStep] = useState(1);
  // The guide sends the user to the download prompt and stays away until that is closed.
  const [mayGuide, setMayGuide] = useState(true);
  const closeGuide = (isOver: boolean) => {
    appStore.showInstallIotGuide = false;
    setMayGuide(isOver);
  };
  return (
    <>
      <UnsupportedDeviceDialog />
      <IotPrompt type="welcomePage" setIsIotInstallGuideClosed={setMayGuide} />
      {appStore.showInstallIotGuide && mayGuide && (
        <IotInstallGuide
          currentPage={step}
          totalPages={guideLength}
          onClose={() => closeGuide(true)}
          onNextPage={() => setStep((page) => Math.min(page + 1, guideLength))}
          onPrevPage={() => setStep((page) => Math.max(page - 1, 1))}
          onStartInstall={() => {
            closeGuide(false);
            appStore.showDownloadIotPrompt = true;
          }}
          onTurnOffIot={() => switchLocalServices(false)}
        />
      )}
    </>
  );
}
