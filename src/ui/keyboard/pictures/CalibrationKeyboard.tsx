/*
 * Draws a keyboard from absolutely positioned boxes, each with a bar that rises with the key's
 * calibration reading. Each render collects the readings in one map, and `calibrationFill` turns
 * them into the `share` and `isCalibrated` of each box. That call also records fully pressed keys
 * in the store, so rendering has a lasting effect on the calibration state. Layout entries that
 * aren't of type "key" are left out.
 */
import { memo } from 'react';
import { numberOr } from '#base/unknownData';
import { useFrameRateRerender } from '#store/redraw';
import { classNames } from '#ui/kit/classNames';
import { legendSize } from '../labels/legend';
import { calibrationFill, calibrationReadings, useCalibrationKeyCapture } from './calibration';
import styles from './calibrationKeyboard.module.css';
import type { KeyboardPictureProps } from './viewKind';

interface CalibrationKeyBoxProps {
  readonly keyCode: string;
  readonly keyText: string;
  readonly x: number;
  readonly y: number;
  /**
   * 0 means that the layout gives no width: the box then fits its legend, and the font size is
   * left to the stylesheet. A height of 0 becomes 42.
   */
  readonly width: number;
  readonly height: number;
  readonly className?: string;
  /** Calibration progress, from 0 to 1. */
  readonly share: number;
  readonly isCalibrated: boolean;
}

/**
 * All properties are plain strings, numbers and booleans, so `memo` can skip the keys whose
 * progress hasn't changed when the keyboard renders again. An object built anew for each render
 * would defeat this.
 */
const CalibrationKeyBox = memo((props: CalibrationKeyBoxProps) => {
  const { keyCode, keyText, x, y, width, height, className, share, isCalibrated } = props;
  // A share of 0.5 gives a bar of half the inner height at opacity 0.3; a calibrated key gets a
  // full bar at 0.8.
  const opacity = isCalibrated ? 0.8 : share > 0 ? 0.3 : 0;
  return (
    <div
      className={classNames(styles.key, isCalibrated && styles.isDone, className)}
      data-key={keyCode}
      style={{ left: x, top: y, width: width || 'fit-content', height: height || 42 }}
    >
      <div data-fill className={styles.fill} style={{ height: `calc((100% - 6px) * ${share})`, opacity }} />
      <span style={{ fontSize: width ? legendSize([keyText], width) : undefined }}>{keyText}</span>
    </div>
  );
});

/** Keyboard picture for the calibration of key travels: each key fills up while it is pressed. */
export function CalibrationKeyboard({ layout, width, height }: KeyboardPictureProps) {
  useFrameRateRerender(true);
  useCalibrationKeyCapture();
  // Read once for all keys. A key without a reading counts as 0.
  const readings = calibrationReadings();
  return (
    <div style={{ position: 'relative', flexShrink: 0, width, height }}>
      {Object.entries(layout)
        .filter(([, { type }]) => type === 'key')
        .map(([key, place]) => (
          <CalibrationKeyBox
            key={key}
            keyCode={key}
            keyText={place.displayText?.[0] || key}
            x={numberOr(place.x, 0)}
            y={numberOr(place.y, 0)}
            width={numberOr(place.width, 0)}
            height={numberOr(place.height, 0)}
            {...calibrationFill(key, readings.get(key) ?? 0)}
          />
        ))}
    </div>
  );
}
