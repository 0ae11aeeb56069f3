import type { CSSProperties } from 'react';
import styles from './keyField.module.css';

/** Columns and rows of the keys that light up one after the other, counted from the middle of the window. */
const litKeys = [
  [-8, 0],
  [-7, -2],
  [-7, 2],
  [-6, -1],
  [-5, 1],
  [-4, -3],
  [-4, 3],
  [4, 3],
  [4, -3],
  [5, 1],
  [6, -1],
  [6, 2],
  [7, -2],
  [7, 0],
] as const;

const pitch = 96;
const secondsPerColumn = 0.16;

function place(column: number, row: number): CSSProperties {
  const x = column + (row % 2 === 0 ? 0.5 : 0);
  return {
    left: `calc(50% + ${x * pitch}px)`,
    top: `calc(50% + ${row * pitch}px)`,
    animationDelay: `${(column + 8) * secondsPerColumn}s`,
  };
}

/** Dark keys behind the logo. While devices are searched for, a light runs across them. */
export const KeyField = ({ isSearching }: { isSearching: boolean }) => (
  <div className={styles.field}>
    {isSearching && litKeys.map(([column, row]) => <i key={`${column} ${row}`} style={place(column, row)} />)}
  </div>
);
