import { appStore } from '#store';
import type { TemplateComponent } from '#ui/kit/runtime/templateComponent';
import { legendOrName } from '../labels/keyText';
import { describeBinding } from './bindingText';
import { hydrateKeyBox, hydrateKeyboard, isExcluded, type KeyExclusion } from './hitAreas';
import { KeyBindingTip } from './keyTip';
import { isLockedKnob, isPointerTaken, toggleKeySelection } from './selection';

/**
 * Updates a key's hover state, and shows or hides the tip that says what the key does. The tip stands above the element
 * that `anchor` returns.
 */
function hoverKey(key: string, entered: boolean, anchor: () => Element | null | undefined): void {
  const cell = appStore.keyboardState.keys[key];
  // Always handle leaving: the conditions checked below may have changed since the pointer entered the key.
  if (!entered) {
    if (cell) cell.isHover = false;
    KeyBindingTip.hide();
    return;
  }
  if (!cell || isPointerTaken() || isLockedKnob(key)) return;
  cell.isHover = true;
  const { text, needsFn } = describeBinding(key);
  const element = text ? anchor() : undefined;
  if (element) KeyBindingTip.show(legendOrName(key), text, element, needsFn);
}

export interface KeyBoxOptions extends KeyExclusion {
  /** The picture of one key. */
  readonly ui: TemplateComponent;
  readonly keyCode: string;
  readonly isKnobRect?: boolean;
  /** Turns off hovering ("hover") or selecting ("current"). */
  readonly excludeEffectType?: 'hover' | 'current';
}

/** Lets the user hover and select the picture of one key. Returns a cleanup function. */
export function createKeyBox(options: KeyBoxOptions): () => void {
  const { ui, keyCode, isKnobRect = false, excludeEffectType } = options;
  const stateRoot = (state: string) => ui.status[state]?.root;
  const anchor = () => {
    if (appStore.shouldShowDisabledStatus(keyCode)) return stateRoot('disabled');
    if (appStore.shouldShowChangedStatus(keyCode)) return stateRoot('changed');
    return appStore.checkIsSystemKey(keyCode) ? stateRoot('systemKey') : undefined;
  };
  let isHovered = false;
  const release = hydrateKeyBox({
    ui,
    keyCode,
    isKnobRect,
    onHover(key, entered) {
      if (excludeEffectType === 'hover' || isExcluded(options, key)) return;
      isHovered = entered;
      hoverKey(key, entered, anchor);
    },
    onSelect(key, primary) {
      if (excludeEffectType !== 'current' && !isExcluded(options, key)) toggleKeySelection(key, primary);
    },
  });
  return () => {
    release();
    // The browser sends no `mouseleave` for a key that is removed under the pointer.
    if (isHovered) hoverKey(keyCode, false, anchor);
  };
}

/** Lets the user hover and select the keys of a keyboard picture. Returns a cleanup function. */
export function addKeySelectionAndMappingEffects(
  picture: TemplateComponent,
  keysToExclude?: ReadonlySet<string>,
  excludeConditions?: () => boolean,
  excludeEffectType?: 'hover' | 'current',
  knobKeyCodes?: readonly string[],
): () => void {
  const limits = { keysToExclude, excludeConditions };
  const isKnobOnFnLayer = (key: string) => !!appStore.isFnLayer && appStore.knobKeyCodes.includes(key);
  const isDeaf = (key: string, effect: 'hover' | 'current') =>
    excludeEffectType === effect || isExcluded(limits, key) || isKnobOnFnLayer(key);
  // The drawings of the states lie on top of each other: take the key's topmost visible element.
  const anchor = (key: string) =>
    picture.arr.map(({ id }) => id[key]).findLast((element) => element && element.style.display !== 'none');
  return hydrateKeyboard({
    ui: picture,
    knobKeyCodes,
    keysToExclude,
    onHover: (key, entered) => isDeaf(key, 'hover') || hoverKey(key, entered, () => anchor(key)),
    onCurrent: (key, primary) => isDeaf(key, 'current') || toggleKeySelection(key, primary),
  });
}
