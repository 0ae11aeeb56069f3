/*
 * Supplies the starting state of the screen editor: an empty drawing board, the state of the
 * settings page and a few flags. The factories are part of the result, so that callers can get a
 * fresh state later.
 */
import type { DrawingBoard, ScreenEditorFields, ScreenSettingsPageState } from './types';

/**
 * Builds new arrays and objects on each call, so boards never share frames or undo steps. The
 * operations, optional in the type, aren't set here.
 */
const createDrawingBoard = (): DrawingBoard => ({
  drawBoardSize: {
    kbW: 160,
    kbH: 80,
    pxSize: 2,
    space: 1,
    displayScale: 1,
    rgb: '16',
    memorySize: 7,
    isCircle: false,
  },
  canvas: null,
  ctx: null,
  totalFrames: [],
  currentIndex: 0,
  frameDelay: 50,
  pen: { color: 0xffffff, size: 0 },
  screenMenu: { menu: false, time: 1 },
  undoList: [],
  redoList: [],
  maxImageFrameCount: 255,
  availableFirmwareMemory: 10 * 1024 * 1024,
});

const createScreenSettingPageState = (): ScreenSettingsPageState => ({
  eventType: null,
  isEditing: false,
  isRenamingTitle: false,
  currentItemId: '',
  screenLayers: [],
  showSyncDateButton: false,
  showSwitchLanguageButton: false,
  showSyncSystemInfoButton: false,
  showSwitchMenuButton: false,
});

export const screenEditor = (): ScreenEditorFields => ({
  drawingBoard: createDrawingBoard(),
  createDrawingBoard,
  state_screenSettingsPage: createScreenSettingPageState(),
  createScreenSettingPageState,
  screenSettingsDemo: { mask: false, maskNoProgress: false },
  isCanvasLoaded: false,
  needGray: false,
});
