/*
 * Renders the light keyboard once and then recolours its SVG directly, outside React's rendering.
 * A mutation observer finds the picture when it appears, its keys are collected with their
 * original colours, and a layout effect paints them whenever the keys or the colour map change.
 */
import { memo, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { uiColorToNum } from '#keys/colour';
import { keyGroups, keyOf } from '#store/light/pictures';
import { palette } from '#ui/artwork/palette';
import { isBright } from '#ui/keyboard/colours';
import { IsolatedKeyboardPreviewContext, KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { writeAttribute } from '#ui/kit/runtime/write';
import { LightKeyboard } from '../../LightKeyboard';
import type { ColorMap } from '../aiFrames';
import styles from './result.module.css';

export const pictureIn = (box: Element | null) => box?.querySelector('.lightSettingsKeyboardSvg') ?? null;

/** Returns each key's elements and original colour. Call this before the picture is painted. */
const keysOf = (picture: Element) =>
  keyGroups(picture, 'default').flatMap((group) => {
    const [face, legend] = [group.querySelector('rect'), group.querySelector('text')];
    return face ? [{ key: keyOf(group), face, legend, base: face.getAttribute('fill') ?? '#000000' }] : [];
  });

/**
 * Without props, `memo` keeps this from rendering again with its parent, which happens at each
 * step of an animation.
 */
const Picture = memo(() => (
  <IsolatedKeyboardPreviewContext value={true}>
    <LightKeyboard kind={KeyboardViewKind.LightCustomization} />
  </IsolatedKeyboardPreviewContext>
));

/** Shows the current keyboard in the given colours, without affecting the light editor. */
export function AiPreviewKeyboard({ colorMap }: { readonly colorMap: ColorMap | undefined }) {
  const box = useRef<HTMLDivElement>(null);
  const [picture, setPicture] = useState<Element | null>(null);
  // Collected once per picture element: reading the keys again after painting would take an
  // effect's colours for the original ones.
  const keys = useMemo(() => (picture ? keysOf(picture) : []), [picture]);

  // Wait for the picture: its code and layout are loaded on demand.
  useLayoutEffect(() => {
    // Only added and removed nodes are observed, so painting, which writes attributes, doesn't
    // trigger this.
    const observer = new MutationObserver(() => setPicture(pictureIn(box.current)));
    if (box.current) observer.observe(box.current, { childList: true, subtree: true });
    return () => observer.disconnect();
  }, []);

  useLayoutEffect(() => {
    for (const { key, face, legend, base } of keys) {
      // A key missing from the map gets its original colour back, so no colour of the previous
      // frame stays behind.
      const fill = colorMap?.[key] ?? base;
      writeAttribute(face, 'fill', fill);
      const isLight = isBright(uiColorToNum(fill));
      if (legend) writeAttribute(legend, 'fill', isLight ? palette.ink : palette.white);
    }
  }, [keys, colorMap]);

  return (
    <div ref={box} className={styles.keyboard}>
      <Picture />
    </div>
  );
}
