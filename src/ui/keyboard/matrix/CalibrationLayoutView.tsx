/*
 * Puts the keys at their places in a scaled frame and gives each a bar whose height follows its
 * travel reading. A key in `finishList` gets a full green bar, whatever its reading; the others
 * get a red one.
 */
import { getLayoutSize, type LayoutKey } from '#profiles/layouts/genericLayouts';
import { KeyFace } from './KeyFace';
import styles from './matrix.module.css';
import { ScaledLayoutFrame } from './ScaledLayoutFrame';

interface CalibrationLayoutViewProps {
  readonly layouts: readonly LayoutKey[];
  readonly calibrationValueList: readonly { readonly code: string; readonly 行程值: number }[];
  readonly finishList: readonly string[];
}

const FULL_TRAVEL = 300;

/** Shows the calibration progress of each key. Public API, unused here. */
export function CalibrationLayoutView(props: CalibrationLayoutViewProps) {
  const { layouts, calibrationValueList, finishList } = props;
  const { w, h } = getLayoutSize(layouts);
  // A key without a reading counts as 0, and a reading above `FULL_TRAVEL` is capped, so the bar
  // stops at 100%: 150 gives 0.5, 360 gives 1.
  const share = (code: string) =>
    Math.min((calibrationValueList.find((reading) => reading.code === code)?.行程值 ?? 0) / FULL_TRAVEL, 1);
  return (
    <ScaledLayoutFrame layoutW={w} layoutH={h}>
      {layouts.map((key) => {
        const isDone = finishList.includes(key.code);
        return (
          <KeyFace key={key.code} layoutKey={key}>
            <i
              className={styles.calibrationBar}
              style={{
                height: `${100 * (isDone ? 1 : share(key.code))}%`,
                backgroundColor: isDone ? '#00ff00AA' : '#ff000066',
              }}
            />
          </KeyFace>
        );
      })}
    </ScaledLayoutFrame>
  );
}
