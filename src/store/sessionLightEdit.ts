/*
 * Keeps a set of light frames with undo and redo lists, and passes frames between this editor and
 * the device record. Undo and redo move single frames between the two lists and `totalFrame`, at
 * `currentIndex`. Reading or writing a custom layer first has `showCustomLayer` select it, then
 * leaves the index and a start value in the record. The frames of a layer reach the editor only
 * through `updateKeyboardColorsFromDJ`.
 */
import type { DJ } from '#devices/dj';
import type { FrameKeyColor } from '#devices/types';
import { showCustomLayer } from './light/requests';

type Frame = FrameKeyColor[];

/** Light editor of `uiSession`. Public API, unused here: the light page uses `state_lightCustomizationPage`. */
export interface LightEditState {
  /**
   * Position in `totalFrame` of the frame that undo and redo replace. The undo lists don't store
   * it, so a step applies to whichever frame is current then.
   */
  currentIndex: number;
  totalFrame: Frame[];
  penColor: number;
  isRandomColor: boolean;
  /** Custom layers, counted from 0. */
  selectedCustomizationLayerToRead: number;
  selectedCustomizationLayerToWrite: number;
  list_需撤回的数据: Frame[];
  list_需恢复的数据: Frame[];

  updateKeyboardColorsFromDJ(): void;
  readSeletedCustomizationLayer(): void;
  writeSelectedCustomizationLayer(): void;
  add需撤回的数据(frame: Frame): void;
  撤回自定义灯效(): void;
  恢复自定义灯效(): void;
}

const UNDO_STEPS = 10;

export function createState_灯效编辑(currentDevice: () => DJ): LightEditState {
  /** Undoes or redoes one change, depending on which list is `from`. */
  const step = (from: Frame[], to: Frame[]) => {
    // Takes the newest entry; with an empty list the step does nothing.
    const frame = from.pop();
    if (!frame) return;
    // Save the current frame before it is replaced, so that the opposite step can bring it back.
    to.push(state.totalFrame[state.currentIndex] ?? []);
    state.totalFrame[state.currentIndex] = frame;
  };

  const state: LightEditState = {
    currentIndex: 0,
    totalFrame: [],
    penColor: 0x7184f1,
    isRandomColor: false,
    selectedCustomizationLayerToRead: 0,
    selectedCustomizationLayerToWrite: 0,
    list_需撤回的数据: [],
    list_需恢复的数据: [],

    updateKeyboardColorsFromDJ() {
      // Takes the key colours without the delays. The `allKey` arrays are shared with the record,
      // not copied.
      state.totalFrame = currentDevice().灯效编辑.灯效rgb_frames.map(({ allKey }) => allKey);
    },
    readSeletedCustomizationLayer() {
      const record = currentDevice();
      if (!showCustomLayer(record, state.selectedCustomizationLayerToRead)) return;
      record.灯效编辑.读取自定义层_index = state.selectedCustomizationLayerToRead;
      record.灯效编辑.读取自定义层 = 'start_开始调用';
    },
    writeSelectedCustomizationLayer() {
      const record = currentDevice();
      if (!showCustomLayer(record, state.selectedCustomizationLayerToWrite)) return;
      record.灯效编辑.写入自定义层_index = state.selectedCustomizationLayerToWrite;
      // Fill in the index and frames before the start value below, so that the request is complete
      // once it is set. Each frame gets a delay of 0.
      record.灯效编辑.灯效rgb_frames = state.totalFrame.map((allKey) => ({ allKey, delay: 0 }));
      record.灯效编辑.写入自定义层 = 'start_开始调用';
    },
    add需撤回的数据(frame) {
      // A new change makes the undone ones obsolete, so nothing can be redone after it.
      state.list_需恢复的数据 = [];
      // Keeps the newest ten: an eleventh entry pushes out the oldest.
      state.list_需撤回的数据 = [...state.list_需撤回的数据, frame].slice(-UNDO_STEPS);
    },
    撤回自定义灯效: () => step(state.list_需撤回的数据, state.list_需恢复的数据),
    恢复自定义灯效: () => step(state.list_需恢复的数据, state.list_需撤回的数据),
  };
  return state;
}
