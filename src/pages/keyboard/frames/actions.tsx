import { getString, type TextKey } from '#i18n/text';
import buttonStyles from '#pages/shared/action.module.css';
import { appStore } from '#store';
import { awaitsLayer } from '#store/busyLock';
import { classNames } from '#ui/kit/classNames';
import { Pressable } from '#ui/kit/Pressable';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { HelpTip } from '#ui/kit/tooltip/HelpTip';
import styles from './actionColumn.module.css';

interface ActionProps {
  readonly text: TextKey;
  readonly help?: TextKey;
  readonly disabled?: boolean;
  readonly onClick: () => void;
}

export const Action = memoWidget(({ text, help, disabled, onClick }: ActionProps) => (
  <div className={styles.actionRow}>
    <Pressable className={buttonStyles.action} disabled={disabled} onClick={onClick}>
      {getString(text)}
    </Pressable>
    {help && <HelpTip text={help} />}
  </div>
));

interface LegendEntryProps {
  readonly text: TextKey;
  /** CSS colour of the swatch or the sample. */
  readonly colour?: string;
  /** Coloured text that replaces the swatch, such as a travel. */
  readonly sample?: string;
  readonly className?: string;
}

export const LegendEntry = memoWidget(({ text, colour, sample, className }: LegendEntryProps) => (
  <div className={styles.legendEntry}>
    <i
      className={classNames(sample ? styles.legendSample : styles.legendSwatch, className)}
      style={{ color: colour }}
    >
      {sample}
    </i>
    {getString(text)}
  </div>
));

export const SwitchTypeLegend = () =>
  appStore.shouldSwitchBeDisplayed && <LegendEntry text="轴体类型" className={styles.isSwitch} />;

/** Opens the travel calibration, and requests the keyboard to start it. */
export const CalibrationAction = () =>
  !appStore.getCurrentDevice().deviceType.other?.noMagneticSwitch && (
    <Action
      text="行程校准"
      disabled={!appStore.isDeviceConnected}
      help="弹窗_行程校准提示文本"
      onClick={() => {
        // Ignore the second click of a double click on a layer: during a calibration, the selected layer isn't read, so
        // the window would stay locked.
        if (awaitsLayer(appStore.getCurrentDevice())) return;
        appStore.state_行程校准.显示行程校准弹窗 = true;
        appStore.state_行程校准.磁轴按键校准事件 = 'start_开始调用';
      }}
    />
  );
