import type { AppStore } from './index';

/** Locks the window for a moment after an action. A lock that the device or somebody else needs is left alone. */
export function lockWindowFor(store: AppStore, milliseconds: number): void {
  if (store.isLoading) return;
  store.isLoading = true;
  setTimeout(() => {
    const { 按键修改动作, 按键层切换事件, fn层切换事件, isSleep } = store.getCurrentDevice();
    const isSwitching = [按键层切换事件, fn层切换事件].some((event) => event !== 'none_调用结束');
    if (!按键修改动作 && !isSwitching && !isSleep) store.isLoading = false;
  }, milliseconds);
}
