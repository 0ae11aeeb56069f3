/*
 * Shows the current layer on a button and opens a menu of all layers, where each row may have a
 * further menu for saving. The parent owns the current layer and does the choosing and saving;
 * only which menus are open is kept here. The callbacks get layers counted from 0, while the texts
 * add 1. Choosing or saving closes the outer menu, which removes the rows and any open row menu
 * with them.
 */
import { useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { classNames } from '#ui/kit/classNames';
import { Menu, MenuItem } from '#ui/kit/menus/Menu';
import buttonStyles from './action.module.css';
import styles from './layerDropDown.module.css';

interface LayerItemProps {
  readonly text: string;
  readonly isCurrent: boolean;
  readonly onClick: () => void;
  readonly onSave: () => void;
}

function LayerItem({ text, isCurrent, onClick, onSave }: LayerItemProps) {
  const item = useRef<HTMLDivElement>(null);
  // Each row keeps its own flag, which is gone once the layer menu closes, so rows start closed at
  // the next opening.
  const [hasOpenMenu, setHasOpenMenu] = useState(false);
  // If this is false, the row has no button for its menu, so `onSave` can't be reached.
  const canSave = appStore.isUseIotSDK && !appStore.isNoLocalConfig();
  return (
    <div ref={item} className={styles.layer}>
      <MenuItem isOn={isCurrent} className={styles.name} onClick={onClick}>
        {text}
      </MenuItem>
      {canSave && (
        <MenuItem
          label={`${getString('操作')} ${text}`}
          aria-haspopup="menu"
          aria-expanded={hasOpenMenu}
          className={styles.more}
          onClick={() => setHasOpenMenu(!hasOpenMenu)}
        >
          <i />
        </MenuItem>
      )}
      {hasOpenMenu && (
        <Menu
          label={text}
          anchor={item}
          placement="right-start"
          gap={8}
          className={styles.menu}
          onClose={() => setHasOpenMenu(false)}
        >
          <MenuItem className={styles.name} onClick={onSave}>
            {getString('保存')}
          </MenuItem>
        </Menu>
      )}
    </div>
  );
}

interface LayerDropDownProps {
  /** Text before the number of each layer. */
  readonly label: string;
  /** Layers are counted from 0, and shown from 1. */
  readonly current: number;
  /**
   * For 3, the rows stand for layers 0, 1 and 2 and show 1, 2 and 3; for 0, the menu has no rows.
   */
  readonly count: number;
  readonly disabled?: boolean;
  readonly className?: string;
  readonly onChoose: (layer: number) => void;
  readonly onSave: (layer: number) => void;
}

export function LayerDropDown(props: LayerDropDownProps) {
  const { label, current, count, disabled, className, onChoose, onSave } = props;
  const button = useRef<HTMLButtonElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <button
        ref={button}
        type="button"
        className={classNames(buttonStyles.action, styles.selector, className)}
        aria-haspopup="menu"
        aria-expanded={isOpen}
        disabled={disabled}
        onClick={() => setIsOpen((open) => !open)}
      >
        {label} {current + 1}
      </button>
      {isOpen && (
        <Menu
          label={label}
          anchor={button}
          className={classNames(styles.menu, styles.layers)}
          onClose={close}
        >
          {[...Array(count).keys()].map((layer) => (
            <LayerItem
              key={layer}
              text={`${label} ${layer + 1}`}
              isCurrent={layer === current}
              onClick={() => {
                onChoose(layer);
                close();
              }}
              onSave={() => {
                // The saved layer is that of the row, which need not be the current one;
                // `onChoose` isn't called.
                onSave(layer);
                close();
              }}
            />
          ))}
        </Menu>
      )}
    </>
  );
}
