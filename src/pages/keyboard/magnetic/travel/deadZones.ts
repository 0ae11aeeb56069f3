import { roundTravel } from '#keys/magnetism';
import { appStore } from '#store';
import { magnetSetting } from '#store/keyData/travel';
import { selectedKeys } from '#store/magneticSwitches';

export type TriggerPoint = '行程按下' | '行程抬起';

/**
 * Moves trigger or release points of the selected keys out of their bottom dead zones, where they would never work.
 * Call this right after another change of these keys, without waiting: that change also writes the new travels.
 */
export function leaveDeadZones(...points: readonly TriggerPoint[]): void {
  const { 按下行程最小值: min, 按下行程最大值: max } = appStore.state_行程设置;
  const record = appStore.getCurrentDevice();
  for (const key of selectedKeys(appStore)) {
    const travel = magnetSetting(record, key)?.行程设置;
    if (travel?.type !== '行程设置') continue;
    const limit = Math.max(min, roundTravel(max - travel.死区, appStore.defaultStepForCurrentDevice));
    for (const point of points) travel[point] = Math.min(travel[point], limit);
  }
}

/** Sets both dead zones of the selected keys, in millimetres. Travels above the bottom dead zone don't change. */
export function setDeadZones(bottom: number, top: number): void {
  appStore.设置死区(bottom);
  // Don't overwrite hidden top dead zones: keyboards with old USB firmware may store them all the same.
  if (appStore.isSupportTopDeadZone()) appStore.设置顶部死区(top);
  leaveDeadZones('行程按下', '行程抬起');
}
