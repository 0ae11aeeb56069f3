import type { DJ } from '#devices/dj';
import type { DeviceProtocol, KeyboardProtocol } from '#protocol/deviceProtocol';
import { KeyboardKeyConfigSyncTask } from './keyboard/keyConfigTask';
import { KeyboardSettingsSyncTask } from './keyboard/settingsTask';
import { DeviceResetTask } from './resetTask';
import type { DeviceSyncTask, SyncEngine, SyncTaskClass } from './syncTask';

// Tasks run in the order of their list. The reset comes first, because the others read after it; a keyboard's
// settings tell which Fn layer its keys are read for.

const keyboardTaskClasses: readonly SyncTaskClass<KeyboardProtocol>[] = [
  DeviceResetTask,
  KeyboardSettingsSyncTask,
  KeyboardKeyConfigSyncTask,
];

const otherTaskClasses: readonly SyncTaskClass[] = [DeviceResetTask];

export const createTasks = (dev: DeviceProtocol, record: DJ, engine: SyncEngine): DeviceSyncTask[] =>
  dev.type === 'keyboard'
    ? keyboardTaskClasses.map((Task) => new Task(dev, record, engine))
    : otherTaskClasses.map((Task) => new Task(dev, record, engine));
