import { getString } from '#i18n/text';
import { appStore } from '#store';
import { refusesLights } from '#store/light/powerSaving';
import { toggleTemplates } from '#ui/artwork/toggles';
import { pointerState } from '#ui/keyboard/cells/templates';
import { colorToRgba } from '#ui/keyboard/colours';
import { Pressable } from '#ui/kit/Pressable';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { bindTemplates } from '#ui/kit/runtime/templateComponent';
import { useButtonRef, useHovered, usePressed, useTemplateComponent } from '#ui/kit/runtime/widgetHooks';
import { writeAttribute } from '#ui/kit/runtime/write';
import styles from './colorSwatch.module.css';
import { useColourPicker } from './useColourPicker';

const { colorPicker } = bindTemplates({ colorPicker: toggleTemplates.colorPicker });
const TEMPLATE_SIDE = 44;

interface ColorSwatchProps {
  /** 0xRRGGBB. The swatch has no state of its own: it always shows this colour. */
  readonly color: number;
  /** Accessible name; defaults to the word for "colour". */
  readonly label?: string;
  /** Side in pixels. */
  readonly size?: number;
  /** Called before the picker opens. */
  readonly onClick?: () => void;
  /** Called for every colour picked, also while the user drags. */
  readonly onChange: (colour: number) => void;
}

/** A square of one colour that opens the system's colour picker, unless the device saves power. */
export const ColorSwatch = memoWidget(function ColorSwatch({
  color,
  label,
  size = TEMPLATE_SIDE,
  onClick,
  onChange,
}: ColorSwatchProps) {
  const ref = useButtonRef();
  const look = pointerState(usePressed(ref), useHovered(ref));
  const picker = useColourPicker(onChange);

  useTemplateComponent({
    ref,
    onInit(container) {
      const swatch = colorPicker(container);
      // Without a `viewBox`, the drawing wouldn't shrink with the button.
      swatch.root?.setAttribute('viewBox', `0 0 ${TEMPLATE_SIDE} ${TEMPLATE_SIDE}`);
      return swatch;
    },
    onRefresh(swatch) {
      for (const rect of swatch.show(() => look)?.root?.querySelectorAll('rect') ?? []) {
        writeAttribute(rect, 'fill', colorToRgba(color, 1));
      }
    },
  });

  const pick = () => {
    if (refusesLights(appStore.getCurrentDevice())) return;
    onClick?.();
    picker.open(color);
  };
  return (
    <div className={styles.place}>
      <Pressable
        ref={ref}
        label={label ?? getString('颜色')}
        className={styles.swatch}
        style={{ width: size, height: size }}
        onClick={pick}
      />
      {picker.place}
    </div>
  );
});
