/*
 * Lets the user pick a function for the selected button, from the list that `offeredFunctions`
 * gives for this model. The choice is held in the store: `chooseFunction` sets it, and
 * `applyMouseRemap` reads it on confirmation. Universal mice get an extra cell for system sleep.
 */
import { useEffect, useMemo } from 'react';
import { isUniversalMouse } from '#devices/catalogue/generic';
import { getString } from '#i18n/text';
import { chooseFunction, FunctionGrids } from '#pages/shared/pickers/FunctionGrids';
import { appStore } from '#store';
import { Pressable } from '#ui/kit/Pressable';
import type { MouseProps } from '../mousePage';
import { offeredFunctions } from './offeredFunctions';
import { Panel } from './panelParts';
import styles from './panels.module.css';
import { functionChoiceOf } from './prefills';
import { usePrefill } from './selection';

/**
 * Serves as the stored choice, as the name for the prefill and as the text key.
 */
const SYSTEM_SLEEP = '系统睡眠';

function SystemSleepCell() {
  const isChosen = appStore.改键_选中的特殊按键 === SYSTEM_SLEEP;
  return (
    <Pressable
      isOn={isChosen}
      className={styles.textCell}
      onClick={() => chooseFunction(isChosen ? null : SYSTEM_SLEEP, null)}
    >
      {getString(SYSTEM_SLEEP)}
    </Pressable>
  );
}

const chooseNone = () => chooseFunction(null, null);

/** Device, media and mouse functions for the selected button. */
export function MouseFunctionPanel({ mouse }: MouseProps) {
  const { other } = mouse.deviceType;
  const functions = useMemo(() => offeredFunctions(other), [other]);
  const hasSystemSleep = isUniversalMouse(mouse.deviceType);

  usePrefill(
    mouse,
    (config) => {
      // Lists the same names as the cells on show, so system sleep is included only where its cell
      // exists.
      const names = [...functions.map(({ name }) => name), ...(hasSystemSleep ? [SYSTEM_SLEEP] : [])];
      chooseFunction(...functionChoiceOf(config, names));
    },
    appStore.isLoading,
  );
  useEffect(() => {
    if (!appStore.isLoading) chooseNone();
    // The choice is in the store and would outlast the panel, so it is cleared on closing even
    // while loading.
    return chooseNone;
  }, []);

  return (
    <Panel>
      <FunctionGrids functions={functions} canUnchoose>
        {hasSystemSleep && <SystemSleepCell />}
      </FunctionGrids>
    </Panel>
  );
}
