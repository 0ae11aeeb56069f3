import { classNames } from '#ui/kit/classNames';
import { PageLoadingFallback } from '#ui/kit/page/PageLoadingFallback';
import styles from './root.module.css';

/** Keeps the middle of what is still loading: a page in the layout, or the dark page that fills the window. */
export const Waiting = ({ isWholeWindow = false }) => (
  <div className={classNames(styles.waiting, isWholeWindow && styles.isWholeWindow)}>
    <PageLoadingFallback />
  </div>
);
