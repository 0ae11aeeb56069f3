import type { MouseEvent, ReactNode } from 'react';
import { appStore } from '#store';
import { refusesLights } from '#store/light/powerSaving';

function explain({ target }: MouseEvent): void {
  if (target instanceof Element && target.closest('button[aria-disabled]')) {
    refusesLights(appStore.getCurrentDevice());
  }
}

/** Holds buttons that are off while the device saves power, and answers a click on one with that reason. */
export const PowerSavingNotice = ({ className, children }: { className?: string; children: ReactNode }) => (
  <div className={className} onClickCapture={explain}>
    {children}
  </div>
);
