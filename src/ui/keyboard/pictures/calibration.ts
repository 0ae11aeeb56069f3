import { useEffect } from 'react';
import { appStore } from '#store';
import { isKeyCaptureBypassed } from '#ui/kit/page/keyCapture';
import { isOldMagneticFirmware } from '../interaction/selection';

/** The reading of a key that is pressed all the way. */
const FULL_TRAVEL = 300;

interface CalibrationFill {
  /** From 0 to 1. */
  readonly share: number;
  readonly isCalibrated: boolean;
}

const empty: CalibrationFill = { share: 0, isCalibrated: false };
const full: CalibrationFill = { share: 1, isCalibrated: true };

/** How far calibration has got with a key. A key that has got there once is remembered until the next start. */
export function calibrationFill(key: string, reading: number): CalibrationFill {
  const { state_行程校准, calibratedKeyCodeSet } = appStore;
  if (state_行程校准.磁轴按键校准事件 === 'none_调用结束') return empty;
  // Old firmware reports a share of the whole travel.
  const share = isOldMagneticFirmware() ? reading : reading / FULL_TRAVEL;
  if (share >= 1) calibratedKeyCodeSet.add(key);
  if (calibratedKeyCodeSet.has(key)) return full;
  return share > 0 ? { share, isCalibrated: false } : empty;
}

export const calibrationReadings = (): ReadonlyMap<string, number> =>
  new Map(appStore.state_行程校准.磁轴按键校准数组.map(({ code, 行程值 }) => [code, 行程值]));

/** While keys are pressed to calibrate them they do nothing else: F5 would reload the page in the middle of it. */
export function useCalibrationKeyCapture(): void {
  const isOpen = appStore.state_行程校准.显示行程校准弹窗;
  useEffect(() => {
    if (!isOpen) return;
    const capture = (event: KeyboardEvent) => {
      if (isKeyCaptureBypassed(event)) return;
      event.preventDefault();
      event.stopImmediatePropagation();
      appStore.state_行程校准.当前按下按键_开校准 = event.code;
    };
    document.addEventListener('keydown', capture, true);
    return () => {
      document.removeEventListener('keydown', capture, true);
      appStore.state_行程校准.当前按下按键_开校准 = null;
    };
  }, [isOpen]);
}
