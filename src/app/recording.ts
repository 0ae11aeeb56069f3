import { notify } from '#services/notify';
import { appStore } from '#store';

export const isRecordingMacro = () => appStore.宏编辑.isRecord !== 'stop';

/** Returns true, and shows a message, if a macro is being recorded. */
export function refuseWhileRecording(): boolean {
  const isRecording = isRecordingMacro();
  if (isRecording) notify('error', '请先停止录制');
  return isRecording;
}
