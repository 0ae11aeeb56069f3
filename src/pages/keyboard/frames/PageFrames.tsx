import type { ReactNode } from 'react';
import { appStore } from '#store';
import { KeyboardPageSubpage } from '#store/navigation';
import { classNames } from '#ui/kit/classNames';
import { isKeyAssignable } from '../custom/assigning';
import styles from './frames.module.css';

interface FrameProps {
  readonly children?: ReactNode;
}

/** Whether the selected key is waiting for its new assignment. */
const isAssigning = (): boolean =>
  appStore.改键_显示高亮 &&
  appStore.current键盘设置页SubpageIndex === KeyboardPageSubpage.自定义按键 &&
  isKeyAssignable();

function endHighlight() {
  if (appStore.isHighlightKeyCells) appStore.isHighlightKeyCells = false;
  else appStore.改键_显示高亮 = false;
}

/** The upper half of a key page, with the keyboard picture and its buttons. */
export const PageTopRowFrame = ({ children }: FrameProps) => (
  <div className={classNames(styles.pageTopRow, isAssigning() && styles.raised)}>{children}</div>
);

/**
 * The lower half of a key page, below the tabs. Dims the rest of the window while the selected key is waiting for its
 * assignment. If a key cell has to be clicked, `ComboKeyPickerFrame` dims everything but the cells.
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

/** Darkens the window, except for elements on `--layer-above-veil`. */
export const DimLayer = ({ onClick }: { readonly onClick: () => void }) => (
  <div aria-hidden="true" data-veil className={styles.dimLayer} onClick={onClick} />
);
