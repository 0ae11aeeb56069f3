/*
 * Connects the stage calculations to a mouse's record. `useStages` keeps the active index usable
 * and returns actions that compute a new state, then either store it or show why it was refused.
 * Index changes that the mouse reports pass through the same record, so the effects here correct
 * them after the fact.
 */
import { useMemo, useRef } from 'react';
import type { DJ } from '#devices/dj';
import type { DpiStage } from '#devices/types';
import { notify } from '#services/notify';
import { useEffectOn } from '#store/useEffectOn';
import { change, useRepair } from '../mousePage';
import {
  dpiRules,
  editStage,
  existingStage,
  resetStages,
  type StageRefusal,
  type Stages,
  selectStage,
  stageAfterSkip,
  switchStage,
} from './stages';

/** Makes sure that the active stage exists and is on. */
function useUsableStage(mouse: DJ): void {
  const { dpiList, currentDpiIndex } = mouse.鼠标设置;
  // The last index settled on; comparing with it gives the direction of a step.
  const previous = useRef(currentDpiIndex);
  // False from a change of profile until its stages arrive: meanwhile, a new active stage isn't a press of the DPI key.
  const hasProfilesStages = useRef(false);
  const activate = (index: number) => {
    if (index !== mouse.鼠标设置.currentDpiIndex) change(mouse.鼠标设置, { currentDpiIndex: index });
    previous.current = index;
  };

  useEffectOn(mouse.KB改键设置.当前按键层, () => {
    hasProfilesStages.current = false;
  });
  // Must stay between the other two effects: if profile, index and list change together, the flag
  // is already false here and is set again only afterwards. With stages 1, 2 and 4 on, a step from
  // 2 to 3 activates 4.
  useEffectOn(currentDpiIndex, () => {
    const stages = mouse.鼠标设置;
    const isStep = hasProfilesStages.current && mouse.恢复默认状态事件 === 'none_调用结束';
    activate(isStep ? stageAfterSkip(stages, previous.current) : stages.currentDpiIndex);
  });
  useEffectOn(dpiList, () => {
    hasProfilesStages.current = true;
  });
  useRepair(() => activate(existingStage(mouse.鼠标设置)));
}

function stageActions(mouse: DJ) {
  const rules = dpiRules(mouse.deviceType);
  // A refusal is itself the text key of the message, so a string means that nothing is stored.
  const apply = (outcome: Stages | StageRefusal, isFinal?: boolean) =>
    typeof outcome === 'string' ? notify('error', outcome) : change(mouse.鼠标设置, outcome, isFinal);
  return {
    rules,
    edit: (index: number, values: Partial<DpiStage>, isFinal: boolean) =>
      apply(editStage(mouse.鼠标设置, index, values), isFinal),
    select: (index: number) => apply(selectStage(mouse.鼠标设置, index)),
    turn: (index: number, on: boolean) => apply(switchStage(mouse.鼠标设置, index, on, rules)),
    reset: () => apply(resetStages(mouse.鼠标设置, rules)),
  };
}

export type StageActions = ReturnType<typeof stageActions>;

export function useStages(mouse: DJ): StageActions {
  useUsableStage(mouse);
  // The actions read `鼠标设置` at each call, so they can outlive many edits without using an old
  // list.
  return useMemo(() => stageActions(mouse), [mouse]);
}

export const stageName = (index: number) => `DPI${index + 1}`;
