import { clamp } from '#base/numbers';
import { roundTravel } from '#keys/magnetism';
import { appStore } from '#store';
import { DEFAULT_RAPID_TRIGGER, MAX_RAPID_TRIGGER } from '#store/magneticPageStates';
import { fixedTravels } from '#ui/keyboard/interaction/fixedMode';
import { leaveDeadZones, type TriggerPoint } from './deadZones';

/** A travel of the selected keys, or two travels that are set together. In millimetres. */
export interface Travel {
  get(): number;
  /** Changes only the value on the page, not the keys. */
  show(value: number): void;
  /** Writes the value on the page to the selected keys. */
  write(): void;
  limits(): { readonly min: number; readonly max: number };
}

const page = () => appStore.state_行程设置;
const tidy = (value: number) => roundTravel(value, appStore.defaultStepForCurrentDevice);

/** Limits of a trigger point: it has to be above the bottom dead zone, because nothing triggers inside. */
const aboveDeadZone = (max: number) => ({ min: page().按下行程最小值, max: tidy(max - page().死区) });

/** Writes a travel, then reduces it for keys with a larger dead zone: the limits only fit the last selected key. */
const writeAboveDeadZones = (point: TriggerPoint, write: (value: number) => void) => (value: number) => {
  write(value);
  leaveDeadZones(point);
};

const rapidTriggerLimits = () => ({ min: appStore.defaultStepForCurrentDevice, max: MAX_RAPID_TRIGGER });

/** Keys that never used rapid trigger have a stored travel of 0: show the default travel instead. */
const rapidTravel = (value: number) => value || (page().RT开启 ? 0 : DEFAULT_RAPID_TRIGGER);

const travelOf = (
  field: '按下行程' | '抬起键程' | 'RT按下_当前值' | 'RT抬起_当前值',
  write: (value: number) => void,
  limits: Travel['limits'],
  shown = (value: number) => value,
): Travel => ({
  get: () => shown(page()[field]),
  show(value) {
    const { min, max } = limits();
    page()[field] = tidy(clamp(value, min, max));
  },
  write: () => write(page()[field]),
  limits,
});

export const press = travelOf('按下行程', writeAboveDeadZones('行程按下', appStore.设置按下), () =>
  aboveDeadZone(page().按下行程最大值),
);
export const lift = travelOf('抬起键程', writeAboveDeadZones('行程抬起', appStore.设置抬起), () =>
  aboveDeadZone(page().抬起键程最大值),
);
export const rapidPress = travelOf('RT按下_当前值', appStore.设置rt按下, rapidTriggerLimits, rapidTravel);
export const rapidLift = travelOf('RT抬起_当前值', appStore.设置rt抬起, rapidTriggerLimits, rapidTravel);

/** Combines two travels into one that sets both to the same value. */
const asOne = (first: Travel, second: Travel): Travel => ({
  ...first,
  show(value) {
    first.show(value);
    second.show(first.get());
  },
  write() {
    first.write();
    second.write();
  },
});

export const pressAndLift = asOne(press, lift);
export const rapidPressAndLift = asOne(rapidPress, rapidLift);

const isWrittenAtOnce = () => page().autoSaveMode;

/** Delay between the last step and the write, in milliseconds. Each write locks the window, so steps are collected. */
const PAUSE_AFTER_STEPS = 700;
const pendingTravels = new Set<Travel>();
let timer: ReturnType<typeof setTimeout> | undefined;

export const areStepsWaiting = () => pendingTravels.size > 0;

/** Writes pending steps now. Call this before anything else changes the selection or the keys. */
export function finishSteps(): void {
  clearTimeout(timer);
  const travels = [...pendingTravels];
  pendingTravels.clear();
  for (const travel of travels) travel.write();
}

export function setTravel(travel: Travel, value: number, isFinal = true): void {
  // During a drag, the keyboard may switch to a fixed mode, which selects all keys: don't overwrite their travels.
  if (fixedTravels()) return;
  travel.show(value);
  if (!isFinal || !isWrittenAtOnce()) return;
  pendingTravels.delete(travel);
  travel.write();
}

/** Changes a travel by one step, deeper (1) or less deep (-1). Steps in quick succession are written together. */
export function stepTravel(travel: Travel, direction: 1 | -1): void {
  travel.show(travel.get() + direction * page().按下行程步进);
  if (!isWrittenAtOnce()) return;
  pendingTravels.add(travel);
  clearTimeout(timer);
  timer = setTimeout(finishSteps, PAUSE_AFTER_STEPS);
}

export function setRapidTrigger(on: boolean): void {
  appStore.setIs全程连续快速触发RT(on);
  if (isWrittenAtOnce()) appStore.设置RT(appStore.getIs全程连续快速触发RT());
}

/** Ends separate travels: each selected key is then released at its own press travel. */
function join(pressing: Travel, lifting: Travel, isRapid: boolean): void {
  if (fixedTravels()) return;
  finishSteps();
  lifting.show(pressing.get());
  if (isWrittenAtOnce()) appStore.releaseAtPress(isRapid);
}

export function setApart(on: boolean): void {
  page().is单独设置按下抬起行程_非RT = on;
  if (!on) join(press, lift, false);
}

export function setRapidApart(on: boolean): void {
  appStore.setIs单独设置RT按键再次按下触发和松开重置行程(on);
  if (!on) join(rapidPress, rapidLift, true);
}

/** Writes all values on the page to the selected keys. */
export function applyAll(): void {
  const { 按下行程, 抬起键程, 死区, topDeadZone, RT开启 } = page();
  // Don't limit the travels by the keys' old dead zones: the keys also get the dead zone on the page.
  appStore.设置按下(按下行程);
  appStore.设置抬起(抬起键程);
  appStore.设置RT(RT开启);
  appStore.设置死区(死区);
  if (appStore.isSupportTopDeadZone()) appStore.设置顶部死区(topDeadZone);
  if (!RT开启) return;
  rapidPress.write();
  rapidLift.write();
}
