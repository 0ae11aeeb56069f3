import { palette } from '#ui/artwork/palette';
import { textButtonTemplates } from '#ui/artwork/textButtons';
import { bindTemplates } from '../runtime/templateComponent';
import { NormalButton, type StateButtonProps, SvgStateButton } from './StateButton';

type ActionButtonProps = Pick<StateButtonProps, 'text' | 'onClick' | 'disabled' | 'style'>;

export const ConfirmButton = ({ text, onClick, disabled }: ActionButtonProps) => (
  <NormalButton text={text} onClick={onClick} disabled={disabled} />
);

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

/** White button for ordinary page actions, such as saving or signing in. */
export const SecondaryButton = ({
  style,
  ...button
}: ActionButtonProps & Pick<StateButtonProps, 'label' | 'w' | 'h' | 'textSize'>) => (
  <NormalButton
    {...button}
    style={{ boxShadow: `inset 0 0 0 1px ${palette.silver}`, ...style }}
    defaultBackgroundColor={palette.white}
    currentBackgroundColor={palette.teal}
    hoverBackgroundColor="var(--color-background-hover)"
  />
);

const { 拖选: choice } = bindTemplates({ 拖选: textButtonTemplates.拖选 });

/** In pixels. Nearly every text fits at this size, so the tiles of a grid look alike. */
const TILE_TEXT_SIZE = 14;

type OptionButtonProps = Pick<
  StateButtonProps,
  | 'text'
  | 'isCurrent'
  | 'w'
  | 'h'
  | 'disabled'
  | 'style'
  | 'onClick'
  | 'customizedCurrentTextColor'
  | 'customizedCurrentBackgroundColor'
> & {
  /** Keeps the button exactly `w` wide, as in a grid of tiles: a long text wraps or shrinks. */
  readonly keepsWidth?: boolean;
};

/** One of several options side by side. A long text makes the button wider than `w`, so that all have one font size. */
export const OptionButton = ({ disabled, w, keepsWidth, style, ...option }: OptionButtonProps) => (
  <SvgStateButton
    {...option}
    template={choice}
    w={keepsWidth ? w : undefined}
    textSize={keepsWidth ? TILE_TEXT_SIZE : undefined}
    disabled={disabled}
    customizedTextColor={palette.ink}
    customizedBackgroundColor={palette.white}
    style={{
      ...(w !== undefined && !keepsWidth && { minWidth: w, padding: '0 12px' }),
      boxShadow: option.isCurrent && !disabled ? undefined : `inset 0 0 0 1px ${palette.silver}`,
      ...style,
    }}
  />
);
