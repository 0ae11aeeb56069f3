import type { ReactNode } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { type FixedTravels, fixedTravels } from '#ui/keyboard/interaction/fixedMode';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { HelpTip } from '#ui/kit/tooltip/HelpTip';
import styles from './travel.module.css';

export interface KeyCardProps {
  /** Travels of the keyboard's fixed mode, if one is on. They are shown instead of the keys' own travels. */
  readonly fixed: FixedTravels | undefined;
  readonly disabled: boolean;
}

interface CardProps {
  readonly title?: TextKey;
  readonly help?: TextKey;
  /** Small text beside the title. */
  readonly hint?: TextKey;
  /** Shown at the end of the title row. */
  readonly control?: ReactNode;
  readonly children: ReactNode;
}

/** Stops clicks on the help button: otherwise the card would highlight the keyboard picture (see `askForKey`). */
const Help = memoWidget(({ text }: { readonly text: TextKey }) => (
  <span role="none" style={{ display: 'contents' }} onClick={(event) => event.stopPropagation()}>
    <HelpTip text={text} position="top" />
  </span>
));

/** If no key is selected, highlights the keyboard picture, so that the user selects one. */
function askForKey() {
  if (appStore.当前选中按键_多键.length === 0 && !fixedTravels()) appStore.isHighlightKeyboard = true;
}

export const Card = ({ title, help, hint, control, children }: CardProps) => (
  <section role="none" className={styles.travelCard} onClick={askForKey}>
    {title && (
      <header>
        <TypographyText type="小标题" text={getString(title)} wrap />
        {help && <Help text={help} />}
        {hint && <p>{getString(hint)}</p>}
        {control}
      </header>
    )}
    {children}
  </section>
);

interface SettingRowProps {
  readonly label: TextKey;
  readonly help?: TextKey;
  readonly children: ReactNode;
}

export const SettingRow = ({ label, help, children }: SettingRowProps) => (
  <div className={styles.settingRow}>
    <span>{getString(label)}</span>
    {help && <Help text={help} />}
    {children}
  </div>
);

interface SwitchRowProps extends Omit<SettingRowProps, 'children'> {
  readonly value: boolean;
  readonly disabled?: boolean;
  readonly onChange: (on: boolean) => void;
}

export const SwitchRow = memoWidget(({ label, help, ...toggle }: SwitchRowProps) => (
  <SettingRow label={label} help={help}>
    <ToggleSwitch label={getString(label)} {...toggle} />
  </SettingRow>
));
