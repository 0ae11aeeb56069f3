/*
 * A check box with its translated label. It keeps no state: a click only reports the opposite of
 * `checked`, and the tick changes once the owner passes that back.
 */
import { getString, type TextKey } from '#i18n/text';
import { Pressable } from '../Pressable';
import { CheckMarkIcon, SquareCheckBox } from './SquareCheckBox';
import styles from './squareCheckBox.module.css';

interface TickBoxProps {
  readonly label: TextKey;
  readonly checked: boolean;
  readonly onChange: (checked: boolean) => void;
}

export const TickBox = ({ label, checked, onChange }: TickBoxProps) => (
  <Pressable role="checkbox" isOn={checked} className={styles.tickBox} onClick={() => onChange(!checked)}>
    <SquareCheckBox checked={checked}>{checked && <CheckMarkIcon />}</SquareCheckBox>
    {getString(label)}
  </Pressable>
);
