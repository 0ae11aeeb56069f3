import { type KeyboardEvent, useEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { anyText } from '#i18n/text';
import { appStore } from '#store';
import './rowDropdownMenu.css';

const allItems = ['download', 'share', 'report', 'rename', 'edit'] as const;

export type RowMenuItem = (typeof allItems)[number];

interface RowDropdownMenuProps {
  readonly isOpen: boolean;
  readonly onClose: () => void;
  /** The menu's upper left corner, in the window. */
  readonly position: { readonly x: number; readonly y: number };
  readonly onSelect: (item: RowMenuItem) => void;
  readonly menuItems?: readonly RowMenuItem[];
}

function OpenMenu({
  onClose,
  position,
  onSelect,
  menuItems = allItems,
}: Omit<RowDropdownMenuProps, 'isOpen'>) {
  const menu = useRef<HTMLDivElement>(null);
  useEffect(() => menu.current?.focus(), []);

  const pressKey = (event: KeyboardEvent) => {
    const items = [...(menu.current?.querySelectorAll('button') ?? [])];
    const focused = items.indexOf(document.activeElement as HTMLButtonElement);
    const target = { ArrowDown: focused + 1, ArrowUp: focused < 0 ? items.length - 1 : focused - 1 }[
      event.key
    ];
    if (event.key === 'Escape') onClose();
    else if (target !== undefined) items[target]?.focus();
    else return;
    event.preventDefault();
  };

  const fontSize = ['ru', 'ua'].includes(appStore.languageCode) ? 12 : 16;
  // In the body, because a moving or scaled parent would shift what is placed in the window.
  return createPortal(
    <div
      ref={menu}
      role="menu"
      tabIndex={-1}
      data-testid="dropdown-menu"
      className="row-dropdown-menu"
      style={{ left: position.x, top: position.y, fontSize }}
      onClick={(event) => event.stopPropagation()}
      onKeyDown={pressKey}
    >
      {menuItems.map((item) => (
        <button
          key={item}
          type="button"
          role="menuitem"
          onClick={() => {
            onSelect(item);
            onClose();
          }}
        >
          {anyText(item)}
        </button>
      ))}
    </div>,
    document.body,
  );
}

/** The actions on one row of a list. */
export const RowDropdownMenu = ({ isOpen, ...menu }: RowDropdownMenuProps) =>
  isOpen && <OpenMenu {...menu} />;
