import { clamp } from '#base/numbers';
import type { TemplateElement } from '../runtime/templateComponent';
import type { WidgetRef } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';
import { type Range, tidy } from './geometry';
import styles from './slider.module.css';

export interface SliderName {
  /** Accessible name: what the slider sets. */
  readonly label?: string;
}

interface SliderBoxProps extends SliderName {
  readonly divRef: WidgetRef;
  /** Size of the template in pixels. */
  readonly width: number;
  readonly height: number;
  readonly scale?: number;
  readonly isVertical?: boolean;
  readonly value: number;
  /** The value with its unit, for screen readers. */
  readonly valueText?: string;
  readonly range: Range;
  readonly disabled?: boolean;
}

/**
 * The area that reacts to pointer and keys. It covers exactly the scaled picture, so that the thumb stays under the
 * pointer. Along the track it fills its parent, or has the template's size if the parent sets none.
 */
export function SliderBox(props: SliderBoxProps) {
  const { divRef, scale = 1, isVertical, label, value, valueText, range, disabled } = props;
  const [width, height] = [props.width * scale, props.height * scale];
  return (
    <div
      ref={divRef}
      role="slider"
      tabIndex={disabled ? -1 : 0}
      aria-label={label}
      aria-orientation={isVertical ? 'vertical' : undefined}
      aria-valuemin={range.min}
      aria-valuemax={range.max}
      aria-valuenow={tidy(clamp(value, range.min, range.max))}
      aria-valuetext={valueText || undefined}
      aria-disabled={disabled || undefined}
      className={styles.slider}
      style={
        isVertical
          ? { flexShrink: 0, width, height: '100%', gridTemplateRows: height }
          : { width: '100%', height, minHeight: height, gridTemplateColumns: `minmax(0, ${width}px)` }
      }
    />
  );
}

/** Scales a picture about its centre. Draw it at the box's size divided by `scale`, so that it then fills the box. */
export const scalePicture = (root: TemplateElement | null, scale: number) =>
  root && writeStyle(root, { transform: scale === 1 ? undefined : `scale(${scale})` });
