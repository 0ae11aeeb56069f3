/*
 * Renders an icon drawn from a template, with optional translated text beside it, as one pressable
 * control. Hover and press are tracked on the whole button, while the template draws only into the
 * picture element inside it. The component keeps no on/off state of its own: `on` comes from the
 * caller, and clicks go back through `onClick`. `labelSize` and `ground` work out the font size
 * and the colours, and `nameOf` supplies the accessible name where neither a label nor a text is
 * given.
 */
import type { CSSProperties, MouseEvent } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { type IconButtonName, iconButtonTemplates } from '#ui/artwork/iconButtons';
import { Pressable } from '../Pressable';
import { memoWidget } from '../runtime/memoWidget';
import { bindTemplates } from '../runtime/templateComponent';
import {
  createTemplateFamilyComponent,
  stripTemplatePrefix,
  type TemplateProps,
} from '../runtime/templateFamily';
import { useWindowWidth } from '../runtime/useWindowWidth';
import {
  useButtonRef,
  useHovered,
  usePressed,
  useTemplateComponent,
  useWidgetRef,
} from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';
import { isFullSizeLanguage, shrunkTextShare } from '../text/textSize';

export interface IconButtonProps {
  /** Untranslated: the button looks up the translation. */
  readonly text?: TextKey;
  /** Accessible name, already translated; needed if neither the text nor the icon says enough. */
  readonly label?: string;
  /** Font size in pixels. */
  readonly textSize?: number;
  readonly textColor?: string;
  readonly disabled?: boolean;
  readonly visibility?: 'visible' | 'hidden';
  /** Keeps the icon lit (true) or unlit (false), whatever the pointer does. */
  readonly on?: boolean;
  /** In windows narrower than this many pixels, only the icon is shown. */
  readonly hideTextBelowWidth?: number;
  readonly wrap?: boolean;
  readonly style?: CSSProperties;
  readonly bgcolor?: string;
  readonly bgcolorHover?: string;
  readonly border?: string;
  readonly stopMouseDownEventPropagation?: boolean;
  readonly onClick?: (event: MouseEvent) => void;
}

/** Font size in pixels of labels without `textSize`, in languages whose labels are shrunk. */
const shrunkDefaultSize = 12;

/**
 * In full-size languages the size passes through unchanged, and undefined sets no font size at
 * all. In the others a given size is multiplied by `shrunkTextShare`, so a missing one needs a
 * number of its own.
 */
function labelSize(textSize: number | undefined): number | undefined {
  if (isFullSizeLanguage(appStore.languageCode)) return textSize;
  return textSize === undefined ? shrunkDefaultSize : textSize * shrunkTextShare;
}

/**
 * The colour props only fill gaps: a background or border in `style` wins, because the key is then
 * left out of the result. `border` counts only while hovered and with `bgcolorHover` set; without
 * `bgcolorHover`, hovering changes nothing here.
 */
function ground(props: IconButtonProps, hovered: boolean): CSSProperties {
  const { bgcolor, bgcolorHover, border, style } = props;
  const colour = (hovered && bgcolorHover) || bgcolor;
  const line = hovered && bgcolorHover ? border : bgcolor;
  return {
    ...(colour && !style?.background && !style?.backgroundColor && { backgroundColor: colour }),
    ...(line && !style?.border && { border: line }),
  };
}

/** Accessible name of an icon without text. Most icon types are text keys themselves. */
function nameOf(icon: IconButtonName): TextKey {
  switch (icon) {
    case 'ColorPickerPen':
      return '取色器';
    case '问号':
    case '小问号':
      return '帮助';
    case '分享编辑':
      return '编辑';
    case '恢复出厂':
      return '恢复出厂设置';
    // The remaining names must be text keys: the compiler rejects a new icon whose name isn't one
    // until it gets a case above.
    default:
      return icon;
  }
}

function IconButton(props: IconButtonProps & TemplateProps & { readonly type: IconButtonName }) {
  const {
    text,
    textColor = 'var(--color-black)',
    visibility,
    on,
    hideTextBelowWidth = 1520,
    wrap,
    style,
    onClick,
  } = props;
  const ref = useButtonRef();
  const picture = useWidgetRef();
  const hovered = useHovered(ref);
  const pressed = usePressed(ref);
  // With the default of 1520, the text shows at 1520 px and is gone at 1519. The accessible name
  // doesn't depend on this.
  const labelShows = useWindowWidth() >= hideTextBelowWidth;
  // A hidden button counts as disabled, so it gets no hover colours either.
  const inactive = props.disabled || visibility === 'hidden';
  const fontSize = labelSize(props.textSize);

  useTemplateComponent({
    ref: picture,
    template: props.template,
    onInit: props.template,
    onRefresh(icon) {
      if (icon.root) writeStyle(icon.root, { scale: pressed ? 0.9 : undefined, transition: 'scale 0.08s' });
      icon.show(({ disable, hover, press, default: rest }) => {
        // The order decides: inactive beats `on`, `on` beats the pointer, and pressed beats
        // hovered. With `on` false, even a hovered icon stays at rest.
        if (inactive) return disable ?? rest;
        if (on !== undefined) return on ? hover : rest;
        return pressed ? press : hovered ? hover : rest;
      });
    },
  });

  return (
    <Pressable
      ref={ref}
      label={props.label ?? getString(text ?? nameOf(props.type))}
      isOn={on}
      disabled={inactive}
      style={{
        justifyContent: 'center',
        ...style,
        margin: 5,
        whiteSpace: wrap ? 'normal' : 'nowrap',
        color: hovered && !inactive ? 'var(--color-highlight-2)' : textColor,
        fontSize,
        fontFamily: 'var(--font-family-regular)',
        visibility,
        pointerEvents: inactive ? 'none' : undefined,
        ...ground(props, hovered && !inactive),
      }}
      onClick={onClick}
      onMouseDown={props.stopMouseDownEventPropagation ? (event) => event.stopPropagation() : undefined}
    >
      <div ref={picture} style={{ display: 'contents' }} />
      {text && labelShows && <span style={{ marginLeft: 6 }}>{getString(text)}</span>}
    </Pressable>
  );
}

export const SvgIconButton = createTemplateFamilyComponent(memoWidget(IconButton))(
  stripTemplatePrefix(bindTemplates(iconButtonTemplates), 'iconButton_'),
);
