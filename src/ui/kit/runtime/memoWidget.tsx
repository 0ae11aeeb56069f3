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
let known: ReturnType<typeof readSurroundings> | undefined;

/** All that widgets go by beside their properties; the same object for as long as none of it changes. */
function surroundings(): object {
  const now = readSurroundings();
  if (!known || !shallowEqual(known, now)) known = now;
  return known;
}

const isHandler = (name: string, value: unknown) => typeof value === 'function' && name.startsWith('on');

/** Runs for every widget at every redraw, so it copies nothing. */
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

/** The latest properties, with handlers that pass each call on to those that are the latest by then. */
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
 * Spares a widget the redraws of its owner that change nothing for it. Its properties have to be plain data, but for
 * handlers such as `onClick`: those may be new functions each time, and the latest ones are called.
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
