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
/** Pixels; fewer than the narrowest key has. The browser takes long to say which key lies at a point. */
const STRIDE = 8;

const isOnPicture = ({ target }: Pick<Event, 'target'>) =>
  target instanceof Element && target.closest('.lightSettingsKeyboardSvg') !== null;

/** A picture's hit areas have their key's name as their class. */
const hitName = (target: EventTarget | null) => (target instanceof Element ? target.classList.value : '');

const pointOf = ({ clientX, clientY }: MouseEvent): Point => ({ x: clientX, y: clientY });

/** The keys on the way from one event to another, without those at its ends. */
function keysBetween(from: MouseEvent, to: MouseEvent): string[] {
  const points = cellsBetween(pointOf(from), pointOf(to)).filter((_, at) => at % STRIDE === STRIDE - 1);
  const keys = new Set(points.map(({ x, y }) => hitName(document.elementFromPoint(x, y))));
  return [...keys].filter(
    (key) => key !== hitName(from.target) && key !== hitName(to.target) && isOnBoard(key),
  );
}

/** The keyboard picture as a canvas. Its brush hears of each event first; here the strokes become frames. */
export function PaintedKeyboard({ autoFrames }: { readonly autoFrames: AutoFrames | undefined }) {
  const painting = useRef<{ stroke: Stroke; isFromPicture: boolean; last?: MouseEvent | undefined }>(
    undefined,
  );
  const isReachedByTab = useRef(false);

  useEffect(() => {
    const end = (event: globalThis.MouseEvent) => {
      // Another button may come up while the stroke goes on.
      if (!painting.current || event.buttons & PRIMARY) return;
      const { stroke, isFromPicture } = painting.current;
      painting.current = undefined;
      if (isFromPicture || isOnPicture(event)) stroke.release();
      else stroke.discard();
    };
    addEventListener('mouseup', end);
    return () => removeEventListener('mouseup', end);
  }, []);

  // The brush hears of no key that a quick hand has skipped.
  const paintSkippedKeys = (event: PointerEvent) => {
    // A second finger would draw lines to and fro.
    if (!painting.current || !event.isPrimary) return;
    const { stroke, last } = painting.current;
    painting.current.last = event;
    for (const key of last ? keysBetween(last, event) : []) {
      applyBrushToKey(key, true);
      stroke.move();
    }
  };

  // The brush also paints when the button went down beside the picture.
  const follow = (event: MouseEvent) => {
    if (event.buttons !== PRIMARY || !isOnPicture(event)) return;
    painting.current ??= {
      stroke: new Stroke(appStore, autoFrames, isOnBoard(hitName(event.target))),
      isFromPicture: event.type === 'mousedown',
    };
    painting.current.last = event;
    painting.current.stroke.move();
    // At once: the keyboard may leave in the middle of the stroke.
    if (painting.current.isFromPicture) painting.current.stroke.release();
  };

  // Who came here with Tab paints a key by pressing it. Tab and Shift have to lead on.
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
      // Before the brush hears of the key under the pointer.
      onPointerOver={paintSkippedKeys}
      // From one gap to another, the pointer comes over nothing new.
      onPointerMove={paintSkippedKeys}
      onPointerLeave={() => {
        if (painting.current) painting.current.last = undefined;
      }}
      onFocus={({ target }) => {
        isReachedByTab.current = target.matches(':focus-visible');
      }}
      onKeyDown={paintPressedKey}
    />
  );
}
