import { type CSSProperties, type PointerEvent, useRef, useState } from 'react';
import { Pictogram } from '#ui/artwork/Pictogram';
import { classNames } from '#ui/kit/classNames';
import { Pressable } from '#ui/kit/Pressable';
import styles from './dks.module.css';
import { clearStage, DOT, draggedWidth, heldSpans, POINTS, type Stages, stretchStage } from './stages';

interface DksStageBarProps {
  readonly stages: Stages;
  readonly onChange: (stages: number[]) => void;
}

interface Drag {
  readonly point: number;
  /** Pointer position and bar width at the start of the drag. */
  readonly from: number;
  readonly startWidth: number;
  /** Distance of two points. */
  readonly step: number;
  readonly width: number;
}

/** When the keys of a row are pressed and let go: a click on a point sets a tap, its grip stretches it. */
export function DksStageBar({ stages: stored, onChange }: DksStageBarProps) {
  const stages = stored.length === POINTS.length ? stored : [0, 0, 0, 0];
  const spans = heldSpans(stages);
  const bar = useRef<HTMLDivElement>(null);
  const [drag, setDrag] = useState<Drag>();
  // A drag ends with a click on whatever lies under the pointer then, which was not meant.
  const isGripPress = useRef(false);

  const start = (event: PointerEvent<HTMLElement>, point: number) => {
    const cell = event.currentTarget.parentElement;
    if (event.button !== 0 || !bar.current || !cell) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    const step = (bar.current.offsetWidth - DOT) / (POINTS.length - 1);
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
          <Pressable
            key={point}
            label={`${point + 1}`}
            isOn={isSet}
            className={classNames(styles.dksStage, isSet && styles.isSet, isDragged && styles.isDragged)}
            style={
              {
                '--point': point,
                '--span': spans[point],
                zIndex: POINTS.length - point,
                width: isDragged ? drag.width : undefined,
              } as CSSProperties
            }
            onClick={() => {
              if (isGripPress.current) return;
              onChange(isSet ? clearStage(stages, point) : stages.with(point, 1));
            }}
          >
            {!isSet && <Pictogram name="plus" size={14} />}
            {isSet && point < POINTS.length - 1 && (
              <i
                data-grip
                className={styles.dksGrip}
                onPointerDown={(event) => start(event, point)}
                onPointerMove={move}
                onPointerUp={end}
                onLostPointerCapture={() => setDrag(undefined)}
              />
            )}
          </Pressable>
        );
      })}
    </div>
  );
}
