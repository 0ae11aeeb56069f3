import type { ReactNode } from 'react';
import { appStore } from '#store';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { useWindowWidth } from '#ui/kit/runtime/useWindowWidth';
import { textScale } from '#ui/kit/text/textSize';
import styles from '../magnetic.module.css';

/** Frame of a sub-tab. Its font size matches the texts of the widgets inside. */
export function MagneticTab({ children }: { readonly children: ReactNode }) {
  const scale = textScale(appStore.languageCode, useWindowWidth());
  return (
    <ScrollBox className={styles.magneticTab} style={{ fontSize: 16 * scale }}>
      {children}
    </ScrollBox>
  );
}
