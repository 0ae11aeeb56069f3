import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';

/** The `--layer-…` variables in theme.css set the order of these layers. */
type LayerName = 'floating' | 'dialog' | 'popover' | 'lock' | 'window-buttons' | 'toast' | 'alert';

const modalLayers = new Set<Element>();

const heightOf = (element: Element) => Number(getComputedStyle(element).zIndex) || 0;

/**
 * Makes everything below the topmost modal layer inert. `showModal` isn't used because it would also block and cover
 * what has to stay usable above: toasts, the lock and the window buttons.
 */
function updateInert(): void {
  const bottomUp = [...document.body.children].sort((a, b) => heightOf(a) - heightOf(b));
  const top = bottomUp.findLastIndex((element) => modalLayers.has(element));
  for (const [index, element] of bottomUp.entries()) element.toggleAttribute('inert', index < top);
}

interface LayerProps {
  readonly name: LayerName;
  /** Blocks everything below the layer. */
  readonly isModal?: boolean;
  readonly children?: ReactNode;
}

/** Draws its children directly in the body, where no parent clips, scrolls or scales them. They position themselves. */
export function Layer({ name, isModal = false, children }: LayerProps) {
  const ref = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const layer = ref.current;
    if (layer && isModal) modalLayers.add(layer);
    if (modalLayers.size > 0) updateInert();
    return () => {
      if (layer && modalLayers.delete(layer)) updateInert();
    };
  }, [isModal]);
  return createPortal(
    <div
      ref={ref}
      data-layer={name}
      style={{ position: 'fixed', top: 0, left: 0, zIndex: `var(--layer-${name})` }}
    >
      {children}
    </div>,
    document.body,
  );
}
