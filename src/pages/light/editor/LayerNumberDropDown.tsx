/*
 * Shows the chosen layer on a button that opens a menu of all layers. The parent owns the number:
 * a choice goes to `onChange` and comes back as `layer`, while only the open state is kept here.
 * Opening is refused if `refusesLights` says so for the current device.
 */
import { useRef, useState } from 'react';
import { appStore } from '#store';
import { isSavingPower, refusesLights } from '#store/light/powerSaving';
import { LayerSelectDropdownButton } from '#ui/kit/menus/DropdownButtons';
import { Menu_LightSettingLayerDropDown } from '#ui/kit/menus/LayerMenu';
import { Menu } from '#ui/kit/menus/Menu';
import styles from './writePanel.module.css';

interface LayerNumberDropDownProps {
  /** Accessible name, which says what the layer is for. */
  readonly label: string;
  /** Layers count from 1. */
  readonly layer: number;
  readonly onChange: (layer: number) => void;
}

export function LayerNumberDropDown({ label, layer, onChange }: LayerNumberDropDownProps) {
  const anchor = useRef<HTMLDivElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const record = appStore.getCurrentDevice();
  const maxLayer = appStore.state_lightCustomizationPage.getMaxCustomizationLayer();
  const close = () => setIsOpen(false);
  // Closes the menu after reporting the choice, even if the same layer was chosen again.
  const choose = (chosen: number) => {
    onChange(chosen);
    close();
  };

  // The button toggles the menu. `refusesLights` is asked only when opening, since `&&` stops
  // early while the menu is open; closing thus works even if the device has started saving power
  // meanwhile.
  return (
    <div ref={anchor}>
      <LayerSelectDropdownButton
        text={`${layer}`}
        label={`${label}: ${layer}`}
        disabled={isSavingPower(record)}
        onClick={() => setIsOpen(!isOpen && !refusesLights(record))}
      />
      {isOpen && (
        <Menu
          label={label}
          anchor={anchor}
          gap={10}
          className={styles.layers}
          onClose={close}
          // Not `onPointerLeave`: with touch, that is called after every tap, which would close the list.
          onMouseLeave={close}
        >
          <Menu_LightSettingLayerDropDown
            maxLayer={maxLayer}
            options={Array.from({ length: maxLayer }, (_, index) => ({
              text: `${index + 1}`,
              onClick: choose,
            }))}
          />
        </Menu>
      )}
    </div>
  );
}
