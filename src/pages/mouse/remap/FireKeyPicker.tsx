/*
 * Offers mouse buttons and keyboard characters, and writes the one picked into the fire key draft
 * in the store. Each pick goes through `choose`, which sets both fields of the draft and then
 * closes the picker. `FireKeyPanel` then shows the new name from the same draft.
 */
import { useEffect } from 'react';
import { getString } from '#i18n/text';
import type { MouseKey } from '#keys/actionCodes';
import { BasicCharacterLabels, ExtendedCharacterLabels } from '#keys/legends/keycaps';
import { CharacterGrids } from '#pages/shared/pickers/CharacterGrids';
import { PanelScroll } from '#pages/shared/pickers/PanelScroll';
import { appStore } from '#store';
import { HomePageIndex } from '#store/navigation';
import { FunctionIconButton } from '#ui/keyboard/cells/FunctionIconButton';
import { SubPanel } from './panelParts';
import styles from './panels.module.css';
import { firedButtons } from './prefills';

/** Selects the key or mouse button that a fire key presses, and closes after a choice. */
export function FireKeyPicker({ onClose }: { readonly onClose: () => void }) {
  const { 选中的按键: key, 选中的鼠标按键: button } = appStore.state_鼠标改键.火力键;
  // The parameters carry the field names of the draft, so the shorthand object below fits it. Both
  // fields are written together, which keeps at most one of them set: picking a key stores that
  // key and null for the button. Clicking the current mouse button again passes null twice and
  // empties the choice, after which `applyMouseRemap` reports that nothing is chosen.
  const choose = (选中的按键: string | null, 选中的鼠标按键: MouseKey | null) => {
    Object.assign(appStore.state_鼠标改键.火力键, { 选中的按键, 选中的鼠标按键 });
    onClose();
  };
  // Clear the flag that was set by the click on the cell: otherwise the next keyboard page would be dimmed.
  useEffect(
    () => () => {
      appStore.isHighlightKeyCells = false;
    },
    [],
  );

  return (
    <SubPanel title={getString('火力键')} onBack={onClose}>
      <PanelScroll>
        <h4 className={styles.title}>{getString('鼠标按键')}</h4>
        <div className={styles.firedButtons}>
          {firedButtons.map(([icon, value]) => (
            <FunctionIconButton
              key={icon}
              type={icon}
              page={HomePageIndex.键盘设置页}
              isCurrent={value === button}
              onClick={() => choose(null, value === button ? null : value)}
            />
          ))}
        </div>
        <h4 className={styles.title}>{getString('键盘按键')}</h4>
        <CharacterGrids
          basic={BasicCharacterLabels}
          extended={ExtendedCharacterLabels}
          chosen={key === null ? [] : [key]}
          onPick={(code) => choose(code, null)}
        />
      </PanelScroll>
    </SubPanel>
  );
}
