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
  // When its keyboard leaves or falls asleep, it would save a layer of the next device.
  useEffect(() => close, [appStore.getCurrentDeviceIdAddr()]);
  return (
    <SaveToMyWorksDialog
      fallback={<Waiting />}
      type={appStore.isFnLayer ? 'fnConfig' : 'config'}
      visible={appStore.showSaveToMyWorkDialog}
      onClose={close}
      onSave={(name) => {
        // The dialog stays until the next redraw, long enough for a second Enter.
        if (!appStore.showSaveToMyWorkDialog) return;
        close();
        void appStore.handleSaveConfig(name, Boolean(appStore.isFnLayer));
      }}
    />
  );
}

/** They stand for whole families, and new models are tried out with them. */
const universalDevices: ReadonlySet<number | undefined> = new Set(
  [...UniversalDriverDevices, ch585Receiver].map(({ id }) => id),
);

/** For the life of the page: the layout itself goes whenever the welcome page comes. */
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
  // It may last, and the prompt would lie under it.
  if (isDisconnected && needsCompatibilityPrompt(appStore)) return null;
  const ways: [TextKey, () => void][] = [];
  // The device may have gone over to its cable, which the page doesn't know yet.
  if (isDisconnected && !appStore.isUseIotSDK) ways.push(['添加设备', addDevice]);
  // No nap leads to a device that is stuck in its boot loader, and its icon lies under the lock.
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

/** Everything that lies above the main layout. */
export const Overlays = ({ lock }: { lock: RootLockMessage | undefined }) => (
  <>
    {/* One lock for all messages: a new one would let the page flash up between two of them. */}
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
