/*
 * Provides the labelled text inputs of the account forms. `Field` draws the label, the box and a
 * hint for text that breaks its rule; `PasswordInput` wraps it and adds a button that shows the
 * typed password. The text itself stays with the caller, which passes `value` and `onChange`.
 */
import { type ComponentProps, type ReactNode, useId, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { MAX_PASSWORD_LENGTH } from '#store/account/rules';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import styles from './fields.module.css';

export interface FieldProps
  extends Pick<ComponentProps<'input'>, 'type' | 'inputMode' | 'maxLength' | 'autoComplete' | 'autoFocus'> {
  readonly label: TextKey;
  /** Defaults to the label. */
  readonly placeholder?: TextKey;
  readonly value: string;
  readonly onChange: (text: string) => void;
  /**
   * `holds` returns true for acceptable text. It runs on each render, so it may compare with
   * another input's current text.
   */
  readonly rule?: { readonly holds: (text: string) => boolean; readonly hint: TextKey };
  /** Shown inside the box, at its right end. */
  readonly children?: ReactNode;
}

export function Field(props: FieldProps) {
  // The names taken out here must not reach the DOM element; whatever is left, `value` included,
  // is spread onto the input.
  const { label, placeholder = label, onChange, rule, children, ...input } = props;
  const id = useId();
  // An empty input gets no hint, so a fresh form doesn't open full of complaints. The paragraph
  // below stays in place even without one, because a live region should exist before its text
  // changes.
  const hint = rule && input.value !== '' && !rule.holds(input.value) ? getString(rule.hint) : undefined;
  return (
    <div className={styles.field}>
      <label htmlFor={id}>{getString(label)}</label>
      <div className={styles.box}>
        <input
          {...input}
          id={id}
          aria-invalid={hint !== undefined}
          aria-describedby={`${id}-hint`}
          placeholder={getString(placeholder)}
          title={getString(placeholder)}
          spellCheck={false}
          onChange={({ target }) => onChange(target.value)}
        />
        {children}
      </div>
      <p id={`${id}-hint`} className={styles.hint} aria-live="polite">
        {hint}
      </p>
    </div>
  );
}

const PasswordVisibilityToggle = (props: { isPasswordVisible: boolean; onClick: () => void }) => (
  <Pressable
    className={styles.eye}
    label={getString('显示密码')}
    isOn={props.isPasswordVisible}
    onClick={props.onClick}
  >
    <Pictogram name={props.isPasswordVisible ? 'eye' : 'eyeOff'} size={18} />
  </Pressable>
);

/** "new-password" keeps the browser from filling in a password that it has saved. */
export function PasswordInput({ autoComplete = 'new-password', ...field }: FieldProps) {
  // Each input has its own switch: showing the password leaves its confirmation hidden.
  const [isVisible, setIsVisible] = useState(false);
  return (
    <Field
      {...field}
      type={isVisible ? 'text' : 'password'}
      autoComplete={autoComplete}
      maxLength={MAX_PASSWORD_LENGTH}
    >
      <PasswordVisibilityToggle isPasswordVisible={isVisible} onClick={() => setIsVisible(!isVisible)} />
    </Field>
  );
}
