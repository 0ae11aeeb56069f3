import { useEffect, useRef } from 'react';
import { deepClone, deepEqual } from '#base/equality';
import { appStore } from '#store';
import type { AdvancedKeyPage } from '#store/advancedKeys/bindings';
import { baseLayer } from '#store/keyData/layers';
import { useEffectOn } from '#store/useEffectOn';
import { mergeEntries } from '#sync/syncedSetting';

/**
 * Opens the editor of one kind of binding and shows in it what the selected key has, again for every other key and
 * after each reading of the keyboard. What the user has changed since stays.
 */
export function useBindingEditor(page: AdvancedKeyPage, showSelectedKey: () => void): void {
  const name = `state_高级键_${page === 'MDS' ? 'SnapKey' : page}` as const;
  const shown = useRef(appStore[name]);
  const show = () => {
    showSelectedKey();
    shown.current = deepClone(appStore[name]);
  };
  useEffect(() => {
    appStore.高级键_当前页面 = page;
  }, []);
  useEffect(show, [appStore.当前选中按键_单键]);
  // Every reading of the keyboard replaces the list. While the layer isn't known there is none.
  useEffectOn(baseLayer(appStore.getCurrentDevice())?.configs, (keys) => {
    const [before, edited] = [shown.current, { ...appStore[name] }];
    // One key of a pair says nothing without the other.
    if (!keys || ('按键1' in edited && !deepEqual(edited, before))) return;
    show();
    // One by one: the limits among them can't be set, and go on following the selected key.
    for (const [part, value] of Object.entries(edited)) {
      const [old, read] = [before, appStore[name]].map((state) => Reflect.get(state, part));
      if (deepEqual(value, old)) continue;
      // Each row of a stroke counts by itself.
      Reflect.set(appStore[name], part, Array.isArray(value[0]) ? mergeEntries(read, old, value) : value);
    }
  });
}
