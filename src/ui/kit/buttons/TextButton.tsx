/*
 * Renders a pressable text with an optional icon 8 px before it, and hands clicks and mouse
 * presses to the caller.
 */
import type { ReactNode } from 'react';
import { Pressable } from '../Pressable';
import styles from './textButton.module.css';

interface TextButtonProps {
  /**
   * Shown as is: pass translated text.
   */
  readonly text: string;
  readonly icon?: ReactNode;
  readonly onClick?: () => void;
  readonly onMouseDown?: () => void;
}

/** A button without a frame, for dark backgrounds. */
export function Button_Text({ text, icon, onClick, onMouseDown }: TextButtonProps) {
  return (
    <Pressable className={styles.button} onClick={onClick} onMouseDown={onMouseDown}>
      {icon && <span style={{ display: 'inline-flex', marginRight: 8 }}>{icon}</span>}
      {text}
    </Pressable>
  );
}
