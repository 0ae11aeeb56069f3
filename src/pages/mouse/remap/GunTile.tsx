/*
 * Draws one gun as a name that can be pressed and a separate button that opens a small menu with
 * the edit command. It keeps no state of its own: selection and menu come in as props, and each
 * click is passed to the parent.
 */
import { getString } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { classNames } from '#ui/kit/classNames';
import { Menu, MenuItem } from '#ui/kit/menus/Menu';
import { Pressable } from '#ui/kit/Pressable';
import { useButtonRef } from '#ui/kit/runtime/widgetHooks';
import styles from './recoil.module.css';

interface GunTileProps {
  readonly gunName: string;
  readonly isSelected: boolean;
  /**
   * `RecoilControlPanel` stores the index of a single gun for this, so opening one tile's menu
   * closes another's.
   */
  readonly showMenu: boolean;
  readonly onClick: () => void;
  /** Called to open or close the menu. */
  readonly onMenuClick: () => void;
  readonly onEdit: () => void;
}

export function GunTile({ gunName, isSelected, showMenu, onClick, onMenuClick, onEdit }: GunTileProps) {
  // Shared by the button and the menu, which uses the button as its anchor.
  const trigger = useButtonRef();
  return (
    <div className={classNames(styles.gunTile, isSelected && styles.isSelected)}>
      <Pressable isOn={isSelected} className={styles.gunName} onClick={onClick}>
        {gunName}
      </Pressable>
      <Pressable
        ref={trigger}
        className={styles.gunActions}
        label={`${getString('操作')} ${gunName}`}
        aria-haspopup="menu"
        aria-expanded={showMenu}
        onClick={onMenuClick}
      >
        <Pictogram name="dots" size={18} />
      </Pressable>
      {showMenu && (
        <Menu
          label={gunName}
          anchor={trigger}
          placement="bottom-end"
          className={styles.gunMenu}
          onClose={onMenuClick}
        >
          <MenuItem onClick={onEdit}>{getString('编辑')}</MenuItem>
        </Menu>
      )}
    </div>
  );
}
