/*
 * Leads the user through a firmware upgrade: question, progress, then a notice of success. What
 * appears depends on `appStore`: the notice has priority, otherwise the panel exists as long as a
 * device is set for the upgrade. Within the panel, `isUpgrading` switches from the question to the
 * progress. The buttons and Escape only call the store, which holds the state of the upgrade.
 */
import { useEffect, useState } from 'react';
import type { DJ } from '#devices/dj';
import { anyText, getString } from '#i18n/text';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { useFrameRateRerender } from '#store/redraw';
import { useEffectOn } from '#store/useEffectOn';
import { KeyboardPicture } from '#ui/keyboard/pictures/useFeatureKeyboardView';
import { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { Dialog } from '#ui/kit/layers/Dialog';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import { ProgressRing } from '#ui/kit/status/ProgressRing';
import { MouseButtonMap } from '#ui/mouse/MouseButtonMap';
import styles from './upgradePanel.module.css';

const COUNTDOWN = 3;
const DIM = 0.8;

/**
 * `inert` keeps the picture out of reach of clicks and focus. Types other than keyboard and mouse
 * get the mouse map without a layout.
 */
const DevicePicture = ({ device: { id, type, mouseLayout } }: { device: DJ['deviceType'] }) => (
  <div className={styles.picture} inert>
    {type === 'keyboard' ? (
      <KeyboardPicture kind={KeyboardViewKind.FirmwareUpgrade} deviceId={id} />
    ) : (
      <div className={styles.mouse}>
        <MouseButtonMap layout={type === 'mouse' ? mouseLayout : undefined} configs={[]} />
      </div>
    )}
  </div>
);

/** The confirm button stays locked for another second after the countdown. */
function Question({ isReceiver }: { isReceiver: boolean }) {
  const { firmwareUpgradeModel: model } = appStore;
  const [seconds, setSeconds] = useState(COUNTDOWN);
  // Each change of `seconds` starts one timer, and the cleanup stops it if the panel closes. The
  // values run 3, 2, 1, 0, -1, so the button unlocks after four seconds. At 0 its label has no
  // number any more, but it is still locked.
  useEffect(() => {
    if (seconds < 0) return;
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);
  const isLocked = seconds >= 0;
  return (
    <>
      {/* The model's name is the user's only chance to notice a mistyped ID. */}
      {model && <h2>{anyText(model.displayName)}</h2>}
      <p>{getString(isReceiver ? '接收器升级提示文本' : '固件升级提示文本')}</p>
      <div className={styles.buttons}>
        <NormalButton w={140} h={36} text={getString('取消')} onClick={appStore.cancelFirmwareUpgrade} />
        <NormalButton
          w={140}
          h={36}
          text={seconds > 0 ? `${getString('确定')} (${seconds}s)` : getString('确定')}
          disabled={isLocked}
          backgroundColor={isLocked ? 'var(--color-background-grey-dialog)' : undefined}
          onClick={appStore.confirmFirmwareUpgrade}
        />
      </div>
    </>
  );
}

function Progress({ record }: { record: DJ }) {
  // Redraw at the full rate: while the user only watches, the page would redraw once a second.
  useFrameRateRerender(true);
  // Rounded down, so that 100% doesn't appear early: a progress of 0.996 shows 99%.
  const percent = Math.floor(record.设备升级.state.progress * 100);
  return (
    <>
      <ProgressRing progress={percent} size={72} />
      <p>{getString('固件升级进度条文本')}</p>
      <p>{percent}%</p>
    </>
  );
}

function Upgrade({ record }: { record: DJ }) {
  const isRunning = isUpgrading(record);
  const { type, isBoot } = record.deviceType;
  // Withdraws the question once the offer is no longer valid, for which the message blames a
  // changed device. A running upgrade comes first in the condition, so an offer that expires
  // meanwhile doesn't cancel it.
  useEffectOn(isRunning || appStore.isFirmwareOfferValid(), (stands) => {
    if (stands) return;
    appStore.cancelFirmwareUpgrade();
    notify('error', '设备已变更请重试');
  });
  return (
    <Dialog
      aria-label={getString('固件升级')}
      dim={DIM}
      className={styles.panel}
      onEscape={appStore.cancelFirmwareUpgrade}
    >
      {!isBoot && record.isOnline && <DevicePicture device={record.deviceType} />}
      <div className={styles.step}>
        {isRunning ? <Progress record={record} /> : <Question isReceiver={type === 'dongle'} />}
      </div>
    </Dialog>
  );
}

const SuccessNotice = () => (
  <DialogFrame
    title={getString('提示')}
    width={486}
    dim={DIM}
    actions={
      <NormalButton w={120} h={32} text={getString('确认')} onClick={appStore.closeFirmwareUpgradeNotice} />
    }
  >
    {getString('固件升级成功提示文本')}
  </DialogFrame>
);

export function FirmwareUpgradePanel() {
  if (appStore.isShowFirmwareUpgradeSuccessDialogBeforeWelcomePage) return <SuccessNotice />;
  // Without a device, the empty value itself is returned and React draws nothing.
  const record = appStore.firmwareUpgradeDevice;
  return record && <Upgrade record={record} />;
}
