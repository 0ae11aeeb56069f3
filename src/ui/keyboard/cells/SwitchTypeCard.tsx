import { appStore } from '#store';
import { Pressable } from '#ui/kit/Pressable';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import { useButtonRef, useHovered, usePressed, useTemplateComponent } from '#ui/kit/runtime/widgetHooks';
import { writeAttribute } from '#ui/kit/runtime/write';
import { colorIntToHex } from '../colours';
import { cellTemplates, pointerState } from './templates';

export interface SwitchTypeCardProps {
  /** The switch type. */
  readonly type: string;
  readonly displayText?: string;
  readonly number?: number | string;
  readonly press?: boolean;
  readonly onClick?: () => void;
}

const largeNames: ReadonlySet<string> = new Set(['cn', 'tw', 'kr']);

/** Long Chinese names make the card wider instead of breaking. */
const cardWidth = (name: string) =>
  appStore.languageCode === 'cn' && name.length > 8 ? name.length * 16 : 80;

/** One type of magnetic switch. */
export function SwitchTypeCard({ type, displayText = '', number = '', press, onClick }: SwitchTypeCardProps) {
  const ref = useButtonRef();
  const pressed = usePressed(ref);
  const state = pointerState(press || pressed, useHovered(ref));

  useTemplateComponent({
    ref,
    onInit(container) {
      const component = cellTemplates.cell_磁轴轴体(container);
      for (const { id } of component.arr) {
        for (const name of ['number', 'name']) if (id[name]) SvgToolkit.svg_text_middle(id[name]);
        if (id['fill']) SvgToolkit.svg_fillRect(id['fill'], colorIntToHex(appStore.轴体颜色字典[type] ?? 0));
      }
      return component;
    },
    onRefresh(component) {
      const id = component.show((states) => states[state])?.id;
      if (!id?.['name'] || !id['number']) return;
      writeAttribute(id['name'], 'font-size', largeNames.has(appStore.languageCode) ? 16 : 10);
      SvgToolkit.setText(id['name'], displayText);
      SvgToolkit.setText(id['number'], `${number}`);
    },
  });

  const width = cardWidth(displayText);
  return (
    <Pressable
      ref={ref}
      label={displayText}
      isOn={press}
      style={{ alignItems: 'normal', maxWidth: width, flexBasis: width }}
      onClick={onClick}
    />
  );
}
