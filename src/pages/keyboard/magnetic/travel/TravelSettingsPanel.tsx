/*
 * Lays out the travel tab and decides on each render whether the cards can be edited. A fixed mode
 * comes first: it disables all cards and supplies values to show. Otherwise the first obstacle
 * found disables the trigger and stability cards and appears as a hint. If automatic saving is
 * off, a confirm button applies the settings through `applyAll`.
 */
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { magnetSetting } from '#store/keyData/travel';
import { isOldMagneticFirmware } from '#ui/keyboard/interaction/selection';
import { ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { KeySelectionMethod } from '../widgets/KeySelectionMethod';
import { MagneticTab } from '../widgets/MagneticTab';
import { ModePicker } from './ModePicker';
import { RapidTriggerCard } from './RapidTriggerCard';
import { StabilityCard } from './StabilityCard';
import { TriggerTravelCard } from './TriggerTravelCard';
import styles from './travel.module.css';
import { applyAll } from './travels';
import { useTravelTab } from './useTravelTab';

/** Returns the hint to show if travels can't be set now. */
function obstacle(): TextKey | undefined {
  // The first match wins, from the keyboard to the selection to the key: if the switches of an
  // online keyboard couldn't be read, the user is told so even when no key is selected.
  const { isOnline, 磁轴 } = appStore.getCurrentDevice();
  // The switches couldn't be read. The hint is the name of the button that reads them again.
  if (isOnline && 磁轴.所有按键.length === 0) return '读取设备配置';
  if (appStore.当前选中按键_多键.length === 0) return '请先到上方键盘选择按键后设置';
  return appStore.getIsTravelAndDeadZoneDisabled() ? '当前按键已设置为高级键' : undefined;
}

/**
 * Rapid trigger has its own condition: one selected key with a magnet setting is enough to enable
 * the card, and an empty selection disables it.
 */
export function TravelSettingsPanel() {
  const fixedMode = useTravelTab();
  // No hint is shown in a fixed mode, so `disabled` has to check the mode as well as the reason.
  const reason = fixedMode ? undefined : obstacle();
  const card = {
    fixed: fixedMode,
    disabled: reason !== undefined || fixedMode !== undefined,
  };
  // Advanced keys have no travels and dead zones, but rapid trigger.
  const hasRapidTrigger =
    !fixedMode && appStore.当前选中按键_多键.some((key) => magnetSetting(appStore.getCurrentDevice(), key));
  return (
    <MagneticTab>
      <div className={styles.magneticHead}>
        <ModePicker />
        {!fixedMode && <KeySelectionMethod width={isOldMagneticFirmware() ? 100 : undefined} />}
        {reason && <p className={styles.magneticHint}>{getString(reason)}</p>}
        {!appStore.state_行程设置.autoSaveMode && (
          <ConfirmButton text={getString('确认')} disabled={card.disabled} onClick={applyAll} />
        )}
      </div>
      <div className={styles.travelCards}>
        <TriggerTravelCard {...card} />
        <RapidTriggerCard fixed={fixedMode} disabled={!hasRapidTrigger} />
        <StabilityCard {...card} />
      </div>
    </MagneticTab>
  );
}
