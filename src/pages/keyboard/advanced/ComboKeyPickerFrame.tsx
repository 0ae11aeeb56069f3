import { type ReactNode, useMemo } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { hasMagneticSwitches } from '#store/keyData/bindings';
import { MAX_COMBO_KEYS } from '#store/keyData/combos';
import { AdvancedKeyCell } from '#ui/keyboard/cells/AdvancedKeyCell';
import { CharacterKeyCell } from '#ui/keyboard/cells/CharacterKeyCell';
import { ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { CompactCellGrid } from '#ui/kit/layout/grids';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { Hint } from '#ui/kit/text/Hint';
import { SelectKeyHint } from '../custom/assigning';
import { DimLayer } from '../frames/PageFrames';
import { useKeyCellLabels } from '../useKeyCellLabels';
import styles from './advanced.module.css';

interface ComboKeyGridProps {
  readonly selectedKeys: readonly string[];
  /** Has to read its data from the store: the memoised cells may call the handler of an earlier render. */
  readonly onKeyClick: (code: string) => void;
  /** Maximum number of selected keys. */
  readonly limit: number;
}

function ComboKeyGrid({ selectedKeys, onKeyClick, limit }: ComboKeyGridProps) {
  const { all } = useKeyCellLabels().multilingualKeyCodeCellText;
  const isHighlighted = appStore.isHighlightKeyCells;
  const isOpen = appStore.当前选中按键_单键 !== null;
  const isFull = selectedKeys.length >= limit;
  // Memoised: the page redraws on every frame, and these hundred cells rarely change.
  const grid = useMemo(
    () => (
      <CompactCellGrid className={styles.compactCellGrid}>
        {Object.entries(all).map(([code, text]) => (
          <CharacterKeyCell
            key={code}
            keyCode={code}
            text={text}
            wrap
            press={selectedKeys.includes(code)}
            disabled={!isOpen || (isFull && !selectedKeys.includes(code))}
            isHighlight={isHighlighted}
            onClick={() => onKeyClick(code)}
          />
        ))}
      </CompactCellGrid>
    ),
    [all, selectedKeys.join(), isOpen, isFull, isHighlighted],
  );
  return (
    <>
      {isHighlighted && (
        <DimLayer
          onClick={() => {
            appStore.isHighlightKeyCells = false;
          }}
        />
      )}
      {grid}
    </>
  );
}

/** Keyboards without magnetic switches store only one key for hold and one for tap. */
function keyLimit(): number {
  if (hasMagneticSwitches(appStore.getCurrentDevice())) return MAX_COMBO_KEYS;
  const { 按住组合键: held, 单击组合键: tapped } = appStore.state_高级键_按住单击;
  return held.length === 1 || tapped.length === 1 ? 1 : MAX_COMBO_KEYS;
}

function limitHint(count: number, limit: number): TextKey | undefined {
  if (limit === 1) return '组合键最多可选择1个字符';
  return count >= limit ? '组合键最多可选择3个字符' : undefined;
}

interface ComboKeyPickerFrameProps extends Omit<ComboKeyGridProps, 'limit'> {
  readonly onConfirm: () => void;
  /** Editor of the binding, shown on the left. */
  readonly children: ReactNode;
}

/** Layout of the binding editors: the editor itself, and beside it the keys to choose from. */
export function ComboKeyPickerFrame({ onConfirm, children, ...grid }: ComboKeyPickerFrameProps) {
  const limit = keyLimit();
  const hint = limitHint(grid.selectedKeys.length, limit);
  return (
    <div className={styles.bindingEditor}>
      <ScrollBox className={styles.bindingView}>{children}</ScrollBox>
      <div className={styles.keyPicker}>
        <header>
          {appStore.当前选中按键_单键 === null ? <SelectKeyHint /> : hint && <Hint text={hint} isDue />}
          <ConfirmButton
            text={getString('确认')}
            disabled={grid.selectedKeys.length === 0}
            onClick={onConfirm}
          />
        </header>
        <ComboKeyGrid {...grid} limit={limit} />
      </div>
    </div>
  );
}

/** Shows the key being bound. A click highlights the keyboard picture, to select another key. */
export const BoundKeyCell = () => (
  <AdvancedKeyCell
    keyCode={appStore.当前选中按键_单键}
    onClick={() => appStore.显示高亮_高级键_首页_选择按键()}
  />
);
