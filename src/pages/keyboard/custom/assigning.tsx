import type { ReactNode } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import type { RemapKind } from '#store/keyRemap';
import { ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { Hint } from '#ui/kit/text/Hint';
import styles from './customKeys.module.css';

/** A key is selected, and the layer being edited allows to change it. */
export function isKeyAssignable(): boolean {
  const key = appStore.当前选中按键_单键;
  return key !== null && !(appStore.isFnLayer && appStore.系统按键.has(key));
}

/** Stands out until it is followed. */
export const SelectKeyHint = () => (
  <Hint text="请先到上方键盘选择按键后设置" isDue={appStore.当前选中按键_单键 === null} />
);

interface AssignHeaderProps {
  /** What the confirming button gives the key. */
  readonly kind: RemapKind;
  /** Something of that kind is chosen. */
  readonly isChosen: boolean;
  readonly hint?: ReactNode;
  /** Buttons beside the confirming one. */
  readonly children?: ReactNode;
}

/** Says what to do first and carries the button that does it. */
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
