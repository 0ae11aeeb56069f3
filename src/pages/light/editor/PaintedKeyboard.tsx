import { type KeyboardEvent, type MouseEvent, type PointerEvent, useEffect, useRef } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { type AutoFrames, Stroke } from '#store/light/stroke';
import { isOnBoard, typedKey } from '#ui/keyboard/interaction/boardKeys';
import { applyBrushToKey } from '#ui/keyboard/interaction/brush';
import { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { LightKeyboard } from '../LightKeyboard';
import { cellsBetween, type Point } from '../screen/strokes';
import styles from './editor.module.css';

const PRIMARY = 1;
/** Distance between checked points, in pixels: less than a key, but not 1, because `elementFromPoint` is slow. */
const STRIDE = 8;

const isOnPicture = ({ target }: Pick<Event, 'target'>) =>
  target instanceof Element && target.closest('.lightSettingsKeyboardSvg') !== null;

/** A picture's hit areas have their key's name as their class. */
const hitName = (target: EventTarget | null) => (target instanceof Element ? target.classList.value : '');

const pointOf = ({ clientX, clientY }: MouseEvent): Point => ({ x: clientX, y: clientY });

/** Returns the keys between the positions of two events, without the keys at these positions. */
function keysBetween(from: MouseEvent, to: MouseEvent): string[] {
  const points = cellsBetween(pointOf(from), pointOf(to)).filter((_, at) => at % STRIDE === STRIDE - 1);
  const keys = new Set(points.map(({ x, y }) => hitName(document.elementFromPoint(x, y))));
  return [...keys].filter(
    (key) => key !== hitName(from.target) && key !== hitName(to.target) && isOnBoard(key),
  );
}

/** Lets the user paint on the keyboard picture, whose own brush colours the keys. Here, strokes become frames. */
export function PaintedKeyboard({ autoFrames }: { readonly autoFrames: AutoFrames | undefined }) {
  const painting = useRef<{ stroke: Stroke; isFromPicture: boolean; last?: MouseEvent | undefined }>(
    undefined,
  );
  /** Undefined while the picture isn't the active element. */
  const isReachedByTab = useRef<boolean>(undefined);

  useEffect(() => {
    const end = (event: globalThis.MouseEvent) => {
      // Ignore the release of other buttons: the stroke lasts until the primary one is released.
      if (!painting.current || event.buttons & PRIMARY) return;
      const { stroke, isFromPicture } = painting.current;
      painting.current = undefined;
      if (isFromPicture || isOnPicture(event)) stroke.release();
      else stroke.discard();
    };
    addEventListener('mouseup', end);
    return () => removeEventListener('mouseup', end);
  }, []);

  // A fast pointer skips keys: they get no event, so the picture's brush doesn't paint them.
  const paintSkippedKeys = (event: PointerEvent) => {
    // Ignore a second finger: the line would jump back and forth between both.
    if (!painting.current || !event.isPrimary) return;
    const { stroke, last } = painting.current;
    painting.current.last = event;
    for (const key of last ? keysBetween(last, event) : []) {
      applyBrushToKey(key, true);
      stroke.move();
    }
  };

  // A stroke can also start outside the picture: the brush paints when the pointer enters with its button down.
  const follow = (event: MouseEvent) => {
    if (event.buttons !== PRIMARY || !isOnPicture(event)) return;
    painting.current ??= {
      stroke: new Stroke(appStore, autoFrames, isOnBoard(hitName(event.target))),
      isFromPicture: event.type === 'mousedown',
    };
    painting.current.last = event;
    painting.current.stroke.move();
    // Store the colours in the frame now: the keyboard may disconnect in the middle of the stroke.
    if (painting.current.isFromPicture) painting.current.stroke.release();
  };

  // If the picture was reached with Tab, pressing a key paints it. Tab and Shift still move the focus.
  const paintPressedKey = (event: KeyboardEvent) => {
    const { key, repeat } = event;
    const code = typedKey(event.code);
    const isKey = key !== 'Tab' && key !== 'Shift' && isOnBoard(code);
    if (!isKey || !isReachedByTab.current) return;
    event.preventDefault();
    if (repeat) return;
    applyBrushToKey(code, true);
    new Stroke(appStore, autoFrames, true).release();
  };

  return (
    <LightKeyboard
      kind={KeyboardViewKind.LightCustomization}
      role="application"
      aria-label={getString('灯光编辑')}
      tabIndex={0}
      className={styles.picture}
      onMouseDown={follow}
      onMouseMove={follow}
      // Pointer events precede the brush's mouse events, so skipped keys are painted before the current one.
      onPointerOver={paintSkippedKeys}
      // Moving from one gap between keys to another causes no `pointerover` event.
      onPointerMove={paintSkippedKeys}
      onPointerLeave={() => {
        if (painting.current) painting.current.last = undefined;
      }}
      // Keep the value when the window gets the focus back: `:focus-visible` then matches after any key press.
      onFocus={({ target }) => {
        isReachedByTab.current ??= target.matches(':focus-visible');
      }}
      onBlur={({ target }) => {
        // If another window gets the focus, the picture stays the active element.
        if (target !== document.activeElement) isReachedByTab.current = undefined;
      }}
      onKeyDown={paintPressedKey}
    />
  );
}
