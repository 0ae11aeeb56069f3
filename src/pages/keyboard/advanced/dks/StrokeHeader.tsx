import type { CSSProperties } from 'react';
import { appStore } from '#store';
import { palette } from '#ui/artwork/palette';
import {
  LiftCustomValueCell,
  LiftMaxValueCell,
  PressCustomValueCell,
  PressMaxValueCell,
} from '#ui/keyboard/cells/PictureCells';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import styles from './dks.module.css';
import { POINTS } from './stages';

/** Draws the depth of the key during a stroke: down past the trigger point to the bottom, and up again. */
const StrokeCurve = memoWidget(function StrokeCurve({ trigger }: { readonly trigger: number }) {
  const line = `M-.25 0L0 ${trigger}L1 1H2L3 ${trigger}L3.25 0`;
  return (
    <div className={styles.dksCurve}>
      <svg viewBox="0 0 3 1" preserveAspectRatio="none" aria-hidden="true">
        <path d={line} fill={palette.teal} fillOpacity={0.18} />
        <path d={line} fill="none" stroke={palette.teal} strokeWidth={2} vectorEffect="non-scaling-stroke" />
      </svg>
      {POINTS.map((point) => {
        const isBottom = point === 1 || point === 2;
        const place = { '--point': point, '--depth': isBottom ? 1 : trigger };
        return (
          <i key={point} className={isBottom ? styles.isBottom : undefined} style={place as CSSProperties} />
        );
      })}
    </div>
  );
});

interface StrokeHeaderProps {
  /** Called for clicks on the first or the last travel of the stroke: the two share one trigger point. */
  readonly onTriggerPointClick: () => void;
}

/** Shows the travels of the stroke's four points, above their columns. */
export function StrokeHeader({ onTriggerPointClick }: StrokeHeaderProps) {
  const { 触发行程: trigger, 最大行程: longest } = appStore.state_高级键_动态键程;
  return (
    <div>
      <div className={styles.dksTravels}>
        <PressCustomValueCell text={`${trigger.toFixed(2)}mm`} onClick={onTriggerPointClick} />
        <PressMaxValueCell text={`${longest}mm`} />
        <LiftMaxValueCell text={`${longest}mm`} />
        <LiftCustomValueCell text={`${trigger.toFixed(2)}mm`} onClick={onTriggerPointClick} />
      </div>
      <StrokeCurve trigger={Math.min(1, trigger / longest)} />
    </div>
  );
}
