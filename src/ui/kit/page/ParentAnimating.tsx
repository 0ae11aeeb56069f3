/*
 * Shares one flag between a provider and everything below it: a component that calls the setter
 * redraws the others that read the context.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface ParentAnimating {
  /** While true, panels inside ignore clicks on their tabs and don't slide. */
  readonly isParentAnimating: boolean;
  readonly setIsParentAnimating: (isAnimating: boolean) => void;
}

/**
 * Readers outside a provider get these defaults: never animating, and a setter without effect.
 */
const ParentAnimatingContext = createContext<ParentAnimating>({
  isParentAnimating: false,
  setIsParentAnimating: () => undefined,
});

export const useParentAnimating = () => useContext(ParentAnimatingContext);

export function ParentAnimatingProvider({ children }: { readonly children?: ReactNode }) {
  const [isParentAnimating, setIsParentAnimating] = useState(false);
  // Keeps the same object until the flag changes, so redraws of the provider alone don't redraw
  // its readers.
  const value = useMemo(() => ({ isParentAnimating, setIsParentAnimating }), [isParentAnimating]);
  return <ParentAnimatingContext value={value}>{children}</ParentAnimatingContext>;
}
