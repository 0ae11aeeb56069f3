import { notify } from '#services/notify';
import { appStore } from '#store';

export const isRecordingMacro = () => appStore.宏编辑.isRecord !== 'stop';

/** True, with a word to the user, while a macro recording forbids what was asked for. */
export function refuseWhileRecording(): boolean {
  const isRecording = isRecordingMacro();
  if (isRecording) notify('error', '请先停止录制');
  return isRecording;
}
