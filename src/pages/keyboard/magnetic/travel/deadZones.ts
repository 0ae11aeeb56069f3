import { appStore } from '#store';
import { magnetSetting, roundTravel } from '#store/keyData/travel';
import { selectedKeys } from '#store/magneticSwitches';

/**
 * Gives the selected keys both dead zones. A key that would trigger or let go inside the bottom one, and so never
 * would, does so right above it; the others keep their travels.
 */
export function setDeadZones(bottom: number, top: number): void {
  const { 按下行程最小值: min, 按下行程最大值, 抬起键程最大值 } = appStore.state_行程设置;
  appStore.设置死区(bottom);
  appStore.设置顶部死区(top);
  const record = appStore.getCurrentDevice();
  if (!record.isOnline) return;
  // Within the same turn as the change above, which so takes these travels along to the keyboard.
  const pullBack = (travel: number, max: number) =>
    Math.min(travel, Math.max(min, roundTravel(max - bottom, appStore.travelPrecision)));
  for (const key of selectedKeys(appStore)) {
    const travel = magnetSetting(record, key)?.行程设置;
    if (travel?.type !== '行程设置') continue;
    travel.行程按下 = pullBack(travel.行程按下, 按下行程最大值);
    travel.行程抬起 = pullBack(travel.行程抬起, 抬起键程最大值);
  }
}
