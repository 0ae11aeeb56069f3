import { useRef, useState } from 'react';
import { appStore } from '#store';
import { useRerender } from '#store/useRerender';
import { actOnRow, isRenamingWork, type RowAction, setRenamingWork } from '#store/works/rowActions';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { RowDropdownMenu } from '#ui/kit/table/RowDropdownMenu';

export interface RowDropdownState {
  readonly isOpen: boolean;
  /** Row whose menu was opened last. Kept after the menu has closed, for the share dialog. */
  readonly itemId?: string;
}

/** State and actions of the row menus in a list of works, including which title is being renamed. */
export function useRowDropdown() {
  const [dropdownState, setDropdownState] = useState<RowDropdownState>({ isOpen: false });
  // Redraw at once, not with the next frame: a title input needs the focus before the next key press.
  const rerender = useRerender();
  return {
    dropdownState,
    setDropdownState,
    handleDropdownSelect: (
      itemId: string | undefined,
      action: RowAction,
      customHandler?: (action: RowAction) => Promise<void>,
    ) => actOnRow(appStore, itemId, action, customHandler).finally(rerender),
    isRenaming: (itemId: string) => isRenamingWork(appStore, itemId),
    setRenaming(itemId: string, isRenaming: boolean) {
      setRenamingWork(appStore, itemId, isRenaming);
      rerender();
    },
    rerender,
  };
}

export type RowDropdown = ReturnType<typeof useRowDropdown>;

interface RowMenuButtonProps {
  readonly menu: RowDropdown;
  /** The id of a local work, the md5 of a shared one. */
  readonly itemId: string;
  /** "share" is left out if the company's edition hides sharing. */
  readonly items: readonly RowAction[];
  readonly disabled?: boolean;
}

export function RowMenuButton({ menu, itemId, items, disabled }: RowMenuButtonProps) {
  const anchor = useRef<HTMLDivElement>(null);
  const isOpen = menu.dropdownState.isOpen && menu.dropdownState.itemId === itemId;
  const setOpen = (open: boolean) => menu.setDropdownState({ isOpen: open, itemId });
  return (
    <>
      <div ref={anchor}>
        <SvgIconButton type="操作" disabled={disabled} onClick={() => setOpen(!isOpen)} />
      </div>
      <RowDropdownMenu
        isOpen={isOpen}
        position={anchor}
        menuItems={items.filter((item) => item !== 'share' || !appStore.companyConfig.newSingleDriver)}
        onSelect={(action) => void menu.handleDropdownSelect(itemId, action)}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
