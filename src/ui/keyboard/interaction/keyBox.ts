import { appStore } from '#store';
import type { TemplateComponent } from '#ui/kit/runtime/templateComponent';
import { legendOrName } from '../labels/keyText';
import { describeBinding } from './bindingText';
import { hydrateKeyBox, hydrateKeyboard, isExcluded, type KeyExclusion } from './hitAreas';
import { KeyBindingTip } from './keyTip';
import { isLockedKnob, isPointerTaken, toggleKeySelection } from './selection';

/** Marks the key as hovered and says what it does, above the element that `anchor` answers. */
function hoverKey(key: string, entered: boolean, anchor: () => Element | null | undefined): void {
  const cell = appStore.keyboardState.keys[key];
  // Whatever has changed since the key was entered: it may even be another keyboard's by now.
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
  /** Switches off hovering or selecting altogether. */
  readonly excludeEffectType?: 'hover' | 'current';
}

/** Makes the picture of one key answer to the pointer. Answers the function that ends it. */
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
    // A key that goes away under the pointer is never left.
    if (isHovered) hoverKey(keyCode, false, anchor);
  };
}

/** Makes the picture of a whole keyboard answer to the pointer. Answers the function that ends it. */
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
  // The key's element in the last of the layers that show it.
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
