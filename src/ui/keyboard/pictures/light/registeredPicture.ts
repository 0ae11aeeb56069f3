import { useLayoutEffect } from 'react';
import { appStore } from '#store';

type Picture = SVGSVGElement | HTMLElement;

/** Light pictures on the page. The light editor reads and paints the one that came last. */
const shown: Picture[] = [];

function showLatest(): void {
  appStore.state_lightCustomizationPage.keyboardSvg = shown.at(-1) ?? null;
}

/** Hands the element to the light editor for as long as the calling component shows it. */
export function useRegisteredPicture(element: () => Picture | null, isIsolated: boolean): void {
  useLayoutEffect(() => {
    const picture = isIsolated ? null : element();
    if (!picture) return;
    shown.push(picture);
    return () => {
      shown.splice(shown.indexOf(picture), 1);
      showLatest();
    };
  }, [isIsolated]);
  // A reset of the page states empties the editor, while the picture stays on the page.
  useLayoutEffect(() => {
    if (!isIsolated) showLatest();
  });
}
