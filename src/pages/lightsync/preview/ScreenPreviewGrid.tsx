/*
 * Paints the captured screen colours as a grid of rounded cells on a canvas. A timer looks at the
 * capture client's latest output and paints directly, so new colours cause no React render.
 */
import { useEffect, useRef } from 'react';
import { getString } from '#i18n/text';
import { COLUMNS, ROWS } from '#services/capture/colourGrid';
import { captureClient } from '../engine/sources';
import styles from './preview.module.css';

const CELL = 30;
const GAP = 4;
const PITCH = CELL + GAP;
/**
 * Milliseconds between two looks at the output. It has nothing to do with `CELL`, which is in
 * canvas pixels.
 */
const PERIOD = 30;

function paint(context: CanvasRenderingContext2D, grid: readonly number[]): void {
  // Clears the canvas and also its drawing state, so the line width and stroke colour have to be
  // set again after it.
  context.reset();
  context.lineWidth = 0.2;
  context.strokeStyle = 'rgb(255 255 255 / 16%)';
  for (let cell = 0; cell < COLUMNS * ROWS; cell++) {
    // The grid is flat, with three numbers for each cell: cell 2 uses the entries 6 to 8. Missing
    // entries count as 0.
    const [r = 0, g = 0, b = 0] = grid.slice(3 * cell, 3 * cell + 3);
    context.fillStyle = `rgb(${r} ${g} ${b})`;
    context.beginPath();
    // Cells run row by row. If there were 10 columns, cell 23 would be in column 3 of row 2, at x
    // = 102 and y = 68.
    context.roundRect(PITCH * (cell % COLUMNS), PITCH * Math.floor(cell / COLUMNS), CELL, CELL, 2);
    context.fill();
    context.stroke();
  }
}

/** The colours that every keyboard in screen mode gets. */
export function ScreenPreviewGrid() {
  const ref = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    const context = ref.current?.getContext('2d');
    let painted: readonly number[] | undefined;
    const timer = setInterval(() => {
      const { outputs } = captureClient;
      // Compares arrays by identity, so a repaint needs a new array. An empty output leaves the
      // last picture in place.
      if (context && outputs !== painted && outputs.length > 0) paint(context, outputs);
      painted = outputs;
    }, PERIOD);
    return () => clearInterval(timer);
  }, []);
  return (
    <canvas
      ref={ref}
      role="img"
      aria-label={getString('lightSync_preview_title')}
      className={styles.grid}
      width={COLUMNS * PITCH - GAP}
      height={ROWS * PITCH - GAP}
    />
  );
}
