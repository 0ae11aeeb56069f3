import { useViewportScale } from '#ui/kit/layout/useViewportScale';

/** Zoom factor of the light sync page. Popovers don't inherit it, so they have to apply it themselves. */
export const usePageScale = (): number => 0.95 * useViewportScale();
