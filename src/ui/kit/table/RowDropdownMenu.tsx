/*
 * Opens a menu of actions for one table row and reports the chosen one. If the anchor is a ref,
 * the menu sits below that element with a small gap; if it is a point, it starts right there.
 * Clicks inside the menu are stopped, because React would pass them on to the components around
 * it, such as a clickable row.
 */
import { anyText, getString } from '#i18n/text';
import { appStore } from '#store';
import type { RowAction } from '#store/works/rowActions';
import type { Anchor } from '../layers/Popover';
import { Menu, MenuItem } from '../menus/Menu';
import styles from './rowDropdownMenu.module.css';

/**
 * The default choice, in the order shown. Each name also serves as the key for the item's text.
 */
const allItems: readonly RowAction[] = ['download', 'share', 'report', 'rename', 'edit'];

interface RowDropdownMenuProps {
  readonly isOpen: boolean;
  readonly onClose: () => void;
  /** The button above the menu, or the menu's upper left corner in the window. */
  readonly position: Anchor;
  readonly onSelect: (item: RowAction) => void;
  readonly menuItems?: readonly RowAction[];
}

export const RowDropdownMenu = ({
  isOpen,
  onClose,
  position,
  onSelect,
  menuItems = allItems,
}: RowDropdownMenuProps) =>
  isOpen && (
    <Menu
      label={getString('操作')}
      anchor={position}
      {...('current' in position ? { placement: 'bottom', gap: 2 } : { gap: 0 })}
      data-testid="dropdown-menu"
      className={styles.menu}
      style={{ fontSize: ['ru', 'ua'].includes(appStore.languageCode) ? 12 : 16 }}
      onClose={onClose}
      onClick={(event) => event.stopPropagation()}
    >
      {menuItems.map((item) => (
        <MenuItem
          key={item}
          className={styles.item}
          onClick={() => {
            // The action is reported first, so the parent still has the menu's row at hand if
            // closing resets it.
            onSelect(item);
            onClose();
          }}
        >
          {anyText(item)}
        </MenuItem>
      ))}
    </Menu>
  );
