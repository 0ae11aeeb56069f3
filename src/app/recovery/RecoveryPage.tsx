import { useEffect, useState } from 'react';
import { getString } from '#i18n/text';
import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { useEffectOn } from '#store/useEffectOn';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { digitsOf } from '#ui/kit/typing/numbers';
import { useFilteredInput } from '#ui/kit/typing/useFilteredInput';
import { WindowButtons } from '../root/WindowButtons';
import styles from './recovery.module.css';

const ID_LENGTH = 4;

function idIn(typed: string): string | undefined {
  const digits = digitsOf(typed);
  return digits.length > ID_LENGTH ? undefined : digits;
}

function RecoveryIdCard() {
  const [id, setId] = useState('');
  const [searchedId, setSearchedId] = useState<string>();
  useEffect(() => {
    void appStore.suggestRecoveryId().then((known) => setId((typed) => typed || known));
  }, []);
  const isSearching = searchedId === id;
  // The user enters the ID of this device, so keep the device selected even if others are plugged in.
  const stay = () => {
    appStore.chosenDeviceIdAddr = appStore.getCurrentDeviceIdAddr();
  };
  const search = async () => {
    if (isSearching) return;
    stay();
    setSearchedId(id);
    await appStore.findRecoveryFirmware(id);
    setSearchedId((latest) => (latest === id ? undefined : latest));
  };
  const typing = useFilteredInput(id, idIn, (next) => {
    if (next === id) return;
    // Cancel the search for the old ID: it could offer the firmware of another model.
    appStore.cancelFirmwareUpgrade();
    setSearchedId(undefined);
    setId(next);
  });
  return (
    <section className={styles.card}>
      <h1>{getString('提示')}</h1>
      <label>
        {getString('请输入您的设备id')}
        <input
          inputMode="numeric"
          autoComplete="off"
          value={id}
          {...typing}
          onFocus={stay}
          onKeyDown={({ key, nativeEvent }) => {
            if (key === 'Enter' && !nativeEvent.isComposing) void search();
          }}
        />
      </label>
      <NormalButton
        w={120}
        h={32}
        text={getString(isSearching ? '获取中' : '确定')}
        disabled={isSearching}
        onClick={search}
      />
    </section>
  );
}

/** For a device that is stuck in its boot loader. It can't report its model, so the user has to enter the device ID. */
export function Page_RecoveryMode() {
  useFrameRateRerender();
  useEffectOn(appStore.isBootDevice, (isBoot) => {
    if (isBoot) return;
    appStore.isShowDeviceRecoveryPage = false;
    appStore.isShowWelcomePage = !appStore.isDeviceConnected;
  });
  return (
    <main className={styles.recovery}>
      {isDesktopBuild && (
        <div className={styles.windowButtons}>
          <WindowButtons isOnDark />
        </div>
      )}
      <div className={styles.advice}>
        <p>{getString('救援模式提示文本1')}</p>
        <p>{getString('救援模式提示文本2')}</p>
      </div>
      {/* The `key` clears the typed ID when another device becomes the current one. */}
      <RecoveryIdCard key={appStore.getCurrentDeviceIdAddr()} />
    </main>
  );
}
