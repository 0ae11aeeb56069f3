import { type PointerEvent, useLayoutEffect, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { numToUiColor } from '#keys/colour';
import { appStore } from '#store';
import { type DrawBoardSize, pitchOf } from '#store/screen/boardSize';
import type { DrawingBoard } from '#store/screen/drawingBoard';
import { Pressable } from '#ui/kit/Pressable';
import { useWheel } from '#ui/kit/runtime/useWheel';
import { useResizeRerender, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import styles from './board.module.css';
import { isInView, panned, wholeBoard, zoomed } from './boardView';
import { cellAt, cellsBetween, isInGap, type Point, stamp } from './strokes';
import { useBoardKeys } from './useBoardKeys';

type CanvasEvent = PointerEvent<HTMLCanvasElement>;

/** Converts to canvas pixels. The bounding box already includes the zoom, the offset and the display scale. */
function canvasPoint({ currentTarget: canvas, clientX, clientY }: CanvasEvent): Point {
  const { left, top, width, height } = canvas.getBoundingClientRect();
  return { x: ((clientX - left) * canvas.width) / width, y: ((clientY - top) * canvas.height) / height };
}

/** Ignores further touches: a second finger or the palm would draw lines back and forth. */
const byFirstFinger = (act: (event: CanvasEvent) => void) => (event: CanvasEvent) => {
  if (event.isPrimary) act(event);
};

/** Shrinks the board to fit its stage. A small LED matrix (`space` > 0) also grows, by a whole factor of up to 3. */
function frameStyle(size: DrawBoardSize) {
  const { kbW, kbH, space, displayScale } = size;
  const own = kbW * pitchOf(size) * displayScale;
  const room = `min(100cqw, 100cqh * ${kbW / kbH})`;
  const wanted = space > 0 ? `clamp(${own}px, round(down, ${room}, ${own}px), ${3 * own}px)` : `${own}px`;
  return { width: `min(${room}, ${wanted})`, aspectRatio: `${kbW} / ${kbH}` };
}

function useStroke(board: DrawingBoard) {
  const stroke = useRef<{ lastCell?: Point }>(undefined);
  const paint = (point: Point, mayPaint: (cell: Point) => boolean = () => true) => {
    const { readyContext: ctx, drawBoardSize: size, pen } = board;
    if (!ctx || !stroke.current) return;
    const cell = cellAt(point, size);
    ctx.fillStyle = numToUiColor(pen.color);
    for (const passed of cellsBetween(stroke.current.lastCell, cell)) {
      if (mayPaint(passed)) stamp(ctx, passed, pen.size, size);
    }
    stroke.current.lastCell = cell;
  };
  return {
    paint,
    begin(point: Point) {
      if (!board.readyContext) return;
      board.addUndoList();
      stroke.current = {};
      if (!isInGap(point, board.drawBoardSize)) paint(point);
    },
    end() {
      if (stroke.current) board.saveCanvas();
      stroke.current = undefined;
    },
  };
}

export function PixelDrawingBoard() {
  const board = appStore.drawingBoard;
  const size = board.drawBoardSize;
  const frameRef = useWidgetRef();
  const { width: shownWidth = size.kbW } = useResizeRerender(frameRef) ?? {};
  const canvas = useRef<HTMLCanvasElement>(null);
  const [view, setView] = useState(wholeBoard);
  /** Where the pointer was last, while it drags the board. */
  const grip = useRef<Point>(undefined);
  const isPanning = useBoardKeys();
  const stroke = useStroke(board);

  useLayoutEffect(() => {
    board.setCanvas(canvas.current);
    return () => {
      // Save an unfinished stroke: the device may disconnect while the user is painting.
      stroke.end();
      board.setCanvas(null);
    };
  }, [board]);

  /** Pointer position within the frame, as a fraction of the frame's width and height. */
  const inFrame = ({ clientX, clientY }: Pick<MouseEvent, 'clientX' | 'clientY'>): Point => {
    const { left, top, width, height } = frameRef.current?.getBoundingClientRect() ?? new DOMRect(0, 0, 1, 1);
    return { x: (clientX - left) / width, y: (clientY - top) / height };
  };

  useWheel(frameRef, (event) => {
    if (isPanning || event.deltaY === 0) return;
    const pointer = inFrame(event);
    setView((shown) => zoomed(shown, event.deltaY < 0 ? 1 : -1, pointer));
  });

  const press = (event: CanvasEvent) => {
    if (event.button !== 0) return;
    if (isPanning) grip.current = inFrame(event);
    else stroke.begin(canvasPoint(event));
  };
  const move = (event: CanvasEvent) => {
    if (!isPanning) return stroke.paint(canvasPoint(event));
    if (!grip.current) return;
    const pointer = inFrame(event);
    const by = { x: pointer.x - grip.current.x, y: pointer.y - grip.current.y };
    grip.current = pointer;
    setView((shown) => panned(shown, by));
  };
  const release = () => {
    grip.current = undefined;
    stroke.end();
  };
  // Continue the stroke to the edge: the last event before a fast pointer leaves may be far from it.
  const leave = (event: CanvasEvent) => {
    const isSeen = ({ x, y }: Point) => isInView(view, { x: (x + 0.5) / size.kbW, y: (y + 0.5) / size.kbH });
    if (!isPanning) stroke.paint(canvasPoint(event), isSeen);
    release();
  };

  return (
    <div className={styles.board}>
      <div ref={frameRef} className={styles.frame} data-round={size.isCircle} style={frameStyle(size)}>
        <canvas
          ref={canvas}
          role="img"
          aria-label={getString('画板')}
          data-panning={isPanning}
          style={{
            transform: `translate(${100 * view.x}%, ${100 * view.y}%) scale(${view.scale})`,
            // With less than one display pixel per cell, `pixelated` would omit whole rows and columns.
            imageRendering: shownWidth * view.scale * devicePixelRatio < size.kbW ? 'auto' : undefined,
          }}
          onPointerDown={byFirstFinger(press)}
          onPointerMove={byFirstFinger(move)}
          onPointerUp={byFirstFinger(release)}
          onPointerLeave={byFirstFinger(leave)}
          onContextMenu={(event) => event.preventDefault()}
        />
      </div>
      {view.scale > 1 && (
        <Pressable className={styles.restore} onClick={() => setView(wholeBoard)}>
          {getString('还原画板')}
        </Pressable>
      )}
    </div>
  );
}
