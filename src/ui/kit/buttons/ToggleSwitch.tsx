/*
 * Draws an on/off switch from a template and slides its knob when the value changes. The value
 * belongs to the caller: a click only reports the opposite value, and the drawing follows when the
 * new `value` arrives. Between refreshes, the template state remembers which value was shown last,
 * to tell a real change from other refreshes.
 */
import type { CSSProperties } from 'react';
import { toggleTemplates } from '#ui/artwork/toggles';
import { Pressable } from '../Pressable';
import { memoWidget } from '../runtime/memoWidget';
import { numberAttribute } from '../runtime/numberAttribute';
import { bindTemplates, type TemplateComponent } from '../runtime/templateComponent';
import { useIsNarrowWindow } from '../runtime/useWindowWidth';
import { useButtonRef, useTemplateComponent } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';

const template = bindTemplates({ switch: toggleTemplates.switch }).switch;

interface ToggleSwitchProps {
  /** Accessible name; not needed inside a `<label>`. */
  readonly label?: string;
  /** The switch has no state of its own: it always shows this value. */
  readonly value?: boolean;
  readonly onChange?: (value: boolean) => void;
  readonly onClick?: () => void;
  readonly disabled?: boolean;
  readonly style?: CSSProperties;
}

const glide: KeyframeAnimationOptions = { duration: 160, easing: 'ease-out' };

/** Animates the knob from its position in the other state, and the track from its colour there. */
function slideKnob({ status }: TemplateComponent, on: boolean) {
  const [to, from] = (on ? ['on', 'off'] : ['off', 'on']).map((state) => status[state]?.root);
  const [knob, oldKnob] = [to, from].map((root) => root?.querySelector('circle'));
  const [track, oldTrack] = [to, from].map((root) => root?.querySelector('rect'));
  // If a shape is missing in either state, the switch changes without an animation.
  if (!knob || !oldKnob || !track || !oldTrack) return;
  // The new state is already showing, so its knob starts at the old place. With the knob at 14
  // when off and 30 when on, switching on starts at -16 px and ends at no shift.
  const distance = numberAttribute(oldKnob, 'cx') - numberAttribute(knob, 'cx');
  knob.animate({ transform: [`translateX(${distance}px)`, 'none'] }, glide);
  track.animate({ fill: [oldTrack, track].map((rect) => rect.getAttribute('fill') ?? '') }, glide);
}

export const ToggleSwitch = memoWidget(function ToggleSwitch({
  label,
  value = false,
  onChange,
  onClick,
  disabled = false,
  style,
}: ToggleSwitchProps) {
  const ref = useButtonRef();
  const isNarrow = useIsNarrowWindow();

  useTemplateComponent({
    ref,
    // Starting with the current value keeps the first drawing from being animated.
    onInit: (container) => ({ component: template(container), shown: value }),
    onRefresh(state) {
      const { component } = state;
      if (component.root) writeStyle(component.root, { transform: isNarrow ? 'scale(0.65)' : undefined });
      component.show(({ on, off }) => (value ? on : off));
      // Other refreshes, such as when the window becomes narrow, must not slide the knob.
      if (state.shown !== value) slideKnob(component, value);
      state.shown = value;
    },
  });

  const click = () => {
    onClick?.();
    onChange?.(!value);
  };
  return (
    <Pressable
      ref={ref}
      role="switch"
      label={label}
      isOn={value}
      disabled={disabled}
      style={{
        borderRadius: 16,
        marginLeft: 'auto',
        opacity: disabled ? 0.5 : 1,
        ...style,
      }}
      onClick={click}
    />
  );
});
