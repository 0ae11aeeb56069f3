import { roundTravel } from '#keys/magnetism';
import { appStore } from '#store';
import { magnetSetting } from '#store/keyData/travel';
import { selectedKeys } from '#store/magneticSwitches';

/**
 * Moves trigger and release points of the selected keys out of their bottom dead zones, where they would never work.
 * Call this right after another change of these keys, without waiting: that change also writes the new travels.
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

/** Sets both dead zones of the selected keys, in millimetres. Travels above the bottom dead zone don't change. */
export function setDeadZones(bottom: number, top: number): void {
  appStore.设置死区(bottom);
  appStore.设置顶部死区(top);
  leaveDeadZones();
}
