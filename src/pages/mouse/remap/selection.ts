import type { DJ } from '#devices/dj';
import type { KeyConfig } from '#keys/keyConfigs';
import { appStore } from '#store';
import { baseLayer, findConfig } from '#store/keyData/layers';
import { useEffectOn } from '#store/useEffectOn';

export const selectedButton = () => appStore.state_鼠标改键.当前选择的鼠标按键;

/** Returns undefined if no button is selected or the selected one has its default action. */
function selectedConfig(mouse: DJ): KeyConfig | undefined {
  const original = selectedButton();
  return original === null ? undefined : findConfig(baseLayer(mouse)?.configs ?? [], { original, index: 0 });
}

/** Calls `prefill` with the selected button's action when the panel opens and when button, profile or `mark` change. */
export const usePrefill = (mouse: DJ, prefill: (config: KeyConfig | undefined) => void, mark?: boolean) =>
  useEffectOn(`${selectedButton()} ${baseLayer(mouse)?.profile} ${mark}`, () =>
    prefill(selectedConfig(mouse)),
  );
