import { useEffect, useMemo, useState } from 'react';
import { getString } from '#i18n/text';
import { classNames } from '#ui/kit/classNames';
import { Menu, MenuItem } from '#ui/kit/menus/Menu';
import { useButtonRef } from '#ui/kit/runtime/widgetHooks';
import { AddMenu } from './AddMenu';
import styles from './flyoutMenu.module.css';

/** Duration of the fade-out in milliseconds, the same as in flyoutMenu.module.css. */
const FADE_TIME = 200;

/** Room for the menu item beside the cell, in pixels: enough for the longest translation. */
const SIDE_ROOM = 130;

interface FlyoutMenuProps {
  readonly cell: HTMLElement;
  readonly index: number;
  readonly isFading: boolean;
  readonly onChange: () => void;
  readonly onDelete: () => void;
  /** Called when the menu should fade out. */
  readonly onDismiss: () => void;
  /** Called after the fade-out, or at once when an item is chosen: the choice may remove the cell. */
  readonly onClose: () => void;
}

/** The menu of a macro event. Its items surround the event's cell. */
export function FlyoutMenu({
  cell,
  index,
  isFading,
  onChange,
  onDelete,
  onDismiss,
  onClose,
}: FlyoutMenuProps) {
  const anchor = useMemo(() => ({ current: cell }), [cell]);
  const [{ height: side, right }] = useState(() => cell.getBoundingClientRect());
  const addItem = useButtonRef();
  const [isAdding, setIsAdding] = useState(false);

  useEffect(() => {
    // Close the menu when its cell is scrolled out of view: it would cover other controls.
    const observer = new IntersectionObserver((entries) => entries.at(-1)?.isIntersecting || onDismiss());
    observer.observe(cell);
    return () => observer.disconnect();
  }, [cell]);
  useEffect(() => {
    if (!isFading) return;
    const timer = setTimeout(onClose, FADE_TIME);
    return () => clearTimeout(timer);
  }, [isFading]);

  const item = (text: '修改' | '删除', place: string | undefined, act: () => void) => (
    <MenuItem
      className={classNames(styles.box, place)}
      onPointerEnter={() => setIsAdding(false)}
      onClick={() => {
        onClose();
        act();
      }}
    >
      {getString(text)}
    </MenuItem>
  );

  return (
    <Menu
      label={getString('操作')}
      anchor={anchor}
      placement="bottom"
      gap={-side}
      keepsSide
      inert={isFading}
      className={classNames(styles.flyout, isFading && styles.isFading)}
      style={{ width: side, height: side }}
      onClose={onDismiss}
    >
      <MenuItem
        ref={addItem}
        aria-haspopup="menu"
        aria-expanded={isAdding}
        className={classNames(styles.box, styles.top)}
        onPointerEnter={() => setIsAdding(true)}
        onClick={() => setIsAdding(true)}
      >
        {getString('添加')}
      </MenuItem>
      {item('修改', window.innerWidth - right < SIDE_ROOM ? styles.left : styles.right, onChange)}
      {item('删除', styles.bottom, onDelete)}
      {isAdding && !isFading && (
        <AddMenu
          anchor={addItem}
          placement="right-end"
          after={index}
          onClose={() => setIsAdding(false)}
          onAdded={onClose}
        />
      )}
    </Menu>
  );
}
