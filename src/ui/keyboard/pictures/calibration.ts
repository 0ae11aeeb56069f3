import { useEffect } from 'react';
import { appStore } from '#store';
import { isKeyCaptureBypassed } from '#ui/kit/page/keyCapture';
import { isOldMagneticFirmware } from '../interaction/selection';

/** Reading from which a key counts as fully pressed. */
const FULL_TRAVEL = 300;

interface CalibrationFill {
  /** Progress from 0 to 1. */
  readonly share: number;
  readonly isCalibrated: boolean;
}

const empty: CalibrationFill = { share: 0, isCalibrated: false };
const full: CalibrationFill = { share: 1, isCalibrated: true };

/** Returns a key's calibration progress. A fully pressed key stays calibrated until the next calibration. */
export function calibrationFill(key: string, reading: number): CalibrationFill {
  const { state_行程校准, calibratedKeyCodeSet } = appStore;
  if (state_行程校准.磁轴按键校准事件 === 'none_调用结束') return empty;
  // Old firmware reports 0 to 1, newer firmware 0 to `FULL_TRAVEL`.
  const share = isOldMagneticFirmware() ? reading : reading / FULL_TRAVEL;
  if (share >= 1) calibratedKeyCodeSet.add(key);
  if (calibratedKeyCodeSet.has(key)) return full;
  return share > 0 ? { share, isCalibrated: false } : empty;
}

export const calibrationReadings = (): ReadonlyMap<string, number> =>
  new Map(appStore.state_行程校准.磁轴按键校准数组.map(({ code, 行程值 }) => [code, 行程值]));

/** Blocks the normal effect of keys while the calibration dialog is open: F5, for example, would reload the page. */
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
