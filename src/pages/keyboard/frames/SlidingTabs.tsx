import type { ReactNode } from 'react';
import { appStore } from '#store';
import { useParentAnimating } from '#ui/kit/page/ParentAnimating';
import { SecondaryTab } from '#ui/kit/tabs/SecondaryTab';
import styles from './frames.module.css';
import { useSlide } from './useSlide';
import { VerticalTabColumn } from './VerticalTabColumn';

export interface SubTab {
  /** Shown as is: pass translated text. */
  readonly text: string;
  readonly abbreviation?: string;
  readonly panel: ReactNode;
  /** Hides the tab. The tabs after it keep their positions. */
  readonly disabled?: boolean;
}

interface SlidingTabsProps {
  readonly tabs: readonly SubTab[];
  readonly current: number;
  readonly onSelect: (position: number) => void;
}

/** A column of tabs beside the current tab's panel. Each tab change mounts a new panel, which slides in. */
export function SlidingTabs({ tabs, current, onSelect }: SlidingTabsProps) {
  const { isParentAnimating } = useParentAnimating();
  // Don't slide while the key cells are highlighted: inside a moving element, `DimLayer` can't cover the window.
  const slide = useSlide(current, isParentAnimating || appStore.isHighlightKeyCells);
  return (
    <div className={styles.slidingTabs}>
      <VerticalTabColumn>
        {tabs.map(
          ({ text, abbreviation, disabled }, position) =>
            !disabled && (
              <SecondaryTab
                key={text}
                text={text}
                abbreviation={abbreviation}
                isCurrent={position === current}
                onClick={() => isParentAnimating || onSelect(position)}
              />
            ),
        )}
      </VerticalTabColumn>
      <div className={styles.slidingTabsArea}>
        <div key={current} className={styles.slidingTabsPanel} data-slide={slide}>
          {tabs[current]?.panel}
        </div>
      </div>
    </div>
  );
}
