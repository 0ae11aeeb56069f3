import type { ReactNode } from 'react';
import { appStore } from '#store';
import { nameFont } from '#ui/kit/tabs/textLines';
import styles from './frames.module.css';

interface VerticalTabColumnProps {
  readonly children?: ReactNode;
  readonly h?: number | string;
  readonly backgroundColor?: string;
  readonly borderRadius?: number | string;
}

/** Font size of tab names in languages with long names, in pixels. Tabs with a larger font are scaled down. */
const SMALL_FONT = 12;

export const VerticalTabColumn = ({
  children,
  h = '100%',
  backgroundColor = 'var(--color-background-dark)',
  borderRadius = 12,
}: VerticalTabColumnProps) => (
  <div
    role="tablist"
    aria-orientation="vertical"
    className={styles.verticalTabColumn}
    style={{
      height: h,
      background: backgroundColor,
      borderRadius,
      zoom: nameFont(appStore.languageCode).fontSize > SMALL_FONT ? 0.84 : 1,
    }}
  >
    {children}
  </div>
);
