import type { MouseEvent, ReactNode } from 'react';
import { appStore } from '#store';
import { refusesLights } from '#store/light/powerSaving';

function explain({ target }: MouseEvent): void {
  if (target instanceof Element && target.closest('button[aria-disabled]')) {
    refusesLights(appStore.getCurrentDevice());
  }
}

/** Wraps buttons. A click on a disabled one shows a message if the device is saving power. */
export const PowerSavingNotice = ({ className, children }: { className?: string; children: ReactNode }) => (
  <div className={className} onClickCapture={explain}>
    {children}
  </div>
);
