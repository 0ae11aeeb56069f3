import { getDeviceLayout } from '#profiles/layouts/genericLayouts';
import { CalibrationLayoutView } from './CalibrationLayoutView';
import { KeyMatrixView } from './KeyMatrixView';
import { LightPaintLayoutView } from './LightPaintLayoutView';
import { VirtualKeyboardView } from './VirtualKeyboardView';

/** Keyboards drawn as plain rectangles. Public API, unused here. */
export const KeyboardLayouts = {
  getDeviceLayout,
  键盘布局: KeyMatrixView,
  键盘校准布局: CalibrationLayoutView,
  虚拟键盘布局: VirtualKeyboardView,
  灯效键盘布局: LightPaintLayoutView,
};
