import { useEffect } from 'react';
import { ch585Receiver, UniversalDriverDevices } from '#devices/catalogue/generic';
import { getString, type TextKey } from '#i18n/text';
import { shellBridge } from '#services/platform/desktop';
import { appStore } from '#store';
import { PageKindFlags } from '#store/navigation';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { LoadingSpinner } from '#ui/kit/status/LoadingSpinner';
import { addDevice } from '../addDevice';
import {
  AiFloat,
  IotRequiredDialog,
  LogInOrRegisterPopUp,
  SaveToMyWorksDialog,
  UnsupportedDeviceDialog,
  WebFooterLinks,
} from '../lazyViews';
import { needsCompatibilityPrompt } from '../prompts/compatibility';
import { isRecordingMacro } from '../recording';
import { switchDevice } from '../switchDevice';
import { IotPrompt } from '../widgets/IotPrompt';
import type { RootLockMessage } from './currentLock';
import styles from './root.module.css';
import { Waiting } from './Waiting';

function Assistant() {
  if (isRecordingMacro() || PageKindFlags.isMousePage || appStore.isNoAIAssistant()) return null;
  const { displayName = '', company, type } = appStore.getCurrentDevice().deviceType;
  return (
    <AiFloat
      deviceName={displayName}
      useProductionServer
      footer={<WebFooterLinks />}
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
  // Close the dialog if another device becomes the current one: otherwise, it would save that device's layer.
  useEffect(() => close, [appStore.getCurrentDeviceIdAddr()]);
  return (
    <SaveToMyWorksDialog
      fallback={<Waiting />}
      type={appStore.isFnLayer ? 'fnConfig' : 'config'}
      visible={appStore.showSaveToMyWorkDialog}
      onClose={close}
      onSave={(name) => {
        // Ignore a second Enter: the dialog stays open until the next redraw.
        if (!appStore.showSaveToMyWorkDialog) return;
        close();
        void appStore.handleSaveConfig(name, Boolean(appStore.isFnLayer));
      }}
    />
  );
}

/** Generic models, which are used to try out new devices: these get a button for the developer tools. */
const universalDevices: ReadonlySet<number | undefined> = new Set(
  [...UniversalDriverDevices, ch585Receiver].map(({ id }) => id),
);

/** Not component state: that would be lost whenever the welcome page replaces the layout. */
let isConsoleOffered = false;

function ConsoleButton() {
  isConsoleOffered ||= universalDevices.has(appStore.getCurrentDeviceId());
  return (
    isConsoleOffered && (
      <button
        type="button"
        className={styles.consoleButton}
        onClick={() => shellBridge?.window.toggleDevTools()}
      >
        {getString('控制台')}
      </button>
    )
  );
}

function Lock({ lock: { key, text } }: { lock: RootLockMessage }) {
  const isDisconnected = key === 'wireless-device-disconnected';
  // Don't cover the compatibility prompt: the device may stay disconnected for a long time.
  if (isDisconnected && needsCompatibilityPrompt(appStore)) return null;
  const ways: [TextKey, () => void][] = [];
  // The device may be connected by cable now. Without the local services, the user has to add that connection.
  if (isDisconnected && !appStore.isUseIotSDK) ways.push(['添加设备', addDevice]);
  // The lock covers the icon of a device that is stuck in its boot loader, so offer another way to select it.
  const stranded = appStore.getCurrentDeviceList().find(({ deviceType }) => deviceType.isBoot);
  if (isDisconnected && stranded && !isRecordingMacro())
    ways.push(['救援模式', () => switchDevice(stranded)]);
  return (
    <LoadingSpinner text={text} shouldLockScreen>
      {ways.length > 0 &&
        ways.map(([name, onClick]) => (
          <NormalButton key={name} w={300} h={45} text={getString(name)} onClick={onClick} />
        ))}
    </LoadingSpinner>
  );
}

export const Overlays = ({ lock }: { lock: RootLockMessage | undefined }) => (
  <>
    {/* Use the same element for all locks: otherwise, the page would be visible for a moment between two of them. */}
    {lock && <Lock lock={lock} />}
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
    {appStore.showIotRequiredPrompt && <IotRequiredDialog fallback={<Waiting />} />}
    <ConsoleButton />
    {needsCompatibilityPrompt(appStore) && <UnsupportedDeviceDialog declineText="取消" />}
  </>
);
