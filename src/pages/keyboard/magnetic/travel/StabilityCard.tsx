import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { isOldMagneticFirmware } from '#ui/keyboard/interaction/selection';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { DarkDialogFrame } from '../../frames/DarkDialogFrame';
import { Card, type KeyCardProps, SettingRow } from './Card';
import { DeadZoneDialog } from './DeadZoneDialog';

const millimetres = (value: number) => `${value.toFixed(appStore.travelPrecision)} mm`;

/** What keeps keys from triggering by accident. Only the dead zones are those of the selected keys. */
export function StabilityCard({ disabled, isWaitingForKey }: KeyCardProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const { 死区, topDeadZone } = appStore.state_行程设置;
  const { 磁轴 } = appStore.getCurrentDevice();
  return (
    <div className="travel-card-stack">
      <Card isWaitingForKey={isWaitingForKey}>
        {appStore.isSupportTopDeadZone() && (
          <SettingRow label="顶部死区">
            <output>{millimetres(topDeadZone)}</output>
          </SettingRow>
        )}
        <SettingRow label="底部死区">
          <output>{millimetres(死区)}</output>
        </SettingRow>
        <div className="card-action">
          <SecondaryButton
            text={getString('死区设定')}
            w={120}
            h={32}
            disabled={disabled}
            onClick={() => setIsOpen(true)}
          />
        </div>
      </Card>
      <section className="travel-card">
        <SettingRow label="RTStab" help="弹窗_RTStab提示文本">
          <SecondaryButton
            w={60}
            h={32}
            text={`${磁轴.RTStab_value}%`}
            onClick={() => {
              appStore.isShowRTStabSettingsDialogWindow = true;
            }}
          />
        </SettingRow>
        <SettingRow label="防误触模式" help="弹窗_防误触模式提示文本">
          <ToggleSwitch
            value={磁轴.防误触模式}
            onChange={(on) => {
              磁轴.防误触模式 = on;
            }}
          />
        </SettingRow>
      </section>
      {isOpen && (
        <DarkDialogFrame onClose={close}>
          <DeadZoneDialog onCancel={close} onConfirm={close} twoHundredVersions={isOldMagneticFirmware()} />
        </DarkDialogFrame>
      )}
    </div>
  );
}
