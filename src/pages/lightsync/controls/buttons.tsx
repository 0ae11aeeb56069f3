import { Pictogram } from '#ui/artwork/Pictogram';
import type { PictogramName } from '#ui/artwork/pictograms';
import { classNames } from '#ui/kit/classNames';
import { Pressable, type PressableProps } from '#ui/kit/Pressable';
import styles from './buttons.module.css';

export interface Choice<Value> {
  readonly value: Value;
  readonly label: string;
  readonly disabled?: boolean;
}

export const IconButton = ({
  size = 'md',
  className,
  ...button
}: PressableProps & { size?: 'sm' | 'md' }) => (
  <Pressable {...button} className={classNames(styles.icon, size === 'sm' && styles.small, className)} />
);

export const OutlinedButton = (button: PressableProps) => (
  <Pressable {...button} className={styles.outlined} />
);

interface TabBarProps<Value> {
  readonly value: Value;
  readonly items: readonly Choice<Value>[];
  readonly onChange: (value: Value) => void;
}

export function LightSyncTabBar<Value extends string>({ value, items, onChange }: TabBarProps<Value>) {
  return (
    <div role="tablist" className={styles.tabs}>
      {items.map((item) => (
        <Pressable
          key={item.value}
          role="tab"
          isOn={item.value === value}
          disabled={item.disabled}
          onClick={() => onChange(item.value)}
        >
          {item.label}
        </Pressable>
      ))}
    </div>
  );
}

interface ModeCardProps {
  readonly selected: boolean;
  readonly title: string;
  readonly icon: PictogramName;
  readonly onClick: () => void;
}

export const ModeCard = ({ selected, title, icon, onClick }: ModeCardProps) => (
  <Pressable role="radio" isOn={selected} className={styles.card} onClick={onClick}>
    <Pictogram name={icon} />
    {title}
  </Pressable>
);
