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

/** Small enough for nearly every name, so that the tiles of a grid look alike. */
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
  /** For a grid of tiles: a long text wraps or shrinks, and the button keeps `w`. */
  readonly keepsWidth?: boolean;
};

/** One of several options side by side, of which one is chosen. It grows beyond `w`, so that all have one text size. */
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
