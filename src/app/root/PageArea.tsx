import { useLayoutEffect, useRef } from 'react';
import { appStore } from '#store';
import { HomePageIndex, PageKindFlags } from '#store/navigation';
import type { NavigationItem } from '../navigation/navigationItems';
import styles from './root.module.css';
import { Waiting } from './Waiting';

/** Brings the focus to a place that only holds it until the next Tab, which leads to the first control there. */
function focusOn(place: HTMLElement): void {
  place.tabIndex = -1;
  place.focus({ preventScroll: true });
  // Else a click on its ground would bring the focus there as well.
  place.addEventListener('blur', () => place.removeAttribute('tabindex'), { once: true });
}

/** The page whose place in the navigation is the current one. */
export function PageArea({ items }: { items: readonly NavigationItem[] }) {
  const position = appStore.currentHomePageIndex || 0;
  const item = items[position];
  const Page = item?.page;
  // The key settings of a keyboard keep much of their own, none of which fits another model.
  const isPerModel = !PageKindFlags.isMousePage && position === HomePageIndex.键盘设置页;

  const area = useRef<HTMLDivElement>(null);
  const shown = useRef(position);
  const hadFocus = shown.current !== position && area.current?.contains(document.activeElement);
  useLayoutEffect(() => {
    shown.current = position;
    // A button that leads to another page goes with its own.
    if (hadFocus && area.current && document.activeElement === document.body) focusOn(area.current);
  }, [position]);

  return (
    <div ref={area} className={styles.page}>
      {Page && <Page key={isPerModel ? appStore.getCurrentDeviceId() : undefined} fallback={<Waiting />} />}
    </div>
  );
}
