import { useEffect, useRef } from 'react';
import type { DJ } from '#devices/dj';
import { getString } from '#i18n/text';
import { tell } from '#services/tell';
import { appStore } from '#store';
import { recordKey } from '#store/devices';
import { Button_Text } from '#ui/kit/buttons/TextButton';
import { useAutoFitFontSize } from '#ui/kit/layout/useAutoFitFontSize';
import { BatteryIcon, OnOffIcon, powerSaving, WirelessIcon } from '#ui/kit/status/StatusIcons';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { refuseWhileRecording } from '../recording';
import styles from './deviceCard.module.css';

const connections = { usb: 'usb', bt: 'bt', '24g': 'wifi' } as const;

function deviceIconType({ deviceType: { type, connect = 'usb' } }: DJ) {
  return `${type === 'keyboard' ? '键盘' : '鼠标'}${connections[connect] ?? 'usb'}` as const;
}

function switchTo(record: DJ): void {
  if (refuseWhileRecording()) return;
  if (appStore.isAILightEffectsGeneratingOrSaving) {
    tell('info', 'AI 灯效生成或者保存过程中无法切换设备');
  } else if (record.isSleep) {
    tell('info', '设备睡眠中请先唤醒设备');
  } else {
    void appStore.handleSwitchDevice(recordKey(record));
  }
}

/** Opens the browser's list of devices, and goes over to the one that joins by it. */
function useAddDevice(devices: readonly DJ[]): () => void {
  const earlier = useRef<readonly string[]>(undefined);
  const keys = devices.map(recordKey);
  const added = earlier.current && keys.find((key) => !earlier.current?.includes(key));
  useEffect(() => {
    if (added === undefined) return;
    earlier.current = undefined;
    void appStore.handleSwitchDevice(added);
  }, [added]);
  return async () => {
    earlier.current = keys;
    // After a list that was just closed, a device that is plugged in later must not take over.
    if (!(await appStore.handleRequestDevice())) earlier.current = undefined;
  };
}

function Connection({ device }: { device: DJ }) {
  const isRadio = device.deviceType.connect === '24g';
  return (
    <div className={styles.connection}>
      <WirelessIcon type={isRadio ? 'wifi' : 'bt'} />
      <TypographyText type="正文内容_黑底白字" text={isRadio ? '2.4G' : 'BT'} />
      <BatteryIcon status={device.其他设置.省电模式是否开启 ? powerSaving : device.battery} />
    </div>
  );
}

const smallestName = 12;

/** Names the current device, and shows one icon for each that can take its place. */
export function DeviceCard() {
  const current = appStore.getCurrentDevice();
  const devices = appStore.getCurrentDeviceList();
  const addDevice = useAddDevice(devices);
  const { displayName = '', connect } = current.deviceType;
  const title = current.isOnline ? displayName : getString('设备未连接');
  const { ref, fontSizePx, inlineStyle } = useAutoFitFontSize(title, {
    maxSizePx: 24,
    minSizePx: smallestName,
    mode: 'single-line',
  });
  // A name that was shrunk to fit may still exceed its box by a pixel, which is no reason to cut a letter off.
  const textOverflow = fontSizePx > smallestName ? 'clip' : 'ellipsis';

  return (
    <section className={styles.card}>
      <div ref={ref} className={`device-name ${styles.name}`} style={{ ...inlineStyle, textOverflow }}>
        {title}
      </div>
      <hr />
      {connect && connect !== 'usb' && <Connection device={current} />}
      <div className={styles.icons}>
        {devices.toReversed().map((record) => (
          <OnOffIcon
            key={recordKey(record)}
            type={deviceIconType(record)}
            status={record === current ? 'on' : 'off'}
            deviceName={record.deviceType.displayName ?? ''}
            style={{ margin: 0 }}
            onClick={() => switchTo(record)}
          />
        ))}
      </div>
      {!appStore.isUseIotSDK && (
        <>
          <hr />
          <Button_Text text={getString('添加设备')} onClick={addDevice} />
        </>
      )}
    </section>
  );
}
