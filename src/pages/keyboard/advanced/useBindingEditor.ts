import { useEffect, useRef } from 'react';
import { deepClone } from '#base/equality';
import { type AppStore, appStore } from '#store';
import type { AdvancedKeyPage } from '#store/advancedKeys/bindings';
import { baseLayer } from '#store/keyData/layers';
import { useWatch } from '#store/useWatch';
import { withEdits } from '#sync/syncedSetting';

type StateName = Extract<keyof AppStore, `state_高级键_${string}`>;

/** Shows what the selected key has by now, and answers it. What the user has changed since `before` was shown stays. */
function showAgain<Name extends StateName>(name: Name, before: AppStore[Name], showSelectedKey: () => void) {
  const edited = appStore[name];
  appStore[name] = deepClone(before);
  showSelectedKey();
  const shown = deepClone(appStore[name]);
  appStore[name] = withEdits(appStore[name], before, edited);
  return shown;
}

/** Opens the editor of one kind of binding and shows in it what the selected key has, again for every other key. */
export function useBindingEditor(page: AdvancedKeyPage, showSelectedKey: () => void): void {
  const name = `state_高级键_${page === 'MDS' ? 'SnapKey' : page}` as const;
  const shown = useRef<AppStore[StateName]>(appStore[name]);
  useEffect(() => {
    appStore.高级键_当前页面 = page;
  }, []);
  useEffect(() => {
    showSelectedKey();
    shown.current = deepClone(appStore[name]);
  }, [appStore.当前选中按键_单键]);
  // Every reading of the keyboard replaces them. While its layer isn't known there are none.
  useWatch(baseLayer(appStore.getCurrentDevice())?.configs, (keys) => {
    if (keys) shown.current = showAgain(name, shown.current, showSelectedKey);
  });
}
