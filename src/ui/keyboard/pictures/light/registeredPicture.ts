import { useLayoutEffect } from 'react';
import { appStore } from '#store';

type Picture = SVGSVGElement | HTMLElement;

/** Mounted light pictures. The light editor reads and paints the last one. */
const shown: Picture[] = [];

function showLatest(): void {
  appStore.state_lightCustomizationPage.keyboardSvg = shown.at(-1) ?? null;
}

/** Makes the picture available to the light editor while the calling component is mounted. */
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
  // Repeat this after each render: resetting the page's state clears `keyboardSvg` while the picture is still shown.
  useLayoutEffect(() => {
    if (!isIsolated) showLatest();
  });
}
