import { appStore } from '#store';
import * as modeMenu from '#ui/artwork/modeMenu';
import * as sideNavigation from '#ui/artwork/sideNavigation';
import { Pressable } from '#ui/kit/Pressable';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { numberAttribute } from '#ui/kit/runtime/numberAttribute';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import {
  type BoundTemplate,
  bindTemplates,
  type TemplateComponent,
  type TemplateElement,
} from '#ui/kit/runtime/templateComponent';
import { useButtonRef, useHovered, useTemplateComponent } from '#ui/kit/runtime/widgetHooks';
import { writeAttribute } from '#ui/kit/runtime/write';
import { drawLines, nameFont, wrapLines } from '#ui/kit/tabs/textLines';
import { fontsVersion } from '#ui/kit/text/fontsVersion';

/** `menu` contains the button in all its states. Each `icon_…` contains all icons, drawn for that state. */
interface MenuButtonTemplates {
  readonly menu: BoundTemplate;
  readonly icon_default: BoundTemplate;
  readonly icon_default_hover: BoundTemplate;
  readonly icon_current: BoundTemplate;
  readonly icon_current_hover: BoundTemplate;
}

interface MenuButtonProps {
  /** Shown as is: pass translated text. */
  readonly text: string;
  /** Name of the icon, or an empty string for none. */
  readonly icon: string;
  readonly isCurrent?: boolean;
  readonly w?: number;
  /** Zoom factor of the surrounding menu. If it is below 1, the label is enlarged to keep its size on the screen. */
  readonly zoom?: number;
  readonly onClick?: () => void;
}

const lineLimits = { Chinese: 10, Japanese: 10, Korean: 12, Other: 32 };
/** Maximum characters per line for labels that would otherwise have to shrink by more than 10%. */
const shortLineLimits = { ...lineLimits, Other: 20 };

/** Font size of the sample label in the button's drawing. Real labels are centred at the same height. */
const sampleSize = 14;
/** Distance from the baseline to the middle of the letters, relative to the font size. */
const middle = 0.36;
const rightMargin = 12;

/** Draws the label vertically centred. It is enlarged to make up for the zoom, but has to fit into the button. */
function drawLabel(element: TemplateElement, text: string, { x, y }: ButtonState, w: number, zoom: number) {
  const font = nameFont(appStore.languageCode, sampleSize);
  /** Returns the width of the drawn label. */
  const draw = (lines: readonly string[], scale: number) => {
    const [fontSize, lineHeight] = [font.fontSize * scale, font.lineHeight * scale];
    const lowered = (fontSize - sampleSize) * middle - ((lines.length - 1) * lineHeight) / 2;
    drawLines(element, lines, { x, y: y + lowered, fontSize, lineHeight });
    return element instanceof SVGTextElement ? element.getBBox().width : 0;
  };
  const enlarged = 1 / Math.min(1, zoom);
  const room = w - x - rightMargin;
  let lines = wrapLines(text, lineLimits);
  let width = draw(lines, enlarged);
  if (width * 0.9 > room) {
    lines = wrapLines(text, shortLineLimits);
    width = draw(lines, enlarged);
  }
  if (width > room) draw(lines, (enlarged * room) / width);
}

interface ButtonState {
  readonly icons: TemplateComponent | undefined;
  /** Position of the sample label in the button's drawing. */
  readonly x: number;
  readonly y: number;
  /** Text, language, zoom and fonts of the drawn label: it is only drawn again if one of them changes. */
  label?: string;
}

/** Replaces the sample icon in the button's drawing with the real icons. */
function placeIcons(slot: SVGGraphicsElement, icons: BoundTemplate): TemplateComponent {
  const { x, y } = slot.getBBox();
  const place = slot.transform.baseVal.consolidate()?.matrix;
  const group = SvgToolkit.svg_create_element('g');
  SvgToolkit.svg_setTransformXY(group, x + (place?.e ?? 0), y + (place?.f ?? 0));
  slot.replaceWith(group);
  return icons(group);
}

const iconsOf: Readonly<Record<string, Exclude<keyof MenuButtonTemplates, 'menu'>>> = {
  default: 'icon_default',
  hover: 'icon_default_hover',
  current: 'icon_current',
  current_hover: 'icon_current_hover',
};

function MenuButton({
  templates,
  text,
  icon,
  isCurrent = false,
  w = 265,
  zoom = 1,
  onClick,
}: MenuButtonProps & { readonly templates: MenuButtonTemplates }) {
  const ref = useButtonRef();
  const hovered = useHovered(ref);

  useTemplateComponent({
    ref,
    onInit(container) {
      const component = templates.menu(container);
      // Remove the Chinese sample text first: `getBBox` in `placeIcons` would load the Chinese font in every language.
      for (const sample of component.root?.querySelectorAll('tspan') ?? []) sample.replaceChildren();
      return component.map(({ id }, state): ButtonState => {
        const slot = id['icon'];
        const icons = iconsOf[state];
        const line = id['text']?.querySelector('tspan');
        return {
          icons: icons && slot instanceof SVGGElement ? placeIcons(slot, templates[icons]) : undefined,
          x: numberAttribute(line, 'x'),
          y: numberAttribute(line, 'y'),
        };
      });
    },
    onRefresh(component) {
      const group = component.show(({ current_hover, current, hover, default: rest }) =>
        isCurrent ? (hovered ? current_hover : current) : hovered ? hover : rest,
      );
      if (!group?.root || !component.root) return;
      writeAttribute(component.root, 'width', w);
      writeAttribute(group.root, 'width', w);
      group.ext.icons?.show(() => icon);

      const label = `${fontsVersion()} ${appStore.languageCode} ${zoom} ${text}`;
      const element = group.id['text'];
      if (!element || group.ext.label === label) return;
      drawLabel(element, text, group.ext, w, zoom);
      group.ext.label = label;
    },
  });

  return (
    <Pressable
      ref={ref}
      label={text}
      aria-current={isCurrent}
      style={{ flexShrink: 0, width: w }}
      onClick={onClick}
    />
  );
}

const createMenuButton = (templates: MenuButtonTemplates) =>
  memoWidget((props: MenuButtonProps) => <MenuButton {...props} templates={templates} />);

const side = bindTemplates({
  ...sideNavigation._menu_侧边导航栏,
  ...sideNavigation._menu_侧边导航栏_icon_default,
  ...sideNavigation._menu_侧边导航栏_icon_current,
});

export const Menu_左侧导航按钮 = createMenuButton({
  menu: side.menu_侧边导航栏,
  icon_default: side.menu_侧边导航栏_icon_default,
  icon_default_hover: side.menu_侧边导航栏_icon_default,
  icon_current: side.menu_侧边导航栏_icon_current,
  icon_current_hover: side.menu_侧边导航栏_icon_current,
});

function createModeButton() {
  const mode = bindTemplates({
    ...modeMenu._menu_模式,
    ...modeMenu._menu_模式_icon_default,
    ...modeMenu._menu_模式_icon_current,
  });
  return createMenuButton({
    menu: mode.menu_模式,
    icon_default: mode.menu_模式_icon_default,
    icon_default_hover: mode.menu_模式_icon_default,
    icon_current: mode.menu_模式_icon_current,
    icon_current_hover: mode.menu_模式_icon_current,
  });
}

/**
 * Button for a mode of magnetic switches. Public API, unused here, so the build may leave it out.
 * @public
 */
export const Menu_模式 = /* @__PURE__ */ createModeButton();
