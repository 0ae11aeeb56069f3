/*
 * Renders one radio button: a circle drawn from a template, followed by its text, both inside a
 * `Pressable`. It knows nothing of its group and doesn't select itself. A click only calls
 * `onClick`, and the circle changes once the caller passes a new `isSelected`.
 */
import type { CSSProperties } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { toggleTemplates } from '#ui/artwork/toggles';
import { Pressable } from '../Pressable';
import { memoWidget } from '../runtime/memoWidget';
import { bindTemplates } from '../runtime/templateComponent';
import { useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';

const { radioButton } = bindTemplates({ radioButton: toggleTemplates.radioButton });

interface RadioButtonProps {
  readonly isSelected?: boolean;
  /** Untranslated: the button looks up the translation. */
  readonly text?: TextKey;
  /** Shown as is, in place of `text`: for example, a number with its unit. */
  readonly value?: string;
  /** Accessible name, for a button without text. */
  readonly label?: string;
  readonly disabled?: boolean;
  readonly textColor?: string;
  readonly style?: CSSProperties;
  readonly Scale?: number;
  readonly onClick?: () => void;
}

export const RadioButton = memoWidget(function RadioButton({
  isSelected = false,
  text,
  value,
  label,
  disabled = false,
  textColor = 'var(--color-text-dark)',
  style,
  Scale = 1,
  onClick,
}: RadioButtonProps) {
  const ref = useWidgetRef();

  useTemplateComponent({
    ref,
    onInit: radioButton,
    onRefresh(circle) {
      // Only the circle is scaled, not the text. A transform doesn't affect the layout, so at
      // `Scale` 1.5 the circle grows but the text stays where it was.
      if (circle.root) writeStyle(circle.root, { transform: Scale === 1 ? undefined : `scale(${Scale})` });
      circle.show(({ selected, default: rest }) => (isSelected ? selected : rest));
    },
  });

  // The properties after `style` override it: colour, wrapping, pointer events and opacity can't
  // be set through `style`, but `justifyContent` can.
  return (
    <Pressable
      role="radio"
      label={label}
      isOn={isSelected}
      disabled={disabled}
      style={{
        justifyContent: 'center',
        ...style,
        color: textColor,
        whiteSpace: 'nowrap',
        pointerEvents: disabled ? 'none' : undefined,
        opacity: disabled ? 0.5 : 1,
      }}
      onClick={onClick}
    >
      <div ref={ref} style={{ display: 'contents' }} />
      <span style={{ marginLeft: 6 }}>{text === undefined ? value : getString(text)}</span>
    </Pressable>
  );
});
