import type { DJ } from '#devices/dj';
import type { KeyConfig } from '#keys/keyConfigs';
import { appStore } from '#store';
import { baseLayer, findConfig } from '#store/keyData/layers';
import { useEffectOn } from '#store/useEffectOn';

export const selectedButton = () => appStore.state_鼠标改键.当前选择的鼠标按键;

/** Undefined without a selected button, and for one that does what it was made for. */
function selectedConfig(mouse: DJ): KeyConfig | undefined {
  const original = selectedButton();
  return original === null ? undefined : findConfig(baseLayer(mouse)?.configs ?? [], { original, index: 0 });
}

/** Lets a panel start from the selected button's action: when it opens, for another button, and when `mark` changes. */
export const usePrefill = (mouse: DJ, prefill: (config: KeyConfig | undefined) => void, mark?: boolean) =>
  useEffectOn(`${selectedButton()} ${baseLayer(mouse)?.profile} ${mark}`, () =>
    prefill(selectedConfig(mouse)),
  );
