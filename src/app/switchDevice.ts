import type { DJ } from '#devices/dj';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { recordKey } from '#store/devices';
import { refuseWhileRecording } from './recording';

/** Makes the device the current one. Shows a message instead if it's asleep, or if unsaved work would be lost. */
export function switchDevice(record: DJ): void {
  if (refuseWhileRecording()) return;
  if (appStore.isAILightEffectsGeneratingOrSaving) {
    notify('info', 'AI 灯效生成或者保存过程中无法切换设备');
  } else if (record.isSleep) {
    notify('info', '设备睡眠中请先唤醒设备');
  } else {
    appStore.chosenDeviceIdAddr = recordKey(record);
    void appStore.handleSwitchDevice(appStore.chosenDeviceIdAddr);
  }
}
