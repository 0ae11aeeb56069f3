import type { CSSProperties } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { toggleTemplates } from '#ui/artwork/toggles';
import { Pressable } from '../Pressable';
import { steadyWidget } from '../runtime/steadyWidget';
import { bindTemplates } from '../runtime/templateComponent';
import { useButtonRef, useTemplateComponent } from '../runtime/widgetHooks';
import { writeStyle, writeText } from '../runtime/write';
import { appendLabel } from './label';

const { radioButton } = bindTemplates({ radioButton: toggleTemplates.radioButton });

interface RadioButtonProps {
  readonly isSelected?: boolean;
  /** Source text of the label, looked up here. */
  readonly text?: TextKey;
  /** Shown as it is, in place of `text`: a number with its unit, for example. */
  readonly value?: string;
  /** Its name, where it shows no text. */
  readonly label?: string;
  readonly disabled?: boolean;
  readonly textColor?: string;
  readonly style?: CSSProperties;
  readonly Scale?: number;
  readonly onClick?: () => void;
}

export const RadioButton = steadyWidget(function RadioButton({
  isSelected = false,
  text,
  value,
  label: name,
  disabled = false,
  textColor = 'var(--color-text-dark)',
  style,
  Scale = 1,
  onClick,
}: RadioButtonProps) {
  const ref = useButtonRef();

  useTemplateComponent({
    ref,
    onInit: (container) => ({ circle: radioButton(container), label: appendLabel(container) }),
    onRefresh({ circle, label }) {
      const shown = text === undefined ? value : getString(text);
      if (shown !== undefined) writeText(label, shown);
      if (circle.root) writeStyle(circle.root, { transform: Scale === 1 ? undefined : `scale(${Scale})` });
      circle.show(({ selected, default: rest }) => (isSelected ? selected : rest));
    },
    onCleanup: ({ label }) => label.remove(),
  });

  return (
    <Pressable
      ref={ref}
      role="radio"
      label={name}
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
    />
  );
});
