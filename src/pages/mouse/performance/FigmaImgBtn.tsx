/*
 * Wraps the pressable in a fixed pill style; callers can't pass a `className`, and any `children`
 * follow the text, for example to add something after the label.
 */
import { Pictogram } from '#ui/artwork/Pictogram';
import type { PictogramName } from '#ui/artwork/pictograms';
import { Pressable, type PressableProps } from '#ui/kit/Pressable';
import styles from './performance.module.css';

interface FigmaImgBtnProps extends Omit<PressableProps, 'className'> {
  readonly icon?: PictogramName;
  readonly text: string;
}

/** A pill-shaped button whose icon takes the colour of its text. */
export const FigmaImgBtn = ({ icon, text, children, ...button }: FigmaImgBtnProps) => (
  <Pressable {...button} className={styles.pill}>
    {icon && <Pictogram name={icon} size={16} />}
    {text}
    {children}
  </Pressable>
);
