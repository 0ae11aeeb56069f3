import { type ComponentType, type ReactNode, useEffect } from 'react';
import { useRedraw } from '#store/useRedraw';

export type LazyView<Props = object> = ComponentType<Props & { readonly fallback?: ReactNode }>;

/** The code of a view, and how far its loading has come. */
interface Source<Props> {
  readonly load: () => Promise<ComponentType<Props>>;
  loading?: Promise<void>;
  View?: ComponentType<Props>;
  failure?: { readonly reason: unknown };
}

async function fetchInto<Props>(source: Source<Props>): Promise<void> {
  try {
    source.View = await source.load();
  } catch (reason) {
    source.failure = { reason };
  }
}

interface DrawnWhenLoadedProps<Props> {
  readonly source: Source<Props>;
  readonly fallback: ReactNode;
  readonly viewProps: Props;
}

function DrawnWhenLoaded<Props extends object>({ source, fallback, viewProps }: DrawnWhenLoadedProps<Props>) {
  const redraw = useRedraw();
  source.loading ??= fetchInto(source);
  useEffect(() => {
    if (source.View) return;
    let isDrawn = true;
    void source.loading?.then(() => isDrawn && redraw());
    return () => {
      isDrawn = false;
    };
  }, []);
  if (source.failure) throw source.failure.reason;
  return source.View ? <source.View {...viewProps} /> : fallback;
}

/**
 * A view whose code is loaded the first time it is drawn; `fallback` keeps its place until then. The lazy views of
 * React itself come last among the renders of a page: on a slow machine, the redraws under a moving pointer keep
 * them off the screen for as long as it moves.
 */
export function lazyView<Props extends object>(load: () => Promise<ComponentType<Props>>): LazyView<Props> {
  const source: Source<Props> = { load };
  return ({ fallback, ...props }) => (
    <DrawnWhenLoaded source={source} fallback={fallback} viewProps={props as Props} />
  );
}
