import { useState } from 'react';
import { appStore } from '#store';
import { switchLocalServices } from '#store/localServices';
import { lazyView } from '#ui/kit/runtime/lazyView';
import { UnsupportedDeviceDialog } from '../lazyViews';
import { needsCompatibilityPrompt } from '../prompts/compatibility';
import { IotPrompt } from '../widgets/IotPrompt';

const guideLength = 7;

const IotInstallGuide = lazyView(async () => (await import('./InstallGuide')).IotInstallGuide);

/** Prompts of the web edition for unsupported devices and missing local services. */
export function WelcomeDialogs() {
  const [step, setStep] = useState(1);
  // False after the guide has opened the download prompt: the guide stays hidden until that prompt is closed.
  const [mayGuide, setMayGuide] = useState(true);
  const closeGuide = (isOver: boolean) => {
    appStore.showInstallIotGuide = false;
    setMayGuide(isOver);
  };
  return (
    <>
      {needsCompatibilityPrompt(appStore) && <UnsupportedDeviceDialog declineText="暂不启用" />}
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
