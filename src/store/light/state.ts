import { deepEqual } from '#base/equality';
import type { DJ } from '#devices/dj';
import type { LightFrame, LightTypeName } from '#devices/types';
import { isDesktopBuild } from '#services/build/buildCompany';
import { isAwakeForUser } from '../deviceOnShow';
import type { AppStore } from '../index';
import { copyFrames, frameContent, frameOperations, setKeyColours } from './frames';
import { previewOperations } from './preview';
import { openPictureRequests, requestOperations } from './requests';
import type { LightCustomizationPageState, LightEditor, LightWriteOp } from './types';
import { pictureOperations, storedLightOperations, workOperations } from './workOperations';

const MAX_FRAMES = 255;
const PEN_COLOR = 0x7184f1;

export const lightEditor = (store: AppStore): LightEditor => {
  /** For each model ID, the record that was last current. */
  const lastRecords = new Map<number | undefined, DJ>();

  /**
   * The frames last copied automatically from or to each sleeping or disconnected device's record. If the record's
   * frames still equal these, the user hasn't edited them, and a newer copy may overwrite them.
   */
  const copiedFrames = new WeakMap<DJ, LightFrame[]>();

  /** Undo and redo steps of each record. The editor itself is replaced when another device becomes current. */
  const histories = new WeakMap<DJ, Pick<LightCustomizationPageState, 'undoList' | 'redoList'>>();

  /** Contents of all saved or written frames: undo steps and other records have copies, so don't compare objects. */
  const kept = new Set(['']);

  const createState = (): LightCustomizationPageState => {
    let ownFrames: LightFrame[] = [];
    const self = () => editor;
    const editor: LightCustomizationPageState = {
      ...frameOperations(store, self),
      ...previewOperations(store, self),
      ...requestOperations(store, self),
      ...pictureOperations(store, self),
      ...workOperations(store, self),
      keyboardImageSize: { kbW: 160, kbH: 80 },
      keyboardSvg: null,
      frameDelay: 50,
      isRandomColor: false,
      penColor: PEN_COLOR,
      prevPenColor: PEN_COLOR,
      penColorPickerOn: false,
      selectedCustomizationLayerToRead: 1,
      selectedCustomizationLayerToWrite: 1,
      isRenaming: false,
      isEditing: false,
      currentItemId: '0',
      hideFrameDelay: false,
      MAX_FRAMES,
      get totalFrames() {
        const { 灯效编辑, deviceType } = store.getCurrentDevice();
        return deviceType.id === undefined ? ownFrames : 灯效编辑.灯效rgb_frames;
      },
      set totalFrames(frames) {
        ownFrames = copyFrames(frames);
        const { 灯效编辑, deviceType } = store.getCurrentDevice();
        if (deviceType.id !== undefined && frames.length <= MAX_FRAMES) 灯效编辑.灯效rgb_frames = frames;
      },
      currentIndex: 0,
      undoList: [],
      redoList: [],
      ...histories.get(store.getCurrentDevice()),
      isPlayingPreview: false,
      _previewAnimationVersion: 0,
    };
    return editor;
  };

  const offers = (effect: LightTypeName) =>
    store.debug || store.getCurrentDevice().light.data[effect] !== undefined;

  return {
    ...storedLightOperations(store),
    state_lightCustomizationPage: createState(),
    createLightCustomizationPageState: createState,
    get eventStarted() {
      return openPictureRequests(store.getCurrentDevice()).length > 0;
    },
    get currentLightWriteOp(): LightWriteOp | null {
      const request = openPictureRequests(store.getCurrentDevice()).find((open) => open !== '读取自定义层');
      if (!request) return null;
      const kind = request === '写入动态灯效' ? 'dynamic' : 'customization';
      return { kind, startDeviceIdAddr: store.getCurrentDeviceIdAddr() };
    },
    shouldUpdateKeyboardColors: false,
    isColorPickerOpen: false,
    get lightCustomizationData() {
      const { light, 灯效编辑 } = store.getCurrentDevice();
      return light.data[light.lightType] ? 灯效编辑 : null;
    },
    get supportDynamicLightEffects() {
      return offers('LightUserColor');
    },
    get supportStaticLightEffects() {
      return offers('LightUserPicture');
    },
    isAILightEffectsGeneratingOrSaving: false,
    hasUnsavedAiEffect: false,
    shouldResetLightSyncContext: false,
    // Public API: always false, whatever the start-up assigns.
    get isWin11System() {
      return false;
    },
    set isWin11System(_ignored) {},
    keepFrames(frames) {
      for (const frame of frames) kept.add(frameContent(frame));
    },
    get hasUnsavedFrames() {
      const drawings = [...lastRecords.values()].flatMap(({ 灯效编辑 }) => 灯效编辑.灯效rgb_frames);
      return drawings.some((frame) => !kept.has(frameContent(frame)));
    },
    /**
     * A keyboard has one record for each connection, and a new one after a replug. This copies the frames of the
     * model's previous record, unless the current record has its own. Own frames are replaced if they are an earlier
     * copy that hasn't changed since. The choices for a screen can't be read from the device, so they are copied
     * whenever the connection changes.
     */
    takeDrawingAlong() {
      const record = store.getCurrentDevice();
      // Set this for a new record at the same address, too: after such a replug, the editor and its undo steps stay.
      const { undoList, redoList } = store.state_lightCustomizationPage;
      histories.set(record, { undoList, redoList });
      const { 灯效编辑: own, deviceType } = record;
      const last = lastRecords.get(deviceType.id);
      if (last === record) return;
      lastRecords.set(deviceType.id, record);
      if (!last) return;
      const hasGoneOver = !isAwakeForUser(last) && last.deviceType.connect !== deviceType.connect;
      if (hasGoneOver) record.屏幕设置.takeChoices(last.屏幕设置);
      const isBack = hasGoneOver && deepEqual(own.灯效rgb_frames, copiedFrames.get(record));
      if (!isBack && own.灯效rgb_frames.length > 0) return;
      const brought = copyFrames(last.灯效编辑.灯效rgb_frames);
      // Let the user undo the copy: the record may belong to another keyboard of the same model.
      if (own.灯效rgb_frames.length > 0 && !deepEqual(own.灯效rgb_frames, brought)) {
        store.state_lightCustomizationPage.addUndoList();
      }
      own.灯效rgb_frames = brought;
      for (const one of [last, record]) if (!isAwakeForUser(one)) copiedFrames.set(one, copyFrames(brought));
    },
    updateKeyboardColorsFromDJ() {
      setKeyColours(store.keyboardState, store.getCurrentDevice().灯效编辑.灯效rgb_frames[0]?.allKey ?? []);
    },
    shouldShowLightSyncPage() {
      const { type, supportsLightSync } = store.getCurrentDevice().deviceType;
      return isDesktopBuild && store.getPlatform() !== 'mac' && type === 'keyboard' && !!supportsLightSync;
    },
  };
};
