import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { isOldMagneticFirmware } from '#ui/keyboard/interaction/selection';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { isNarrowWindow } from '#ui/kit/runtime/useWindowWidth';
import { DarkDialogFrame } from '../../frames/DarkDialogFrame';
import { Card, type KeyCardProps, SettingRow, SwitchRow } from './Card';
import { DeadZoneDialog } from './DeadZoneDialog';
import styles from './travel.module.css';

function KeyboardOptions() {
  const { 磁轴 } = appStore.getCurrentDevice();
  return (
    <section className={styles.travelCard}>
      <SettingRow label="RTStab" help="弹窗_RTStab提示文本">
        <SecondaryButton
          label={`${getString('RTStab')} ${磁轴.RTStab_value}%`}
          w={60}
          h={32}
          text={`${磁轴.RTStab_value}%`}
          onClick={() => {
            appStore.isShowRTStabSettingsDialogWindow = true;
          }}
        />
      </SettingRow>
      <SwitchRow
        label="防误触模式"
        help="弹窗_防误触模式提示文本"
        value={磁轴.防误触模式}
        onChange={(on) => {
          磁轴.防误触模式 = on;
        }}
      />
    </section>
  );
}

/** What keeps keys from triggering by accident. Only the dead zones are those of the selected keys. */
export function StabilityCard({ fixed, disabled, isWaitingForKey }: KeyCardProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const { 死区, topDeadZone } = appStore.state_行程设置;
  // Without a key that has dead zones, the page state holds defaults or those of an earlier key.
  const millimetres = (value: number) =>
    disabled && !fixed ? '–' : `${value.toFixed(appStore.travelPrecision)} mm`;
  return (
    <div className={styles.travelCardStack}>
      <Card isWaitingForKey={isWaitingForKey}>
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
      {!appStore.getCurrentDevice().deviceType.other?.isYC500 && <KeyboardOptions />}
      {isOpen && (
        <DarkDialogFrame label={getString('死区设定')} onClose={close}>
          <DeadZoneDialog onCancel={close} onConfirm={close} twoHundredVersions={isOldMagneticFirmware()} />
        </DarkDialogFrame>
      )}
    </div>
  );
}
