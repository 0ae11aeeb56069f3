import { PageLoadingFallback } from '#ui/kit/page/PageLoadingFallback';

/** Keeps the middle of what is still loading: a page in the layout, or the dark page that fills the window. */
export const Waiting = ({ isWholeWindow = false }) => (
  <div className={isWholeWindow ? 'root-waiting is-whole-window' : 'root-waiting'}>
    <PageLoadingFallback />
  </div>
);
