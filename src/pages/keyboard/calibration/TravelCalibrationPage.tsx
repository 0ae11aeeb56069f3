/*
 * Runs the dialog for calibrating the switches' travel, in two phases. While `isStarting` is true,
 * a start dialog waits until the store reports a running calibration; after that, the page shows
 * the guide and a button to finish. The phase is local state, but visibility, progress and the
 * calibrated keys live in `appStore`, so cancelling or finishing works by changing the store,
 * which unmounts everything here.
 */
import { useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { lockWindowFor } from '#store/busyLock';
import { useCalibrationKeyCapture } from '#ui/keyboard/pictures/calibration';
import { useFeatureKeyboardView } from '#ui/keyboard/pictures/useFeatureKeyboardView';
import { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { useStoreValue } from '#ui/keyboard/useStoreValue';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { classNames } from '#ui/kit/classNames';
import { Dialog } from '#ui/kit/layers/Dialog';
import { useKeyCaptureExit } from '#ui/kit/page/keyCapture';
import { isFullSizeLanguage } from '#ui/kit/text/textSize';
import styles from './calibration.module.css';

/** Redraws as soon as the calibration's state changes: pages redraw only once a second during a calibration. */
const useCalibrationEvent = () => useStoreValue(() => appStore.state_行程校准.磁轴按键校准事件);

/**
 * Used both for cancelling and for finishing. It leaves the lists of calibrated keys alone: they
 * are emptied when the user starts a calibration.
 */
function close() {
  const calibration = appStore.state_行程校准;
  calibration.磁轴按键校准事件 = 'none_调用结束';
  calibration.显示行程校准弹窗 = false;
}

/**
 * Empties the three records together, so that none of them still holds a key that the others have
 * dropped.
 */
function forgetCalibratedKeys() {
  appStore.已校准按键数组 = [];
  appStore.state_行程校准.磁轴按键校准数组 = [];
  appStore.calibratedKeyCodeSet.clear();
}

/**
 * A function and not a constant, so that each drawing uses the current connection and language.
 */
const guide = () =>
  getString(appStore.isDeviceInWirelessMode ? '行程校准提示文本_无线模式' : '行程校准提示文本_有线模式');

/** Shows instructions until the keyboard is ready and the user starts the calibration. */
function CalibrationStartDialog({ onClick }: { readonly onClick: () => void }) {
  // The ref remembers that the calibration has been running once. Without it, the start button
  // would be disabled again whenever the event takes another value. It needs no state, because the
  // event's own change causes the redraw.
  const isRunning = useCalibrationEvent() === 'ing_调用中';
  const wasReady = useRef(false);
  wasReady.current ||= isRunning;
  const isReady = wasReady.current;
  return (
    <div
      className={styles.calibrationStart}
      style={{ width: isFullSizeLanguage(appStore.languageCode) ? 400 : 600 }}
    >
      <h2>{getString('行程校准弹窗标题')}</h2>
      <p>{guide()}</p>
      <footer>
        <CancelButton text={getString('取消')} onClick={close} />
        <ConfirmButton
          text={getString(isReady ? '开始校准' : '正在启动行程校准')}
          disabled={!isReady}
          onClick={() => {
            // This only sets React state, so the start dialog is still mounted while the lists
            // below are emptied.
            onClick();
            forgetCalibratedKeys();
          }}
        />
      </footer>
    </div>
  );
}

/** Returns a smaller width for short instructions: Simplified Chinese, and in wired mode also Japanese and Korean. */
function guideWidth(): string {
  // In wireless mode a Japanese guide gets 90vw, in wired mode 70vw.
  const { languageCode, isDeviceInWirelessMode } = appStore;
  const isShort = isDeviceInWirelessMode ? languageCode === 'cn' : isFullSizeLanguage(languageCode);
  return isShort ? '70vw' : '90vw';
}

/**
 * Mounted only while the dialog is shown, so each opening begins again with the start dialog. The
 * picture's hook runs in wireless mode, too, because hooks can't be conditional; only its result
 * is left out there.
 */
function Calibration() {
  const [isStarting, setIsStarting] = useState(true);
  const isRunning = useCalibrationEvent() === 'ing_调用中';
  const picture = useFeatureKeyboardView(KeyboardViewKind.Calibration, appStore.getCurrentDeviceId());
  const isWired = !appStore.isDeviceInWirelessMode;
  useCalibrationKeyCapture();
  useKeyCaptureExit();
  return (
    <Dialog aria-label={getString('行程校准')} dim={0.8} className={styles.calibrationPage}>
      <p style={{ width: guideWidth(), visibility: isStarting ? 'hidden' : undefined }}>
        {isRunning && guide()}
      </p>
      <div className={classNames(styles.calibrationKeyboard, isWired && styles.isWired)}>
        {isWired && picture}
        {isStarting && <CalibrationStartDialog onClick={() => setIsStarting(false)} />}
      </div>
      <footer>
        {!isStarting && (
          <ConfirmButton
            text={getString('完成校准')}
            disabled={appStore.state_行程校准.确认disabled}
            onClick={() => {
              // Hide the page first, then lock the window for a moment.
              close();
              lockWindowFor(appStore, 1000);
            }}
          />
        )}
      </footer>
    </Dialog>
  );
}

/** Covers the whole window until the user completes or cancels the calibration of the switches' travel. */
export const TravelCalibrationPage = () =>
  useStoreValue(() => appStore.state_行程校准.显示行程校准弹窗) && <Calibration />;
