import { appStore } from '#store';
import { HomePageIndex, LightPageSubpage } from '#store/navigation';
import type { KeyCellState } from '#store/selection';

export type KeyLook = 'default' | 'hover' | 'current' | 'current_hover' | 'disable';

/** Whether keys show the colours that the user painted: only in the light editor (灯光编辑). */
export const showsKeyColours = (): boolean =>
  appStore.currentHomePageIndex === HomePageIndex.灯光设置页 &&
  appStore.current灯光设置页SubpageIndex === LightPageSubpage.灯光编辑;

export function keyLook({ isSelected, isHover }: KeyCellState, isIsolated: boolean): KeyLook {
  if (isIsolated) return 'default';
  if (isSelected) return isHover ? 'current_hover' : 'current';
  return isHover ? 'hover' : 'default';
}
