/*
 * Draws a ring from two SVG circles of the same geometry: a faint full track and, above it, an arc
 * whose length follows the percentage. The arc is a single dash as long as the whole
 * circumference, pushed back by the share that is still missing. CSS transitions smooth the steps
 * between two values.
 */
import { clamp } from '#base/numbers';
import { getString } from '#i18n/text';
import { useFrameRateRerender } from '#store/redraw';
import { FlexBox } from '../FlexBox';

interface ProgressRingProps {
  /** In percent. */
  readonly progress: number;
  /** In pixels. */
  readonly size?: number;
  readonly strokeWidth?: number;
  readonly color?: string;
}

export function ProgressRing({
  progress,
  size = 48,
  strokeWidth = 6,
  color = 'var(--color-highlight-2)',
}: ProgressRingProps) {
  useFrameRateRerender();
  const centre = size / 2;
  // A stroke is centred on its path, so half of it lies outside r. With the defaults, r is (48 -
  // 6) / 2 = 21 and the outer edge reaches 24, exactly the border of the SVG.
  const r = (size - strokeWidth) / 2;
  const round = 2 * Math.PI * r;
  const shown = clamp(progress, 0, 100);
  const circle = { cx: centre, cy: centre, r, fill: 'none', strokeWidth };
  return (
    <FlexBox type="左右___主轴居中" role="progressbar" aria-label={getString('请稍候')} aria-valuenow={shown}>
      <svg aria-hidden="true" width={size} height={size} style={{ pointerEvents: 'none', cursor: 'default' }}>
        <circle
          {...circle}
          stroke="var(--color-background-not-selected)"
          opacity={0.2}
          style={{ transition: 'stroke 0.3s ease' }}
        />
        <circle
          {...circle}
          stroke={color}
          strokeDasharray={`${round} ${round}`}
          strokeDashoffset={round * (1 - shown / 100)}
          // At 0 %, a round end would be visible as a dot.
          strokeLinecap={shown > 0 ? 'round' : 'butt'}
          transform={`rotate(-90 ${centre} ${centre})`}
          style={{ transition: 'stroke-dashoffset 0.3s ease, stroke 0.3s ease' }}
        />
      </svg>
    </FlexBox>
  );
}
