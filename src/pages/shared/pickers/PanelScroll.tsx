/*
 * Puts its children in a scroll box, with one ref shared by the box and the hook that watches its
 * scrollbar for hovering.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { useScrollbarHovered } from '#ui/kit/layout/useScrollbarHovered';
import styles from './keyPickers.module.css';

export function PanelScroll({ children }: { readonly children: ReactNode }) {
  const ref = useRef<HTMLDivElement>(null);
  return (
    <ScrollBox ref={ref} className={styles.panelScroll} $isScrollbarHovered={useScrollbarHovered(ref)}>
      {children}
    </ScrollBox>
  );
}
