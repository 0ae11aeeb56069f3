import type { ComponentProps, KeyboardEvent } from 'react';
import { classNames } from './classNames';
import { moveFocusByArrows } from './focus/keys';
import styles from './pressable.module.css';

/** The attribute by which each role tells that it is on. */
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
  /** Its name, where it shows no text that says it. */
  readonly label?: string;
  /** Selected, checked or latched, as fits the role. A button without it has no state. */
  readonly isOn?: boolean;
}

function moveInGroup({ currentTarget, nativeEvent }: KeyboardEvent, role: string): void {
  const group =
    currentTarget.closest('[role="tablist"], [role="radiogroup"], [role="listbox"]') ??
    currentTarget.parentElement;
  if (group) moveFocusByArrows(nativeEvent, group, `[role="${role}"]`);
}

/**
 * Anything that acts on a click, Enter or Space: a button with no look of its own, laid out as a flex row. The arrow
 * keys lead from a tab, radio button or option to its neighbours; of a row of tabs, Tab stops only at the current one.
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
      // Not `disabled`: it would lose the focus, and the card around it would never hear of a click to explain.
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
