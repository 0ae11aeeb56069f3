import { type ComponentType, type ReactElement, type RefObject, useRef } from 'react';
import { deepEqual, shallowEqual } from '#base/equality';
import { getCurrentStrings } from '#i18n/text';
import { appStore } from '#store';
import { fontsVersion } from '../text/fontsVersion';
import { windowWidth } from './useWindowWidth';

const readSurroundings = () => ({
  language: appStore.languageCode,
  texts: getCurrentStrings(),
  width: windowWidth(),
  fonts: fontsVersion(),
});
let cachedSurroundings: ReturnType<typeof readSurroundings> | undefined;

/** What widgets depend on besides their properties. Returns the same object until something in it changes. */
function surroundings(): object {
  const now = readSurroundings();
  if (!cachedSurroundings || !shallowEqual(cachedSurroundings, now)) cachedSurroundings = now;
  return cachedSurroundings;
}

const isHandler = (name: string, value: unknown) => typeof value === 'function' && name.startsWith('on');

/** Compares without copying anything, because this runs for every widget at every redraw. */
function looksSame<Props extends object>(drawn: Props, next: Props): boolean {
  for (const name in drawn) if (!(name in next)) return false;
  for (const name in next) {
    const before = drawn[name];
    const now = next[name];
    if (before === now) continue;
    if (!(isHandler(name, now) ? isHandler(name, before) : deepEqual(before, now))) return false;
  }
  return true;
}

/** Returns the latest properties, with handlers replaced by functions that always call the latest handler. */
function withLatestHandlers<Props extends object>(latest: RefObject<Props>): Props {
  const props = { ...latest.current };
  for (const name in props) {
    if (!isHandler(name, props[name])) continue;
    Reflect.set(props, name, (...values: unknown[]) => {
      const handler = latest.current[name];
      return typeof handler === 'function' ? handler(...values) : undefined;
    });
  }
  return props;
}

/**
 * Skips redraws that change nothing for the widget. Its properties have to be plain data, except for `on…` handlers:
 * new functions there cause no redraw, but the latest ones are called.
 */
export function memoWidget<Props extends object>(Widget: ComponentType<Props>) {
  return function Memo(props: Props): ReactElement {
    const latest = useRef(props);
    latest.current = props;
    const drawn = useRef<{ props: Props; around: object; element: ReactElement }>(undefined);
    const around = surroundings();
    if (drawn.current?.around !== around || !looksSame(drawn.current.props, props)) {
      drawn.current = { props, around, element: <Widget {...withLatestHandlers(latest)} /> };
    }
    return drawn.current.element;
  };
}
