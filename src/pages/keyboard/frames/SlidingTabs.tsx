import type { ReactNode } from 'react';
import { appStore } from '#store';
import { useParentAnimating } from '#ui/kit/page/ParentAnimating';
import { SecondaryTab } from '#ui/kit/tabs/SecondaryTab';
import styles from './frames.module.css';
import { useSlide } from './useSlide';
import { VerticalTabColumn } from './VerticalTabColumn';

export interface SubTab {
  /** Shown as it is: callers look it up in the language pack. */
  readonly text: string;
  readonly abbreviation?: string;
  readonly panel: ReactNode;
  /** Not offered, but the tabs after it keep their positions. */
  readonly disabled?: boolean;
}

interface SlidingTabsProps {
  readonly tabs: readonly SubTab[];
  readonly current: number;
  readonly onSelect: (position: number) => void;
}

/** A column of tabs with the panel of the current one, which slides in; each change mounts a new panel. */
export function SlidingTabs({ tabs, current, onSelect }: SlidingTabsProps) {
  const { isParentAnimating } = useParentAnimating();
  // A moving box would hold the layer that dims the whole window for the key cells.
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
