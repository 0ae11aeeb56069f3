import { type ComponentType, type ReactElement, useRef } from 'react';
import { deepEqual } from '#base/equality';
import { getCurrentStrings } from '#i18n/text';
import { appStore } from '#store';
import { arrivedFonts } from '../text/arrivedFonts';

/** All that widgets go by beside their properties. */
const surroundings = () => [appStore.languageCode, getCurrentStrings(), window.innerWidth, arrivedFonts()];

function replaceHandlers<Props extends object>(props: Props, replace: (name: keyof Props) => unknown): Props {
  const copy = { ...props };
  for (const name in props) {
    if (typeof props[name] === 'function' && name.startsWith('on')) Reflect.set(copy, name, replace(name));
  }
  return copy;
}

/**
 * Spares a widget the redraws of its owner that change nothing for it. Its properties have to be plain data, but for
 * handlers such as `onClick`: those may be new functions each time, and the latest ones are called.
 */
export function steadyWidget<Props extends object>(Widget: ComponentType<Props>) {
  return function Steady(props: Props): ReactElement {
    const latest = useRef(props);
    latest.current = props;
    const drawn = useRef<{ readonly look: unknown; readonly element: ReactElement }>(undefined);
    const look = [replaceHandlers(props, () => true), surroundings()];
    if (!drawn.current || !deepEqual(drawn.current.look, look)) {
      const toLatest =
        (name: keyof Props) =>
        (...values: unknown[]) => {
          const handler = latest.current[name];
          return typeof handler === 'function' ? handler(...values) : undefined;
        };
      drawn.current = { look, element: <Widget {...replaceHandlers(props, toLatest)} /> };
    }
    return drawn.current.element;
  };
}
