import type { TextKey } from '#i18n/text';
import { isFnKey } from '#keys/keyTable';
import { notify } from '#services/notify';
import { appStore } from '#store';

/**
 * Whether the first condition that holds, if any, speaks against the binding; the user is told why. No binding may
 * take the Fn key, neither as the selected key nor as one of `otherKeys`.
 */
export function isRefused(
  reasons: readonly (readonly [holds: boolean, message: TextKey])[],
  otherKeys: readonly (string | null)[] = [],
): boolean {
  const isFn = [appStore.当前选中按键_单键, ...otherKeys].some(isFnKey);
  const message = isFn ? 'Fn按键无法修改' : reasons.find(([holds]) => holds)?.[1];
  if (!message) return false;
  notify('error', message);
  if (isFn) appStore.reset_键盘状态_UI层();
  return true;
}

/** The selected key gets no other binding while it is in a pair: that would end the pair for its partner too. */
export const isInSnapKeyPair = (): boolean => appStore.getIsSnapKey(appStore.当前选中按键_单键 ?? '');
export const isInMdsPair = (): boolean => appStore.getIsMDSKey(appStore.当前选中按键_单键 ?? '');
