import type { DeviceCatalogueEntry, DpiStage } from '#devices/types';

export interface DpiRules {
  readonly count: number;
  /** The lowest value of a stage that is on. */
  readonly min: number;
  readonly max: number;
  readonly delt: number;
  /** DPI from which on the step is twice `delt`. */
  readonly threshold: number;
  /** Default DPI of each stage; 0 turns the stage off. */
  readonly defaults: readonly number[] | undefined;
  readonly defaultStage: number;
}

/** DPI stages and the index of the active one, in the form of the record's `鼠标设置`. */
export interface Stages {
  readonly dpiList: DpiStage[];
  readonly currentDpiIndex: number;
}

export type StageRefusal = '请开启DPI后设置' | '至少需要一个DPI';

export function dpiRules({ dpi, other }: Pick<DeviceCatalogueEntry, 'dpi' | 'other'>): DpiRules {
  const { count = 8, min = 50, max = 52000, delt = 50 } = dpi ?? {};
  return {
    count,
    // Some models go down to 0, which would switch the stage off.
    min: Math.max(min, delt),
    max,
    delt,
    threshold: other?.dpiDoubleStartValue || max / 2,
    defaults: other?.defaultDPI,
    defaultStage: other?.defaultCurrentDPI ?? 0,
  };
}

export const stepAt = (value: number, { delt, threshold }: DpiRules) => (value < threshold ? delt : 2 * delt);

export const isOn = (stage: DpiStage | undefined): boolean => stage !== undefined && stage.x !== 0;

/** Cuts or pads the list to the model's number of stages. An empty list hasn't been read yet, and stays empty. */
export function fitted(list: readonly DpiStage[], { count }: DpiRules): DpiStage[] {
  const stages = list.slice(0, count);
  for (let added = 0; stages.length > 0 && stages.length < count; added++) {
    stages.push({ x: 0, y: 0, rgb: stages[added]?.rgb ?? 0 });
  }
  return stages;
}

const withStage = (list: readonly DpiStage[], index: number, values: Partial<DpiStage>) =>
  list.map((stage, at) => (at === index ? { ...stage, ...values } : stage));

export const editStage = (
  { dpiList, currentDpiIndex }: Stages,
  index: number,
  values: Partial<DpiStage>,
): Stages | StageRefusal =>
  isOn(dpiList[index]) ? { dpiList: withStage(dpiList, index, values), currentDpiIndex } : '请开启DPI后设置';

export const selectStage = ({ dpiList }: Stages, index: number): Stages | StageRefusal =>
  isOn(dpiList[index]) ? { dpiList, currentDpiIndex: index } : '请开启DPI后设置';

/** A stage that is switched on starts from its default and becomes the active one. */
export function switchStage(
  { dpiList, currentDpiIndex }: Stages,
  index: number,
  on: boolean,
  rules: DpiRules,
): Stages | StageRefusal {
  const shown = fitted(dpiList, rules);
  if (!on && shown.filter(isOn).length <= 1) return '至少需要一个DPI';
  const value = on ? rules.defaults?.[index] || rules.min : 0;
  const list = withStage(shown, index, { x: value, y: value });
  if (on) return { dpiList: list, currentDpiIndex: index };
  return {
    dpiList: list,
    currentDpiIndex: index === currentDpiIndex ? list.findIndex(isOn) : currentDpiIndex,
  };
}

/** Resets the DPI values and the active stage, but not the colours. */
export function resetStages({ dpiList, currentDpiIndex }: Stages, rules: DpiRules): Stages {
  if (dpiList.length === 0) return { dpiList, currentDpiIndex };
  const list = fitted(dpiList, rules).map((stage, index) => {
    const value = rules.defaults?.[index];
    return value === undefined ? stage : { ...stage, x: value, y: value };
  });
  return { dpiList: list, currentDpiIndex: rules.defaultStage };
}

/** Returns the active stage's index. If the list has no such stage, returns one that is on. */
export function existingStage({ dpiList, currentDpiIndex: index }: Stages): number {
  if (dpiList[index] || !dpiList.some(isOn)) return index;
  return index > dpiList.length ? dpiList.findLastIndex(isOn) : dpiList.findIndex(isOn);
}

/** The DPI key also stops at stages that are off. Returns the next one that is on, or the last one if none follows. */
export function stageAfterSkip({ dpiList, currentDpiIndex: index }: Stages, previous: number): number {
  const on = [...dpiList.keys()].filter((at) => isOn(dpiList[at]));
  const found =
    index < previous
      ? (on.findLast((at) => at <= index) ?? on[0])
      : (on.find((at) => at >= index) ?? on.at(-1));
  return found ?? index;
}
