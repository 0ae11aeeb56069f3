import type { DJ } from '#devices/dj';
import { waitingChanges } from './keyData/pendingChanges';

/** Whether the device is in the middle of something that takes a while, and would be left half done by a page that goes. */
export const isInLongWrite = (record: DJ): boolean =>
  [
    record.屏幕设置.写入事件,
    record.灯效编辑.写入自定义层,
    record.灯效编辑.写入动态灯效,
    // Nobody calibrates a keyboard that has fallen asleep, and it may sleep for hours.
    record.isSleep ? 'none_调用结束' : record.磁轴.磁轴按键校准事件,
  ].some((event) => event !== 'none_调用结束') ||
  // The travels of all keys take ten seconds by radio.
  waitingChanges(record).some(({ type }) => type !== '切换设备');
