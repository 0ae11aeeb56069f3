import { useEffect } from 'react';
import { clamp } from '#base/numbers';
import { appStore } from '#store';
import { memoWidget } from '../runtime/memoWidget';
import type { TemplateProps } from '../runtime/templateFamily';
import { useWidgetRef } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import { fractionOf, rawValue, toAllowedTravel, toTravelStep, travelLimit } from './geometry';
import { SliderBox, type SliderName } from './SliderBox';
import { useSliderInput } from './useSliderInput';
import { lineHeight, templateTextSize, useVerticalPicture } from './useVerticalPicture';

export interface TravelSliderProps extends SliderName {
  readonly travelDistance: number;
  readonly min?: number;
  readonly max?: number;
  readonly step?: number;
  /** Dead zone at the bottom of the travel, which can't be selected. Same unit as the travel. */
  readonly deadzone?: number;
  readonly 隐藏死区?: boolean;
  readonly disabled?: boolean;
  /** Text beside the thumb, at most two lines. */
  readonly str?: string;
  /** `committed` is true once, at the end of a drag or of a series of arrow keys. */
  readonly onChange?: (value: number, committed: boolean) => void;
  readonly onIncreaseButtonClick?: () => void;
  readonly onDecreaseButtonClick?: () => void;
}

const buttonIds = ['button_increase', 'button_decrease'] as const;
type ButtonId = (typeof buttonIds)[number];

const buttonAt = (target: EventTarget | null): ButtonId | undefined =>
  buttonIds.find((id) => target instanceof Element && target.closest(`[id*="${id}"]`));

/** Without a selected key there is nothing to set: highlight the keyboard picture, so that the user selects one. */
function askForKey() {
  if (appStore.当前选中按键_多键.length === 0 || !appStore.当前选中按键_单键) {
    appStore.isHighlightKeyboard = true;
  }
}

interface VariantProps extends TemplateProps {
  /** Template size in pixels. */
  readonly size: { readonly width: number; readonly height: number };
  readonly isPress: boolean;
  /** Whether press and lift travel are set separately, each with its own slider. */
  readonly isSetApart: boolean;
}

/**
 * Sets the press or lift travel of keys. On both sliders, the thumb moves down as the travel grows. They differ in the
 * filled part of the track, and in the side where texts and buttons are.
 */
export const TravelSlider = memoWidget(function TravelSlider(props: TravelSliderProps & VariantProps) {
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
      // Keep the keyboard picture from selecting keys while the slider is dragged.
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

  const hasTwoLines = Boolean(str.split('\n')[1]);
  const box = useVerticalPicture({
    ref,
    template,
    size,
    scales: [0.6, 0.8],
    state: disabled ? 'disabled' : dragging ? 'drag' : 'default',
    side: isPress ? 'left' : 'right',
    // At the very top, the thumb would hide the filled part: stop slightly below.
    fraction: clamp(fractionOf(travelDistance, range), 0.1 / max, 1),
    text: { str, x: isPress ? -5 : 5, y: hasTwoLines ? -2 : 5 },
    deadZone: ({ height }) =>
      props.隐藏死区 || deadzone === 0 ? undefined : [height * fractionOf(limit, range), height],
    placeOthers({ id }, { moved, fontSize }) {
      const anchor = moved + (props.isSetApart ? fontSize * lineHeight : 0) + (hasTwoLines ? -10 : 0);
      // The value gets wider by four times the increase in font size: move the buttons outwards.
      const growth = (fontSize - templateTextSize) * 4;
      const x = isPress ? -10 - growth : 14 + growth;
      const enlarged = `scale(${fontSize / templateTextSize})`;
      for (const [button, y] of [
        [id['button_increase'], anchor + 10],
        [id['button_decrease'], anchor - 30],
      ] as const) {
        if (button) writeAttribute(button, 'transform', `translate(${x}, ${y}) ${enlarged}`);
      }
    },
  });

  const value = { label: props.label, value: travelDistance, valueText: str, range, disabled };
  return <SliderBox {...box} {...value} />;
});
