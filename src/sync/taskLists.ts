import type { DJ } from '#devices/dj';
import type {
  AudioProtocol,
  DeviceProtocol,
  DongleProtocol,
  KeyboardProtocol,
  MousePan1080Protocol,
  MouseProtocol,
} from '#protocol/deviceProtocol';
import { KeyboardKeyConfigSyncTask } from './keyboard/keyConfigTask';
import { KeyboardSettingsSyncTask } from './keyboard/settingsTask';
import { MouseOptionBlockSyncTask, MouseSyncTask } from './mouse/mouseTask';
import { AudioVolumeSyncTask } from './receiver/audioVolumeTask';
import { DeviceResetTask } from './resetTask';
import { KeyboardScreenSyncTask } from './screen/keyboardTask';
import { DongleScreenSyncTask } from './screen/receiverTask';
import type { DeviceSyncTask, SyncContext, SyncTaskClass } from './syncTask';
import { FirmwareUpgradeTask } from './upgrade/upgradeTask';

// Tasks run in this order. The reset comes first, because the others read the device after it. A keyboard's settings
// come before its keys, because they determine which Fn layer is read.

const keyboardTaskClasses: readonly SyncTaskClass<KeyboardProtocol>[] = [
  DeviceResetTask,
  KeyboardSettingsSyncTask,
  KeyboardKeyConfigSyncTask,
  KeyboardScreenSyncTask,
];

const mouseTaskClasses: readonly SyncTaskClass<MouseProtocol>[] = [DeviceResetTask, MouseSyncTask];

const mousePan1080TaskClasses: readonly SyncTaskClass<MousePan1080Protocol>[] = [
  DeviceResetTask,
  MouseOptionBlockSyncTask,
];

const audioTaskClasses: readonly SyncTaskClass<AudioProtocol>[] = [DeviceResetTask, AudioVolumeSyncTask];

const dongleTaskClasses: readonly SyncTaskClass<DongleProtocol>[] = [DeviceResetTask, DongleScreenSyncTask];

/** The firmware upgrade comes last, so that the user's earlier changes are written before it. */
export const createTasks = (dev: DeviceProtocol, record: DJ, context: SyncContext): DeviceSyncTask[] => [
  ...tasksOfKind(dev, record, context),
  new FirmwareUpgradeTask(dev, record, context),
];

function tasksOfKind(dev: DeviceProtocol, record: DJ, context: SyncContext): DeviceSyncTask[] {
  switch (dev.type) {
    case 'keyboard':
      return keyboardTaskClasses.map((Task) => new Task(dev, record, context));
    case 'mouse':
      return mouseTaskClasses.map((Task) => new Task(dev, record, context));
    case 'mousePan1080':
      return mousePan1080TaskClasses.map((Task) => new Task(dev, record, context));
    case 'audio':
      return audioTaskClasses.map((Task) => new Task(dev, record, context));
    case 'dongle':
      return dongleTaskClasses.map((Task) => new Task(dev, record, context));
  }
}
