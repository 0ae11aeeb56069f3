/*
 * Shows one key's legend in a `FittedTextCell`, or a prompt while no key is chosen.
 */
import type { CSSProperties } from 'react';
import { getString } from '#i18n/text';
import { useKeyDisplayText } from '../labels/useKeyDisplayText';
import { FittedTextCell } from './FittedTextCell';
import { cellTemplates } from './templates';

export interface AdvancedKeyCellProps {
  /**
   * Null, undefined and an empty string all mean that no key is chosen.
   */
  readonly keyCode?: string | null;
  /** Shown only as a tooltip. */
  readonly text?: string;
  readonly style?: CSSProperties;
  /**
   * Without it, `FittedTextCell` disables the button.
   */
  readonly onClick?: () => void;
}

/** Shows the key that is being edited in an advanced-key editor. */
export function AdvancedKeyCell({ keyCode, text, style, onClick }: AdvancedKeyCellProps) {
  const { multilingualKeyCodeToDisplayText_wrap: legends } = useKeyDisplayText();
  // A code without a legend is shown as it is. The prompt starts at 20 pixels; a legend starts at
  // the template's own size.
  return (
    <FittedTextCell
      template={cellTemplates.cell_高级键}
      label={keyCode ? (legends[keyCode] ?? keyCode) : getString('未选择按键')}
      startSize={keyCode ? undefined : 20}
      title={text}
      style={style}
      onClick={onClick}
    />
  );
}
