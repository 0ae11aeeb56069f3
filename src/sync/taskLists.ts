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

// Tasks run in the order of their list. The reset comes first, because the others read after it; a keyboard's
// settings tell which Fn layer its keys are read for.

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

/** The upgrade comes last: what the user changed before it is written first. */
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
