import { type ComponentType, type ReactNode, useEffect } from 'react';
import { importWithRetry } from '#base/importWithRetry';
import { tryAwait } from '#base/waiting';
import { useRerender } from '#store/useRerender';

export type LazyView<Props = object> = ComponentType<Props & { readonly fallback?: ReactNode }>;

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

/** The loaders of all lazy views that are defined so far. */
const loads: (() => Promise<unknown>)[] = [];

/** Loads the code of all lazy views, one after the other. Those inside a view are added once its code has loaded. */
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
 * A view whose code is loaded when it is first shown; until then, `fallback` takes its place. Not `React.lazy`: React
 * renders lazy components with low priority, so on a slow machine they would stay hidden while the pointer moves.
 */
export function lazyView<Props extends object>(load: () => Promise<ComponentType<Props>>): LazyView<Props> {
  const source: Source<Props> = { load };
  loads.push(load);
  return ({ fallback, ...props }) => (
    <DrawnWhenLoaded source={source} fallback={fallback} viewProps={props as Props} />
  );
}
