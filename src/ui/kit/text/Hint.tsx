import { getString, type TextKey } from '#i18n/text';
import { classNames } from '../classNames';
import styles from './hint.module.css';

interface HintProps {
  readonly text: TextKey;
  /** Highlights the hint, because the user has to follow it before doing anything else. */
  readonly isDue?: boolean;
}

export const Hint = ({ text, isDue }: HintProps) => (
  <p className={classNames(styles.hint, isDue && styles.isDue)}>{getString(text)}</p>
);
