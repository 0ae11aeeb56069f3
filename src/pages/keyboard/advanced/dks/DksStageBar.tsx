import { type ComponentProps, type CSSProperties, type PointerEvent, useRef, useState } from 'react';
import { clamp } from '#base/numbers';
import { getString } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { classNames } from '#ui/kit/classNames';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { useButtonRef } from '#ui/kit/runtime/widgetHooks';
import { useSliderKeys } from '#ui/kit/sliders/useSliderKeys';
import styles from './dks.module.css';
import {
  DOT,
  draggedWidth,
  heldSpans,
  LAST,
  POINTS,
  type Stages,
  stepStage,
  stretchStage,
  withReach,
} from './stages';

const pointName = (point: number) => `${getString(point < 2 ? '按下' : '抬起')} ${point + 1}`;

function reachText(point: number, reach: number): string {
  if (reach > 1) return `${getString('按住')} → ${pointName(point + reach - 1)}`;
  return getString(reach === 1 ? '单击' : '无');
}

interface StageSliderProps extends ComponentProps<'button'> {
  readonly point: number;
  /** Number of points that the bar covers: 0 for no bar, 1 for a tap. */
  readonly reach: number;
  readonly onStep: (reach: number) => void;
  readonly onCommit: (reach: number) => void;
}

/** One point of the stroke, as a slider for the arrow keys. 0: nothing, 1: tap, more: hold until a later point. */
function StageSlider({ point, reach, onStep, onCommit, ...button }: StageSliderProps) {
  const ref = useButtonRef();
  const range = { min: 0, max: POINTS.length - point, step: 1 };
  useSliderKeys(ref, { value: reach, range, settle: (raw) => clamp(raw, 0, range.max), onStep, onCommit });
  return (
    <button
      ref={ref}
      type="button"
      role="slider"
      aria-label={pointName(point)}
      aria-valuemin={range.min}
      aria-valuemax={range.max}
      aria-valuenow={reach}
      aria-valuetext={reachText(point, reach)}
      {...button}
    />
  );
}

interface DksStageBarProps {
  readonly stages: Stages;
  readonly onChange: (stages: number[]) => void;
}

interface Drag {
  readonly point: number;
  /** Pointer position and bar width at the start of the drag. */
  readonly from: number;
  readonly startWidth: number;
  /** Distance between two points, in pixels. */
  readonly step: number;
  readonly width: number;
}

/** Sets when a stroke presses a combination: a click on a point adds a tap, and dragging the tap's grip extends it. */
export const DksStageBar = memoWidget(function DksStageBar({ stages: row, onChange }: DksStageBarProps) {
  const stored = row.length === POINTS.length ? row : [0, 0, 0, 0];
  // Store a series of arrow keys only at its end, like a drag: a step too far and back then keeps the later points.
  const [stepped, setStepped] = useState<Stages>();
  const stages = stepped ?? stored;
  const spans = heldSpans(stages);
  const bar = useRef<HTMLDivElement>(null);
  const [drag, setDrag] = useState<Drag>();
  // The browser reports a click at the end of a drag, which has to be ignored.
  const isGripPress = useRef(false);

  const start = (event: PointerEvent<HTMLElement>, point: number) => {
    const cell = event.currentTarget.parentElement;
    if (event.button !== 0 || !bar.current || !cell) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    const step = (bar.current.offsetWidth - DOT) / LAST;
    setDrag({ point, from: event.clientX, startWidth: cell.offsetWidth, step, width: cell.offsetWidth });
  };
  const move = ({ clientX }: PointerEvent) => {
    if (!drag) return;
    const width = drag.startWidth + clientX - drag.from;
    setDrag({ ...drag, width: draggedWidth(drag.point, width, drag.step) });
  };
  const end = () => {
    if (!drag) return;
    setDrag(undefined);
    onChange(stretchStage(stages, drag.point, drag.width, drag.step));
  };

  return (
    <div
      ref={bar}
      className={styles.dksStages}
      onPointerDownCapture={({ target }) => {
        isGripPress.current = target instanceof Element && target.matches('[data-grip]');
      }}
    >
      {POINTS.map((point) => {
        const isSet = stages[point] !== 0;
        const isDragged = drag?.point === point;
        return (
          <StageSlider
            key={point}
            point={point}
            reach={isSet ? 1 + (spans[point] ?? 0) : 0}
            // Hidden under the bar of an earlier point.
            disabled={spans.some((span, from) => from < point && point < from + span)}
            className={classNames(styles.dksStage, isSet && styles.isSet, isDragged && styles.isDragged)}
            style={
              {
                '--point': point,
                '--span': spans[point],
                zIndex: POINTS.length - point,
                width: isDragged ? drag.width : undefined,
              } as CSSProperties
            }
            onStep={(reach) => setStepped(stepStage(stored, point, reach))}
            onCommit={(reach) => {
              setStepped(undefined);
              onChange(stepStage(stored, point, reach));
            }}
            onClick={({ detail: pointerClicks }) => {
              if (pointerClicks > 0 && isGripPress.current) return;
              onChange(withReach(stages, point, isSet ? 0 : 1));
            }}
          >
            {!isSet && <Pictogram name="plus" size={14} />}
            {isSet && point < LAST && (
              <i
                data-grip
                className={styles.dksGrip}
                onPointerDown={(event) => start(event, point)}
                onPointerMove={move}
                onPointerUp={end}
                onLostPointerCapture={() => setDrag(undefined)}
              />
            )}
          </StageSlider>
        );
      })}
    </div>
  );
});
