import type { ReactNode } from 'react';
import { appStore } from '#store';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import './frames.css';

interface DarkDialogFrameProps {
  readonly children?: ReactNode;
  readonly onClose?: () => void;
  /** Inner margin of the card. */
  readonly padding?: number | string;
  readonly maxHeight?: number | string;
}

/** The dialogs of the key pages. Only that of the RT stabilisation dims what is behind it. */
export function DarkDialogFrame({ children, onClose, padding = 45, maxHeight }: DarkDialogFrameProps) {
  if (!children) return null;
  const isStabilisation = appStore.isShowRTStabSettingsDialogWindow;
  return (
    <DialogFrame
      tone="dark"
      dim={isStabilisation ? 0.5 : 0}
      isDismissible
      onClose={() => {
        onClose?.();
        appStore.isHighlightKeyCells = false;
      }}
      style={{
        padding,
        borderRadius: 24,
        background: '#292c37',
        animation: isStabilisation ? 'none' : 'rise-from-below 0.6s cubic-bezier(0.4, 0, 0.2, 1)',
        ...(maxHeight !== undefined && { maxHeight }),
      }}
    >
      {children}
    </DialogFrame>
  );
}
