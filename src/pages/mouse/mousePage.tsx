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

/** Makes a page of the content. Each mouse gets a new one, so nothing that was chosen for one reaches another. */
export function mousePage(Content: ComponentType<MouseProps>) {
  return function MousePage() {
    useFrameRateRerender();
    const mouse = appStore.getCurrentDevice();
    if (mouse.deviceType.id === undefined)
      return <div className={styles.noMouse}>{getString('设备未连接')}</div>;
    // A keyboard may have become the current device since the root layout's last redraw.
    if (mouse.deviceType.type !== 'mouse') return null;
    return <Content key={appStore.getCurrentDeviceIdAddr()} mouse={mouse} />;
  };
}

/** Changes settings of a record. A value on the way of a drag isn't final, and waits for the next regular pass. */
export function change<Group extends object>(group: Group, settings: Partial<Group>, isFinal = true): void {
  Object.assign(group, settings);
  if (isFinal) syncNowBus.next();
}

/** Runs when the page opens and around every device operation, after which the record may hold anything. */
export const useRepair = (repair: () => void) => useEffectOn(appStore.isLoading, repair);
