import type { TextKey } from '#i18n/text';
import { isFnKey } from '#keys/keyTable';
import { notify } from '#services/notify';
import { appStore } from '#store';

/**
 * Returns true, and shows a message, if one of the reasons applies. The Fn key is always refused, whether it is the
 * selected key or one of `otherKeys`.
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

/** Editors refuse to bind a key that is part of a pair: this would end the pair for the other key, too. */
export const isInSnapKeyPair = (): boolean => appStore.getIsSnapKey(appStore.当前选中按键_单键 ?? '');
export const isInMdsPair = (): boolean => appStore.getIsMDSKey(appStore.当前选中按键_单键 ?? '');
