import type { DJ } from '#devices/dj';
import type { KeyConfig } from '#keys/keyConfigs';
import { appStore } from '#store';
import { baseLayer, findConfig } from '#store/keyData/layers';
import { useEffectOn } from '#store/useEffectOn';
import { describeMouseKeyConfig } from '#ui/mouse/labels';

export const selectedButton = () => appStore.state_鼠标改键.当前选择的鼠标按键;

/** Returns undefined if no button is selected or the selected one has its default action. */
function selectedConfig(mouse: DJ): KeyConfig | undefined {
  const original = selectedButton();
  return original === null ? undefined : findConfig(baseLayer(mouse)?.configs ?? [], { original, index: 0 });
}

/**
 * Calls `prefill` with the selected button's action when the panel opens, and when button, profile, action or `mark`
 * change.
 */
export function usePrefill(
  mouse: DJ,
  prefill: (config: KeyConfig | undefined) => void,
  mark?: boolean,
): void {
  const config = selectedConfig(mouse);
  // Compare descriptions: the sync may replace the configuration with an equal one, or add a macro's slot to it.
  const action = config && describeMouseKeyConfig(config.original, config);
  const profile = baseLayer(mouse)?.profile;
  useEffectOn(`${selectedButton()} ${profile} ${action?.text} ${action?.value} ${mark}`, () =>
    prefill(config),
  );
}
