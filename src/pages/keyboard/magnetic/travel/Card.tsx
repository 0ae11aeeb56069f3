import type { ReactNode } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { type FixedTravels, fixedTravels } from '#ui/keyboard/interaction/fixedMode';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { HelpTip } from '#ui/kit/tooltip/HelpTip';
import styles from './travel.module.css';

/** What every card about the selected keys is told. */
export interface KeyCardProps {
  /** The values of the keyboard's fixed mode, which shows them in place of the keys' own. */
  readonly fixed: FixedTravels | undefined;
  readonly disabled: boolean;
}

interface CardProps {
  readonly title?: TextKey;
  readonly help?: TextKey;
  /** Small, beside the title. */
  readonly hint?: TextKey;
  /** At the other end of the title's line. */
  readonly control?: ReactNode;
  readonly children: ReactNode;
}

/** A click on it asks for an explanation, not for a key. */
const Help = memoWidget(({ text }: { readonly text: TextKey }) => (
  <span role="none" style={{ display: 'contents' }} onClick={(event) => event.stopPropagation()}>
    <HelpTip text={text} position="top" />
  </span>
));

/** While no key is selected, shows where to select those that the settings are for. */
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

/** A name with its control at the other end. */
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
