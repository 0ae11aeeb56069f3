import type { MouseEvent } from 'react';
import { clamp } from '#base/numbers';
import { anyText, getString } from '#i18n/text';
import { MacroMouseKeyNames, type UiMacroEvent } from '#keys/macro';
import { _ as sprites } from '#ui/artwork/statusIcons';
import { useKeyDisplayText } from '#ui/keyboard/labels/useKeyDisplayText';
import { macroCellTemplates } from '#ui/kit/keycaps/macroCells';
import { Pressable } from '#ui/kit/Pressable';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import { bindTemplates, type TemplateComponent } from '#ui/kit/runtime/templateComponent';
import { useButtonRef, useHovered, useTemplateComponent } from '#ui/kit/runtime/widgetHooks';
import { writeStyle } from '#ui/kit/runtime/write';
import styles from './cells.module.css';

const templates = bindTemplates({ ...macroCellTemplates, ...sprites });

const TILE = 70;

export interface CellProps<Type extends UiMacroEvent['type']> {
  readonly event: Extract<UiMacroEvent, { type: Type }>;
  readonly onMenu: (click: MouseEvent<HTMLElement>) => void;
}

const strokeLabel = (name: string, isDown: boolean) => `${name} ${getString(isDown ? '按下' : '抬起')}`;

function showTile(tile: TemplateComponent, isHovered: boolean, isDown: boolean) {
  const { dn, up, title } = tile.show(({ hover, default: rest }) => (isHovered ? hover : rest))?.id ?? {};
  if (dn) writeStyle(dn, { display: isDown ? undefined : 'none' });
  if (up) writeStyle(up, { display: isDown ? 'none' : undefined });
  return title;
}

function writeLegend(title: Element & ElementCSSInlineStyle, legend: string): void {
  const lines = legend.split('\n');
  const longest = Math.max(...lines.map(({ length }) => length));
  const size = clamp(6 / longest, 0.6, 1.2 - 0.2 * lines.length);
  writeStyle(title, { 'font-size': `${size}rem`, 'text-anchor': 'middle' });
  title.replaceChildren(
    ...lines.map((line, index) => {
      const span = SvgToolkit.svg_create_element('tspan', { x: TILE / 2 });
      span.textContent = line;
      if (index === 0) span.setAttribute('y', `${TILE * (lines.length === 1 ? 0.4 : 0.25)}`);
      else span.setAttribute('dy', '1.2em');
      return span;
    }),
  );
}

/** The press or release of a key, or the placeholder for a key that the user hasn't pressed yet. */
export function MacroKeyCell({ event, onMenu }: CellProps<'keyboard' | 'editing'>) {
  const ref = useButtonRef();
  const isHovered = useHovered(ref);
  const legends = useKeyDisplayText().multilingualKeyCodeToDisplayText_wrap;
  const key = event.type === 'keyboard' ? event : undefined;
  // Check with `hasOwn`: a downloaded macro may have any text as its key code.
  const legend = key ? (Object.hasOwn(legends, key.keyCode) && legends[key.keyCode]) || key.keyCode : '';

  useTemplateComponent({
    ref,
    onInit: templates.cell_macro_按键,
    onRefresh(tile) {
      const title = showTile(tile, isHovered, key?.isDown ?? false);
      if (title) writeLegend(title, legend);
    },
  });
  return (
    <Pressable
      ref={ref}
      label={key ? strokeLabel(legend, key.isDown) : getString('未选择按键')}
      aria-haspopup="menu"
      className={key ? styles.tile : styles.placeholder}
      onClick={onMenu}
    />
  );
}

/** Replaces the template's picture, which only shows the left button, with a sprite for all mouse buttons. */
function placeSprite(picture: Element | undefined): TemplateComponent {
  const place = SvgToolkit.svg_create_element('g', { transform: 'translate(19 7)' });
  picture?.replaceWith(place);
  return templates.icon_macro_mouse(place);
}

export function MacroMouseCell({ event: { keyCode, isDown }, onMenu }: CellProps<'mouse'>) {
  const ref = useButtonRef();
  const isHovered = useHovered(ref);
  const button = MacroMouseKeyNames[keyCode];

  useTemplateComponent({
    ref,
    onInit(container) {
      const tile = templates.cell_macro_按键_鼠标(container);
      return { tile, pictures: tile.arr.map(({ id }) => placeSprite(id['icon_macro_mouse'])) };
    },
    onRefresh({ tile, pictures }) {
      showTile(tile, isHovered, isDown);
      for (const picture of pictures) picture.show(() => button);
    },
  });
  return (
    <Pressable
      ref={ref}
      label={strokeLabel(anyText(button), isDown)}
      aria-haspopup="menu"
      className={styles.tile}
      onClick={onMenu}
    />
  );
}
