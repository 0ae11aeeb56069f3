import { useEffect } from 'react';
import { appStore } from '#store';
import type { AdvancedKeyPage } from '#store/advancedKeys/bindings';

/** Opens the editor of one kind of binding and shows in it what the selected key has, again for every other key. */
export function useBindingEditor(page: AdvancedKeyPage, showSelectedKey: () => void): void {
  useEffect(() => {
    appStore.高级键_当前页面 = page;
  }, []);
  useEffect(showSelectedKey, [appStore.当前选中按键_单键]);
}
