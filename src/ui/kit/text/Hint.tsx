import { getString, type TextKey } from '#i18n/text';
import { classNames } from '../classNames';
import styles from './hint.module.css';

interface HintProps {
  readonly text: TextKey;
  /** It has to be followed before anything can be done, so it stands out. */
  readonly isDue?: boolean;
}

export const Hint = ({ text, isDue }: HintProps) => (
  <p className={classNames(styles.hint, isDue && styles.isDue)}>{getString(text)}</p>
);
