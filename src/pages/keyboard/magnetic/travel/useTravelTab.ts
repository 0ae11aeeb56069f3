import { useEffect, useRef } from 'react';
import { vendorEventBus } from '#devices/buses';
import type { VendorEvent } from '#devices/types';
import { appStore } from '#store';
import { magnetSetting } from '#store/keyData/travel';
import { type FixedTravels, fixedTravels } from '#ui/keyboard/interaction/fixedMode';
import { isOldMagneticFirmware } from '#ui/keyboard/interaction/selection';
import { areStepsWaiting, finishSteps } from './travels';

/** Starts the tab, and again after every reset of the keyboard: nothing selected, all values as the keyboard has them. */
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
  // The keyboard may refuse a value or change it by itself.
  const values = JSON.stringify([setting?.行程设置, setting?.RT, setting?.rt按下, setting?.rt抬起]);

  useEffect(() => {
    const page = appStore.state_行程设置;
    page.is单独设置按下抬起行程_非RT = false;
    page.is单独设置按下抬起行程_RT = false;
    if (key === undefined) return;
    // The tab has the key that it asked for.
    appStore.isHighlightKeyboard = false;
    // The key that was clicked last may have been taken out again, and the buttons for the others ask for one.
    appStore.当前选中按键_单键 ??= key;
  }, [key]);

  const owner = `${appStore.getCurrentDeviceIdAddr()} ${appStore.板载} ${key}`;
  const shownOwner = useRef<string>(undefined);
  useEffect(() => {
    if (setting?.行程设置.type !== '行程设置') return;
    // A step right after a typed value is newer than what that has changed.
    if (owner === shownOwner.current && areStepsWaiting()) return;
    shownOwner.current = owner;
    appStore.同步选中按键行程设置(setting.按键);
    // Shown as one, the second of two different travels would be hidden, and overwritten by the next change.
    const page = appStore.state_行程设置;
    page.is单独设置按下抬起行程_非RT ||= page.按下行程 !== page.抬起键程;
    page.is单独设置按下抬起行程_RT ||= page.RT按下_当前值 !== page.RT抬起_当前值;
  }, [key, values]);
}

/** Old firmware has modes that rule all keys at once; undefined in the custom one, and with newer firmware. */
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

/** Steps are written together; a press on anything else, such as another key, ends them first. */
function useFinishedSteps(): void {
  useEffect(() => {
    const finish = ({ target }: PointerEvent) => {
      if (!(target instanceof Element && target.closest(steppers))) finishSteps();
    };
    // Before the keys of the next layer are shown, for which these steps weren't made.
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
