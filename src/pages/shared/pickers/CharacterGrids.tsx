import { useMemo } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { MAX_COMBO_KEYS, toggleKey } from '#store/keyData/combos';
import { CharacterKeyCell } from '#ui/keyboard/cells/CharacterKeyCell';
import { KeyboardSvgInteraction } from '#ui/keyboard/interaction';
import { KeyCellGrid } from '#ui/kit/layout/grids';
import { TypographyText } from '#ui/kit/text/TypographyText';
import styles from './keyPickers.module.css';

type Labels = Readonly<Record<string, string>>;

interface KeyChoice {
  readonly chosen: readonly string[];
  /** Maximum number of chosen keys. Once it is reached, all other keys are disabled. */
  readonly limit?: number;
  readonly disabled?: boolean;
  /** Has to read current values from the store: the cells may call the handler of an earlier render. */
  readonly onPick: (code: string) => void;
}

interface KeyCellsProps extends KeyChoice {
  readonly labels: Labels;
  readonly wrap?: boolean;
}

function KeyCells({ labels, wrap, chosen, limit = Infinity, disabled, onPick }: KeyCellsProps) {
  // Memoised: a hundred cells that rarely change would take up much of each redraw.
  return useMemo(
    () => (
      <KeyCellGrid className={styles.keyCellGrid}>
        {Object.entries(labels).map(([code, text]) => (
          <CharacterKeyCell
            key={code}
            keyCode={code}
            text={text}
            wrap={wrap}
            press={chosen.includes(code)}
            disabled={disabled || (chosen.length >= limit && !chosen.includes(code))}
            onClick={() => onPick(code)}
          />
        ))}
      </KeyCellGrid>
    ),
    [labels, wrap, chosen.join(), limit, disabled],
  );
}

interface CharacterLabels {
  readonly basic: Labels;
  readonly extended: Labels;
}

export const CharacterGrids = ({ basic, extended, ...choice }: CharacterLabels & KeyChoice) => (
  <>
    <TypographyText type="小标题" text={getString('基本字符')} />
    <KeyCells labels={basic} {...choice} />
    <TypographyText type="小标题" text={getString('拓展字符')} />
    <KeyCells labels={extended} wrap {...choice} />
  </>
);

function toggleComboKey(code: string) {
  if (appStore.改键_组合键列表_全局.length > 0) KeyboardSvgInteraction.KeyTip.hide();
  appStore.改键_显示高亮 = false;
  appStore.改键_组合键列表_全局 = toggleKey(appStore.改键_组合键列表_全局, code);
}

/** Chooses up to three keys for the combination in the store. */
export const ComboGrids = (props: CharacterLabels & Pick<KeyChoice, 'disabled'>) => (
  <CharacterGrids
    {...props}
    chosen={appStore.改键_组合键列表_全局}
    limit={MAX_COMBO_KEYS}
    onPick={toggleComboKey}
  />
);
