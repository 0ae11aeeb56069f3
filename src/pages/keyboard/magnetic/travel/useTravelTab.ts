import { useEffect, useState } from 'react';
import { appStore } from '#store';
import { magnetSetting } from '#store/keyData/travel';
import { isOldMagneticFirmware } from '#ui/keyboard/interaction/selection';
import { type PresetValues, presetValues, showModeOnKeys } from './presets';
import { finishSteps } from './travels';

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
    if (key !== undefined) appStore.同步选中按键行程设置(key);
  }, [key, values]);

  useEffect(() => {
    const page = appStore.state_行程设置;
    if (key === undefined) page.is单独设置按下抬起行程_非RT = false;
    // The tab has the key that it asked for.
    else appStore.isHighlightKeyboard = false;
    const selected = settingOf(key);
    if (selected?.行程设置.type !== '行程设置') return;
    page.is单独设置按下抬起行程_RT = selected.rt按下 !== selected.rt抬起;
  }, [key]);
}

interface FixedMode {
  readonly values: PresetValues;
  readonly setRapid: (on: boolean) => void;
}

/** Old firmware has modes that rule all keys at once; in the custom one, and with newer firmware, there is nothing. */
function useFixedMode(): FixedMode | undefined {
  const { 磁轴, 恢复默认状态事件 } = appStore.getCurrentDevice();
  const mode = isOldMagneticFirmware() ? 磁轴.磁轴键盘模式 : undefined;
  const [rapid, setRapid] = useState<boolean>();

  useEffect(() => {
    if (!mode) return;
    setRapid(undefined);
    if (mode === 'custom') appStore.取消选择();
    else appStore.selectAll();
    appStore.按键选择方式 = mode === 'custom' ? '拖选' : '全选';
    showModeOnKeys();
  }, [mode, 恢复默认状态事件]);

  const values = mode && presetValues(mode);
  if (!values) return undefined;
  return {
    values: {
      ...values,
      isRapid: rapid ?? values.isRapid,
      isRapidApart: values.isRapidApart || rapid === true,
    },
    setRapid(on) {
      if (on) appStore.setIs单独设置RT按键再次按下触发和松开重置行程();
      setRapid(on);
      showModeOnKeys(on);
    },
  };
}

const steppers = '.slider, .step-button';

/** Steps are written together; a press on anything else, such as another key, ends them first. */
function useFinishedSteps(): void {
  useEffect(() => {
    const finish = ({ target }: PointerEvent) => {
      if (!(target instanceof Element && target.closest(steppers))) finishSteps();
    };
    window.addEventListener('pointerdown', finish, true);
    return () => {
      window.removeEventListener('pointerdown', finish, true);
      finishSteps();
    };
  }, []);
}

export function useTravelTab(): FixedMode | undefined {
  useFinishedSteps();
  useFreshStart();
  useSelectedTravels();
  return useFixedMode();
}
