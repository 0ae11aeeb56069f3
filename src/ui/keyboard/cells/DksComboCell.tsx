import { getString } from '#i18n/text';
import { appStore } from '#store';
import { palette } from '#ui/artwork/palette';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { FittedTextCell } from './FittedTextCell';
import { cellTemplates } from './templates';

export interface DksComboCellProps {
  /** Names of the chosen keys. */
  readonly text?: string;
  readonly isSelected?: boolean;
  readonly disabled?: boolean;
  readonly onClick?: () => void;
}

/** One key combination of a DKS key (动态键程, dynamic keystroke). A click highlights the keys to choose from. */
export const DksComboCell = memoWidget(function DksComboCell({
  text,
  isSelected = false,
  disabled = false,
  onClick,
}: DksComboCellProps) {
  const choose = () => {
    onClick?.();
    appStore.isHighlightKeyCells = true;
  };
  return (
    <FittedTextCell
      template={cellTemplates.cell_动态键程功能按键}
      state={isSelected && !disabled ? 'selected' : 'unselected'}
      // The template's own colours are too faint to be read.
      colour={text ? palette.ink : palette.grey}
      label={text ? text.replace(/\n\+ /g, ' + ') : getString('未选择按键')}
      onClick={disabled ? undefined : choose}
    />
  );
});
