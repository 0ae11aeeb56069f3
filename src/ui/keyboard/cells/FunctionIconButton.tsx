import { anyText } from '../../../i18n/text';
import { HomePageIndex } from '../../../store/navigation';
import type { FunctionKeyIcon } from '../../artwork/functionKeys';
import { useHovered, useWidgetRef } from '../../kit/runtime/widgetHooks';
import { TypographyText } from '../../kit/text/TypographyText';
import { useStoreValue } from '../useStoreValue';
import { type IconFrame, IconSprite } from './IconSprite';
import { CELL_SIDE } from './templates';

export interface FunctionIconButtonProps {
  readonly type: FunctionKeyIcon;
  /** The page that the button stands on decides its frame. */
  readonly page: (typeof HomePageIndex)[keyof typeof HomePageIndex];
  readonly isCurrent?: boolean;
  readonly disabled?: boolean;
  readonly onClick?: () => void;
  readonly backgroundColor?: string;
  /** Else the name only shows under the pointer. */
  readonly alwaysShowText?: boolean;
  readonly TextColor?: string;
}

const white = 'var(--color-background-white)';

function frameOf(props: FunctionIconButtonProps, hovered: boolean): IconFrame {
  const isScreenPage = props.page === HomePageIndex.屏幕设置页;
  if (props.disabled)
    return { look: 'default', border: isScreenPage ? 'var(--color-background-not-selected)' : white };
  if (props.isCurrent)
    return {
      look: 'current',
      border: isScreenPage ? 'var(--color-highlight-2)' : white,
      background: white,
    };
  return { look: hovered ? 'current' : 'default' };
}

/** A square button for one function of the device. */
export function FunctionIconButton(props: FunctionIconButtonProps) {
  const { type, page, disabled = false, onClick, backgroundColor = '#FFFFFF', TextColor } = props;
  const ref = useWidgetRef();
  const hovered = useHovered(ref);
  const name = useStoreValue(() => anyText(type));
  return (
    <div
      style={{
        position: 'relative',
        display: 'flex',
        flexDirection: 'column',
        alignItems: 'center',
        margin: 5,
        minWidth: CELL_SIDE,
        minHeight: CELL_SIDE,
        aspectRatio: '1 / 1',
        transition: 'all 0.2s',
        opacity: disabled ? 0.5 : 1,
        cursor: disabled ? 'not-allowed' : 'pointer',
      }}
      onClick={disabled ? undefined : onClick}
    >
      <IconSprite
        spriteRef={ref}
        type={type}
        isScreenPage={page === HomePageIndex.屏幕设置页}
        background={backgroundColor}
        {...frameOf(props, hovered)}
      />
      {(props.alwaysShowText || (hovered && !disabled)) && (
        <div style={{ position: 'absolute', top: '100%', zIndex: 2, pointerEvents: 'none' }}>
          <TypographyText
            type="辅助内容"
            width={96}
            wrap
            text={name}
            style={{ color: TextColor, textAlign: 'center' }}
          />
        </div>
      )}
    </div>
  );
}
