import { useMemo } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { lockWindowFor } from '#store/busyLock';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import { Card, SwitchRow } from '../cards';
import { change, type MouseProps } from '../mousePage';
import { keepStandby, keptStandby, standbyRange } from './keptStandby';
import styles from './performance.module.css';

interface StandbyRowProps extends MouseProps {
  readonly text: TextKey;
  readonly time: 'time_24' | 'time_bt';
  readonly storageKey: string;
}

function StandbyRow({ mouse, text, time, storageKey }: StandbyRowProps) {
  const seconds = mouse.其他设置.sleepTime[time];
  const isOn = seconds !== 0;
  const current = () => mouse.其他设置.sleepTime[time] || keptStandby(storageKey);
  const shown = useMemo(current, [seconds, storageKey]);

  const store = (next: number, kept: number) => {
    keepStandby(storageKey, kept);
    change(mouse.其他设置.sleepTime, { [time]: next });
    lockWindowFor(appStore, 500);
  };
  return (
    <>
      <SwitchRow
        text={text}
        value={isOn}
        onChange={(on) => {
          // Don't use `shown`: this click may have just committed a typed time.
          const kept = current();
          store(on ? kept : 0, kept);
        }}
      />
      <div className={styles.seconds}>
        <NumberStepper
          // A typed 0 switches the row off. A new input then shows the time that the switch restores, not the 0.
          key={`${isOn}`}
          label={getString(text)}
          value={shown}
          range={standbyRange}
          disabled={!isOn}
          width={120}
          left={0}
          style={isOn ? { background: 'var(--color-background-page)' } : undefined}
          onChange={(next) => store(next, next)}
        />
        {/* In an element: page translators replace bare text nodes, and React then can't insert a new input before them. */}
        <span>{getString('秒')}</span>
      </div>
    </>
  );
}

export const SleepCard = ({ mouse }: MouseProps) => (
  <Card title="睡眠设置" help="睡眠设置提示文本" style={{ flexGrow: 1 }}>
    <StandbyRow mouse={mouse} text="待机时间" time="time_24" storageKey="mouse_待机时间" />
    {!mouse.deviceType.other?.noShowBT && (
      <StandbyRow mouse={mouse} text="蓝牙待机时间" time="time_bt" storageKey="mouse_蓝牙待机时间" />
    )}
  </Card>
);
