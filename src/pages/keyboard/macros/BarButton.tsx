/*
 * Gives the macro page's bar buttons one common look: an icon button with text of a fixed size and
 * colour, drawn at half opacity while it is disabled.
 */
import type { TextKey } from '#i18n/text';
import type { IconButtonName } from '#ui/artwork/iconButtons';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';

interface BarButtonProps {
  readonly type: IconButtonName;
  readonly text: TextKey;
  readonly disabled: boolean;
  readonly onClick: () => void;
}

export const BarButton = (props: BarButtonProps) => (
  <SvgIconButton
    {...props}
    textSize={16}
    textColor="var(--color-text-default)"
    hideTextBelowWidth={0}
    style={{ opacity: props.disabled ? 0.5 : 1 }}
  />
);
