/*
 * Shows the keyboard page's row of main tabs above the panel of the current one. A click on a head
 * writes its position to the store. The next render reads it back to mark the head, pick the panel
 * and get the slide direction from `useSlide`. The panel's element is keyed by position, so each
 * change of tab mounts it anew.
 */
import type { ReactNode } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { MainTab, MainTabRow } from '#ui/kit/tabs/MainTab';
import styles from './frames.module.css';
import { BottomPanelFrame } from './PageFrames';
import { useSlide } from './useSlide';

export interface PageTab {
  readonly label: TextKey;
  readonly panel: ReactNode;
  /** Whether the tab is shown. Hidden tabs stay in the list, because `KeyboardPageSubpage` holds positions in it. */
  readonly enabled: boolean;
}

/**
 * Also sends the `磁轴设置` sub-tabs back to their first position, whichever main tab is opened.
 */
function open(position: number) {
  appStore.current键盘设置页SubpageIndex = position;
  appStore.current磁轴设置SubpageIndex = 0;
  appStore.reset_键盘状态_UI层();
}

interface HeadsProps {
  /** Undefined for hidden tabs. */
  readonly labels: readonly (TextKey | undefined)[];
  readonly current: number;
}

/**
 * Hidden labels are dropped from `texts`, but the heads keep their original positions: with the
 * second of three tabs hidden, the heads open 0 and 2.
 */
const Heads = memoWidget(({ labels, current }: HeadsProps) => (
  <MainTabRow texts={labels.flatMap((label) => (label ? getString(label) : []))}>
    {[...labels.entries()].map(
      ([position, label]) =>
        label && (
          <MainTab
            key={position}
            text={getString(label)}
            offsetY={-2}
            isCurrent={position === current}
            onClick={() => open(position)}
          />
        ),
    )}
  </MainTabRow>
));

export function TabbedPanel({ tabs }: { readonly tabs: readonly PageTab[] }) {
  const current = appStore.current键盘设置页SubpageIndex;
  const slide = useSlide(current);
  return (
    <section className={styles.tabbedPanel}>
      <Heads labels={tabs.map(({ label, enabled }) => (enabled ? label : undefined))} current={current} />
      <BottomPanelFrame>
        <div className={styles.tabbedPanelArea}>
          <div key={current} role="tabpanel" className={styles.tabbedPanelBody} data-slide={slide}>
            {tabs[current]?.panel}
          </div>
        </div>
      </BottomPanelFrame>
    </section>
  );
}
