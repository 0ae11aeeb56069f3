import type { TextKey } from '#i18n/text';
import { messageBus } from '#services/streams';
import { appStore } from '#store';

/** Whether the first condition that holds, if any, speaks against the binding; the user is told why. */
export function isRefused(reasons: readonly (readonly [holds: boolean, message: TextKey])[]): boolean {
  const key = appStore.当前选中按键_单键;
  const isFn = key === 'Fn' || key === 'r_Fn';
  const message = isFn ? 'Fn按键无法修改' : reasons.find(([holds]) => holds)?.[1];
  if (!message) return false;
  messageBus.next({ type: 'error', message, options: appStore.toastOptions });
  if (isFn) appStore.reset_键盘状态_UI层();
  return true;
}

/** Of the selected key: its partner would lose its own part. */
export const isInSnapKeyPair = (): boolean => appStore.getIsSnapKey(appStore.当前选中按键_单键 ?? '');
export const isInMdsPair = (): boolean => appStore.getIsMDSKey(appStore.当前选中按键_单键 ?? '');
