import { appStore } from '#store';
import { LightPageSubpage } from '#store/navigation';
import type { TemplateComponent } from '#ui/kit/runtime/templateComponent';
import { hydrateKeyboard, isExcluded, type KeyExclusion } from './hitAreas';

/** Whether the user can paint the keys: not on the tabs for light effects (灯光) and the side light (灯带). */
export const isPaintable = (): boolean =>
  appStore.current灯光设置页SubpageIndex !== LightPageSubpage.灯光 &&
  appStore.current灯光设置页SubpageIndex !== LightPageSubpage.灯带;

export function hoverPaintedKey(key: string, entered: boolean): void {
  const cell = appStore.keyboardState.keys[key];
  if (cell) cell.isHover = entered;
}

/**
 * Selects the key and paints it in the pen's colour. If the colour picker is on, the pen takes the key's colour
 * instead, and the picker is turned off.
 */
export function applyBrushToKey(key: string, primary: boolean): void {
  const cell = appStore.keyboardState.keys[key];
  if (!primary || !cell) return;
  cell.isSelected = true;
  const editor = appStore.state_lightCustomizationPage;
  if (editor.penColorPickerOn) {
    editor.penColor = cell.keyColor;
    editor.penColorPickerOn = false;
  } else {
    cell.keyColor = editor.penColor;
  }
  appStore.当前选中按键_单键 = key;
  if (!appStore.当前选中按键_多键.includes(key))
    appStore.当前选中按键_多键 = [...appStore.当前选中按键_多键, key];
}

export type ColorBrushOptions = KeyExclusion;

/** Lets the user paint the keys of a picture. Returns a cleanup function, or undefined if painting is off. */
export function addColorBrushEffects(
  picture: TemplateComponent,
  keysToExclude?: ReadonlySet<string>,
  excludeConditions?: () => boolean,
): (() => void) | undefined {
  if (!isPaintable() || Object.keys(appStore.keyboardState.keys).length === 0) return undefined;
  const exclusion = { keysToExclude, excludeConditions };
  return hydrateKeyboard({
    ui: picture,
    knobKeyCodes: appStore.knobKeyCodes,
    onHover: (key, entered) => isExcluded(exclusion, key) || hoverPaintedKey(key, entered),
    onCurrent: (key, primary) => isExcluded(exclusion, key) || applyBrushToKey(key, primary),
  });
}
