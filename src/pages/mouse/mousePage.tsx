import type { ComponentType } from 'react';
import { syncNowBus } from '#devices/buses';
import type { DJ } from '#devices/dj';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { useEffectOn } from '#store/useEffectOn';
import styles from './cards.module.css';

export interface MouseProps {
  readonly mouse: DJ;
}

/** Creates a page for the current mouse. Each mouse gets a new instance, so that no selection is carried over. */
export function mousePage(Content: ComponentType<MouseProps>) {
  return function MousePage() {
    useFrameRateRerender();
    const mouse = appStore.getCurrentDevice();
    if (mouse.deviceType.id === undefined)
      return <div className={styles.noMouse}>{getString('设备未连接')}</div>;
    // The current device may already be a keyboard: the root layout changes the page only with its next redraw.
    if (mouse.deviceType.type !== 'mouse') return null;
    return <Content key={appStore.getCurrentDeviceIdAddr()} mouse={mouse} />;
  };
}

/** Changes settings. `isFinal` starts the sync at once; values during a drag wait for its next regular pass. */
export function change<Group extends object>(group: Group, settings: Partial<Group>, isFinal = true): void {
  Object.assign(group, settings);
  if (isFinal) syncNowBus.next();
}

/** Repairs settings when the page opens and when `isLoading` changes: device operations may leave invalid ones. */
export const useRepair = (repair: () => void) => useEffectOn(appStore.isLoading, repair);
