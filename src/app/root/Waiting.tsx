import { classNames } from '#ui/kit/classNames';
import { PageLoadingFallback } from '#ui/kit/page/PageLoadingFallback';
import styles from './root.module.css';

/** Loading indicator in the middle of the page area or, with `isWholeWindow`, of a dark window. */
export const Waiting = ({ isWholeWindow = false }) => (
  <div className={classNames(styles.waiting, isWholeWindow && styles.isWholeWindow)}>
    <PageLoadingFallback />
  </div>
);
