/*
 * Shows a template with its own text hidden and an HTML label laid over it, because the label has
 * to wrap and shrink. `onRefresh` shows the drawing of the current state, copies position and font
 * from its rectangle and text to the overlay, and then looks for a fitting font size. Sizes are
 * looked up in a cache first, since finding one means measuring the laid-out text.
 */
import { type CSSProperties, useRef } from 'react';
import { Pressable } from '#ui/kit/Pressable';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { numberAttribute } from '#ui/kit/runtime/numberAttribute';
import type { BoundTemplate, TemplateStateGroup } from '#ui/kit/runtime/templateComponent';
import { useWindowWidth } from '#ui/kit/runtime/useWindowWidth';
import { useHovered, usePressed, useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { writeStyle, writeText } from '#ui/kit/runtime/write';
import { fontsVersion } from '#ui/kit/text/fontsVersion';
import { leftToRight } from '#ui/kit/text/leftToRight';
import { narrowWindow } from '#ui/kit/text/textSize';
import { fitFontSize } from './fitFontSize';
import { pointerState } from './templates';

interface FittedTextCellProps {
  readonly template: BoundTemplate;
  /** State of the template; follows the pointer by default. */
  readonly state?: string;
  readonly label: string;
  /** Largest font size, in pixels; defaults to that of the template's text. */
  readonly startSize?: number;
  /** Colour of the label; defaults to that of the template's text. */
  readonly colour?: string;
  readonly title?: string;
  readonly style?: CSSProperties;
  readonly onClick?: () => void;
}

/** Below this font size, in pixels, words break instead of shrinking further: a macro's name may be one long word. */
const READABLE = 10;

/**
 * Templates name their text element either `text` or `title`.
 */
const textOf = ({ id }: TemplateStateGroup<unknown>) => id['text'] ?? id['title'];

/** Replaces the text of a template with a label that wraps and shrinks to fit the template's first rectangle. */
export const FittedTextCell = memoWidget(function FittedTextCell(props: FittedTextCellProps) {
  const { template, label, startSize, colour, title, style, onClick } = props;
  const ref = useWidgetRef();
  // The hooks run even when `state` is given, because React needs the same hooks in each render.
  const followed = pointerState(usePressed(ref), useHovered(ref));
  const state = props.state ?? followed;
  const overlay = useRef<HTMLDivElement>(null);
  // Lives as long as the cell. This component only reads it and hands it to `fitFontSize` together
  // with the key.
  const sizes = useRef(new Map<string, number>());
  const zoom = useWindowWidth() <= narrowWindow ? 0.8 : 1;

  useTemplateComponent({
    ref,
    onInit(container) {
      const component = template(container);
      // Hidden, not removed: `onRefresh` still reads the colour and font from these elements.
      for (const group of component.arr) textOf(group)?.style.setProperty('display', 'none');
      return component;
    },
    onRefresh(component) {
      const group = component.show((states) => states[state]);
      const rect = group?.root?.querySelector('rect');
      const text = group && textOf(group);
      const box = overlay.current;
      // Without a rectangle or a text element there is nothing to align the label with, so the
      // overlay is left as it was.
      if (!rect || !text || !box || !component.root) return;
      // The zoom applies to the template only. The overlay lies outside it, so its position, size
      // and font size are multiplied by hand: a rectangle 100 wide gives a box of 80 pixels at
      // 0.8.
      writeStyle(component.root, { zoom });
      const [width, height] = [numberAttribute(rect, 'width') * zoom, numberAttribute(rect, 'height') * zoom];
      writeStyle(box, {
        left: `${numberAttribute(rect, 'x') * zoom}px`,
        top: `${numberAttribute(rect, 'y') * zoom}px`,
        width: `${width}px`,
        height: `${height}px`,
        color: colour ?? text.getAttribute('fill') ?? undefined,
        'font-family': text.getAttribute('font-family') ?? undefined,
        'font-weight': text.getAttribute('font-weight') ?? undefined,
      });
      writeText(box, label);
      // A missing or zero font size counts as 12. At a zoom of 0.8 that becomes 9.6, rounded down
      // to 9.
      const start = Math.floor((startSize ?? (numberAttribute(text, 'font-size') || 12)) * zoom);
      const sizeWith = (wrap: 'normal' | 'anywhere') => {
        // Includes the version of the fonts, because the same label can have another width once a
        // font has loaded.
        const key = `${fontsVersion()} ${wrap} ${zoom} ${label}`;
        const fit = () => {
          // Must be set before measuring, as it decides where the label may break.
          box.style.overflowWrap = wrap;
          return fitFontSize(box, Math.ceil(width), Math.ceil(height), start, sizes.current, key);
        };
        return sizes.current.get(key) ?? leftToRight(box, fit);
      };
      // Whole words are tried first. With a start of 12, a result of 9 is below 10, so words may
      // break and the size is determined again. With a start of 9 the limit is 9 too, so a small
      // start alone doesn't cause breaks.
      const wrap = sizeWith('normal') < Math.min(start, READABLE) ? 'anywhere' : 'normal';
      const size = sizeWith(wrap);
      // The last measurement may have left the other mode behind, and a cached size sets none, so
      // both styles are settled here. They are written only if they differ.
      if (box.style.overflowWrap !== wrap) box.style.overflowWrap = wrap;
      if (box.style.fontSize !== `${size}px`) box.style.fontSize = `${size}px`;
    },
  });

  return (
    <Pressable
      style={{ position: 'relative', width: 'fit-content', ...style }}
      title={title}
      disabled={!onClick}
      onClick={onClick}
    >
      <div ref={ref} style={{ display: 'flex' }} />
      <div
        ref={overlay}
        style={{
          position: 'absolute',
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'center',
          overflow: 'hidden',
          whiteSpace: 'pre-wrap',
          textAlign: 'center',
          lineHeight: 1.2,
          boxSizing: 'border-box',
          padding: '0 5px',
          pointerEvents: 'none',
        }}
      />
    </Pressable>
  );
});
