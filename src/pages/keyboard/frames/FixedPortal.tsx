import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

interface FixedPortalProps {
  /** In pixels of the page, what is scrolled out of view included. */
  readonly top: number;
  readonly left: number;
  readonly children?: ReactNode;
}

/** Places a menu over everything, outside the panel that opens it. */
export const FixedPortal = ({ top, left, children }: FixedPortalProps) =>
  createPortal(
    <div style={{ position: 'absolute', zIndex: 9999, top, left }}>{children}</div>,
    document.body,
  );
