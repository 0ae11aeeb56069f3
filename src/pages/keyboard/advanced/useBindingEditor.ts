import { useEffect, useRef } from 'react';
import { deepClone, deepEqual } from '#base/equality';
import { appStore } from '#store';
import type { AdvancedKeyPage } from '#store/advancedKeys/bindings';
import { baseLayer } from '#store/keyData/layers';
import { useEffectOn } from '#store/useEffectOn';
import { mergeEntries } from '#sync/syncedSetting';

/**
 * Shows the selected key's binding in an editor: when the editor opens, when another key is selected, and after each
 * reading of the keyboard. A reading doesn't discard the user's unsaved changes.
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
  // Every reading of the keyboard replaces this list. It is undefined until the layer has been read.
  useEffectOn(baseLayer(appStore.getCurrentDevice())?.configs, (keys) => {
    const [before, edited] = [shown.current, { ...appStore[name] }];
    // Keep an edited pair as a whole: its two keys belong together.
    if (!keys || ('按键1' in edited && !deepEqual(edited, before))) return;
    show();
    // Restore the user's changes field by field: the state also has read-only limits, which depend on the selected key.
    for (const [part, value] of Object.entries(edited)) {
      const [old, read] = [before, appStore[name]].map((state) => Reflect.get(state, part));
      if (deepEqual(value, old)) continue;
      // In lists of rows, restore only the rows that the user changed.
      Reflect.set(appStore[name], part, Array.isArray(value[0]) ? mergeEntries(read, old, value) : value);
    }
  });
}
