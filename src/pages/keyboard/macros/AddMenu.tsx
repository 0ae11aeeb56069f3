/*
 * Offers the two kinds of macro event that can be added, a key or a position, and inserts the
 * chosen one through the store.
 */
import type { ComponentProps } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { addKey, addPosition } from '#store/macros/edits';
import { Menu, MenuItem } from '#ui/kit/menus/Menu';

interface AddMenuProps extends Pick<ComponentProps<typeof Menu>, 'anchor' | 'placement' | 'onClose'> {
  /** Index of the event to insert after; defaults to the end of the macro. */
  readonly after?: number;
  readonly onAdded: () => void;
}

export function AddMenu({ after, onAdded, ...menu }: AddMenuProps) {
  const item = (text: '按键' | '坐标', add: typeof addKey) => (
    <MenuItem
      onClick={() => {
        // Insert first, then report: `onAdded` may close the menu that holds this one. An
        // undefined `after` is passed on as it is.
        add(appStore, after);
        onAdded();
      }}
    >
      {getString(text)}
    </MenuItem>
  );
  return (
    <Menu {...menu} label={getString('添加')}>
      {item('按键', addKey)}
      {item('坐标', addPosition)}
    </Menu>
  );
}
