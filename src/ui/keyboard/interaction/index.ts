import { addColorBrushEffects } from './brush';
import { openColorPicker } from './colorPicker';
import { getClipPathId, getDefRects, hydrateKeyBox, hydrateKeyboard, updateKeyboard } from './hitAreas';
import { addKeySelectionAndMappingEffects } from './keyBox';
import { KeyBindingTip } from './keyTip';

/** Public API, of which pages use only `KeyTip`. */
export const KeyboardSvgInteraction = {
  openColorPicker,
  hydrateKeyboard,
  hydrateKeyBox,
  updateKeyboard,
  getClipPathId,
  getDefRects,
  addColorBrushEffects,
  addKeySelectionAndMappingEffects,
  KeyTip: KeyBindingTip,
};
