/*
 * Joins each slider component to its SVG template and exports the results for use by the settings
 * pages. The templates are bound once, when the module loads, and several sliders share one. Props
 * fixed here stand after the spread, so a caller can't replace them.
 */
import { appStore } from '#store';
import { bindTemplates } from '../runtime/templateComponent';
import { DeadZoneSlider, type DeadZoneSliderProps } from './DeadZoneSlider';
import { HorizontalSlider, type HorizontalSliderProps } from './HorizontalSlider';
import { PercentSlider, type PercentSliderProps } from './PercentSlider';
import { TravelSlider, type TravelSliderProps } from './TravelSlider';
import { sliderTemplates } from './templates';
import { type VerticalDeadZoneSliderProps, VerticalTravelSlider } from './VerticalTravelSlider';

export { QuantizedSlider } from './QuantizedSlider';

const templates = bindTemplates(sliderTemplates);

export const Slider = (props: HorizontalSliderProps) => (
  <HorizontalSlider {...props} template={templates.slider} />
);

export const VerticalDeadZoneSlider = (props: VerticalDeadZoneSliderProps) => (
  <VerticalTravelSlider {...props} template={templates.Slider_上下} topToBottom />
);

/**
 * A function, not a constant: the store is read at each rendering of `Press` or `Release` instead
 * of once at loading.
 */
const isSetApart = () => appStore.state_行程设置.is单独设置按下抬起行程_非RT;

/** Sliders of the magnetic-switch settings. RT is rapid trigger. */
export const MagneticSliders = {
  TravelDistanceSettings: {
    // `size` repeats the width and height given to this template in `sliderTemplates`, so the two
    // have to change together. The same holds for `Release`.
    Press: (props: TravelSliderProps) => (
      <TravelSlider
        {...props}
        template={templates.Slider_TopDown_WithIncreaseDecreaseButtons_TopDeadzone}
        size={{ width: 93, height: 182 }}
        isPress
        isSetApart={isSetApart()}
      />
    ),
    Release: (props: TravelSliderProps) => (
      <TravelSlider
        {...props}
        template={templates.Slider_BottomUp_WithIncreaseDecreaseButtos_TopDeadzone}
        size={{ width: 92, height: 182 }}
        isPress={false}
        isSetApart={isSetApart()}
      />
    ),
  },
  // `end` tells the shared component which end of the track the dead zone belongs to.
  DeadZone: (props: DeadZoneSliderProps) => (
    <DeadZoneSlider {...props} template={templates.Slider_死区} end="bottom" />
  ),
  TopDeadZone: (props: DeadZoneSliderProps) => (
    <DeadZoneSlider {...props} template={templates.Slider_TopDeadzone} end="top" />
  ),
  RT_Stab: (props: PercentSliderProps) => <PercentSlider {...props} template={templates.slider} />,
  RT_Press: Slider,
  // Differs from `RT_Press` only in its template, which is blue and has its track 1 px lower.
  RT_Release: (props: HorizontalSliderProps) => <HorizontalSlider {...props} template={templates.slider2} />,
};
