import { useLayoutEffect } from 'react';
import { appStore } from '#store';

type Picture = SVGSVGElement | HTMLElement;

/** Light pictures on the page, each with the picture that it took the place of. */
const shown = new Map<Picture, Picture | null>();

/**
 * Makes a picture the one that the light editor reads and paints. Answers the function that hands the place back;
 * a picture that was taken over and leaves first is skipped then.
 */
export function registerPicture(picture: Picture): () => void {
  const editor = appStore.state_lightCustomizationPage;
  shown.set(picture, editor.keyboardSvg);
  editor.keyboardSvg = picture;
  return () => {
    const previous = shown.get(picture) ?? null;
    shown.delete(picture);
    for (const [other, remembered] of shown) if (remembered === picture) shown.set(other, previous);
    const current = appStore.state_lightCustomizationPage;
    if (current.keyboardSvg === picture) current.keyboardSvg = previous;
  };
}

/** A reset of the page states starts with an empty editor, while the picture stays on the page. */
function keepRegistered(): void {
  const editor = appStore.state_lightCustomizationPage;
  if (editor.keyboardSvg === null && shown.size > 0) editor.keyboardSvg = [...shown.keys()].at(-1) ?? null;
}

/** Registers the element for as long as the calling component shows it. */
export function useRegisteredPicture(element: () => Picture | null, isIsolated: boolean): void {
  useLayoutEffect(() => {
    const picture = isIsolated ? null : element();
    return picture ? registerPicture(picture) : undefined;
  }, [isIsolated]);
  useLayoutEffect(() => {
    if (!isIsolated) keepRegistered();
  });
}
