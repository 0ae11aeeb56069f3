import type { ReactNode } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import type { RemapKind } from '#store/keyRemap';
import { ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { Hint } from '#ui/kit/text/Hint';
import styles from './customKeys.module.css';

/** Whether a key is selected. False for system keys on an Fn layer, which can't be changed. */
export function isKeyAssignable(): boolean {
  const key = appStore.当前选中按键_单键;
  return key !== null && !(appStore.isFnLayer && appStore.系统按键.has(key));
}

/** Highlighted until a key is selected. */
export const SelectKeyHint = () => (
  <Hint text="请先到上方键盘选择按键后设置" isDue={appStore.当前选中按键_单键 === null} />
);

interface AssignHeaderProps {
  /** Kind of assignment that the confirm button makes. */
  readonly kind: RemapKind;
  /** Whether the user has chosen what to assign. */
  readonly isChosen: boolean;
  readonly hint?: ReactNode;
  /** More buttons, beside the confirm button. */
  readonly children?: ReactNode;
}

/** Header of the assignment panels, with a hint to select a key first and the confirm button. */
export const AssignHeader = ({ kind, isChosen, hint, children }: AssignHeaderProps) => (
  <header className={styles.panelHeader}>
    <SelectKeyHint />
    {hint}
    <div>
      {children}
      <ConfirmButton
        text={getString('确认')}
        disabled={!isChosen || !isKeyAssignable()}
        onClick={() => appStore.设置改键(kind)}
      />
    </div>
  </header>
);
