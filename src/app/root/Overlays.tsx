import { useRef } from 'react';
import { getString } from '#i18n/text';
import { isDesktopBuild, shellBridge } from '#services/platform/desktop';
import { appStore } from '#store';
import { PageKindFlags } from '#store/navigation';
import { LoadingSpinner } from '#ui/kit/status/LoadingSpinner';
import type { RootLockMessage } from '../hooks/useBusyState';
import { AiFloat, CompatibilityModal, LogInOrRegisterPopUp, SaveToMyWorksDialog } from '../lazyViews';
import { isRecordingMacro } from '../recording';
import { switchLocalServices } from '../welcome/localServices';
import { IotPrompt } from '../widgets/IotPrompt';
import { WindowTooSmallOverlay } from '../widgets/WindowTooSmallOverlay';
import { Waiting } from './Waiting';

function Assistant() {
  if (isRecordingMacro() || PageKindFlags.isMousePage || appStore.isNoAIAssistant()) return null;
  const { displayName = '', company, type } = appStore.getCurrentDevice().deviceType;
  return (
    <AiFloat
      deviceName={displayName}
      useProductionServer
      company={company}
      deviceType={type}
      connectedDeviceTypes={appStore
        .getCurrentDeviceList()
        .flatMap(({ deviceType }) => deviceType.type ?? [])}
    />
  );
}

function SaveDialog() {
  const close = () => {
    appStore.showSaveToMyWorkDialog = false;
  };
  return (
    <SaveToMyWorksDialog
      fallback={<Waiting />}
      type={appStore.isFnLayer ? 'fnConfig' : 'config'}
      visible={appStore.showSaveToMyWorkDialog}
      onClose={close}
      onSave={(name) => {
        close();
        void appStore.handleSaveConfig?.(name, Boolean(appStore.isFnLayer));
      }}
    />
  );
}

/** Catalogue entries that stand for whole families, with which new models are tried out. */
const universalDevices: ReadonlySet<number | undefined> = new Set([9996, 9997, 9998, 9999]);

function ConsoleButton() {
  const isOffered = useRef(false);
  isOffered.current ||= universalDevices.has(appStore.getCurrentDeviceId());
  return (
    isOffered.current && (
      <button type="button" className="console-button" onClick={() => shellBridge?.window.toggleDevTools()}>
        控制台
      </button>
    )
  );
}

/** A wireless device can't be reached by the browser alone. */
function LocalServicesDialog() {
  if (isDesktopBuild || !appStore.isConnectingWirelessDevicesInWebHidMode) return null;
  const close = () => {
    appStore.isConnectingWirelessDevicesInWebHidMode = false;
  };
  return (
    <CompatibilityModal
      type="switchToIot"
      title={getString('切换至IOT驱动')}
      content={getString('无线模式设备连接驱动需要切换至iot模式')}
      confirmButtonText={getString('切换至IOT驱动')}
      cancelButtonText={getString('取消')}
      onClose={close}
      onCancel={close}
      onConfirm={() => switchLocalServices(true)}
    />
  );
}

/** Everything that lies above the main layout. */
export const Overlays = ({ lock }: { lock: RootLockMessage | undefined }) => (
  <>
    {/* One lock for all messages: a new one would let the page flash up between two of them. */}
    {lock && <LoadingSpinner text={lock.text} shouldLockScreen />}
    {appStore.isShowLogInOrRegisterPopUp && (
      <LogInOrRegisterPopUp
        fallback={<Waiting />}
        onClose={() => {
          appStore.isShowLogInOrRegisterPopUp = false;
        }}
      />
    )}
    {appStore.showSaveToMyWorkDialog && <SaveDialog />}
    <Assistant />
    <IotPrompt type="homePage" />
    <ConsoleButton />
    <WindowTooSmallOverlay />
    <LocalServicesDialog />
  </>
);
