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

/** The button with its states, and its icons as they look in each. */
interface MenuButtonTemplates {
  readonly menu: BoundTemplate;
  readonly icon_default: BoundTemplate;
  readonly icon_default_hover: BoundTemplate;
  readonly icon_current: BoundTemplate;
  readonly icon_current_hover: BoundTemplate;
}

interface MenuButtonProps {
  /** Shown as it is: callers look it up in the language pack. */
  readonly text: string;
  /** Name of the icon; may be empty. */
  readonly icon: string;
  readonly isCurrent?: boolean;
  readonly w?: number;
  /** Of the menu around it; where that shrinks, the label keeps its size on the screen. */
  readonly zoom?: number;
  readonly onClick?: () => void;
}

const lineLimits = { Chinese: 10, Japanese: 10, Korean: 12, Other: 32 };
/** For a label that one line would have to shrink by more than a tenth. */
const shortLineLimits = { ...lineLimits, Other: 20 };

/** Of the sample, whose baseline holds the middle of the button. */
const sampleSize = 14;
/** From the baseline to the middle of the letters, in shares of the font size. */
const middle = 0.36;
const rightMargin = 12;

/** Writes the label around the middle, as large as the zoom asks for but not beyond the button's right end. */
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
  /** Where the label's first line starts. */
  readonly x: number;
  readonly y: number;
  /** What the label shows, so that its lines are made only when that changes. */
  label?: string;
}

/** Puts the icons in the place of the design's sample. */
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
      // Placing the icons lays the drawing out, and its Chinese sample would fetch that font in every language.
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

/** Makes the widget of one kind of menu. */
const createMenuButton = (templates: MenuButtonTemplates) =>
  memoWidget((props: MenuButtonProps) => <MenuButton {...props} templates={templates} />);

const side = bindTemplates({
  ...sideNavigation._menu_侧边导航栏,
  ...sideNavigation._menu_侧边导航栏_icon_default,
  ...sideNavigation._menu_侧边导航栏_icon_current,
});

/** An entry of the navigation column. */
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
 * A choice among the modes of magnetic switches. No page shows it, so the build may leave it out.
 * @public
 */
export const Menu_模式 = /* @__PURE__ */ createModeButton();
