/*
 * Lists the macros in the store as cells and writes the clicked one back to the store, from where
 * the pressed cell is read as well. With an empty list, a hint to create a macro takes their
 * place.
 */
import { useRef } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { blankMacro } from '#store/macros';
import { CharacterKeyCell } from '#ui/keyboard/cells/CharacterKeyCell';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { useScrollbarHovered } from '#ui/kit/layout/useScrollbarHovered';
import styles from './keyPickers.module.css';

interface MacroCellsProps {
  readonly disabled: boolean;
  /** Whether a click on the chosen macro clears the choice. */
  readonly canUnchoose?: boolean;
}

/** The user's macros, of which one can be chosen for a key or a mouse button. */
export function MacroCells({ disabled, canUnchoose }: MacroCellsProps) {
  const ref = useRef<HTMLDivElement>(null);
  return (
    <ScrollBox
      ref={ref}
      id="grid-view-for-macro"
      className={styles.macroList}
      $isScrollbarHovered={useScrollbarHovered(ref)}
    >
      {appStore.宏列表.length === 0 && (
        <p className={styles.noMacros}>{getString('还没有宏，请先在宏编辑页面新建')}</p>
      )}
      {appStore.宏列表.map((macro) => (
        <CharacterKeyCell
          key={macro.id}
          text={macro.name}
          notSqure
          textLength={20}
          textOverflow="ellipsis"
          press={macro === appStore.currentSelectedMacro_键盘设置_宏设置}
          disabled={disabled}
          onClick={() => {
            // Compared by identity, not by id: the store has to hold the very object from the
            // list, as no cell would show as pressed for a copy.
            const isChosen = macro === appStore.currentSelectedMacro_键盘设置_宏设置;
            // Without `canUnchoose`, a click on the chosen macro just assigns it again.
            appStore.currentSelectedMacro_键盘设置_宏设置 = isChosen && canUnchoose ? blankMacro() : macro;
            appStore.改键_显示高亮 = false;
          }}
        />
      ))}
    </ScrollBox>
  );
}
