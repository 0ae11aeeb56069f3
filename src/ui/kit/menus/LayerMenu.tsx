import { menuDropdownSquare } from '#ui/artwork/dropdownButtons';
import { FlexBox } from '../FlexBox';
import { SvgToolkit } from '../runtime/svgToolkit';
import { bindTemplates } from '../runtime/templateComponent';
import { useHovered, useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';

const { menu_dropdown_square } = bindTemplates(menuDropdownSquare);

interface LayerOptionProps {
  readonly text: string;
  readonly onClick?: () => void;
}

export function MenuOption_LightSettingLayer({ text, onClick }: LayerOptionProps) {
  const ref = useWidgetRef();
  const hovered = useHovered(ref);

  useTemplateComponent({
    ref,
    onInit(container) {
      const component = menu_dropdown_square(container);
      for (const { root, id } of component.arr) {
        if (id['title']) SvgToolkit.svg_text_middle(id['title']);
        const ground = root?.querySelector('rect');
        if (!ground) continue;
        writeAttribute(ground, 'rx', 4);
        if (root?.id === 'default') writeAttribute(ground, 'fill', '#FFFFFF');
      }
      return component;
    },
    onRefresh(component) {
      const title = component.show(({ hover, default: rest }) => (hovered ? hover : rest))?.id['title'];
      if (title) SvgToolkit.setText(title, text);
    },
  });

  return <FlexBox divRef={ref} style={{ cursor: 'pointer' }} onClick={onClick} />;
}

interface LayerMenuProps {
  /** Number of custom layers. */
  readonly maxLayer: number;
  readonly options: readonly { readonly text: string; readonly onClick: (layer: number) => void }[];
}

/** The custom layers of the light page, from 1; its owner places it under the button that opens it. */
export const Menu_LightSettingLayerDropDown = ({ maxLayer, options }: LayerMenuProps) => (
  <FlexBox type="上下" style={{ background: '#fff' }}>
    {Array.from({ length: maxLayer }, (_, index) => index + 1).map((layer) => (
      <MenuOption_LightSettingLayer
        key={layer}
        text={`${layer}`}
        onClick={() => options[layer - 1]?.onClick(layer)}
      />
    ))}
  </FlexBox>
);
