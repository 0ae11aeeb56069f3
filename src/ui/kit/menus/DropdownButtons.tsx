/*
 * Draws the buttons that open the layer list and the language list, each as an SVG template inside
 * a `Pressable`. The template is set up through `onInit`; `onRefresh` then scales it, picks a
 * variant and writes the text. The `Pressable` carries the label, the ARIA state and the click,
 * while the menus themselves are left to the owner.
 */
import { languageButton, layerSelectionButton } from '#ui/artwork/dropdownButtons';
import { Pressable } from '../Pressable';
import { memoWidget } from '../runtime/memoWidget';
import { SvgToolkit } from '../runtime/svgToolkit';
import { bindTemplates, type TemplateComponent } from '../runtime/templateComponent';
import { isNarrowWindow } from '../runtime/useWindowWidth';
import { useButtonRef, useTemplateComponent } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';
import styles from './dropdownButtons.module.css';

const { dropDownButton_layerSelection } = bindTemplates(layerSelectionButton);
const { dropDownButton_语言切换 } = bindTemplates(languageButton);

/**
 * The window width is read at the time of the call, so a resize shows only with the next refresh.
 */
const scaleWithWindow = ({ root }: TemplateComponent) =>
  root && writeStyle(root, { transform: isNarrowWindow() ? 'scale(0.8)' : undefined });

interface DropdownButtonProps {
  readonly text: string;
  /** Only looks disabled: `onClick` is still called, so that the owner can show the reason. */
  readonly disabled?: boolean;
  readonly onClick?: () => void;
}

/** Shows the selected custom layer of the light page, and opens the list of layers. */
export const LayerSelectDropdownButton = memoWidget(function LayerSelectDropdownButton({
  text,
  label = text,
  disabled = false,
  onClick,
}: DropdownButtonProps & { readonly label?: string }) {
  const ref = useButtonRef();
  useTemplateComponent({
    ref,
    onInit: dropDownButton_layerSelection,
    onRefresh(component) {
      scaleWithWindow(component);
      // This button has a single look, `default`; only the fill of its ground tells the disabled
      // state.
      const group = component.show((ids) => ids['default']);
      const title = group?.id['title'];
      const ground = group?.root?.querySelector('rect');
      if (title) SvgToolkit.setText(title, text);
      if (ground)
        writeStyle(ground, { fill: disabled ? 'rgb(from var(--color-black) r g b / 10%)' : undefined });
    },
  });
  // `data-refusing` marks the state for styling instead of a real `disabled`, which would keep the
  // click from the owner.
  return (
    <Pressable
      ref={ref}
      label={label}
      aria-haspopup="menu"
      data-refusing={disabled}
      className={styles.button}
      onClick={onClick}
    />
  );
});

/**
 * Longer names are cut to seven characters and three dots, which makes ten again: 'Português
 * (Brasil)' becomes 'Portugu...'.
 */
const longestName = 10;

/**
 * `isCurrent` means that the list is open: it selects the `current` drawing and sets
 * `aria-expanded`.
 */
export const LanguageDropdownButton = memoWidget(function LanguageDropdownButton({
  text,
  isCurrent = false,
  disabled = false,
  onClick,
}: DropdownButtonProps & { readonly isCurrent?: boolean }) {
  const ref = useButtonRef();
  useTemplateComponent({
    ref,
    onInit: dropDownButton_语言切换,
    onRefresh(component) {
      scaleWithWindow(component);
      const title = component.show(({ current, default: rest }) => (isCurrent ? current : rest))?.id['title'];
      if (!title) return;
      // 1.5vw lies between the limits for windows of 800 to about 1067 pixels: at 1000 pixels, the
      // size is 15px, before any scaling of the root.
      writeStyle(title, { 'font-size': 'clamp(12px, 1.5vw, 16px)' });
      SvgToolkit.setText(title, text.length > longestName ? `${text.slice(0, 7)}...` : text);
    },
  });
  // The label keeps the full name, even where the drawing shows a shortened one.
  return (
    <Pressable
      ref={ref}
      label={text}
      aria-haspopup="menu"
      aria-expanded={isCurrent}
      data-refusing={disabled}
      className={styles.button}
      onClick={onClick}
    />
  );
});
