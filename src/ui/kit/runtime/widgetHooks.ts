import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { isKeyCaptureBypassed } from '../page/keyCapture';
import { type BoundTemplate, disposeComponent } from './templateComponent';
import { useLatest } from './useLatest';

/** The element that a template widget draws into, once it is mounted. */
export type WidgetRef = RefObject<HTMLDivElement | null>;

export type ElementRef = RefObject<HTMLElement | null>;

export const useWidgetRef = (): WidgetRef => useRef<HTMLDivElement>(null);

/** For a widget that draws into a `Pressable`. */
export const useButtonRef = () => useRef<HTMLButtonElement>(null);

interface TemplateWidget<State> {
  readonly ref: ElementRef;
  /** Pass this if the widget's template may change: the new one then replaces the old one. */
  readonly template?: BoundTemplate;
  /** Draws the template into the container, and returns what `onRefresh` needs. */
  onInit(container: HTMLElement): State;
  /** Called after every render, to show the right state and to update its texts and sizes. */
  onRefresh(state: State): void;
  onCleanup?(state: State): void;
}

/** Draws a template into the element, and refreshes it after every render of the calling component. */
export function useTemplateComponent<State>({
  ref,
  template,
  onInit,
  onRefresh,
  onCleanup,
}: TemplateWidget<State>): void {
  const live = useRef<{
    container: HTMLElement;
    template?: BoundTemplate;
    state: State;
    cleanUp?: (state: State) => void;
  }>(undefined);

  const end = () => {
    if (!live.current) return;
    const { container, state, cleanUp } = live.current;
    live.current = undefined;
    cleanUp?.(state);
    disposeComponent(container);
  };

  // A layout effect, so that the widget is never painted empty or in its old state. React runs it again when a
  // suspended view reappears: don't call `onInit` then, because it would measure elements that have been moved.
  useLayoutEffect(() => {
    const container = ref.current;
    if (!container) return;
    if (live.current?.container !== container || live.current.template !== template) {
      end();
      live.current = { container, template, state: onInit(container) };
    }
    live.current.cleanUp = onCleanup;
    onRefresh(live.current.state);
  });
  useEffect(() => end, []);
}

export function useHovered(ref: ElementRef): boolean {
  const [hovered, setHovered] = useState(false);
  useEffect(() => {
    const element = ref.current;
    if (!element) return;
    const enter = () => setHovered(true);
    const leave = () => setHovered(false);
    element.addEventListener('pointerenter', enter);
    element.addEventListener('pointerleave', leave);
    return () => {
      element.removeEventListener('pointerenter', enter);
      element.removeEventListener('pointerleave', leave);
    };
  }, []);
  return hovered;
}

export function usePressed(ref: ElementRef): boolean {
  const [pressed, setPressed] = useState(false);
  useEffect(() => {
    const element = ref.current;
    if (!element) return;
    const press = ({ button }: MouseEvent) => button === 0 && setPressed(true);
    const release = ({ button }: MouseEvent) => button === 0 && setPressed(false);
    const leave = () => setPressed(false);
    element.addEventListener('mousedown', press);
    element.addEventListener('mouseleave', leave);
    // Listen in the capture phase: some widgets stop the event before it reaches the document.
    document.addEventListener('mouseup', release, true);
    return () => {
      element.removeEventListener('mousedown', press);
      element.removeEventListener('mouseleave', leave);
      document.removeEventListener('mouseup', release, true);
    };
  }, []);
  return pressed;
}

export interface Size {
  readonly width: number;
  readonly height: number;
}

/** Returns the element's size, undefined in the first render. Renders the widget again when the size changes. */
export function useResizeRerender(ref: ElementRef): Size | undefined {
  const [size, setSize] = useState<Size>();
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    const measure = () => {
      const { clientWidth: width, clientHeight: height } = element;
      setSize((last) => (last?.width === width && last.height === height ? last : { width, height }));
    };
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    measure();
    return () => observer.disconnect();
  }, []);
  return size;
}

interface KeyListener {
  readonly enabled?: boolean;
  readonly preventDefault?: boolean;
  readonly onKeyDown?: (event: KeyboardEvent) => void;
  readonly onKeyUp?: (event: KeyboardEvent) => void;
  /** Called when another window gets the focus. The page doesn't receive the release of keys that are still held. */
  readonly onBlur?: () => void;
  readonly additionalCleanup?: () => void;
  readonly deps?: readonly unknown[];
}

/** Captures all keys of the window while enabled, except those that `isKeyCaptureBypassed` leaves to the page. */
export function useWindowKeyListener({ enabled = true, deps = [], ...options }: KeyListener): void {
  const latest = useLatest(options);
  useEffect(() => {
    if (!enabled) return;
    const listen = (name: 'onKeyDown' | 'onKeyUp') => (event: KeyboardEvent) => {
      if (isKeyCaptureBypassed(event)) return;
      if (latest.current.preventDefault ?? true) event.preventDefault();
      latest.current[name]?.(event);
    };
    const listening = new AbortController();
    const { signal } = listening;
    window.addEventListener('keydown', listen('onKeyDown'), { signal });
    window.addEventListener('keyup', listen('onKeyUp'), { signal });
    window.addEventListener('blur', () => latest.current.onBlur?.(), { signal });
    return () => {
      listening.abort();
      latest.current.additionalCleanup?.();
    };
  }, [enabled, ...deps]);
}
