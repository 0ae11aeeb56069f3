import type { DJ } from '#devices/dj';
import type { DeviceCallState } from '#devices/types';
import type { AppStore } from './index';
import { baseLayer } from './keyData/layers';
import { pendingChanges } from './keyData/pendingChanges';
import { HomePageIndex } from './navigation';

/**
 * What comes of a request until the device is done with it:
 * - locks: what the user does next would get in its way, so the window is locked;
 * - locksKeys: the same, as long as the page of the keys is shown;
 * - covers: its progress covers the page of the screen;
 * - slows: once it runs, views redraw once a second, since nothing the user does can show anyway;
 * - holds: a page that goes would leave the device half done, so the browser asks first.
 */
type Effect = 'locks' | 'locksKeys' | 'covers' | 'slows' | 'holds';

const runningIf = (isRunning: boolean): DeviceCallState => (isRunning ? 'ing_调用中' : 'none_调用结束');

/** A keyboard may be at work when another layer is chosen. Until it is free, its record has the last one's keys. */
const awaitsLayer = (record: DJ): boolean =>
  record.deviceType.type === 'keyboard' && record.KB改键设置.所有改键信息.length > 0 && !baseLayer(record);

const requests: readonly (readonly [(record: DJ) => DeviceCallState, ...Effect[]])[] = [
  [(record) => runningIf(record.按键修改动作 !== undefined), 'locks', 'slows'],
  // The travels of all keys take ten seconds by radio.
  [(record) => runningIf(pendingChanges(record).some(({ type }) => type !== '切换设备')), 'holds'],
  [(record) => record.按键层切换事件, 'locks', 'slows'],
  [(record) => record.fn层切换事件, 'locks', 'slows'],
  // A layer may come at any time, and holds nobody up who draws or records a macro.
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
  // Nobody calibrates a keyboard that has fallen asleep, and it may sleep for hours.
  [(record) => (record.isSleep ? 'none_调用结束' : record.磁轴.磁轴按键校准事件), 'holds'],
  [(record) => record.鼠标设置.读取所有枪械信息事件, 'locks'],
  [(record) => record.鼠标设置.state_同步枪械信息到设备.事件, 'locks'],
];

export const isOpen = (state: DeviceCallState) => state !== 'none_调用结束';
const isRunning = (state: DeviceCallState) => state === 'ing_调用中';

/** Tells of a device whether it has a request with this effect. Every redraw asks, so the table is searched beforehand. */
function hasRequestThat(effect: Effect, counts = isOpen): (record: DJ) => boolean {
  const states = requests.flatMap(([state, ...effects]) => (effects.includes(effect) ? [state] : []));
  return (record) => states.some((state) => counts(state(record)));
}

const locksWindow = hasRequestThat('locks');
const locksKeyPage = hasRequestThat('locksKeys');
export const coversScreenPage = hasRequestThat('covers');
export const slowsRedraws = hasRequestThat('slows', isRunning);
export const blocksUnload = hasRequestThat('holds');

/** Whether the user has to wait for the current device, which may also be away. */
export function mustWaitForDevice(store: AppStore): boolean {
  const record = store.getCurrentDevice();
  const showsKeys = store.currentHomePageIndex === HomePageIndex.键盘设置页;
  return (
    record.isAway ||
    store.isInitializingDevice ||
    locksWindow(record) ||
    (showsKeys && locksKeyPage(record))
  );
}

/** Locks the window for a moment after an action. A lock that the device or somebody else needs is left alone. */
export function lockWindowFor(store: AppStore, milliseconds: number): void {
  if (store.isLoading) return;
  store.isLoading = true;
  setTimeout(() => {
    store.isLoading = false;
  }, milliseconds);
}
