/*
 * Builds and places a single floating tip in the page body. `show` calls `init`, which creates the
 * element on first use, then fills in the text lines, makes the tip visible and moves it to the
 * anchor. `hide` only switches its display off, so the element stays in the page for the next key.
 * Both record the visibility in the store.
 */
import { appStore } from '#store';
import { palette } from '#ui/artwork/palette';
import { keyJoinSeparator } from './bindingText';
import styles from './keyTip.module.css';

const keyJoinSeparatorColor = '#48A291';

function span(text: string, colour: string): HTMLSpanElement {
  const element = document.createElement('span');
  element.textContent = text;
  element.style.setProperty('color', colour, 'important');
  return element;
}

/** Appends a text like "Ctrl + C". The " + " has a colour of its own. */
function appendJoinedKeyText(element: Element, text: string, colour: string): void {
  for (const [index, part] of text.split(keyJoinSeparator).entries()) {
    if (index > 0) element.append(span(keyJoinSeparator, keyJoinSeparatorColor));
    element.append(span(part, colour));
  }
}

const block = (className = '') => Object.assign(document.createElement('div'), { className });

/** Tip above the hovered key that shows what the key does. All pictures share its one element. */
export const KeyBindingTip = {
  tipElement: undefined as HTMLDivElement | undefined,

  init(): HTMLDivElement {
    if (!KeyBindingTip.tipElement) {
      const element = block(styles.tip);
      element.id = 'key-binding-tip';
      element.append(block(styles.arrow));
      element.style.display = 'none';
      document.body.append(element);
      KeyBindingTip.tipElement = element;
    }
    return KeyBindingTip.tipElement;
  },

  show(keyText: string, bindingText: string, anchor: Element, needsFn = false): void {
    const tip = KeyBindingTip.init();
    const keyLine = block(styles.key);
    if (needsFn) keyLine.append(span('Fn', '#FF0000'), span(keyJoinSeparator, keyJoinSeparatorColor));
    keyLine.append(span(keyText, palette.ink));
    const bindingLine = block(styles.binding);
    appendJoinedKeyText(bindingLine, bindingText, palette.ink);
    // The arrow is the last child, and this argument is read before the old children are removed.
    // Putting it last again keeps that true for the next call.
    tip.replaceChildren(keyLine, block(styles.divider), bindingLine, tip.lastElementChild!);
    tip.style.display = 'block';

    // The rectangle is relative to the viewport. `--middle` keeps that, while `left` and `top` add
    // the scroll offset: with `key.left` 100, `key.width` 40 and `scrollX` 20, `--middle` is 120px
    // and `left` is 140px.
    const key = anchor.getBoundingClientRect();
    const middle = key.left + key.width / 2;
    tip.style.setProperty('--middle', `${middle}px`);
    tip.style.left = `${middle + window.scrollX}px`;
    tip.style.top = `${key.top + window.scrollY - 8}px`;
    appStore.isKeyTipVisible = true;
  },

  hide(): void {
    if (!KeyBindingTip.tipElement) return;
    KeyBindingTip.tipElement.style.display = 'none';
    appStore.isKeyTipVisible = false;
  },
};
