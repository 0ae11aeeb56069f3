/*
 * Shows calibration progress on a picture built from a model's template. `onInit` finds the bar of
 * each key and remembers its full height; `onRefresh` then writes height and opacity straight to
 * the SVG elements, without React elements for the keys. Which keys are already calibrated comes
 * from the store, so a picture built anew starts with their bars full.
 */
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { FlexBox } from '#ui/kit/FlexBox';
import type { BoundTemplate } from '#ui/kit/runtime/templateComponent';
import { useResizeRerender, useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { writeAttribute, writeStyle } from '#ui/kit/runtime/write';
import { calibrationFill, calibrationReadings, useCalibrationKeyCapture } from './calibration';

interface KeyFill {
  readonly key: string;
  /** Bar over the key that grows with its calibration progress. */
  readonly rect: SVGRectElement;
  /**
   * Height of the bar in the template, which stands for a share of 1.
   */
  readonly fullHeight: number;
}

function ModelCalibration({ build }: { readonly build: BoundTemplate }) {
  useFrameRateRerender(true);
  useCalibrationKeyCapture();
  const ref = useWidgetRef();
  useResizeRerender(ref);

  useTemplateComponent({
    ref,
    onInit(container): readonly KeyFill[] {
      const keys = build(container).show(({ calibration }) => calibration)?.id ?? {};
      return Object.entries(keys).flatMap(([key, element]) => {
        // The template may contain keys that this keyboard's state doesn't have. Hide them, and
        // leave them out of the refresh.
        if (!appStore.keyboardState.keys[key]) {
          element.style.display = 'none';
          return [];
        }
        const rect = element.querySelector<SVGRectElement>('rect[id]');
        // A key without a bar stays visible but shows no progress.
        if (!rect) return [];
        // Measure before the height is written below: afterwards the bar of an uncalibrated key
        // would measure 0 and could never grow.
        const fullHeight = rect.getBBox().height;
        const isFull = appStore.calibratedKeyCodeSet.has(key);
        writeAttribute(rect, 'height', isFull ? fullHeight : 0);
        writeStyle(rect, { opacity: isFull ? 0.8 : 0.3 });
        return [{ key, rect, fullHeight }];
      });
    },
    onRefresh(fills) {
      // Keep the last progress on the picture after calibration has ended.
      if (appStore.state_行程校准.磁轴按键校准事件 === 'none_调用结束') return;
      const readings = calibrationReadings();
      for (const { key, rect, fullHeight } of fills) {
        // With a full height of 40, a share of 0.5 gives a bar of 20. `calibrationFill` also marks
        // the key as calibrated once its share reaches 1.
        const { share, isCalibrated } = calibrationFill(key, readings.get(key) ?? 0);
        writeAttribute(rect, 'height', share * fullHeight);
        writeStyle(rect, { opacity: isCalibrated ? 0.8 : 0.3 });
      }
    },
  });
  return <FlexBox divRef={ref} />;
}

/** Makes the calibration picture of a keyboard model from its template. Public API, unused here. */
export const CalibrationKeyboardView = (build: BoundTemplate) => () => <ModelCalibration build={build} />;
