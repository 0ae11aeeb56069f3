import { deepClone, deepEqual } from '#base/equality';
import type { DJ } from '#devices/dj';
import type { RecoilStep } from '#devices/types';
import { notify } from '#services/notify';
import type { MouseRemapState } from '#store/mouse/remap';

type RecoilChoice = MouseRemapState['压枪键'];

/** Maximum number of bullets: the mouse stores three bytes for each in a table of 256. */
export const MAX_BULLETS = 85;

export const chosenGun = (mouse: DJ, choice: RecoilChoice) => mouse.鼠标设置.枪械信息[choice.压枪键索引];

/** Compares by value, so that an edit that the user has undone by hand doesn't count. */
export const hasUnsavedGun = (mouse: DJ, choice: RecoilChoice): boolean =>
  !deepEqual(chosenGun(mouse, choice)?.values, choice.当前Ui子弹列表);

const originOf = (mouse: DJ, choice: RecoilChoice) =>
  JSON.stringify([mouse.deviceType.id, choice.压枪键索引, chosenGun(mouse, choice)?.values]);

/** Loads the chosen gun into the editor. Unsaved edits are lost. */
export function loadGun(mouse: DJ, choice: RecoilChoice): void {
  choice.当前Ui子弹列表 = deepClone(chosenGun(mouse, choice)?.values ?? []);
  choice.编辑来源 = originOf(mouse, choice);
}

/**
 * Loads the chosen gun if the gun, its table or the mouse model has changed. Otherwise keeps unsaved edits, for example
 * after a reconnection.
 */
export function followGun(mouse: DJ, choice: RecoilChoice): void {
  if (chosenGun(mouse, choice) && originOf(mouse, choice) !== choice.编辑来源) loadGun(mouse, choice);
}

/** Requests the write. The sync task shows a message when the mouse has accepted or rejected the table. */
export function saveGun(mouse: DJ, choice: RecoilChoice): void {
  const gun = chosenGun(mouse, choice);
  if (!gun) {
    notify('error', '请先选择有效的枪支');
    return;
  }
  gun.values = deepClone(choice.当前Ui子弹列表);
  // Update the origin: otherwise `followGun` would reload the saved table, and drop what the user types during the
  // write. If the mouse rejects the table, it is still reloaded.
  choice.编辑来源 = originOf(mouse, choice);
  mouse.鼠标设置.state_同步枪械信息到设备 = { gunIndex: choice.压枪键索引, 事件: 'start_开始调用' };
}

export const withBulletCount = (bullets: readonly RecoilStep[], length: number): RecoilStep[] =>
  Array.from({ length }, (_, index) => bullets[index] ?? { delay: 50, x: 0, y: 0 });
