import { useState } from 'react';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Menu, MenuItem } from '#ui/kit/menus/Menu';
import { Pressable } from '#ui/kit/Pressable';
import { useButtonRef } from '#ui/kit/runtime/widgetHooks';
import type { Choice } from './buttons';
import styles from './fields.module.css';

export interface DropdownProps<Value> {
  readonly label: string;
  /** The button has no text if `options` lacks this value. */
  readonly value: Value | undefined;
  readonly options: readonly Choice<Value>[];
  readonly onChange: (value: Value) => void;
  readonly disabled?: boolean;
  readonly width?: number;
}

export function Dropdown<Value extends string | number>(props: DropdownProps<Value>) {
  const { label, value, options, onChange, disabled, width } = props;
  const [isOpen, setOpen] = useState(false);
  const button = useButtonRef();
  const shown = options.find((option) => option.value === value)?.label ?? '';
  return (
    <>
      <Pressable
        ref={button}
        label={`${label}: ${shown}`}
        title={shown}
        aria-haspopup="menu"
        aria-expanded={isOpen}
        disabled={disabled || options.length === 0}
        className={styles.dropdown}
        style={{ width }}
        onClick={() => setOpen(!isOpen)}
      >
        <span className={styles.choice}>{shown}</span>
        <Pictogram name="chevronDown" size={16} />
      </Pressable>
      {isOpen && (
        <Menu
          label={label}
          anchor={button}
          placement="bottom-end"
          className={styles.list}
          onClose={() => setOpen(false)}
        >
          {options.map((option) => (
            <MenuItem
              key={option.value}
              isOn={option.value === value}
              onClick={() => {
                setOpen(false);
                onChange(option.value);
              }}
            >
              {option.label}
            </MenuItem>
          ))}
        </Menu>
      )}
    </>
  );
}
