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

  const hasTwoLines = Boolean(str.split('\n')[1]);
  const box = useVerticalPicture({
    ref,
    template,
    size,
    scales: [0.6, 0.8],
    state: disabled ? 'disabled' : dragging ? 'drag' : 'default',
    side: isPress ? 'left' : 'right',
    // Never quite at the top, where the thumb would leave no fill.
    fraction: clamp(fractionOf(travelDistance, range), 0.1 / max, 1),
    text: { str, x: isPress ? -5 : 5, y: hasTwoLines ? -2 : 5 },
    deadZone: ({ height }) =>
      props.隐藏死区 || deadzone === 0 ? undefined : [height * fractionOf(limit, range), height],
    placeOthers({ id }, { moved, fontSize }) {
      const anchor = moved + (props.isSetApart ? fontSize * lineHeight : 0) + (hasTwoLines ? -10 : 0);
      // A value grows by four times what its font does, and pushes the buttons out.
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
