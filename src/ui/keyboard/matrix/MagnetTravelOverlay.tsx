/*
 * Draws a badge with the switch number and up to three travel figures in the corners of a key. The
 * figures come from a small table of corner, colour and value, in which an undefined value means
 * that nothing is drawn.
 */
import type { MagnetKeySetting } from '#keys/magnetism';
import { palette } from '#ui/artwork/palette';
import styles from './matrix.module.css';

interface MagnetTravelOverlayProps {
  readonly mode?: MagnetKeySetting;
  readonly axisIndex: number;
  readonly axisColor?: string;
}

/** Shows the number of a key's switch type, and its travels in millimetres, over the key. */
export function MagnetTravelOverlay({ mode, axisIndex, axisColor }: MagnetTravelOverlayProps) {
  // Other kinds of travel setting have no plain press and lift values, so those two figures are
  // left out.
  const travel = mode?.行程设置.type === '行程设置' ? mode.行程设置 : undefined;
  // With `RT` on, its press value takes the bottom right corner from the plain lift value. A press
  // of 1.2 and a lift of 1 without `RT` show as "1.20" and "1.00"; a value of 0 still shows, as
  // "0.00".
  const figures: [corner: string | undefined, colour: string, value: number | undefined][] = [
    [styles.bottomLeft, 'var(--color-travel-press)', travel?.行程按下],
    [styles.bottomRight, 'var(--color-travel-lift)', mode?.RT ? undefined : travel?.行程抬起],
    [styles.bottomRight, palette.yellow, mode?.RT ? mode.rt按下 : undefined],
    [styles.topRight, palette.yellow, mode?.RT ? mode.rt抬起 : undefined],
  ];
  return (
    <div className={styles.switchBadgeLayer}>
      <i style={{ backgroundColor: axisColor }}>{axisIndex}</i>
      {figures.map(
        ([corner, color, value]) =>
          value !== undefined && (
            <b key={`${corner} ${color}`} className={corner} style={{ color }}>
              {value.toFixed(2)}
            </b>
          ),
      )}
    </div>
  );
}
