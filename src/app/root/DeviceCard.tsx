import type { DJ } from '#devices/dj';
import { anyText, getString } from '#i18n/text';
import { messageBus } from '#services/streams';
import { appStore } from '#store';
import { recordKey } from '#store/devices';
import { useEffectOn } from '#store/useEffectOn';
import { Button_Text } from '#ui/kit/buttons/TextButton';
import { useAutoFitFontSize } from '#ui/kit/layout/useAutoFitFontSize';
import { BatteryIcon, OnOffIcon, powerSaving, WirelessIcon } from '#ui/kit/status/StatusIcons';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { addDevice } from '../addDevice';
import { switchDevice } from '../switchDevice';
import styles from './deviceCard.module.css';

const connections = { usb: 'usb', bt: 'bt', '24g': 'wifi' } as const;

function deviceIconType({ deviceType: { type, connect = 'usb' } }: DJ) {
  return `${type === 'keyboard' ? '键盘' : '鼠标'}${connections[connect] ?? 'usb'}` as const;
}

/** The catalogue calls all devices in their boot loader "help". */
const nameOf = ({ deviceType: { isBoot, displayName = '' } }: DJ) =>
  isBoot ? getString('救援模式') : anyText(displayName);

function Connection({ record }: { record: DJ }) {
  const isRadio = record.deviceType.connect === '24g';
  return (
    <div className={styles.connection}>
      <WirelessIcon type={isRadio ? 'wifi' : 'bt'} />
      <TypographyText type="正文内容_黑底白字" text={isRadio ? '2.4G' : 'BT'} />
      <BatteryIcon status={record.其他设置.省电模式是否开启 ? powerSaving : record.battery} />
    </div>
  );
}

const smallestName = 12;

/** Milliseconds before the recovery notice. After a failed upgrade, the device is selected sooner and needs none. */
const NOTICE_DELAY = 1000;

/** Devices whose notice was shown. A device gets a new record, and so a new notice, each time it connects. */
const announced = new WeakSet<DJ>();

/** Shows a notice if a device in its boot loader isn't the current one: its recovery page doesn't open by itself. */
function useRecoveryNotice(current: DJ, devices: readonly DJ[]): void {
  const stranded = devices.find(
    (record) => record !== current && record.deviceType.isBoot && !announced.has(record),
  );
  useEffectOn(stranded, () => {
    if (!stranded) return;
    const timer = setTimeout(() => {
      announced.add(stranded);
      messageBus.next({ type: 'warning', message: '有设备处于救援模式', options: { autoClose: 6000 } });
    }, NOTICE_DELAY);
    return () => clearTimeout(timer);
  });
}

export function DeviceCard() {
  const current = appStore.getCurrentDevice();
  const devices = appStore.getCurrentDeviceList();
  useRecoveryNotice(current, devices);
  const { displayName = '', connect } = current.deviceType;
  const title = current.isOnline ? anyText(displayName) : getString('设备未连接');
  const { ref, fontSizePx, inlineStyle } = useAutoFitFontSize(title, {
    maxSizePx: 24,
    minSizePx: smallestName,
    mode: 'single-line',
  });
  // A name that was shrunk to fit may still be a pixel too wide. Don't replace its last letter by an ellipsis then.
  const textOverflow = fontSizePx > smallestName ? 'clip' : 'ellipsis';

  return (
    <section className={styles.card}>
      <div ref={ref} className={`device-name ${styles.name}`} style={{ ...inlineStyle, textOverflow }}>
        {title}
      </div>
      <hr />
      {connect && connect !== 'usb' && <Connection record={current} />}
      <div className={styles.icons}>
        {devices.toReversed().map((record) => (
          <OnOffIcon
            key={recordKey(record)}
            type={deviceIconType(record)}
            status={record === current ? 'on' : 'off'}
            deviceName={nameOf(record)}
            style={{ margin: 0 }}
            onClick={() => switchDevice(record)}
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
