import { palette } from '#ui/artwork/palette';
import { textButtonTemplates } from '#ui/artwork/textButtons';
import { bindTemplates } from '../runtime/templateComponent';
import { NormalButton, type StateButtonProps, SvgStateButton } from './StateButton';

type ActionButtonProps = Pick<StateButtonProps, 'text' | 'onClick' | 'disabled' | 'style'>;

/** The confirming action of a dialog; looks like the standard button. */
export const ConfirmButton = ({ text, onClick, disabled }: ActionButtonProps) => (
  <NormalButton text={text} onClick={onClick} disabled={disabled} />
);

/** Stands beside the confirming button without competing with it. */
export const CancelButton = ({ text, onClick, disabled }: ActionButtonProps) => (
  <NormalButton
    text={text}
    onClick={onClick}
    disabled={disabled}
    defaultBackgroundColor={palette.silver}
    currentBackgroundColor={palette.silver}
    hoverBackgroundColor={palette.grey}
    hoverTextColor={palette.white}
  />
);

/** A plain action of a page: write, read, save, sign in. */
export const SecondaryButton = ({
  style,
  ...button
}: ActionButtonProps & Pick<StateButtonProps, 'w' | 'h'>) => (
  <NormalButton
    {...button}
    style={{ boxShadow: `inset 0 0 0 1px ${palette.silver}`, ...style }}
    defaultBackgroundColor={palette.white}
    currentBackgroundColor={palette.teal}
    hoverBackgroundColor="var(--color-background-hover)"
  />
);

const { 拖选: choice } = bindTemplates({ 拖选: textButtonTemplates.拖选 });

type OptionButtonProps = Pick<
  StateButtonProps,
  'text' | 'isCurrent' | 'w' | 'h' | 'disabled' | 'style' | 'onClick'
>;

/** One of several options side by side, of which one is chosen. */
export const OptionButton = ({ disabled, style, ...option }: OptionButtonProps) => (
  <SvgStateButton
    {...option}
    template={choice}
    disabled={disabled}
    style={{ boxShadow: 'inset 0 0 0 1px rgb(0 0 0 / 6%)', opacity: disabled ? 0.5 : undefined, ...style }}
  />
);
