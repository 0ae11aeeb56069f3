/*
 * Provides the shared layout of the mouse pages: two columns, titled cards, groups of choices and
 * rows with a switch. The components hold no state and take text keys, which they translate
 * themselves, so pages pass keys and not finished texts.
 */
import type { ComponentProps, ReactNode } from 'react';
import { getString, type TextKey, textLines } from '#i18n/text';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { classNames } from '#ui/kit/classNames';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { TitledCard } from '#ui/kit/layout/TitledCard';
import { PlainLabel } from '#ui/kit/tabs/PlainLabel';
import styles from './cards.module.css';

interface CardColumnsProps {
  /** Cards of the narrower column, which is left out if there are none. */
  readonly side: ReactNode;
  readonly children: ReactNode;
}

/**
 * Pass nothing, or null, to drop the side column. A fragment counts as content even if all the
 * cards in it render nothing, so it would leave an empty column.
 */
export const CardColumns = ({ side, children }: CardColumnsProps) => (
  <div className={styles.columns}>
    {side && <ScrollBox className={styles.side}>{side}</ScrollBox>}
    <div className={styles.main}>{children}</div>
  </div>
);

interface CardProps extends Omit<ComponentProps<typeof TitledCard>, 'title'> {
  readonly title: TextKey;
  readonly help?: TextKey;
}

/**
 * The height defaults to `auto`, and a caller's `style` and `styleContent` are spread last, so
 * they override single defaults and keep the others. The question mark appears only if there is a
 * help text.
 */
export const Card = ({ title, help, h, style, styleContent, ...card }: CardProps) => (
  <TitledCard
    {...card}
    title={getString(title)}
    showQ={help !== undefined}
    titletooltip={help && textLines(help)}
    h={h ?? 'auto'}
    style={{ flexShrink: 0, ...style }}
    styleContent={{ alignItems: 'stretch', padding: '0 24px var(--card-foot)', ...styleContent }}
  />
);

interface ChoicesProps {
  readonly label: TextKey;
  /** Whether to arrange the choices in columns of equal width. */
  readonly isGrid?: boolean;
  readonly children: ReactNode;
}

/**
 * The label is read out for the group but not shown, so the card around it should carry a visible
 * title.
 */
export const Choices = ({ label, isGrid, children }: ChoicesProps) => (
  <div
    role="radiogroup"
    aria-label={getString(label)}
    className={classNames(styles.choices, isGrid && styles.grid)}
  >
    {children}
  </div>
);

interface SwitchRowProps {
  readonly text: TextKey;
  readonly value: boolean;
  readonly onChange: (value: boolean) => void;
  /** Shown between the text and the switch. */
  readonly children?: ReactNode;
}

/**
 * The text serves twice, as the visible label and as the accessible name of the switch. `toggle`
 * holds the remaining `value` and `onChange`.
 */
export const SwitchRow = ({ text, children, ...toggle }: SwitchRowProps) => (
  <div className={styles.switchRow}>
    <PlainLabel text={getString(text)} align="left" fontSize="inherit" wrap />
    {children}
    <ToggleSwitch label={getString(text)} {...toggle} />
  </div>
);
