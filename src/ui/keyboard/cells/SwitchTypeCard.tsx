/*
 * Shows a switch type as a button with a drawn, coloured card and its name below. The two refs
 * have separate jobs: `ref` reports pressing and hovering for the whole button, while `picture`
 * holds the drawing that reflects them. The colour is applied when the drawing is built, the
 * number and the state at each refresh.
 */
import { appStore } from '#store';
import { Pressable } from '#ui/kit/Pressable';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import {
  useButtonRef,
  useHovered,
  usePressed,
  useTemplateComponent,
  useWidgetRef,
} from '#ui/kit/runtime/widgetHooks';
import { colorIntToHex } from '../colours';
import styles from './switchTypeCard.module.css';
import { cellTemplates, pointerState } from './templates';

export interface SwitchTypeCardProps {
  readonly type: string;
  readonly displayText?: string;
  readonly number?: number | string;
  readonly press?: boolean;
  readonly onClick?: () => void;
}

export function SwitchTypeCard({ type, displayText = '', number = '', press, onClick }: SwitchTypeCardProps) {
  const ref = useButtonRef();
  const picture = useWidgetRef();
  const pressed = usePressed(ref);
  // `press` holds the card in its pressed look without a pointer, and it wins over hovering.
  const state = pointerState(press || pressed, useHovered(ref));

  useTemplateComponent({
    ref: picture,
    onInit(container) {
      const component = cellTemplates.cell_磁轴轴体(container);
      for (const { id } of component.arr) {
        // SVG text can't wrap, so the name is an HTML element below.
        id['name']?.remove();
        // Every state's drawing is filled here, so a refresh only has to switch between them. A
        // type without a colour becomes black (0 gives "#000000").
        if (id['fill']) SvgToolkit.svg_fillRect(id['fill'], colorIntToHex(appStore.轴体颜色字典[type] ?? 0));
      }
      return component;
    },
    onRefresh(component) {
      const id = component.show((states) => states[state])?.id;
      if (id?.['number']) SvgToolkit.setText(id['number'], `${number}`);
    },
  });

  return (
    <Pressable
      ref={ref}
      label={`${number} ${displayText}`.trim()}
      isOn={press}
      className={styles.card}
      onClick={onClick}
    >
      <div ref={picture} style={{ display: 'flex' }} />
      <span className={styles.name}>{displayText}</span>
    </Pressable>
  );
}
