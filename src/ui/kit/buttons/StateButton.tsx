/*
 * Draws text buttons from a template: the situation of the button picks both the template state to
 * show and the custom colours to lay over it. `SvgStateButton` renders a `Pressable` without
 * children; on refresh, the template's drawing is scaled, switched to the right state, restyled
 * and given its text, in this order. `NormalButton` wraps it with a fixed template and its own
 * names for the colour props. Whether a button is the current one is up to the caller, through
 * `isCurrent`.
 */
import type { CSSProperties } from 'react';
import { textButtonTemplates } from '#ui/artwork/textButtons';
import { Pressable } from '../Pressable';
import { memoWidget } from '../runtime/memoWidget';
import { bindTemplates } from '../runtime/templateComponent';
import type { TemplateProps } from '../runtime/templateFamily';
import { windowWidth } from '../runtime/useWindowWidth';
import { useButtonRef, useHovered, usePressed, useTemplateComponent } from '../runtime/widgetHooks';
import { cssValues, replaceStyle, writeStyle, writeText } from '../runtime/write';
import { fitText } from '../text/fitText';
import { narrowWindow } from '../text/textSize';

export interface StateButtonProps {
  /** Shown as is: pass translated text. */
  readonly text?: string;
  /** Accessible name; defaults to `text`. */
  readonly label?: string;
  readonly isCurrent?: boolean;
  readonly disabled?: boolean;
  readonly onClick?: () => void;
  /** In pixels. Without a width, the button is as wide as its text. */
  readonly w?: number;
  readonly h?: number;
  /** Largest font size in pixels, 16 by default. The text shrinks if it doesn't fit. */
  readonly textSize?: number;
  readonly style?: CSSProperties;
  readonly customizedTextColor?: string;
  readonly customizedBackgroundColor?: string;
  readonly customizedHoverTextColor?: string;
  readonly customizedHoverBackgroundColor?: string;
  readonly customizedCurrentTextColor?: string;
  readonly customizedCurrentBackgroundColor?: string;
}

type Ids = Readonly<Record<string, string | undefined>>;

/** Returns the template state to draw in each situation. Not every template has all states, hence the fallbacks. */
const situations = {
  disabled: ({ disable, disabled, default: rest }: Ids) => disable ?? disabled ?? rest,
  currentHovered: ({ current_hover, current, hover, default: rest }: Ids) =>
    current_hover ?? current ?? hover ?? rest,
  current: ({ current, default: rest }: Ids) => current ?? rest,
  hovered: ({ hover, default: rest }: Ids) => hover ?? rest,
  rest: ({ default: rest }: Ids) => rest,
};
type Situation = keyof typeof situations;

/**
 * Disabled hides all other conditions. For a current button, hovering gives a situation of its
 * own, since a template may have a separate drawing for it.
 */
function situationOf(disabled: boolean, current: boolean, hovered: boolean): Situation {
  if (disabled) return 'disabled';
  if (current) return hovered ? 'currentHovered' : 'current';
  return hovered ? 'hovered' : 'rest';
}

/**
 * Returns the text colour, then the background colour. Both are undefined for a disabled button,
 * so custom colours never cover its disabled look. Hovering doesn't change the custom colours of a
 * current button.
 */
function customColours(props: StateButtonProps, situation: Situation) {
  switch (situation) {
    case 'disabled':
      return [];
    case 'currentHovered':
    case 'current':
      return [props.customizedCurrentTextColor, props.customizedCurrentBackgroundColor];
    case 'hovered':
      return [props.customizedHoverTextColor, props.customizedHoverBackgroundColor];
    case 'rest':
      return [props.customizedTextColor, props.customizedBackgroundColor];
  }
}

/** A button drawn from a template. While pressed, it looks like the current one of its group. */
export const SvgStateButton = memoWidget(function SvgStateButton(props: StateButtonProps & TemplateProps) {
  const { text = '', isCurrent = false, disabled = false, onClick, w, h, style } = props;
  const ref = useButtonRef();
  const hovered = useHovered(ref);
  const pressed = usePressed(ref);

  useTemplateComponent({
    ref,
    onInit: props.template,
    onRefresh(component) {
      if (component.root) {
        // The zoom only ever shrinks: a window half as wide as `narrowWindow` gives 0.5, and any
        // window at least that wide gives 1.
        writeStyle(component.root, {
          zoom: Math.min(1, windowWidth() / narrowWindow),
          scale: pressed && !disabled ? 0.97 : undefined,
          transition: 'scale 0.08s',
        });
      }
      // Pressing counts as being current. A button pressed under the pointer is thus
      // `currentHovered`, and in a template without `current_hover` and `current` it keeps its
      // hover drawing.
      const situation = situationOf(disabled, pressed || isCurrent, hovered);
      const group = component.show(situations[situation]);
      if (!group?.root) return;

      const [color, background] = customColours(props, situation);
      // The order matters: `style` may replace the padding, but a custom background replaces the
      // one in `style`, and the size comes from `w` and `h` alone. With `border-box`, the padding
      // is part of the width: `w` 100 leaves 84 px for the text, unless `style` changes the
      // padding or adds a border.
      replaceStyle(group.root, {
        padding: w === undefined ? undefined : '0 8px',
        ...cssValues(style),
        ...(background && { 'background-color': background }),
        'box-sizing': 'border-box',
        width: w === undefined ? 'auto' : `${w}px`,
        height: h === undefined ? undefined : `${h}px`,
        'align-items': 'center',
        'justify-content': 'center',
      });
      const title = group.id['title'];
      // A template state without an HTML title is still drawn and sized, but shows no text.
      if (!(title instanceof HTMLElement)) return;
      writeStyle(title, {
        color,
        'line-height': style?.lineHeight,
        'max-width': '100%',
        'text-align': 'center',
        'text-wrap-style': 'balance',
      });
      writeText(title, text);
      // Fitting comes last, as it depends on the text and the styles written above.
      fitText(title, w, h, props.textSize);
    },
  });

  // The visibility has to be set here as well as on the drawing inside: hiding only the drawing
  // would leave a control that can still be focused and clicked.
  return (
    <Pressable
      ref={ref}
      label={props.label ?? text}
      isOn={props.isCurrent}
      disabled={disabled}
      style={{ justifyContent: 'center', borderRadius: 6, visibility: style?.visibility }}
      onClick={onClick}
    />
  );
});

interface NormalButtonProps
  extends Pick<
    StateButtonProps,
    'text' | 'label' | 'onClick' | 'disabled' | 'w' | 'h' | 'textSize' | 'style'
  > {
  /** Hides the button, but keeps its space. */
  readonly hidden?: boolean;
  readonly backgroundColor?: string;
  readonly defaultTextColor?: string;
  readonly defaultBackgroundColor?: string;
  readonly hoverTextColor?: string;
  readonly hoverBackgroundColor?: string;
  readonly currentTextColor?: string;
  readonly currentBackgroundColor?: string;
}

const { 普通: standard } = bindTemplates({ 普通: textButtonTemplates.普通 });

/**
 * `hidden` and `backgroundColor` override `style`, but a custom background for the situation in
 * turn overrides `backgroundColor`. As `isCurrent` is not passed on, the current colours appear
 * only while the button is pressed.
 */
export function NormalButton({ hidden = false, style, backgroundColor, ...props }: NormalButtonProps) {
  return (
    <SvgStateButton
      template={standard}
      text={props.text}
      label={props.label}
      onClick={props.onClick}
      disabled={props.disabled}
      w={props.w}
      h={props.h}
      textSize={props.textSize}
      style={{
        ...style,
        ...(hidden && { visibility: 'hidden' }),
        ...(backgroundColor && { backgroundColor }),
      }}
      customizedTextColor={props.defaultTextColor}
      customizedBackgroundColor={props.defaultBackgroundColor}
      customizedHoverTextColor={props.hoverTextColor}
      customizedHoverBackgroundColor={props.hoverBackgroundColor}
      customizedCurrentTextColor={props.currentTextColor}
      customizedCurrentBackgroundColor={props.currentBackgroundColor}
    />
  );
}
