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
  /** For a widget whose template may change: another one is built in the place of the last. */
  readonly template?: BoundTemplate;
  /** Builds the template into the container and answers what the widget needs to refresh it. */
  onInit(container: HTMLElement): State;
  /** Runs after every redraw: shows the state that is due and writes texts and sizes into it. */
  onRefresh(state: State): void;
  onCleanup?(state: State): void;
}

/** Keeps a live template in step with the redraws of the calling component. */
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

  // Before painting, so that a widget never shows all its states at once. A suspended view that comes back runs
  // its layout effects again; built anew, widgets would take the places of what has moved for those of the drawing.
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

/** True while the pointer is over the element. */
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

/** True while the primary button is held down on the element. */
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
    // In the capture phase: some widgets keep the release from reaching the document.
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

/** Redraws the widget after a change of its element's size, and answers that size without a forced layout. */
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
  readonly additionalCleanup?: () => void;
  readonly deps?: readonly unknown[];
}

/** Takes over every key of the window while it is enabled, except in views that keep their keys. */
export function useWindowKeyListener({ enabled = true, deps = [], ...options }: KeyListener): void {
  const latest = useLatest(options);
  useEffect(() => {
    if (!enabled) return;
    const listen = (name: 'onKeyDown' | 'onKeyUp') => (event: KeyboardEvent) => {
      if (isKeyCaptureBypassed(event)) return;
      if (latest.current.preventDefault ?? true) event.preventDefault();
      latest.current[name]?.(event);
    };
    const [down, up] = [listen('onKeyDown'), listen('onKeyUp')];
    window.addEventListener('keydown', down);
    window.addEventListener('keyup', up);
    return () => {
      window.removeEventListener('keydown', down);
      window.removeEventListener('keyup', up);
      latest.current.additionalCleanup?.();
    };
  }, [enabled, ...deps]);
}
