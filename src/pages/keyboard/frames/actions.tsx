import type { CSSProperties } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { HelpTip } from './HelpTip';
import './actionColumn.css';

interface ActionProps {
  readonly text: TextKey;
  readonly help?: TextKey;
  readonly disabled?: boolean;
  readonly onClick: () => void;
}

export const Action = ({ text, help, disabled, onClick }: ActionProps) => (
  <div className="action-row">
    <button type="button" className="action" disabled={disabled} onClick={onClick}>
      {getString(text)}
    </button>
    {help && <HelpTip text={help} />}
  </div>
);

interface LegendEntryProps {
  readonly text: TextKey;
  /** Ground of the swatch. */
  readonly colour?: string;
  /** Shown in the colour in place of a swatch. */
  readonly sample?: string;
  readonly className?: string;
}

/** Says what a mark on the keys means. */
export const LegendEntry = ({ text, colour, sample, className = '' }: LegendEntryProps) => (
  <div className="legend-entry" style={{ '--colour': colour } as CSSProperties}>
    <i className={`${sample ? 'legend-sample' : 'legend-swatch'} ${className}`}>{sample}</i>
    {getString(text)}
  </div>
);

export const SwitchTypeLegend = () =>
  appStore.shouldSwitchBeDisplayed && <LegendEntry text="轴体类型" className="is-switch" />;

/** Asks the keyboard to be calibrated; its page opens at once. */
export const CalibrationAction = () =>
  !appStore.getCurrentDevice().deviceType.other?.noMagneticSwitch && (
    <Action
      text="行程校准"
      disabled={!appStore.isDeviceConnected}
      help="弹窗_行程校准提示文本"
      onClick={() => {
        appStore.state_行程校准.显示行程校准弹窗 = true;
        appStore.state_行程校准.磁轴按键校准事件 = 'start_开始调用';
      }}
    />
  );
