import type { ReactNode } from 'react';
import { appStore } from '#store';
import { KeyboardPageSubpage } from '#store/navigation';
import { classNames } from '#ui/kit/classNames';
import { isKeyAssignable } from '../custom/assigning';
import styles from './frames.module.css';

interface FrameProps {
  readonly children?: ReactNode;
}

/** The selected key waits for its new assignment. */
const isAssigning = (): boolean =>
  appStore.改键_显示高亮 &&
  appStore.current键盘设置页SubpageIndex === KeyboardPageSubpage.自定义按键 &&
  isKeyAssignable();

function endHighlight() {
  if (appStore.isHighlightKeyCells) appStore.isHighlightKeyCells = false;
  else appStore.改键_显示高亮 = false;
}

/** The upper half of a key page: the keyboard and what concerns all of it. */
export const PageTopRowFrame = ({ children }: FrameProps) => (
  <div className={classNames(styles.pageTopRow, isAssigning() && styles.raised)}>{children}</div>
);

/**
 * The lower half of a key page, below the heads of its tabs; it stays bright while the rest of the page is dimmed.
 * Where a key is to be picked from cells, they dim the page around themselves.
 */
export function BottomPanelFrame({ children }: FrameProps) {
  const isWanted = isAssigning();
  const isRaised = isWanted || appStore.isHighlightKeyCells;
  return (
    <div id="wrapper_bottom" className={styles.bottomPanel}>
      {isWanted && <DimLayer onClick={endHighlight} />}
      <div className={classNames(styles.bottomPanelCard, isRaised && styles.raised)}>{children}</div>
    </div>
  );
}

/** Darkens the window except for what is raised above it. */
export const DimLayer = ({ onClick }: { readonly onClick: () => void }) => (
  <div aria-hidden="true" data-veil className={styles.dimLayer} onClick={onClick} />
);
