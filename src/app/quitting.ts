import { isWorkRunning } from '#base/unfinishedWork';
import { pollUntil, sleep } from '#base/waiting';
import { notify } from '#services/notify';
import { shellBridge } from '#services/platform/desktop';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { lastRejection } from '#sync/retries';
import { nextPass } from '#sync/taskLoop';

/** Maximum time for unwritten changes, in milliseconds. Long, because a device's screen takes minutes for a picture. */
const WRITE_TIME = 300_000;

/** Milliseconds before a rejected change is tried again: the device may be busy for a moment. */
const RETRY_PAUSE = 2000;

/** The latest attempt to quit; undefined if the user has opened the window since. */
let attempt: symbol | undefined;

export const isQuitting = (): boolean => attempt !== undefined;

export function cancelQuitting(): void {
  attempt = undefined;
}

/**
 * Hides the window, and exits once all changes are written. Refuses during a firmware upgrade, which would leave the
 * device in its boot loader.
 */
export async function quitApplication(): Promise<void> {
  if (!shellBridge) return;
  if (isUpgrading(appStore.firmwareUpgradeDevice)) return notify('info', '固件升级进度条文本');
  const own = Symbol('quit');
  attempt = own;
  // If the page was busy, the user may have opened the window again: let `cancelQuitting` run first.
  await sleep(0);
  if (attempt !== own) return;
  void shellBridge.window.hide();
  await Promise.race([writeChanges(), sleep(WRITE_TIME)]);
  if (attempt === own) shellBridge.window.exit();
}

async function writeChanges(): Promise<void> {
  // Commit typed texts and collected steps, as a press elsewhere on the page does.
  for (const type of ['pointerdown', 'pointerup']) {
    document.body.dispatchEvent(new PointerEvent(type, { bubbles: true }));
  }
  // Otherwise the layer of the selected keys would be read, which takes seconds.
  appStore.取消选择();
  // Otherwise keyboards would stay in their calibration or travel test.
  for (const { 磁轴 } of appStore.getCurrentDeviceList()) {
    磁轴.磁轴按键校准事件 = 'none_调用结束';
    磁轴.磁轴按键校准页面是否开启 = false;
    磁轴.模拟测试_是否开始 = false;
  }
  // A stored work is read first, and only then written to the device.
  await pollUntil(() => !isWorkRunning(), WRITE_TIME);
  // A change that the device rejects is tried three times, once in each pass.
  for (let pass = 0; pass < 3; pass++) {
    await sleep(Math.max(0, lastRejection() + RETRY_PAUSE - performance.now()));
    await nextPass();
  }
}
