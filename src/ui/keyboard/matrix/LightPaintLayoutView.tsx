/*
 * Draws the keys of a layout in their colours and turns mouse events on them into edits of the
 * colour list. The parent owns that list: each edit builds a new array and hands it over through
 * `setColorKeys`. A press starts a stroke, entering further keys continues it, and `useStroke`
 * ends it when the mouse button is released. While the store's pen colour picker is on, a press
 * picks up a colour instead of painting.
 */
import type { FrameKeyColor } from '#devices/types';
import { numToUiColor } from '#keys/colour';
import { getLayoutSize, type LayoutKey } from '#profiles/layouts/genericLayouts';
import { appStore } from '#store';
import { uiSession } from '#store/uiSession';
import { useLatest } from '#ui/kit/runtime/useLatest';
import { KeyFace } from './KeyFace';
import styles from './matrix.module.css';
import { ScaledLayoutFrame } from './ScaledLayoutFrame';
import { useStroke } from './useStroke';

interface LightPaintLayoutViewProps {
  readonly layouts: readonly LayoutKey[];
  readonly colorKeys: readonly FrameKeyColor[];
  readonly setColorKeys: (keys: FrameKeyColor[]) => void;
  readonly setColorKeysStart?: () => void;
  readonly setColorKeysFinish?: () => void;
  readonly isRandomColor: boolean;
  readonly penColor: number;
}

const DARKEST = 0x252525;

/**
 * Returns a whole number from 0x252525 to 0xffffff, both included. It is never 0, the colour in
 * which the view draws keys without an entry.
 */
const randomKeyColor = (): number => Math.round(Math.random() * (0xffffff - DARKEST)) + DARKEST;

/**
 * A keyboard to paint on: pressing a painted key erases it, dragging paints each key on the way. Public API, unused
 * here.
 */
export function LightPaintLayoutView(props: LightPaintLayoutViewProps) {
  const { layouts, colorKeys, setColorKeys, setColorKeysStart, setColorKeysFinish } = props;
  // `setColorKeysFinish` runs on each mouse release that reaches the document, so it can come
  // without a `setColorKeysStart` before it.
  const isPainting = useStroke(setColorKeysFinish);
  // The colours, including changes not rendered yet: a fast drag can cross several keys between two renders.
  const latest = useLatest(colorKeys);
  // Every edit has to go through here. If only the parent were told, the next `enter` before a
  // render would build on the old list and drop this key.
  const change = (keys: FrameKeyColor[]) => {
    latest.current = keys;
    setColorKeys(keys);
  };
  const paint = (key: string): FrameKeyColor => ({
    key,
    rgb: props.isRandomColor ? randomKeyColor() : props.penColor,
  });
  const others = (code: string) => latest.current.filter(({ key }) => key !== code);

  const press = (code: string) => {
    const own = latest.current.find(({ key }) => key === code);
    const editor = appStore.state_lightCustomizationPage;
    if (editor.penColorPickerOn) {
      // Picking takes one press and starts no stroke. A key without an entry turns the picker off
      // too, but leaves the pen colour as it was.
      editor.penColorPickerOn = false;
      if (own) uiSession.state_灯效编辑.penColor = own.rgb;
      return;
    }
    // Runs before the first change, while the parent still has the colours from before the stroke.
    setColorKeysStart?.();
    isPainting.current = true;
    // Erasing starts a stroke as well: dragging on from the erased key paints the next keys, and
    // coming back paints this one again.
    change(own ? others(code) : [...latest.current, paint(code)]);
  };
  const enter = (code: string) => {
    if (!isPainting.current || appStore.state_lightCustomizationPage.penColorPickerOn) return;
    const painted = paint(code);
    const isThere = latest.current.some(({ key }) => key === code);
    // Replace the entry of a key that has one, so that each stroke leaves a single entry per key.
    // In random mode, crossing a key twice gives it a new colour.
    change(
      isThere
        ? latest.current.map((own) => (own.key === code ? painted : own))
        : [...latest.current, painted],
    );
  };

  const { w, h } = getLayoutSize(layouts);
  return (
    <ScaledLayoutFrame layoutW={w} layoutH={h}>
      {layouts.map((key) => (
        <KeyFace
          key={key.code}
          layoutKey={key}
          className={styles.clickable}
          style={{ backgroundColor: numToUiColor(colorKeys.find((own) => own.key === key.code)?.rgb ?? 0) }}
          onMouseDown={() => press(key.code)}
          onMouseEnter={() => enter(key.code)}
        />
      ))}
    </ScaledLayoutFrame>
  );
}
