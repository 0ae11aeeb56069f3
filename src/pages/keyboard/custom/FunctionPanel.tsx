/*
 * Offers the keyboard's functions in grids and assigns the chosen one through the header's confirm
 * button. The choice is held in the store, and unmounting the panel passes null for both kinds of
 * choice.
 */
import { useEffect } from 'react';
import { keyboardFunctionNames } from '#keys/actionCodes';
import { chooseFunction, FunctionGrids } from '#pages/shared/pickers/FunctionGrids';
import { appStore } from '#store';
import { AssignHeader, isKeyAssignable } from './assigning';
import styles from './customKeys.module.css';

const functions = keyboardFunctionNames.map((name) => ({ name, icon: name }));

/** Assigns a device, media or mouse function to the selected key. */
export function FunctionPanel() {
  const { 改键_选中的特殊按键: name, 改键_选中的鼠标按键: button } = appStore;
  useEffect(() => () => chooseFunction(null, null), []);
  // A mouse button decides the kind whenever one is set. Both values are compared with null, so a
  // falsy code such as 0 would still count as chosen.
  return (
    <div className={styles.panel}>
      <AssignHeader
        kind={button === null ? '功能键' : '鼠标按键'}
        isChosen={name !== null || button !== null}
      />
      <FunctionGrids functions={functions} disabled={!isKeyAssignable()} />
    </div>
  );
}
