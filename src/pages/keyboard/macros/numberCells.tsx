import type { ReactNode } from 'react';
import { getString } from '#i18n/text';
import { classNames } from '#ui/kit/classNames';
import { useFocusAfterEdit } from '#ui/kit/focus/useFocusAfterEdit';
import { Pressable } from '#ui/kit/Pressable';
import { readWhole } from '#ui/kit/typing/numbers';
import { keepsTypingAttribute } from '#ui/kit/typing/useDraftInput';
import styles from './cells.module.css';
import { InlineField } from './InlineField';
import type { CellProps } from './strokeCells';
import { delayRule, positionRule } from './typing';

export type NumberField = 'delay' | 'x' | 'y';

export type Typed = Partial<Record<NumberField, number>>;

interface NumberCellProps<Type extends 'delay' | 'position'> extends CellProps<Type> {
  /** The field being edited, if any. */
  readonly field: NumberField | undefined;
  readonly onEdit: (field: NumberField) => void;
  /** Called with the typed number, if it is valid, and then with undefined when the field closes. */
  readonly onEdited: (typed: Typed | undefined) => void;
}

type AnyNumberCellProps = NumberCellProps<'delay'> | NumberCellProps<'position'>;

const stepped = (text: string, step: number) => positionRule.typed(`${positionRule.value(text) + step}`);

interface ValueProps {
  readonly cell: AnyNumberCellProps;
  readonly name: NumberField;
  readonly value: number;
}

function Value({ cell: { field, onEdit, onEdited }, name, value }: ValueProps) {
  const isDelay = name === 'delay';
  const rule = isDelay ? delayRule : positionRule;
  const label = isDelay ? getString('延迟') : name.toUpperCase();
  const prefix = isDelay ? '' : `${label}: `;
  const { button, hasClosed } = useFocusAfterEdit(field === name);
  if (field !== name) {
    return (
      <Pressable
        ref={button}
        label={`${label} ${value}`}
        className={styles.value}
        onClick={() => onEdit(name)}
        // Pressing Tab in the input of one coordinate opens the input of the other coordinate.
        onFocus={({ relatedTarget }) => relatedTarget instanceof HTMLInputElement && onEdit(name)}
      >
        {prefix + value}
      </Pressable>
    );
  }
  return (
    <>
      {/* Not a bare text: browsers replace text nodes when they translate the page, and React couldn't remove them. */}
      <span>{prefix}</span>
      <InlineField
        label={label}
        inputMode="numeric"
        className={styles.field}
        initial={`${value}`}
        typed={rule.typed}
        stepped={isDelay ? undefined : stepped}
        onCommit={(text) => readWhole(text) !== undefined && onEdited({ [name]: rule.value(text) })}
        onClose={(isByKey) => {
          hasClosed(isByKey);
          onEdited(undefined);
        }}
      />
    </>
  );
}

interface NumberBoxProps {
  readonly cell: AnyNumberCellProps;
  readonly label: string;
  readonly upper: ReactNode;
  readonly lower: ReactNode;
}

const NumberBox = ({ cell: { event, field, onMenu }, label, upper, lower }: NumberBoxProps) => (
  <div className={classNames(styles.box, event.type === 'position' && styles.position)}>
    <Pressable
      label={label}
      aria-haspopup="menu"
      className={styles.ground}
      // While a field is open, clicks beside it in the cell neither close the field nor open the menu.
      {...{ [keepsTypingAttribute]: field && '' }}
      onMouseDown={(press) => field && press.preventDefault()}
      onClick={field ? undefined : onMenu}
    />
    <div className={styles.half}>{upper}</div>
    <div className={styles.half}>{lower}</div>
  </div>
);

export const MacroDelayCell = (cell: NumberCellProps<'delay'>) => (
  <NumberBox
    cell={cell}
    label={`${cell.event.delay} ms`}
    upper={<Value cell={cell} name="delay" value={cell.event.delay} />}
    lower="ms"
  />
);

export function MacroPositionCell(cell: NumberCellProps<'position'>) {
  const { x, y } = cell.event;
  return (
    <NumberBox
      cell={cell}
      label={`${getString('坐标')} ${x}, ${y}`}
      upper={<Value cell={cell} name="x" value={x} />}
      lower={<Value cell={cell} name="y" value={y} />}
    />
  );
}
