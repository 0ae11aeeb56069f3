import type { DJ } from '#devices/dj';
import { type TextKey, wirelessWriteNotice } from '#i18n/text';
import { notify } from '#services/notify';
import { messageBus } from '#services/streams';
import { coversScreenPage } from '../busyLock';
import type { AppStore } from '../index';
import { boardSizeFor, frameLimit, LONGEST_FRAME, longestInterval } from './boardSize';

interface RequestKind {
  /** Its name as the page's `eventType`. */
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

/** A field of `屏幕设置` by which something is asked of the screen. */
export type ScreenRequest = keyof typeof requestKinds;

const IDLE = 'none_调用结束';

/** Returns false when the same request is still open or the device has left. */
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
 * Ends a request and tells its outcome, whichever page is shown. Only the awaited request tells of its success; a
 * failure is always told.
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

/** Keyboards take pictures only over their cable. */
export const isWirelessKeyboard = ({ deviceType: { type, connect } }: DJ): boolean =>
  type === 'keyboard' && (connect === '24g' || connect === 'bt');

/** Tells the user when the device takes no pictures on its present connection. */
export function refuseWireless(record: DJ): boolean {
  if (!isWirelessKeyboard(record)) return false;
  messageBus.next({ type: 'info', message: wirelessWriteNotice() });
  return true;
}

/** Tells the user when a screen doesn't take that many frames. */
export function notifyIfTooLong(frameCount: number, limit: number): boolean {
  if (frameCount <= limit) return false;
  messageBus.next({ type: 'error', message: ['帧数超过最大限制', `(${limit})`] });
  return true;
}

/**
 * The one way to a screen for pictures: one frame is a still picture, several are an animation. The user is told why
 * nothing is requested; a write that is still open is left alone in silence.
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
  // A GIF tells tens of milliseconds: one with the longest frames says 260. The screen gets what it takes.
  const repeats = frames.length > 1 ? Math.ceil((interval - 5) / LONGEST_FRAME) || 1 : 1;
  screen.frameDelay = Math.round(interval / repeats);
  screen.屏幕尺寸 = { w: size.kbW, h: size.kbH, rgb: size.rgb };
  screen.needUploadPic = frames.flatMap((frame) => Array<string>(repeats).fill(frame));
}

/** These effects keep the keyboard's connection busy with colours. */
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

/** With a time in seconds a receiver's screen shows its pictures in turn; without one it goes to the next. */
export function requestPlayMode(store: AppStore, time?: number): void {
  const screen = store.getCurrentDevice().屏幕设置;
  screen.screenMenu = { menu: time !== undefined, time: time ?? screen.screenMenu.time };
  requestScreen(store, '写入屏幕播放事件');
}

export const screenRequests = Object.keys(requestKinds) as ScreenRequest[];
