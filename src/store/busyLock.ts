import type { DJ } from '#devices/dj';
import type { DeviceCallState } from '#devices/types';
import type { AppStore } from './index';
import { baseLayer } from './keyData/layers';
import { pendingChanges } from './keyData/pendingChanges';
import { HomePageIndex } from './navigation';

/**
 * What an open request does until the device has completed it:
 * - locks: locks the window, because further input would interfere with the request;
 * - locksKeys: locks the window only while the keyboard settings page is open;
 * - covers: covers the screen page with the progress of the request;
 * - slows: makes views redraw only once a second while the request is running;
 * - holds: makes the browser ask before the page closes, because the device would be left half written.
 */
type Effect = 'locks' | 'locksKeys' | 'covers' | 'slows' | 'holds';

const runningIf = (isRunning: boolean): DeviceCallState => (isRunning ? 'ing_调用中' : 'none_调用结束');

/** Whether the selected layer still has to be read. Until then, the record contains the previous layer's keys. */
export const awaitsLayer = (record: DJ): boolean =>
  record.deviceType.type === 'keyboard' && record.KB改键设置.所有改键信息.length > 0 && !baseLayer(record);

const requests: readonly (readonly [(record: DJ) => DeviceCallState, ...Effect[]])[] = [
  [(record) => runningIf(record.按键修改动作 !== undefined), 'locks', 'slows'],
  // Writing many keys can take ten seconds by radio. '切换设备' (switch device) only triggers a read, so ignore it.
  [(record) => runningIf(pendingChanges(record).some(({ type }) => type !== '切换设备')), 'holds'],
  [(record) => record.按键层切换事件, 'locks', 'slows'],
  [(record) => record.fn层切换事件, 'locks', 'slows'],
  // The keyboard itself may switch layers at any time. Only the key page has to wait until the new layer is read.
  [(record) => record.layerLoading, 'locksKeys'],
  [(record) => runningIf(awaitsLayer(record)), 'locksKeys'],
  [(record) => record.读取设备状态事件, 'locks', 'slows'],
  [(record) => record.恢复默认状态事件, 'locks', 'slows'],
  [(record) => record.灯效编辑.读取自定义层, 'locks', 'slows'],
  [(record) => record.灯效编辑.写入自定义层, 'locks', 'slows', 'holds'],
  [(record) => record.灯效编辑.写入动态灯效, 'locks', 'slows', 'holds'],
  [(record) => record.屏幕设置.写入事件, 'covers', 'slows', 'holds'],
  [(record) => record.屏幕设置.同步时间事件, 'covers'],
  [(record) => record.屏幕设置.清除屏幕事件, 'covers'],
  [(record) => runningIf(record.磁轴.磁轴按键校准页面是否开启), 'slows'],
  // Ignore the calibration of a sleeping keyboard: nobody is calibrating it, and it may sleep for hours.
  [(record) => (record.isSleep ? 'none_调用结束' : record.磁轴.磁轴按键校准事件), 'holds'],
  [(record) => record.鼠标设置.读取所有枪械信息事件, 'locks'],
  [(record) => record.鼠标设置.state_同步枪械信息到设备.事件, 'locks'],
];

export const isOpen = (state: DeviceCallState) => state !== 'none_调用结束';
const isRunning = (state: DeviceCallState) => state === 'ing_调用中';

/** Returns a check for requests with this effect. The table is searched only once: every redraw runs the check. */
function hasRequestThat(effect: Effect, counts = isOpen): (record: DJ) => boolean {
  const states = requests.flatMap(([state, ...effects]) => (effects.includes(effect) ? [state] : []));
  return (record) => states.some((state) => counts(state(record)));
}

const locksWindow = hasRequestThat('locks');
const locksKeyPage = hasRequestThat('locksKeys');
export const coversScreenPage = hasRequestThat('covers');
export const slowsRedraws = hasRequestThat('slows', isRunning);
export const blocksUnload = hasRequestThat('holds');

/** Whether the user has to wait because the current device is busy, asleep or disconnected. */
export function mustWaitForDevice(store: AppStore): boolean {
  const record = store.getCurrentDevice();
  const showsKeys = store.currentHomePageIndex === HomePageIndex.键盘设置页;
  return (
    record.isAway || store.isInitializingDevice || locksWindow(record) || (showsKeys && locksKeyPage(record))
  );
}

/** Locks the window for a moment. Does nothing if it is already locked, so that the timeout can't end another lock. */
export function lockWindowFor(store: AppStore, milliseconds: number): void {
  if (store.isLoading) return;
  store.isLoading = true;
  setTimeout(() => {
    store.isLoading = false;
  }, milliseconds);
}
