import type { DJ } from '#devices/dj';
import { type TextKey, wirelessWriteNotice } from '#i18n/text';
import { notify } from '#services/notify';
import { messageBus } from '#services/streams';
import { coversScreenPage } from '../busyLock';
import type { AppStore } from '../index';
import { boardSizeFor, frameLimit, LONGEST_FRAME, longestInterval } from './boardSize';

interface RequestKind {
  /** The page's `eventType` while it waits for this request. */
  readonly marker: string;
  readonly outcome?: readonly [success: TextKey, failure: TextKey];
}

const requestKinds = {
  写入事件: { marker: '写入事件', outcome: ['写入成功', '写入失败'] },
  同步时间事件: { marker: '同步时间事件', outcome: ['同步时间成功', '同步时间失败'] },
  清除屏幕事件: { marker: '清除屏幕事件', outcome: ['清除屏幕成功', '清除屏幕失败'] },
  中英切换开关事件: { marker: '切换语言事件', outcome: ['切换语言成功', '切换语言失败'] },
  写入屏幕播放事件: { marker: '写入屏幕播放事件' },
} as const satisfies Record<string, RequestKind>;

/** A field of `屏幕设置` (screen settings) that requests something from the screen. */
export type ScreenRequest = keyof typeof requestKinds;

const IDLE = 'none_调用结束';

/** Returns false if the same request is still open, or the device is disconnected. */
export function requestScreen(
  store: AppStore,
  request: ScreenRequest,
  record = store.getCurrentDevice(),
): boolean {
  const screen = record.屏幕设置;
  if (!record.isOnline || screen[request] !== IDLE) return false;
  screen.state = { progress: coversScreenPage(record) ? screen.state.progress : 0, errMsg: '' };
  screen[request] = 'start_开始调用';
  const page = store.state_screenSettingsPage;
  if (page.eventType === null) {
    page.eventType = requestKinds[request].marker;
    page.awaitedDevice = record;
  }
  return true;
}

/**
 * Ends a request and shows its result on any page. Failures are always shown, success only if the screen page's
 * `eventType` waits for this request.
 */
export function endScreenRequest(store: AppStore, record: DJ, request: ScreenRequest, errMsg = ''): void {
  const screen = record.屏幕设置;
  if (screen[request] === IDLE) return;
  screen[request] = IDLE;
  screen.state = { progress: 0, errMsg };
  const { marker, outcome }: RequestKind = requestKinds[request];
  const page = store.state_screenSettingsPage;
  const isAwaited = page.eventType === marker && page.awaitedDevice === record;
  if (request === '写入事件' && !errMsg) store.drawingBoard.keep(screen.needUploadPic);
  if (isAwaited) page.eventType = null;
  if (outcome && errMsg) notify('error', outcome[1]);
  else if (outcome && isAwaited) notify('success', outcome[0]);
}

/** Keyboards accept pictures only over USB. */
export const isWirelessKeyboard = ({ deviceType: { type, connect } }: DJ): boolean =>
  type === 'keyboard' && (connect === '24g' || connect === 'bt');

/** Returns true, and shows a message, if the device accepts no pictures over its current connection. */
export function refuseWireless(record: DJ): boolean {
  if (!isWirelessKeyboard(record)) return false;
  messageBus.next({ type: 'info', message: wirelessWriteNotice() });
  return true;
}

/** Returns true, and shows a message, if the screen doesn't accept that many frames. */
export function notifyIfTooLong(frameCount: number, limit: number): boolean {
  if (frameCount <= limit) return false;
  messageBus.next({ type: 'error', message: ['帧数超过最大限制', `(${limit})`] });
  return true;
}

/**
 * Writes one frame as a still picture, or several as an animation. Shows a message if that isn't possible, but does
 * nothing while an earlier write is open.
 */
export function requestScreenWrite(
  store: AppStore,
  frames: readonly string[],
  frameDelay: number,
  record = store.getCurrentDevice(),
): void {
  if (refuseWireless(record)) return;
  const { id, other } = record.deviceType;
  const size = boardSizeFor(other?.screen);
  if (notifyIfTooLong(frames.length, frameLimit(size, id))) return;
  if (!record.isOnline) notify('error', '写入失败');
  if (!requestScreen(store, '写入事件', record)) return;
  const screen = record.屏幕设置;
  const interval = Math.min(frameDelay, longestInterval(frames.length, size, id));
  // Tolerate 5 ms too much: GIF files store steps of 10 ms, so a frame of 255 ms is saved with 260 ms.
  const repeats = frames.length > 1 ? Math.ceil((interval - 5) / LONGEST_FRAME) || 1 : 1;
  screen.frameDelay = Math.round(interval / repeats);
  screen.屏幕尺寸 = { w: size.kbW, h: size.kbH, rgb: size.rgb };
  screen.needUploadPic = frames.flatMap((frame) => Array<string>(repeats).fill(frame));
}

/** Whether the light effect keeps the connection busy, so that system readings can't be sent. */
export const forbidsSystemInfo = ({ light: { lightType } }: DJ): boolean =>
  lightType === 'LightScreenColor' || lightType.includes('LightMusicFollow');

export function startSystemInfoSync(store: AppStore, record = store.getCurrentDevice()): void {
  const screen = record.屏幕设置;
  if (!store.isUseIotSDK) store.showIotRequiredPrompt = true;
  else if (forbidsSystemInfo(record)) notify('error', '当前灯效模式不支持系统信息同步');
  else if (screen.是否开启系统信息同步) notify('info', '系统信息同步已处于开启状态');
  else {
    screen.是否开启系统信息同步 = true;
    notify('success', '系统信息同步已开启');
  }
}

/** With `time`, in seconds, a receiver's screen keeps changing its picture. Without, it shows the next picture. */
export function requestPlayMode(store: AppStore, time?: number): void {
  const screen = store.getCurrentDevice().屏幕设置;
  screen.screenMenu = { menu: time !== undefined, time: time ?? screen.screenMenu.time };
  requestScreen(store, '写入屏幕播放事件');
}

export const screenRequests = Object.keys(requestKinds) as ScreenRequest[];
