import type { ReactNode } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { AdvancedKeyCell } from '#ui/keyboard/cells/AdvancedKeyCell';
import { CharacterKeyCell } from '#ui/keyboard/cells/CharacterKeyCell';
import { ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { CompactCellGrid } from '#ui/kit/layout/grids';
import { SelectKeyHint } from '../custom/assigning';
import { lockWindowFor } from '../frames/busyLock';
import { DimLayer } from '../frames/PageFrames';
import { useKeyCellLabels } from '../useKeyCellLabels';
import './advanced.css';

interface ComboKeyGridProps {
  readonly selectedKeys: readonly string[];
  /** Has to act on the store, as every handler of a key cell. */
  readonly onKeyClick: (code: string) => void;
  /** Keys that a combination may have. */
  readonly limit: number;
}

/** All keys that a combination can use; those picked so far are lit. */
function ComboKeyGrid({ selectedKeys, onKeyClick, limit }: ComboKeyGridProps) {
  const { all } = useKeyCellLabels().multilingualKeyCodeCellText;
  const isHighlighted = appStore.isHighlightKeyCells;
  const isOpen = appStore.当前选中按键_单键 !== null;
  const isFull = selectedKeys.length >= limit;
  return (
    <>
      {isHighlighted && (
        <DimLayer
          onClick={() => {
            appStore.isHighlightKeyCells = false;
          }}
        />
      )}
      <CompactCellGrid>
        {Object.entries(all).map(([code, text]) => {
          const isSelected = selectedKeys.includes(code);
          return (
            <CharacterKeyCell
              key={code}
              keyCode={code}
              text={text}
              wrap
              press={isSelected}
              disabled={!isOpen || (isFull && !isSelected)}
              isHighlight={isHighlighted}
              onClick={() => onKeyClick(code)}
            />
          );
        })}
      </CompactCellGrid>
    </>
  );
}

/** Keyboards without magnetic switches keep one key each for hold and tap. */
function keyLimit(): number {
  if (!appStore.getCurrentDevice().deviceType.other?.noMagneticSwitch) return 3;
  const { 按住组合键: held, 单击组合键: tapped } = appStore.state_高级键_按住单击;
  return held.length === 1 || tapped.length === 1 ? 1 : 3;
}

function limitHint(count: number, limit: number): TextKey | undefined {
  if (limit === 1) return '组合键最多可选择1个字符';
  return count >= limit ? '组合键最多可选择3个字符' : undefined;
}

interface ComboKeyPickerFrameProps extends Omit<ComboKeyGridProps, 'limit'> {
  readonly onConfirm: () => void;
  /** What the keys are picked for. */
  readonly children: ReactNode;
}

/** An editor of the selected key, beside the keys that can be given to it. */
export function ComboKeyPickerFrame({ onConfirm, children, ...grid }: ComboKeyPickerFrameProps) {
  const limit = keyLimit();
  const hint = limitHint(grid.selectedKeys.length, limit);
  return (
    <div className="binding-editor">
      <div className="binding-view">{children}</div>
      <div className="key-picker">
        <header>
          {appStore.当前选中按键_单键 === null ? (
            <SelectKeyHint />
          ) : (
            hint && <p className="panel-hint is-due">{getString(hint)}</p>
          )}
          <ConfirmButton
            text={getString('确认')}
            disabled={grid.selectedKeys.length === 0}
            onClick={() => {
              lockWindowFor(500);
              onConfirm();
            }}
          />
        </header>
        <ComboKeyGrid {...grid} limit={limit} />
      </div>
    </div>
  );
}

/** The key being bound. A click on it asks for another one. */
export const BoundKeyCell = () => (
  <AdvancedKeyCell
    keyCode={appStore.当前选中按键_单键}
    onClick={() => appStore.显示高亮_高级键_首页_选择按键()}
  />
);
