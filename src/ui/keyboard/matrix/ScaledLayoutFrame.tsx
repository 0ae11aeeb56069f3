import type { CSSProperties, ReactNode } from 'react';
import { useResizeRerender, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import styles from './matrix.module.css';

interface ScaledLayoutFrameProps {
  /** Unscaled size of the drawing, in pixels. */
  readonly layoutW: number;
  readonly layoutH: number;
  /** Style of the outer box, which always fills its container. */
  readonly style?: CSSProperties;
  /** Style of the backdrop. */
  readonly bStyle?: CSSProperties;
  /** Style of the box around the drawing. */
  readonly cStyle?: CSSProperties;
  readonly children?: ReactNode;
}

const MARGIN = 20;

/** Shrinks a drawing until it fits with a margin around it, and never enlarges it. */
export function ScaledLayoutFrame(props: ScaledLayoutFrameProps) {
  const { layoutW, layoutH, style, bStyle, cStyle, children } = props;
  const ref = useWidgetRef();
  const outer = useResizeRerender(ref);
  const scale = outer
    ? Math.min((outer.width - 2 * MARGIN) / layoutW, (outer.height - 2 * MARGIN) / layoutH, 1)
    : 1;
  const [width, height] = [layoutW * scale, layoutH * scale];
  return (
    <div ref={ref} className={styles.layoutFrame} style={{ ...style, width: '100%', height: '100%' }}>
      <div
        className={styles.layoutBackdrop}
        style={{ ...bStyle, width: width + 2 * MARGIN, height: height + 2 * MARGIN }}
      />
      <div className={styles.layoutDrawing} style={{ ...cStyle, width, height }}>
        <div style={{ transform: `scale(${scale})`, transformOrigin: 'top left' }}>{children}</div>
      </div>
    </div>
  );
}
