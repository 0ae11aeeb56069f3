/*
 * Provides what both editions of the "More" page share: a hook for the firmware version, and the
 * layout of sections and rows. Section titles are text keys and are translated here, while rows
 * and versions take content that is ready to show.
 */
import { type ReactNode, useEffect } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import styles from './more.module.css';

/** Cancels an upgrade offer when the page closes. Returns the device's firmware version. */
export function useMorePage(): string {
  useFrameRateRerender();
  // Nothing is cancelled on opening: the arrow function returns the method uncalled, and React
  // runs it as the cleanup when the page closes.
  useEffect(() => appStore.cancelFirmwareUpgrade, []);
  return appStore.getFirmwareVersionDisplayStringFromDevice();
}

export const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <section className={styles.section}>
    <h2>{getString(title)}</h2>
    <div className={styles.card}>{children}</div>
  </section>
);

export const Row = ({ text, children }: { text: ReactNode; children: ReactNode }) => (
  <div className={styles.row}>
    <div>{text}</div>
    {children}
  </div>
);

export const Version = ({ children }: { children: string }) => (
  <span className={styles.version}>{children}</span>
);
