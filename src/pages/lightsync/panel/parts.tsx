/*
 * Holds the two building blocks of the settings panels: a titled section with an optional reset
 * button, and a labelled dropdown with room for another control beside it.
 */
import type { ReactNode } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { OutlinedButton } from '../controls/buttons';
import { Dropdown, type DropdownProps } from '../controls/Dropdown';
import fields from '../controls/fields.module.css';
import styles from './panel.module.css';

interface SectionProps {
  readonly title: TextKey;
  /** Button at the end of the section. */
  readonly reset?: { text: TextKey; action: () => void };
  readonly children: ReactNode;
}

export const Section = ({ title, reset, children }: SectionProps) => (
  <section className={styles.section}>
    <h3>{getString(title)}</h3>
    {children}
    {reset && <OutlinedButton onClick={reset.action}>{getString(reset.text)}</OutlinedButton>}
  </section>
);

/**
 * Takes `children` out so that they land beside the dropdown and not in its props. The spread
 * follows `width={198}`, so a caller's width wins, as with the 158 of the background colour row.
 */
export function DropdownRow<Value extends string | number>({
  children,
  ...dropdown
}: DropdownProps<Value> & { children?: ReactNode }) {
  return (
    <div className={fields.row}>
      <span>{dropdown.label}</span>
      <Dropdown width={198} {...dropdown} />
      {children}
    </div>
  );
}
