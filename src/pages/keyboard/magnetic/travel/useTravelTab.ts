import { useEffect, useRef } from 'react';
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

const settingOf = (key: string | undefined) =>
  key === undefined ? undefined : magnetSetting(appStore.getCurrentDevice(), key);

/** Shows the travels of the key that was selected last. */
function useSelectedTravels(): void {
  const key = appStore.当前选中按键_多键.at(-1);
  const setting = settingOf(key);
  // Also follow the values: the keyboard may reject one, or change it by itself.
  const values = JSON.stringify([setting?.行程设置, setting?.RT, setting?.rt按下, setting?.rt抬起]);

  useEffect(() => {
    const page = appStore.state_行程设置;
    page.is单独设置按下抬起行程_非RT = false;
    page.is单独设置按下抬起行程_RT = false;
    if (key === undefined) return;
    appStore.isHighlightKeyboard = false;
    // Deselecting the last clicked key clears the single selection, but buttons for the remaining keys depend on it.
    appStore.当前选中按键_单键 ??= key;
  }, [key]);

  const owner = `${appStore.getCurrentDeviceIdAddr()} ${appStore.板载} ${key}`;
  const shownOwner = useRef<string>(undefined);
  useEffect(() => {
    if (setting?.行程设置.type !== '行程设置') return;
    // Keep the shown values while steps are pending: they are newer than the record.
    if (owner === shownOwner.current && areStepsWaiting()) return;
    shownOwner.current = owner;
    appStore.同步选中按键行程设置(setting.按键);
    // Show different travels separately: a common value would hide the second one, and overwrite it at the next change.
    const page = appStore.state_行程设置;
    page.is单独设置按下抬起行程_非RT ||= page.按下行程 !== page.抬起键程;
    page.is单独设置按下抬起行程_RT ||= page.RT按下_当前值 !== page.RT抬起_当前值;
  }, [key, values]);
}

/** Selects all keys while the keyboard is in a fixed mode (old firmware only), and returns the mode's travels. */
function useFixedMode(): FixedTravels | undefined {
  const { 磁轴, 恢复默认状态事件 } = appStore.getCurrentDevice();
  const mode = isOldMagneticFirmware() ? 磁轴.磁轴键盘模式 : undefined;

  useEffect(() => {
    if (!mode) return;
    if (mode === 'custom') appStore.取消选择();
    else appStore.selectAll();
    appStore.按键选择方式 = mode === 'custom' ? '拖选' : '全选';
  }, [mode, 恢复默认状态事件, appStore.getCurrentDeviceIdAddr()]);

  return fixedTravels();
}

const steppers = '[role="slider"], [data-steps]';

/** Writes pending steps of the +/- buttons before the user clicks elsewhere, the layer changes or the tab closes. */
function useFinishedSteps(): void {
  useEffect(() => {
    const finish = ({ target }: PointerEvent) => {
      if (!(target instanceof Element && target.closest(steppers))) finishSteps();
    };
    // The keyboard reports another layer: write the steps before the page shows the keys of that layer.
    const finishOnLayer = ({ type, value }: VendorEvent) => {
      if (type === '切配置' && value[2] !== appStore.板载) finishSteps();
    };
    window.addEventListener('pointerdown', finish, true);
    vendorEventBus.subscribe(finishOnLayer);
    return () => {
      window.removeEventListener('pointerdown', finish, true);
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
