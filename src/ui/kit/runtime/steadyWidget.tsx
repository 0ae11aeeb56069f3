import { type ComponentType, type MouseEvent, type ReactElement, useRef } from 'react';
import { deepEqual } from '#base/equality';
import { getCurrentStrings } from '#i18n/text';
import { appStore } from '#store';
import { arrivedFonts } from '../text/arrivedFonts';

interface Clickable {
  readonly onClick?: (event: MouseEvent) => void;
}

/** All that widgets go by beside their properties. */
const surroundings = () => [appStore.languageCode, getCurrentStrings(), window.innerWidth, arrivedFonts()];

/**
 * Spares a widget the redraws of its owner that change nothing for it. Its properties have to be plain data, but for
 * `onClick`: that may be a new function each time, and the latest one is called.
 */
export function steadyWidget<Props extends object>(Widget: ComponentType<Props>) {
  return function Steady(props: Props & Clickable): ReactElement {
    const latest = useRef(props);
    latest.current = props;
    const drawn = useRef<{ readonly look: unknown; readonly element: ReactElement }>(undefined);
    const look = [{ ...props, onClick: props.onClick !== undefined }, surroundings()];
    if (!drawn.current || !deepEqual(drawn.current.look, look)) {
      const onClick = props.onClick && ((event: MouseEvent) => latest.current.onClick?.(event));
      drawn.current = { look, element: <Widget {...props} onClick={onClick} /> };
    }
    return drawn.current.element;
  };
}
