import type { DJ } from '#devices/dj';
import { getString, type TextKey } from '#i18n/text';
import type { WorkEntry } from '#services/kv/items';
import { notify, notifyOnFailure } from '#services/notify';
import { coversScreenPage } from '../busyLock';
import type { AppStore } from '../index';
import { DrawingBoard } from './drawingBoard';
import { refuseWireless, requestScreenWrite } from './requests';
import { makeWatermarkImage } from './watermark';

interface ScreenSettingsPageState {
  /** The screen request whose outcome is awaited, and the device that it was made of. */
  eventType: string | null;
  awaitedDevice: DJ | undefined;
  isRenamingTitle: boolean;
  currentItemId: string;
  /** These follow the current device's screen. */
  readonly screenLayers: readonly string[];
  readonly showSyncDateButton: boolean;
  readonly showSwitchLanguageButton: boolean;
  readonly showSyncSystemInfoButton: boolean;
  readonly showSwitchMenuButton: boolean;
}

/** The pixel board on which pictures for device screens are drawn, and their ways to the screen and the library. */
export interface ScreenEditor {
  drawingBoard: DrawingBoard;
  /** The stored animation on the board, which the next animation that is saved replaces. */
  readonly editedScreenWork: WorkEntry | undefined;
  state_screenSettingsPage: ScreenSettingsPageState;
  createScreenSettingPageState(): ScreenSettingsPageState;
  screenSettingsDemo: {
    /** The current device's screen is at work; pages show its progress. */
    readonly mask: boolean;
    /** A picture is being imported, opened or saved. */
    maskNoProgress: boolean;
  };
  /** Nothing in the application reads it. */
  readonly isCanvasLoaded: boolean;
  /** Imported pictures are turned into black and white. Nothing in the application reads it. */
  readonly needGray: boolean;
  /** The tile behind a preview. */
  readonly waterMark: string | undefined;

  /** Shows the spinner until the work ends, however it ends. */
  withScreenSpinner<T>(work: () => Promise<T>): Promise<T>;
  writeScreenPicture(): void;
  handleWriteGif(): void;
  /** Takes the payload of a stored or shared work. The board keeps its frames. */
  handleWriteScreenWork(payload: Uint8Array | Promise<Uint8Array>): Promise<void>;
  /** Takes the id of a stored work, or on the community page the md5 of a shared one. */
  handleEditScreenWork(key: string): Promise<void>;
  saveScreenPicture(name: string): Promise<void>;
  saveScreenAnimation(name: string): Promise<void>;
  /** Runs on every change of the UI language. */
  initWaterMark(): void;
}

type ScreenWorks = typeof import('./screenWorks');

const onlyLayer = ['1'];

function createPageState(store: AppStore): ScreenSettingsPageState {
  const screen = () => store.getCurrentDevice().deviceType.other?.screen;
  const isKeyboard = () => store.getCurrentDevice().deviceType.type === 'keyboard';
  return {
    eventType: null,
    awaitedDevice: undefined,
    isRenamingTitle: false,
    currentItemId: '',
    get screenLayers() {
      return screen()?.layer ?? onlyLayer;
    },
    get showSyncDateButton() {
      return screen()?.date === true;
    },
    get showSwitchLanguageButton() {
      return screen()?.canSwitchLanguage === true && isKeyboard();
    },
    // Some receivers claim it, but none has a command for readings.
    get showSyncSystemInfoButton() {
      return screen()?.canSyncSystemInfo === true && isKeyboard();
    },
    get showSwitchMenuButton() {
      return screen()?.canSwitchMenu === true && !isKeyboard();
    },
  };
}

export const screenEditor = (store: AppStore): ScreenEditor => {
  let waterMark: string | undefined;
  // They bring the compression and the GIF codecs, which the start doesn't need.
  const withWorks = <T>(failure: TextKey, work: (operations: ScreenWorks) => Promise<T>) =>
    notifyOnFailure(failure, () => store.withScreenSpinner(() => import('./screenWorks').then(work)));

  return {
    drawingBoard: new DrawingBoard(),
    get editedScreenWork() {
      const { openedWorkId } = store.drawingBoard;
      return openedWorkId === undefined
        ? undefined
        : store.screenPicsInDb.find(({ id }) => id === openedWorkId);
    },
    state_screenSettingsPage: createPageState(store),
    createScreenSettingPageState: () => createPageState(store),
    screenSettingsDemo: {
      get mask() {
        return coversScreenPage(store.getCurrentDevice());
      },
      maskNoProgress: false,
    },
    get isCanvasLoaded() {
      return store.drawingBoard.ctx !== null;
    },
    get needGray() {
      return store.drawingBoard.drawBoardSize.rgb === 'single';
    },
    // Drawn when it is first shown: at the change of language the new texts are still loading.
    get waterMark() {
      waterMark ??= makeWatermarkImage(getString('预览'));
      return waterMark;
    },
    initWaterMark() {
      waterMark = undefined;
    },

    async withScreenSpinner(work) {
      store.screenSettingsDemo.maskNoProgress = true;
      try {
        return await work();
      } finally {
        store.screenSettingsDemo.maskNoProgress = false;
      }
    },
    writeScreenPicture() {
      const { currentFrame, frameDelay } = store.drawingBoard;
      requestScreenWrite(store, currentFrame ? [currentFrame] : [], frameDelay);
    },
    handleWriteGif() {
      const { totalFrames, frameDelay } = store.drawingBoard;
      if (totalFrames.length >= 2) requestScreenWrite(store, totalFrames, frameDelay);
      else if (!refuseWireless(store.getCurrentDevice())) notify('info', '生成动画至少需要两帧');
    },
    handleWriteScreenWork(payload) {
      const record = store.getCurrentDevice();
      return withWorks('写入失败', async ({ writeWork }) => writeWork(store, record, await payload));
    },
    handleEditScreenWork(key) {
      const record = store.getCurrentDevice();
      return withWorks('加载失败', ({ editWork }) => editWork(store, record, key));
    },
    saveScreenPicture: (name) =>
      withWorks('保存图片失败', ({ saveBoard }) => saveBoard(store, 'image', name)),
    saveScreenAnimation: (name) =>
      withWorks('保存动画失败', ({ saveBoard }) => saveBoard(store, 'gif', name)),
  };
};
