/*
 * Draws a row of tabs above a scrolling sheet with the page's content, and can cover the page with
 * a progress mask or show a spinner that locks the screen. The owner holds the state: a click on a
 * tab only reports its key, and the selection moves once a new `currentTab` comes in. The progress
 * mask is a sibling of the tab row and the sheet, not a child, because both are inert while it
 * shows and it must stay able to take the focus.
 */
import { type CSSProperties, type ReactNode, useRef } from 'react';
import { getString } from '#i18n/text';
import { classNames } from '../classNames';
import { FlexBox } from '../FlexBox';
import { useRestoreFocus } from '../focus/useRestoreFocus';
import { LoadingSpinner } from '../status/LoadingSpinner';
import { ProgressRing } from '../status/ProgressRing';
import { MainTab, MainTabRow } from '../tabs/MainTab';
import { TypographyText } from '../text/TypographyText';
import styles from './pageLayout.module.css';
import scrolling from './scrollBox.module.css';

function ProgressMask({ progress }: { readonly progress: number }) {
  // Rounded down, so that 100% doesn't appear before the work is done: 0.996 still shows 99%.
  const percent = Math.floor(progress * 100);
  const mask = useRef<HTMLDivElement>(null);
  // Give the focus back at the end: the button that started the progress is inert until then, and loses it.
  useRestoreFocus(mask);
  // A `tabIndex` of -1 lets code focus the mask but keeps it out of the Tab order. The `status`
  // role makes screen readers announce its text without interrupting.
  return (
    <div ref={mask} tabIndex={-1} className={styles.progressMask} role="status">
      <FlexBox type="上下" className={styles.progressPanel}>
        <ProgressRing progress={percent} size={100} />
        <TypographyText type="正文内容_黑底白字" text={getString('请稍候')} />
        <TypographyText type="正文内容_黑底白字" text={`${percent}%`} />
      </FlexBox>
    </div>
  );
}

interface PageLayoutProps<Key> {
  /**
   * Keys must also differ as strings, because `${key}` identifies the tab for React: 1 and '1'
   * would clash.
   */
  readonly tabs: readonly { readonly key: Key; readonly title: string }[];
  /**
   * Compared with `===`, so an object used as a key must be the same instance as in `tabs`.
   */
  readonly currentTab: Key;
  readonly onTabChange: (key: Key) => void;
  /** Covers the page and shows `maskProgress`, from 0 to 1. */
  readonly showMask?: boolean;
  /**
   * Has an effect only while `showMask` is set.
   */
  readonly maskProgress?: number;
  /** Locks the whole window, for operations without a known progress. */
  readonly showMaskNoProgress?: boolean;
  /**
   * Applies to the sheet alone, as an inline style; the tab row stays outside the scrolled area.
   */
  readonly overflow?: CSSProperties['overflow'];
  readonly children?: ReactNode;
}

/** The frame of pages with sub-pages: a row of tabs over a white sheet. */
export function PageLayout<Key>({
  tabs,
  currentTab,
  onTabChange,
  showMask = false,
  maskProgress = 0,
  showMaskNoProgress = false,
  overflow = 'auto',
  children,
}: PageLayoutProps<Key>) {
  return (
    <FlexBox id="page-layout" type="上下" h="95%" className={styles.layout}>
      <FlexBox type="上下___交叉轴居左" w="95%" h="full" style={{ position: 'relative' }}>
        <MainTabRow texts={tabs.map(({ title }) => title)} inert={showMask}>
          {tabs.map(({ key, title }) => (
            <MainTab
              key={`${key}`}
              text={title}
              isCurrent={key === currentTab}
              onClick={() => onTabChange(key)}
            />
          ))}
        </MainTabRow>
        <FlexBox
          w="full"
          inert={showMask}
          className={classNames(scrolling.scrollBox, styles.sheet)}
          style={{ justifyContent: 'center', overflow }}
        >
          {children}
        </FlexBox>
        {showMask && <ProgressMask progress={maskProgress} />}
      </FlexBox>
      {showMaskNoProgress && <LoadingSpinner shouldLockScreen text={getString('请稍候')} />}
    </FlexBox>
  );
}
