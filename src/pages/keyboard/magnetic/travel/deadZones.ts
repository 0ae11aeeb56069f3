import { roundTravel } from '#keys/magnetism';
import { appStore } from '#store';
import { magnetSetting } from '#store/keyData/travel';
import { selectedKeys } from '#store/magneticSwitches';

/**
 * Selected keys that would trigger or let go inside their bottom dead zone, and so never would, do so right above it.
 * Within the same turn as another change of them, which so takes these travels along to the keyboard.
 */
export function leaveDeadZones(): void {
  const { 按下行程最小值: min, 按下行程最大值, 抬起键程最大值 } = appStore.state_行程设置;
  const record = appStore.getCurrentDevice();
  for (const key of selectedKeys(appStore)) {
    const travel = magnetSetting(record, key)?.行程设置;
    if (travel?.type !== '行程设置') continue;
    const pullBack = (value: number, max: number) =>
      Math.min(value, Math.max(min, roundTravel(max - travel.死区, appStore.defaultStepForCurrentDevice)));
    travel.行程按下 = pullBack(travel.行程按下, 按下行程最大值);
    travel.行程抬起 = pullBack(travel.行程抬起, 抬起键程最大值);
  }
}

/** Gives the selected keys both dead zones. Keys that aren't reached by the bottom one keep their travels. */
export function setDeadZones(bottom: number, top: number): void {
  appStore.设置死区(bottom);
  appStore.设置顶部死区(top);
  leaveDeadZones();
}
