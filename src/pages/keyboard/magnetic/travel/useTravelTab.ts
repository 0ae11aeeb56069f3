import { useEffect } from 'react';
import { vendorEventBus } from '#devices/buses';
import type { VendorEvent } from '#devices/types';
import { appStore } from '#store';
import { magnetSetting } from '#store/keyData/travel';
import { type FixedTravels, fixedTravels } from '#ui/keyboard/interaction/fixedMode';
import { isOldMagneticFirmware } from '#ui/keyboard/interaction/selection';
import { areStepsWaiting, finishSteps } from './travels';

/** Reloads the page's values when the tab opens, and whenever a reset of the keyboard starts or ends. */
function useFreshStart(): void {
  const { 恢复默认状态事件 } = appStore.getCurrentDevice();
  useEffect(() => {
    appStore.同步磁轴设置页面数据();
    appStore.按键选择方式 = '拖选';
    return () => {
      appStore.取消选择();
      appStore.shouldPreserveKeyboardState = false;
    };
  }, [恢复默认状态事件]);
}

/** Shows the values of the key that was selected last, if possible of a plain one: advanced keys have no travels. */
function useSelectedTravels(): void {
  const { 当前选中按键_多键: keys } = appStore;
  const record = appStore.getCurrentDevice();
  const settings = keys.flatMap((key) => magnetSetting(record, key) ?? []);
  const setting = settings.findLast(({ 行程设置 }) => 行程设置.type === '行程设置') ?? settings.at(-1);
  // Show different travels separately: a common value would hide the second one, and overwrite it at the next change.
  const isApart = settings.some(
    ({ 行程设置: travel }) => travel.type === '行程设置' && travel.行程按下 !== travel.行程抬起,
  );
  const isRapidApart = settings.some(({ rt按下, rt抬起 }) => rt按下 !== rt抬起);
  // Also follow the values: the keyboard may reject one, or change it by itself.
  const values = JSON.stringify([setting, isApart, isRapidApart]);

  useEffect(() => {
    appStore.state_行程设置.is单独设置按下抬起行程_非RT = false;
    appStore.state_行程设置.is单独设置按下抬起行程_RT = false;
  }, [keys]);

  useEffect(() => {
    // Ignore keys that were selected on the previous sub-tab: it deselects them only after this tab was rendered.
    if (keys !== appStore.当前选中按键_多键) return;
    // Keep the shown values while steps are pending: they are newer than the record.
    if (areStepsWaiting()) return;
    if (keys.length > 0) appStore.isHighlightKeyboard = false;
    // Deselecting the last clicked key clears the single selection, but buttons for the remaining keys depend on it.
    appStore.当前选中按键_单键 ??= keys.at(-1) ?? null;
    if (!setting) return;
    const page = appStore.state_行程设置;
    appStore.同步选中按键行程设置(setting.按键);
    // Advanced keys have rapid trigger, too.
    page.RT开启 = setting.RT;
    page.RT按下_当前值 = setting.rt按下;
    page.RT抬起_当前值 = setting.rt抬起;
    page.is单独设置按下抬起行程_非RT ||= isApart;
    page.is单独设置按下抬起行程_RT ||= isRapidApart;
  }, [keys, values]);
}

/** Selects all keys while the keyboard is in a fixed mode (old firmware only), and returns the mode's travels. */
function useFixedMode(): FixedTravels | undefined {
  const { 磁轴, 恢复默认状态事件 } = appStore.getCurrentDevice();
  const mode = isOldMagneticFirmware() ? 磁轴.磁轴键盘模式 : undefined;

  useEffect(() => {
    if (!mode) return;
    // The keyboard itself may have changed the mode: write pending steps before other keys are selected.
    finishSteps();
    if (mode === 'custom') appStore.取消选择();
    else appStore.selectAll();
    appStore.按键选择方式 = mode === 'custom' ? '拖选' : '全选';
  }, [mode, 恢复默认状态事件, appStore.getCurrentDeviceIdAddr()]);

  return fixedTravels();
}

const steppers = '[role="slider"], [data-steps]';

/** Writes pending steps of the +/- buttons before the user clicks or types elsewhere, or the layer or tab changes. */
function useFinishedSteps(): void {
  useEffect(() => {
    const finish = ({ target }: Event) => {
      if (!(target instanceof Element && target.closest(steppers))) finishSteps();
    };
    // The keyboard reports another layer: write the steps before the page shows the keys of that layer.
    const finishOnLayer = ({ type, value }: VendorEvent) => {
      if (type === '切配置' && value[2] !== appStore.板载) finishSteps();
    };
    window.addEventListener('pointerdown', finish, true);
    window.addEventListener('keydown', finish, true);
    vendorEventBus.subscribe(finishOnLayer);
    return () => {
      window.removeEventListener('pointerdown', finish, true);
      window.removeEventListener('keydown', finish, true);
      vendorEventBus.unsubscribe(finishOnLayer);
      finishSteps();
    };
  }, []);
}

export function useTravelTab(): FixedTravels | undefined {
  useFinishedSteps();
  useFreshStart();
  useSelectedTravels();
  return useFixedMode();
}
