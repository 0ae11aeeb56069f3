import { useViewportScale } from '#ui/kit/layout/useViewportScale';

/** How large the page is drawn. Popovers don't inherit it. */
export const usePageScale = (): number => 0.95 * useViewportScale();
