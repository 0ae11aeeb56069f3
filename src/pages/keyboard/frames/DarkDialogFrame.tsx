/*
 * Wraps `DialogFrame` in the dark look of the key pages and ends the highlighting of key cells on
 * closing.
 */
import type { ReactNode } from 'react';
import { appStore } from '#store';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import styles from './frames.module.css';

interface DarkDialogFrameProps {
  /** Accessible name; pass translated text. */
  readonly label?: string;
  readonly children?: ReactNode;
  readonly onClose?: () => void;
  /**
   * React takes a number as pixels; a string can hold any CSS value.
   */
  readonly padding?: number | string;
  /**
   * If omitted, the property is left out of the style altogether.
   */
  readonly maxHeight?: number | string;
}

/** Frame of the key pages' dialogs. Only the RT stabilisation dialog dims the page behind it. */
export function DarkDialogFrame({ label, children, onClose, padding = 45, maxHeight }: DarkDialogFrameProps) {
  // Lets callers pass a conditional child: without content, no empty frame appears.
  if (!children) return null;
  const isStabilisation = appStore.isShowRTStabSettingsDialogWindow;
  return (
    <DialogFrame
      label={label}
      tone="dark"
      dim={isStabilisation ? 0.5 : 0}
      isDismissible
      className={styles.rising}
      onClose={() => {
        // The caller's handler runs first. The highlight is switched off even if there is no
        // handler, since it would otherwise outlast the dialog.
        onClose?.();
        appStore.isHighlightKeyCells = false;
      }}
      style={{
        padding,
        borderRadius: 24,
        background: 'var(--color-background-dark-dialog)',
        animation: isStabilisation ? 'none' : undefined,
        ...(maxHeight !== undefined && { maxHeight }),
      }}
    >
      {children}
    </DialogFrame>
  );
}
