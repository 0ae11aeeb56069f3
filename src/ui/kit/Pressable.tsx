import type { ComponentProps, KeyboardEvent } from 'react';
import { classNames } from './classNames';
import { moveFocusByArrows } from './focus/keys';
import styles from './pressable.module.css';

/** The ARIA attribute that shows `isOn`, for each role. */
const stateAttributes = {
  button: 'aria-pressed',
  tab: 'aria-selected',
  option: 'aria-selected',
  switch: 'aria-checked',
  checkbox: 'aria-checked',
  radio: 'aria-checked',
  menuitem: 'aria-current',
  menuitemradio: 'aria-checked',
} as const;

export interface PressableProps extends Omit<ComponentProps<'button'>, 'role' | 'type'> {
  readonly role?: keyof typeof stateAttributes;
  /** Accessible name; needed if the button shows no text, or none that says what it does. */
  readonly label?: string;
  /** Whether the control is selected, checked or pressed, depending on its role. Omit it for plain buttons. */
  readonly isOn?: boolean;
}

function moveInGroup({ currentTarget, nativeEvent }: KeyboardEvent, role: string): void {
  const group =
    currentTarget.closest('[role="tablist"], [role="radiogroup"], [role="listbox"]') ??
    currentTarget.parentElement;
  if (group) moveFocusByArrows(nativeEvent, group, `[role="${role}"]`);
}

/**
 * A button without a look of its own, laid out as a flex row. Arrow keys move the focus between the tabs, radio buttons
 * or options of a group; the Tab key stops only at the current tab.
 */
export function Pressable(props: PressableProps) {
  const { role = 'button', label, isOn, disabled, className, onClick, onKeyDown, ...button } = props;
  const isInGroup = role === 'tab' || role === 'radio' || role === 'option';
  return (
    <button
      type="button"
      role={role}
      aria-label={label}
      {...{ [stateAttributes[role]]: isOn }}
      // Not `disabled`: that would drop the focus, and hide clicks from parents that explain why the button is off.
      aria-disabled={disabled || undefined}
      tabIndex={disabled || (role === 'tab' && isOn === false) ? -1 : undefined}
      className={classNames(styles.pressable, className)}
      onClick={disabled ? undefined : onClick}
      onKeyDown={(event) => {
        onKeyDown?.(event);
        if (isInGroup) moveInGroup(event, role);
      }}
      {...button}
    />
  );
}
