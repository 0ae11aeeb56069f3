import { useEffect } from 'react';
import { BasicCharacterLabels, ExtendedCharacterLabels } from '#keys/legends/keycaps';
import { ComboGrids } from '#pages/shared/pickers/CharacterGrids';
import { PanelScroll } from '#pages/shared/pickers/PanelScroll';
import { appStore } from '#store';
import { fromCombo } from '#store/keyData/combos';
import { Hint } from '#ui/kit/text/Hint';
import type { MouseProps } from '../mousePage';
import { Panel } from './panelParts';
import { selectedButton, usePrefill } from './selection';

function pick(keys: string[]) {
  appStore.改键_组合键列表_全局 = keys;
}

/** Up to three keys that the selected button presses at once. */
export function MouseComboPanel({ mouse }: MouseProps) {
  usePrefill(mouse, (config) => pick(config ? fromCombo(config) : []));
  // Clear the keys when the panel closes: the keyboard page uses the same list.
  useEffect(() => () => pick([]), []);
  return (
    <Panel hint={<Hint text="组合键最多可选择3个字符" />}>
      <PanelScroll>
        <ComboGrids
          basic={BasicCharacterLabels}
          extended={ExtendedCharacterLabels}
          disabled={selectedButton() === null}
        />
      </PanelScroll>
    </Panel>
  );
}
