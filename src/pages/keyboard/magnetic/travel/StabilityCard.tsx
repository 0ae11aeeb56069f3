/*
 * Shows the dead zones of the selected keys as plain text, with a button that opens the dialog for
 * changing them, and below that the options that apply to the whole keyboard. The dead zones come
 * from the page state, the options from the keyboard's record. Keyboards marked `isYC500` don't
 * get the options.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { isOldMagneticFirmware } from '#ui/keyboard/interaction/selection';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { isNarrowWindow } from '#ui/kit/runtime/useWindowWidth';
import { DarkDialogFrame } from '../../frames/DarkDialogFrame';
import { Card, type KeyCardProps, SettingRow, SwitchRow } from './Card';
import { DeadZoneDialog } from './DeadZoneDialog';
import styles from './travel.module.css';

interface KeyboardOptionsProps {
  /** In percent. */
  readonly stabilisation: number;
  readonly isGuarded: boolean;
}

/**
 * Takes two plain values instead of the record, so that comparing props is enough to see whether
 * something shown here has changed. Neither option depends on the selected keys, so there is no
 * `disabled` prop.
 */
const KeyboardOptions = memoWidget(({ stabilisation, isGuarded }: KeyboardOptionsProps) => (
  <section className={styles.travelCard}>
    <SettingRow label="RTStab" help="弹窗_RTStab提示文本">
      <SecondaryButton
        label={`${getString('RTStab')} ${stabilisation}%`}
        w={60}
        h={32}
        text={`${stabilisation}%`}
        onClick={() => {
          // Only sets a flag in the store; this card doesn't render that dialog itself.
          appStore.isShowRTStabSettingsDialogWindow = true;
        }}
      />
    </SettingRow>
    <SwitchRow
      label="防误触模式"
      help="弹窗_防误触模式提示文本"
      value={isGuarded}
      onChange={(on) => {
        // Gets the record at the time of the click, so the change goes to the keyboard that is
        // current then.
        appStore.getCurrentDevice().磁轴.防误触模式 = on;
      }}
    />
  </section>
));

/** Settings against accidental triggers: dead zones of the selected keys, and options of the whole keyboard. */
export function StabilityCard({ fixed, disabled }: KeyCardProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Cancelling, confirming and closing the frame all end here. The dialog is mounted only while
  // `isOpen` is true, so closing it also discards its draft values.
  const close = () => setIsOpen(false);
  const { deviceType, 磁轴 } = appStore.getCurrentDevice();
  // A fixed mode disables the card too, but the numbers stay visible then: the dash appears only
  // if the card is disabled without a fixed mode. With a precision of 2, a dead zone of 0.5 reads
  // "0.50 mm".
  const { 死区, topDeadZone } = appStore.state_行程设置;
  // Show a dash while the card is disabled: the page state may have the dead zones of an earlier key.
  const millimetres = (value: number) =>
    disabled && !fixed ? '–' : `${value.toFixed(appStore.travelPrecision)} mm`;
  return (
    <div className={styles.travelCardStack}>
      <Card>
        {appStore.isSupportTopDeadZone() && (
          <SettingRow label="顶部死区">
            <output>{millimetres(topDeadZone)}</output>
          </SettingRow>
        )}
        <SettingRow label="底部死区">
          <output>{millimetres(死区)}</output>
        </SettingRow>
        <div className={styles.cardAction}>
          <SecondaryButton
            text={getString('死区设定')}
            w={isNarrowWindow() ? 98 : 120}
            h={32}
            disabled={disabled}
            onClick={() => setIsOpen(true)}
          />
        </div>
      </Card>
      {!deviceType.other?.isYC500 && (
        <KeyboardOptions stabilisation={磁轴.RTStab_value} isGuarded={磁轴.防误触模式} />
      )}
      {isOpen && (
        <DarkDialogFrame label={getString('死区设定')} onClose={close}>
          <DeadZoneDialog onCancel={close} onConfirm={close} twoHundredVersions={isOldMagneticFirmware()} />
        </DarkDialogFrame>
      )}
    </div>
  );
}
