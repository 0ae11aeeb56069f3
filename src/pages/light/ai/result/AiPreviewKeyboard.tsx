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

/** The keys of a picture that nobody has painted yet. */
const keysOf = (picture: Element) =>
  keyGroups(picture, 'default').flatMap((group) => {
    const [face, legend] = [group.querySelector('rect'), group.querySelector('text')];
    return face ? [{ key: keyOf(group), face, legend, base: face.getAttribute('fill') ?? '#000000' }] : [];
  });

const Picture = memo(() => (
  <IsolatedKeyboardPreviewContext value={true}>
    <LightKeyboard kind={KeyboardViewKind.LightCustomization} />
  </IsolatedKeyboardPreviewContext>
));

/** The current keyboard in the given colours. The light editor and its picture know nothing of it. */
export function AiPreviewKeyboard({ colorMap }: { readonly colorMap: ColorMap | undefined }) {
  const box = useRef<HTMLDivElement>(null);
  const [picture, setPicture] = useState<Element | null>(null);
  const keys = useMemo(() => (picture ? keysOf(picture) : []), [picture]);

  // The picture comes once its code and its layout are loaded.
  useLayoutEffect(() => {
    const observer = new MutationObserver(() => setPicture(pictureIn(box.current)));
    if (box.current) observer.observe(box.current, { childList: true, subtree: true });
    return () => observer.disconnect();
  }, []);

  useLayoutEffect(() => {
    for (const { key, face, legend, base } of keys) {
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
