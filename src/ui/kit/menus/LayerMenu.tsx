/*
 * Builds the numbered entries of the layer list, each an SVG template inside a `Pressable`. The
 * list creates one option per layer and binds its click to that layer's handler. Each option
 * tracks its own hover state and swaps its drawing accordingly.
 */
import { menuDropdownSquare } from '#ui/artwork/dropdownButtons';
import { palette } from '#ui/artwork/palette';
import { FlexBox } from '../FlexBox';
import { Pressable } from '../Pressable';
import { SvgToolkit } from '../runtime/svgToolkit';
import { bindTemplates } from '../runtime/templateComponent';
import { useButtonRef, useHovered, useTemplateComponent } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';

const { menu_dropdown_square } = bindTemplates(menuDropdownSquare);

interface LayerOptionProps {
  readonly text: string;
  readonly onClick?: () => void;
}

function MenuOption_LightSettingLayer({ text, onClick }: LayerOptionProps) {
  const ref = useButtonRef();
  const hovered = useHovered(ref);

  useTemplateComponent({
    ref,
    // Adjusts the drawings once, at setup, so that a refresh only has to pick a variant and set
    // its text.
    onInit(container) {
      const component = menu_dropdown_square(container);
      for (const { root } of component.arr) {
        const ground = root?.querySelector('rect');
        if (!ground) continue;
        writeAttribute(ground, 'rx', 4);
        // Only the resting variant is painted white; the others keep the fill of the artwork.
        if (root?.id === 'default') writeAttribute(ground, 'fill', palette.white);
      }
      return component;
    },
    onRefresh(component) {
      const title = component.show(({ hover, default: rest }) => (hovered ? hover : rest))?.id['title'];
      if (title) SvgToolkit.setText(title, text);
    },
  });

  // The surrounding `Menu` finds its items by this role and moves the focus with the arrow keys,
  // so the item itself stays out of the Tab order.
  return <Pressable ref={ref} role="menuitem" tabIndex={-1} label={text} onClick={onClick} />;
}

interface LayerMenuProps {
  /** Number of custom layers. */
  readonly maxLayer: number;
  /**
   * Ordered by layer, starting with layer 1: a click on layer 3 calls `options[2].onClick(3)`. A
   * layer without an entry is still listed, but its click does nothing.
   */
  readonly options: readonly { readonly text: string; readonly onClick: (layer: number) => void }[];
}

/** Menu items for the custom layers of the light page, numbered from 1. Place them in a `Menu`. */
export const Menu_LightSettingLayerDropDown = ({ maxLayer, options }: LayerMenuProps) => (
  <FlexBox type="上下" style={{ background: 'var(--color-background-white)' }}>
    {Array.from({ length: maxLayer }, (_, index) => index + 1).map((layer) => (
      <MenuOption_LightSettingLayer
        key={layer}
        text={`${layer}`}
        onClick={() => options[layer - 1]?.onClick(layer)}
      />
    ))}
  </FlexBox>
);
