import { type ComponentType, type ReactNode, useEffect } from 'react';
import { importWithRetry } from '#base/importWithRetry';
import { tryAwait } from '#base/waiting';
import { useRerender } from '#store/useRerender';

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
    source.View = await importWithRetry(source.load);
  } catch (reason) {
    source.failure = { reason };
  }
}

/** Those of all views that can be drawn so far. */
const loads: (() => Promise<unknown>)[] = [];

/** Loads the views that nobody has opened yet, one after the other, and those that are in them. */
export async function loadViews(): Promise<void> {
  for (const load of loads) await tryAwait(importWithRetry(load));
}

interface DrawnWhenLoadedProps<Props> {
  readonly source: Source<Props>;
  readonly fallback: ReactNode;
  readonly viewProps: Props;
}

function DrawnWhenLoaded<Props extends object>({ source, fallback, viewProps }: DrawnWhenLoadedProps<Props>) {
  const rerender = useRerender();
  source.loading ??= fetchInto(source);
  useEffect(() => {
    if (source.View) return;
    let isDrawn = true;
    void source.loading?.then(() => isDrawn && rerender());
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
  loads.push(load);
  return ({ fallback, ...props }) => (
    <DrawnWhenLoaded source={source} fallback={fallback} viewProps={props as Props} />
  );
}
