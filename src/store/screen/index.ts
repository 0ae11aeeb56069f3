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
  /** The pending screen request whose success will be shown, and its device. */
  eventType: string | null;
  awaitedDevice: DJ | undefined;
  /** Set when a work is opened on the board, until the next save or change of device. Public API, unused here. */
  isEditing: boolean;
  isRenamingTitle: boolean;
  currentItemId: string;
  /** This and the following fields depend on the current device's screen. */
  readonly screenLayers: readonly string[];
  readonly showSyncDateButton: boolean;
  readonly showSwitchLanguageButton: boolean;
  readonly showSyncSystemInfoButton: boolean;
  readonly showSwitchMenuButton: boolean;
}

/** Draws pictures and animations for device screens, writes them to the device, and saves them. */
export interface ScreenEditor {
  drawingBoard: DrawingBoard;
  /** Public API, unused here. */
  createDrawingBoard(): DrawingBoard;
  /** The stored animation that is being edited on the board. Saving an animation replaces it. */
  readonly editedScreenWork: WorkEntry | undefined;
  state_screenSettingsPage: ScreenSettingsPageState;
  createScreenSettingPageState(): ScreenSettingsPageState;
  screenSettingsDemo: {
    /** Whether a progress display covers the page, for example while a picture is written to the screen. */
    readonly mask: boolean;
    /** Whether a spinner covers the page, for example while a picture is being imported. */
    maskNoProgress: boolean;
  };
  /** Public API, unused here. */
  readonly isCanvasLoaded: boolean;
  /** Whether imported pictures are converted to black and white. Public API, unused here. */
  readonly needGray: boolean;
  /** Data URL of the watermark behind enlarged previews. */
  readonly waterMark: string | undefined;

  withScreenSpinner<T>(work: () => Promise<T>): Promise<T>;
  writeScreenPicture(): void;
  handleWriteGif(): void;
  /** Writes a stored or shared work to the screen. The drawing board keeps its own frames. */
  handleWriteScreenWork(payload: Uint8Array | Promise<Uint8Array>): Promise<void>;
  /** `key` is the `id` of a stored work, or on the community page the `md5` of a shared work. */
  handleEditScreenWork(key: string): Promise<void>;
  saveScreenPicture(name: string): Promise<void>;
  saveScreenAnimation(name: string): Promise<void>;
  /** Call this when the UI language has changed, since the watermark contains text. */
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
    isEditing: false,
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
    // Some receivers have this option too, but no command for system readings.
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
  // Loaded on demand: the start-up doesn't need the compression and the GIF codecs.
  const withWorks = <T>(failure: TextKey, work: (operations: ScreenWorks) => Promise<T>) =>
    notifyOnFailure(failure, () => store.withScreenSpinner(() => import('./screenWorks').then(work)));

  return {
    drawingBoard: new DrawingBoard(),
    createDrawingBoard: () => new DrawingBoard(),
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
    // Create the watermark on first use: when the language changes, the new texts are still loading.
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
