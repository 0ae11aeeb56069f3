import { useEffect } from 'react';
import { clamp } from '#base/numbers';
import { appStore } from '#store';
import { palette } from '#ui/artwork/palette';
import { steadyWidget } from '../runtime/steadyWidget';
import { SvgToolkit } from '../runtime/svgToolkit';
import type { TemplateComponent, TemplateElement } from '../runtime/templateComponent';
import type { TemplateProps } from '../runtime/templateFamily';
import { useIsNarrowWindow } from '../runtime/useWindowWidth';
import { useResizeRerender, useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';
import { writeAttribute, writeStyle } from '../runtime/write';
import { deadZonePath, fractionOf, rawValue, toAllowedTravel, toTravelStep, travelLimit } from './geometry';
import { SliderBox, type SliderName, scalePicture } from './SliderBox';
import { useSliderInput } from './useSliderInput';
import {
  lineHeight,
  placeThumb,
  readPicture,
  setHeight,
  templateTextSize,
  textSize,
  type VerticalPicture,
  writeLines,
} from './verticalPicture';

export interface TravelSliderProps extends SliderName {
  readonly travelDistance: number;
  readonly min?: number;
  readonly max?: number;
  readonly step?: number;
  /** What the bottom of the travel takes away from the range. */
  readonly deadzone?: number;
  readonly 隐藏死区?: boolean;
  readonly disabled?: boolean;
  /** Text beside the thumb, at most two lines. */
  readonly str?: string;
  /** Committed once, at the end of a drag or of a run of arrow keys. */
  readonly onChange?: (value: number, committed: boolean) => void;
  readonly onIncreaseButtonClick?: () => void;
  readonly onDecreaseButtonClick?: () => void;
}

const buttonIds = ['button_increase', 'button_decrease'] as const;
type ButtonId = (typeof buttonIds)[number];

const buttonAt = (target: EventTarget | null): ButtonId | undefined =>
  buttonIds.find((id) => target instanceof Element && target.closest(`[id*="${id}"]`));

/** The template's small marks become buttons: hit areas wider than the drawing, lit under the pointer. */
function prepareButtons(component: TemplateComponent<VerticalPicture>, isDisabled: () => boolean) {
  const buttons = Object.values(component.status).flatMap(({ id }) =>
    buttonIds.flatMap((name) => id[name] ?? []),
  );
  const listeners = new AbortController();
  const paint = (button: TemplateElement, colour: string) => () => {
    if (!isDisabled()) SvgToolkit.setFill(button, colour);
  };
  for (const button of buttons) {
    for (const [name, value] of [
      ['fill', palette.grey],
      ['stroke', 'transparent'],
      ['stroke-width', 5],
      ['pointer-events', 'all'],
    ] as const) {
      writeAttribute(button, name, value);
    }
    const { signal } = listeners;
    button.addEventListener('pointerenter', paint(button, palette.teal), { signal });
    button.addEventListener('pointerleave', paint(button, palette.grey), { signal });
  }
  return { buttons, removeListeners: () => listeners.abort() };
}

/** Measuring forces a layout, so each button is measured once. */
const buttonBoxes = new WeakMap<Element, DOMRect>();

/** Moves a button, enlarged about its own middle like the text beside it. */
function placeButton(button: TemplateElement | undefined, x: number, y: number, scale: number) {
  if (!(button instanceof SVGGraphicsElement)) return;
  const box = buttonBoxes.get(button) ?? button.getBBox();
  if (box.width > 0) buttonBoxes.set(button, box);
  const [cx, cy] = [box.x + box.width / 2, box.y + box.height / 2];
  writeAttribute(
    button,
    'transform',
    `translate(${x + cx * (1 - scale)}, ${y + cy * (1 - scale)}) scale(${scale})`,
  );
}

/** Without a selected key there is nothing to set: the keyboard picture then asks for one. */
function askForKey() {
  if (appStore.当前选中按键_多键.length === 0 || !appStore.当前选中按键_单键) {
    appStore.isHighlightKeyboard = true;
  }
}

interface VariantProps extends TemplateProps {
  /** Of the template, in pixels. */
  readonly size: { readonly width: number; readonly height: number };
  readonly isPress: boolean;
  /** Press and lift have a slider each. */
  readonly isSetApart: boolean;
}

/**
 * The slider of a key's press or lift travel. On both the thumb goes down as the travel grows; they differ
 * in the side of the thumb that is filled and in the side of the track where texts and buttons stand.
 */
export const TravelSlider = steadyWidget(function TravelSlider(props: TravelSliderProps & VariantProps) {
  const {
    template,
    size,
    isPress,
    travelDistance,
    min = 0,
    max = 3.3,
    step = 0.01,
    deadzone = 0,
    disabled = false,
    str = '',
  } = props;
  const ref = useWidgetRef();
  const range = { min, max, step };
  const limit = travelLimit(range, deadzone);
  const travelAt = (y: number) => rawValue(y, range);

  useEffect(() => {
    if (travelDistance > limit) props.onChange?.(limit, false);
  }, [deadzone]);

  const press = (button: ButtonId) => {
    const click = button === 'button_increase' ? props.onIncreaseButtonClick : props.onDecreaseButtonClick;
    click?.();
  };
  const dragging = useSliderInput(ref, {
    contained: true,
    onPress({ y }, event) {
      if (disabled) {
        askForKey();
        return false;
      }
      const button = buttonAt(event.target);
      if (button) {
        press(button);
        return false;
      }
      props.onChange?.(toAllowedTravel(travelAt(y), range, limit), false);
      return true;
    },
    onMove({ y }) {
      // The keyboard picture lies on the way of the drag and would select keys.
      appStore.state_行程设置.is滚动行程滚轮 = true;
      props.onChange?.(toTravelStep(travelAt(y), range), false);
    },
    onRelease({ y }) {
      props.onChange?.(toAllowedTravel(travelAt(y), range, limit), true);
      appStore.state_行程设置.is滚动行程滚轮 = false;
    },
    onAbort() {
      appStore.state_行程设置.is滚动行程滚轮 = false;
    },
    keys: {
      value: travelDistance,
      range,
      disabled,
      growsDown: true,
      settle: (raw) => toAllowedTravel(raw, range, limit),
      onStep: (travel) => props.onChange?.(travel, false),
      onCommit: (travel) => props.onChange?.(travel, true),
    },
  });

  const scale = useIsNarrowWindow() ? 0.6 : 0.8;
  const height = (useResizeRerender(ref)?.height ?? size.height * scale) / scale;

  useTemplateComponent({
    ref,
    onInit(container) {
      const state = { isDisabled: disabled };
      const component = template(container).map((group) => readPicture(group, isPress ? 'left' : 'right'));
      return { component, state, ...prepareButtons(component, () => state.isDisabled) };
    },
    onRefresh({ component, state, buttons }) {
      state.isDisabled = disabled;
      scalePicture(component.root, scale);
      for (const button of buttons) writeStyle(button, { cursor: disabled ? 'not-allowed' : 'pointer' });
      const group = component.show(() => (disabled ? 'disabled' : dragging ? 'drag' : 'default'));
      if (!group) return;
      setHeight(component, group, height);

      // Never quite at the top, where the thumb would leave no fill.
      const fraction = clamp(fractionOf(travelDistance, range), 0.1 / max, 1);
      const y = height * fraction;
      placeThumb(group, y);
      const { textX, thumbY, trackX } = group.ext;
      const hasTwoLines = Boolean(str.split('\n')[1]);
      const fontSize = textSize(scale);
      writeLines(group, str, {
        x: textX + (isPress ? -5 : 5),
        y: y + (hasTwoLines ? -2 : 5),
        size: fontSize,
      });

      const { fill, deadzone: zone, button_increase, button_decrease } = group.id;
      if (fill) {
        writeAttribute(fill, 'y', isPress ? 0 : y);
        writeAttribute(fill, 'height', isPress ? y : height - y);
      }
      const anchor = y - thumbY + (props.isSetApart ? fontSize * lineHeight : 0) + (hasTwoLines ? -10 : 0);
      // A value grows by four times what its font does, and pushes the buttons out.
      const growth = (fontSize - templateTextSize) * 4;
      const aside = isPress ? -10 - growth : 14 + growth;
      placeButton(button_increase, aside, anchor + 10, fontSize / templateTextSize);
      placeButton(button_decrease, aside, anchor - 30, fontSize / templateTextSize);
      if (zone) {
        const top = height * fractionOf(limit, range);
        const isDrawn = !props.隐藏死区 && deadzone !== 0;
        writeAttribute(zone, 'd', isDrawn ? deadZonePath(trackX, top, height) : '');
      }
    },
    onCleanup: ({ removeListeners }) => removeListeners(),
  });

  const value = { label: props.label, value: travelDistance, valueText: str, range, disabled };
  return <SliderBox divRef={ref} {...size} {...value} scale={scale} isVertical />;
});
