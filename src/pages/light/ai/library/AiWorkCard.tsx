/*
 * Draws one saved work as a list item, with a picture above its buttons and name. The picture is
 * the thumbnail, or a small keyboard coloured from the work's `colorMap` if there is no thumbnail
 * or it fails to load. The card changes nothing itself: it hands the work's id to the callbacks of
 * its owner.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { Pressable } from '#ui/kit/Pressable';
import { LoadingSpinner } from '#ui/kit/status/LoadingSpinner';
import { Fitted } from '#ui/kit/text/Fitted';
import type { ColorMap } from '../aiFrames';
import { KEY_SIZE, referenceLayout } from '../generation/referenceLayout';
import type { ListedWork } from '../works/worksList';
import styles from './library.module.css';

/**
 * Height of a normal key in viewBox units. The scale is 7.944 / 34, about 0.234, so the 578 units
 * of the widest row become about 135 and leave equal margins of about 7.5 in the width of 150.
 */
const miniKeySize = 7.944;
/** Moves the bottom row's arrow keys to the right, so that ArrowDown is below ArrowUp. */
const ARROW_SHIFT = 20;

/** Key labels, in the order of `referenceLayout`. */
const labels = [
  'Esc 1! 2@ 3# 4$ 5% 6^ 7& 8* 9( 0) -_ =+ Backspace Home',
  'Tab Q W E R T Y U I O P [{ ]} \\| Delete',
  'Caps A S D F G H J K L ;: \'" Enter PgUp',
  'Shift Z X C V B N M ,< .> /? Shift ↑ PgDn',
  'LCtrl LWin LAlt Space RAlt Fn ← ↓ →',
].flatMap((row) => row.split(' '));

/**
 * Labels are matched by index alone, so a key added to the reference layout needs a label at the
 * same place, or later labels slip. With the shift, ArrowDown moves from 488 to 508, the x of
 * ArrowUp. The spread copies each cap, which leaves the shared layout unchanged.
 */
const miniKeyboardLayout = referenceLayout.map((cap, index) => ({
  ...cap,
  label: labels[index],
  x: cap.x + (/^Arrow(Left|Down|Right)$/.test(cap.key) ? ARROW_SHIFT : 0),
}));

/**
 * A key without a colour gets no fill attribute, so the style sheet or the SVG default decides.
 */
const MiniKeyboard = ({ colorMap }: { readonly colorMap: ColorMap }) => (
  <svg viewBox="0 0 150 104" aria-hidden="true" className={styles.mini}>
    <g transform={`translate(7.48 31) scale(${miniKeySize / KEY_SIZE})`}>
      {miniKeyboardLayout.map(({ key, label, x, y, width, height }) => (
        <g key={key}>
          <rect {...{ x, y, width, height }} rx={1.4} fill={colorMap[key]} />
          <text x={x + width / 2} y={y + height / 2}>
            {label}
          </text>
        </g>
      ))}
    </g>
  </svg>
);

export interface WorkActions {
  readonly onEnable: (id: string) => void;
  readonly onDelete: (id: string) => void;
}

export function AiWorkCard({ work, onEnable, onDelete }: WorkActions & { readonly work: ListedWork }) {
  // While `isSavingPlaceholder` is set, a spinner takes the place of the buttons, so the work
  // can't be enabled or deleted yet.
  const { id, name, colorMap, thumbnailDataUrl, isSavingPlaceholder } = work;
  const [isDamaged, setDamaged] = useState(false);
  return (
    <li aria-label={name} className={styles.card}>
      {thumbnailDataUrl && !isDamaged ? (
        <img src={thumbnailDataUrl} alt="" draggable={false} onError={() => setDamaged(true)} />
      ) : (
        <MiniKeyboard colorMap={colorMap} />
      )}
      {isSavingPlaceholder ? (
        <div className={styles.saving}>
          <LoadingSpinner />
        </div>
      ) : (
        <div className={styles.actions}>
          <Pressable onClick={() => onEnable(id)}>
            <Fitted text={getString('启用')} max={12} min={8} />
          </Pressable>
          {/* Ignore the second click of a double click: it would delete the next work, which has moved up. */}
          <Pressable onClick={({ detail }) => detail < 2 && onDelete(id)}>
            <Fitted text={getString('删除')} max={12} min={8} />
          </Pressable>
          <span title={name}>{name}</span>
        </div>
      )}
    </li>
  );
}
