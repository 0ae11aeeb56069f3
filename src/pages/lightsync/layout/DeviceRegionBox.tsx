/*
 * Lets the user drag a region over the visualiser's canvas and passes the result to the region's
 * painter. A press on the frame is turned into a grip, and the drag then keeps that grip, the
 * starting region and the starting point until pointer capture is lost. Each pointer move computes
 * the new layout from these and writes it to the painter, whose change notice brings the box up to
 * date. Without a drag, pointer moves only choose the cursor.
 */
import { type PointerEvent, useState } from 'react';
import { getString } from '#i18n/text';
import { useSubscription } from '#pages/shared/useSubscription';
import { Pictogram } from '#ui/artwork/Pictogram';
import { classNames } from '#ui/kit/classNames';
import { useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { IconButton } from '../controls/buttons';
import { boundsOf, type Region } from '../engine/region';
import type { RegionSampler } from '../engine/regionSampler';
import { visualizer } from '../engine/sources';
import {
  clampRegionIntoContainer,
  draggedRotation,
  type Edge,
  edges,
  FRAME_MARGIN,
  gripAt,
  type Point,
  regionFitsContainer,
  wrapAngle,
} from './boxGeometry';
import styles from './layout.module.css';
import { draggedEdge } from './resizing';

/** Degrees by which Enter or Space on the rotate button turns the box. */
const KEY_TURN = 15;

interface Drag {
  readonly grip: Edge | 'move' | 'rotate';
  /**
   * The region as it was at the press. Moves are computed from it and not from the previous move,
   * so a box held back at the canvas's edge doesn't drift away from the pointer when that returns.
   */
  readonly start: Region;
  readonly from: Point;
}

/**
 * Regions use the canvas's pixels, which equal displayed pixels once `visualizer.init` has run, so
 * subtracting the canvas's corner is enough.
 */
function pointOnCanvas({ clientX, clientY }: PointerEvent): Point {
  const { left, top } = visualizer.canvas.getBoundingClientRect();
  return { x: clientX - left, y: clientY - top };
}

function moveInside(painter: RegionSampler, region: Region): void {
  const { x, y } = clampRegionIntoContainer(region, visualizer.canvas);
  painter.setPos(x, y);
}

/**
 * Refuses an angle at which the footprint is too large for the canvas wherever it lies. On a
 * canvas 500 high, a region 469 wide can't stand upright, since the buttons add 32. An angle that
 * fits may still reach over an edge, so the region is moved inside afterwards, with its new
 * rotation.
 */
function turn(painter: RegionSampler, rotation: number): void {
  if (!regionFitsContainer({ ...painter.region, rotation }, visualizer.canvas)) return;
  painter.setRotation(rotation);
  moveInside(painter, painter.region);
}

function follow(painter: RegionSampler, { grip, start, from }: Drag, to: Point): void {
  const shift = { x: to.x - from.x, y: to.y - from.y };
  if (grip === 'rotate') turn(painter, draggedRotation(start, from, to));
  else if (grip === 'move') moveInside(painter, { ...start, x: start.x + shift.x, y: start.y + shift.y });
  else {
    const { x, y, width, height } = draggedEdge(start, grip, shift, visualizer.canvas);
    // Size comes before position, because setting the size can itself move the region. The other
    // way round, the side opposite the dragged edge might not stay in place.
    painter.setSize(width, height);
    painter.setPos(x, y);
  }
}

function cursorOf(grip: Drag['grip'] | undefined, isHeld: boolean): string | undefined {
  if (grip === 'move' || grip === 'rotate') return isHeld ? 'grabbing' : 'grab';
  return grip && `${grip}-resize`;
}

interface DeviceRegionBoxProps {
  readonly painter: RegionSampler;
  readonly name: string;
  readonly isselected: boolean;
  readonly onSelect: () => void;
  readonly onOpenMenu: () => void;
}

/** A keyboard's region, to be moved, resized and turned. Drags capture the pointer, so they go on outside the box. */
export function DeviceRegionBox({ painter, name, isselected, onSelect, onOpenMenu }: DeviceRegionBoxProps) {
  // The region lives in the painter and not in React state, so changes from the menu or a drag
  // reach the box through this subscription.
  useSubscription(painter.changes);
  const ref = useWidgetRef();
  const [drag, setDrag] = useState<Drag>();
  const [hovered, setHovered] = useState<Drag['grip']>();
  const { region } = painter;
  const bounds = boundsOf(region);
  const frame = {
    left: bounds.x - FRAME_MARGIN,
    top: bounds.y - FRAME_MARGIN,
    width: bounds.width + 2 * FRAME_MARGIN,
    height: bounds.height + 2 * FRAME_MARGIN,
  };

  // Grips belong to the upright bounds of a turned region, so the rotation plays no part here.
  const gripUnder = (event: PointerEvent) => {
    const { x, y } = pointOnCanvas(event);
    return gripAt({ x: x - frame.left, y: y - frame.top }, frame);
  };
  const takeHold = (event: PointerEvent, grip: Drag['grip'] | undefined) => {
    if (!grip || event.button !== 0) return;
    ref.current?.setPointerCapture(event.pointerId);
    setDrag({ grip, start: region, from: pointOnCanvas(event) });
  };

  // Keyboard clicks have a `detail` of 0, so just these turn the box by `KEY_TURN`; the click that
  // follows a mouse drag on the rotate button adds nothing. From 170°, a key press leads to -175°.
  return (
    <div
      ref={ref}
      className={classNames(styles.frame, isselected && styles.selected, drag && styles.held)}
      style={{ ...frame, cursor: cursorOf(drag?.grip ?? hovered, !!drag) }}
      onPointerDown={(event) => {
        // The rotate button's own handler runs before this one. Going on would replace its grip
        // with the one found under the pointer.
        if (event.target instanceof HTMLButtonElement) return;
        onSelect();
        takeHold(event, gripUnder(event));
      }}
      onPointerMove={(event) =>
        drag ? follow(painter, drag, pointOnCanvas(event)) : setHovered(gripUnder(event))
      }
      onLostPointerCapture={() => setDrag(undefined)}
    >
      <fieldset
        aria-label={name}
        className={styles.region}
        style={{ width: region.width, height: region.height, rotate: `${region.rotation}deg` }}
      >
        <span className={styles.nameTab}>{name}</span>
        <IconButton
          size="sm"
          label={getString('lightSync_aria_deviceMore')}
          aria-haspopup="menu"
          className={styles.menuButton}
          onClick={onOpenMenu}
        >
          <Pictogram name="dots" size={18} />
        </IconButton>
        <IconButton
          size="sm"
          label={getString('lightSync_action_rotate')}
          className={styles.rotateButton}
          onPointerDown={(event) => takeHold(event, 'rotate')}
          onClick={({ detail }) => detail === 0 && turn(painter, wrapAngle(region.rotation + KEY_TURN))}
        >
          <Pictogram name="rotate" size={20} />
        </IconButton>
      </fieldset>
      {isselected && (
        <div className={styles.marks}>
          {edges.map((edge) => (
            <i key={edge} data-edge={edge} />
          ))}
        </div>
      )}
    </div>
  );
}
