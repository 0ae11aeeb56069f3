import { type KeyboardEvent, useLayoutEffect, useState } from 'react';
import { classNames } from '../classNames';
import { moveFocusByArrows } from '../focus/keys';
import { useRestoreFocus } from '../focus/useRestoreFocus';
import { Popover, type PopoverProps } from '../layers/Popover';
import { Pressable, type PressableProps } from '../Pressable';
import { useWidgetRef } from '../runtime/widgetHooks';
import styles from './menu.module.css';

const items = '[role^="menuitem"]';

interface MenuProps extends Omit<PopoverProps, 'ref' | 'role'> {
  readonly label: string;
  readonly onClose: () => void;
}

/** A popover for `MenuItem`s that takes the focus while open. Choosing an item doesn't close it: the owner has to. */
export function Menu({ label, className, ...popover }: MenuProps) {
  const ref = useWidgetRef();
  const [isOpenedByKey] = useState(() => document.activeElement?.matches(':focus-visible'));
  useRestoreFocus(ref);
  useLayoutEffect(() => {
    if (!isOpenedByKey) return;
    const find = (selector: string) => ref.current?.querySelector<HTMLElement>(selector);
    (find('[aria-checked="true"]') ?? find(`${items}:not([aria-disabled])`))?.focus();
  }, []);

  const pressKey = (event: KeyboardEvent<HTMLElement>) => {
    const { key, target, currentTarget, nativeEvent } = event;
    // React also passes on keys pressed in a submenu: ignore them.
    if (!(target instanceof Node && currentTarget.contains(target))) return;
    if (key !== 'Tab') return moveFocusByArrows(nativeEvent, currentTarget, items);
    event.preventDefault();
    popover.onClose();
  };

  return (
    <Popover
      {...popover}
      ref={ref}
      role="menu"
      aria-label={label}
      tabIndex={-1}
      className={classNames(styles.menu, className)}
      onKeyDown={pressKey}
    />
  );
}

/** A plain action or, if `isOn` is set, one of several choices. */
export const MenuItem = ({ className, ...item }: Omit<PressableProps, 'role'>) => (
  <Pressable
    {...item}
    role={item.isOn === undefined ? 'menuitem' : 'menuitemradio'}
    tabIndex={-1}
    className={classNames(styles.item, className)}
  />
);
