/*
 * Shows debounce, report rate, low-power mode and sleep times for the current keyboard and passes
 * changes straight to the store. The sections read their values from the store while rendering and
 * keep no copy; only the pending question about low-power mode is local state. The capabilities of
 * the device decide which sections exist, and a column without any section is left out. Sleep
 * times are stored in seconds but edited in whole minutes.
 */
import { type ReactNode, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { type AppStore, appStore } from '#store';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { QuantizedSlider } from '#ui/kit/sliders';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { ClampedIntegerInput } from './ClampedIntegerInput';
import { LowPowerConfirmDialog } from './LowPowerConfirmDialog';
import styles from './otherSettings.module.css';

/**
 * A function rather than a constant, so that every read and write goes to the device that is
 * current at that moment, not to the one that was current when the module was loaded.
 */
const settings = () => appStore.getCurrentDevice().其他设置;
const options = () => appStore.getCurrentDevice().deviceType.other;

const Title = ({ text }: { readonly text: TextKey }) => (
  <TypographyText type="小标题" text={getString(text)} />
);

function Debounce() {
  const range = options()?.deBounceUI;
  // Device types without a range of their own get 1 to 10.
  const min = range?.min ?? 1;
  const max = range?.max ?? 10;
  // A stored 0 is shown as the minimum, but not written back: with a minimum of 1, the slider
  // stands at 1 while the record keeps 0 until the user moves it.
  const value = settings().debounce || min;
  return (
    <section>
      <div className={styles.debounce}>
        <Title text="按键消抖" />
        <output>{value}</output>
      </div>
      <div className={styles.debounce}>
        {min}
        <QuantizedSlider
          label={getString('按键消抖')}
          min={min}
          max={max}
          step={1}
          value={value}
          onChange={(next) => {
            settings().debounce = next;
          }}
        />
        {max}
      </div>
    </section>
  );
}

const ReportRate = () => (
  <section>
    <Title text="键盘回报率" />
    <select
      aria-label={getString('键盘回报率')}
      className={styles.reportRate}
      value={settings().reportRate}
      onChange={({ target }) => {
        // The select delivers its value as a string, while the rate is kept as a number.
        settings().reportRate = Number(target.value);
      }}
    >
      {appStore.reportRateOptionList.map((rate) => (
        <option key={rate} value={rate}>
          {rate} Hz
        </option>
      ))}
    </select>
  </section>
);

function LowPower() {
  const [isAsking, setIsAsking] = useState(false);
  // Switching off comes here directly. Switching on first opens the dialog, and the toggle goes on
  // receiving the stored value, which stays false until the user confirms. Cancelling therefore
  // has nothing to undo.
  const change = (on: boolean) => {
    settings().低功耗模式是否开启 = on;
  };
  return (
    <section className={styles.lowPower}>
      <Title text="低功耗模式" />
      <ToggleSwitch
        label={getString('低功耗模式')}
        value={settings().低功耗模式是否开启}
        onChange={(on) => (on ? setIsAsking(true) : change(false))}
      />
      <LowPowerConfirmDialog
        isOpen={isAsking}
        onClose={() => setIsAsking(false)}
        onConfirm={() => {
          change(true);
          setIsAsking(false);
        }}
      />
    </section>
  );
}

interface SleepTimeProps {
  readonly label: TextKey;
  readonly seconds: number;
  /** Limits in minutes. */
  readonly min: number;
  /**
   * Undefined means no upper limit.
   */
  readonly max: number | undefined;
  readonly onChange: (seconds: number) => void;
}

/** An input in minutes for a time that the keyboard stores in seconds. */
function SleepTime({ label, seconds, min, max, onChange }: SleepTimeProps) {
  // Rounds down to full minutes: 125 seconds are shown as 2. Committing 2 again keeps the 125
  // seconds, while committing 3 stores 180.
  const shown = Math.trunc(seconds / 60);
  return (
    <div className={styles.sleepTime}>
      <TypographyText type="正文内容" text={getString(label)} />
      <ClampedIntegerInput
        label={getString(label)}
        value={shown}
        min={min}
        max={max}
        width={240}
        unit={getString('分钟')}
        onChange={(minutes) => {
          // Ignore an unchanged number of minutes: writing it would drop the seconds, which aren't shown.
          if (minutes !== shown) onChange(minutes * 60);
        }}
      />
    </div>
  );
}

function SleepTimes() {
  const { sleep24, sleepBT } = options() ?? {};
  // One connection with a minimum of 0 is enough for the hint. A connection missing from the
  // options yields undefined, which doesn't equal 0.
  const canStayAwake = sleep24?.sleep.min === 0 || sleepBT?.sleep.min === 0;
  return (
    <section className={styles.sleepTimes}>
      <Title text="睡眠时间" />
      {canStayAwake && <p>{getString('设置为0则不进入待机')}</p>}
      {appStore.support24g() && (
        <SleepTime
          label="_24g关闭背光时间"
          seconds={appStore.get24gCloseBacklightTimeFromDevice()}
          min={appStore._24g_sleep_min}
          max={appStore._24g_sleep_max}
          onChange={appStore.set24gCloseBacklightTimeForDevice}
        />
      )}
      {appStore.support24gDeepSleep() && (
        <SleepTime
          label="_24g深度睡眠时间"
          seconds={appStore.get24gDeepSleepTimeFromDevice()}
          min={appStore._24g_deep_sleep_min}
          max={appStore._24g_deep_sleep_max}
          onChange={appStore.set24gDeepSleepTimeForDevice}
        />
      )}
      {appStore.supportBluetooth() && (
        <SleepTime
          label="蓝牙关闭背光时间"
          seconds={appStore.getBluetoothCloseBacklightTimeFromDevice()}
          min={appStore.bt_sleep_min}
          max={appStore.bt_sleep_max}
          onChange={appStore.setBluetoothCloseBacklightTimeForDevice}
        />
      )}
      {appStore.supportBluetoothDeepSleep() && (
        <SleepTime
          label="蓝牙深度睡眠时间"
          seconds={appStore.getBluetoothDeepSleepTimeFromDevice()}
          min={appStore.bt_deep_sleep_min}
          max={appStore.bt_deep_sleep_max}
          onChange={appStore.setBluetoothDeepSleepTimeForDevice}
        />
      )}
    </section>
  );
}

/** The tab is shown if the keyboard has one of these settings. Low-power mode alone isn't enough. */
export const offeredSettings = (store: AppStore) => ({
  hasDebounce: Boolean(store.getCurrentDevice().deviceType.other?.deBounce),
  hasReportRate: store.isSupportReportRate(),
  hasSleepTimes: store.support24g() || store.supportBluetooth(),
});

/** Returns a column of settings, or false if the keyboard has none of them. */
const column = (...rows: readonly (ReactNode | false)[]) =>
  rows.some(Boolean) && <div className={styles.otherSettingsColumn}>{rows}</div>;

/**
 * The sleep times are keyed by the device address: when another keyboard becomes current, their
 * inputs are created anew, so a half-typed number isn't carried over to it. The other rows have
 * fixed keys, which React needs because `column` renders them as an array.
 */
export function OtherSettingsPanel() {
  const { hasDebounce, hasReportRate, hasSleepTimes } = offeredSettings(appStore);
  return (
    <ScrollBox className={styles.otherSettings}>
      {column(
        hasDebounce && <Debounce key="debounce" />,
        hasReportRate && <ReportRate key="rate" />,
        Boolean(options()?.isSupportLowPowerMode) && <LowPower key="power" />,
      )}
      {column(hasSleepTimes && <SleepTimes key={`sleep ${appStore.getCurrentDeviceIdAddr()}`} />)}
    </ScrollBox>
  );
}
