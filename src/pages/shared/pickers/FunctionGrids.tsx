import { type ReactNode, useMemo } from 'react';
import { getString } from '#i18n/text';
import { type MouseKey, mouseFunctionKeys } from '#keys/actionCodes';
import { appStore } from '#store';
import { HomePageIndex } from '#store/navigation';
import type { FunctionKeyIcon } from '#ui/artwork/functionKeys';
import { FunctionIconButton } from '#ui/keyboard/cells/FunctionIconButton';
import { KeyCellGrid } from '#ui/kit/layout/grids';
import { TypographyText } from '#ui/kit/text/TypographyText';
import styles from './keyPickers.module.css';
import { PanelScroll } from './PanelScroll';

/** Chooses a device function or a mouse function. Pass null for the other argument, or twice to clear the choice. */
export function chooseFunction(name: string | null, button: MouseKey | null): void {
  appStore.改键_选中的特殊按键 = name;
  appStore.改键_选中的鼠标按键 = button;
}

export interface OfferedFunction {
  /** A name in `FunctionKeyCodes`. */
  readonly name: string;
  readonly icon: FunctionKeyIcon;
}

interface FunctionGridsProps {
  /** Pass the same array at each redraw: a new one makes all cells redraw. */
  readonly functions: readonly OfferedFunction[];
  readonly disabled?: boolean;
  /** Whether a click on the chosen function clears the choice. */
  readonly canUnchoose?: boolean;
  /** Further cells after the device functions. */
  readonly children?: ReactNode;
}

/** Chooses a device function (改键_选中的特殊按键) or a mouse function (改键_选中的鼠标按键) in the store. */
export function FunctionGrids({ functions, disabled, canUnchoose, children }: FunctionGridsProps) {
  const { 改键_选中的特殊按键: chosenName, 改键_选中的鼠标按键: chosenButton } = appStore;

  // Memoised: the icons rarely change, but would take up much of each redraw.
  const [deviceCells, mouseCells] = useMemo(() => {
    const cell = (icon: FunctionKeyIcon, name: string | null, button: MouseKey | null) => {
      const isCurrent = name === null ? button === chosenButton : name === chosenName;
      return (
        <FunctionIconButton
          key={icon}
          type={icon}
          page={HomePageIndex.键盘设置页}
          isCurrent={isCurrent}
          disabled={disabled}
          onClick={() =>
            isCurrent && canUnchoose ? chooseFunction(null, null) : chooseFunction(name, button)
          }
        />
      );
    };
    return [
      functions.map(({ icon, name }) => cell(icon, name, null)),
      Object.entries(mouseFunctionKeys).map(([icon, button]) => cell(icon as FunctionKeyIcon, null, button)),
    ];
  }, [functions, chosenName, chosenButton, disabled, canUnchoose]);

  return (
    <PanelScroll>
      <TypographyText type="小标题" text={getString('功能')} />
      <KeyCellGrid className={styles.keyCellGrid}>
        {deviceCells}
        {children}
      </KeyCellGrid>
      <TypographyText type="小标题" text={getString('鼠标功能')} />
      <KeyCellGrid className={styles.keyCellGrid}>{mouseCells}</KeyCellGrid>
    </PanelScroll>
  );
}
