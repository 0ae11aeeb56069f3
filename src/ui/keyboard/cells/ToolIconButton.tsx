import { anyText } from '../../../i18n/text';
import { HomePageIndex } from '../../../store/navigation';
import { palette } from '../../artwork/palette';
import { useHovered, useWidgetRef } from '../../kit/runtime/widgetHooks';
import { useStoreValue } from '../useStoreValue';
import type { FunctionIconButtonProps } from './FunctionIconButton';
import { type IconFrame, IconSprite } from './IconSprite';
import { CELL_SIDE } from './templates';

function frameOf({ page, disabled, isCurrent }: FunctionIconButtonProps, hovered: boolean): IconFrame {
  const isScreenPage = page === HomePageIndex.屏幕设置页;
  const isKeyboardPage = page === HomePageIndex.键盘设置页;
  if (disabled) return { look: 'default', border: isScreenPage ? palette.grey : palette.snow };
  if (isCurrent) {
    if (isKeyboardPage) return { look: 'hover' };
    return { look: 'current', border: isScreenPage ? palette.teal : palette.snow };
  }
  if (!hovered) return { look: 'default' };
  if (isScreenPage || isKeyboardPage) return { look: 'current' };
  return { look: 'hover', border: palette.snow, background: palette.white };
}

/** A square button for one tool of an editor. Its name always has its place below. */
export function ToolIconButton(props: FunctionIconButtonProps) {
  const { type, page, disabled = false, onClick, backgroundColor = '#FFFFFF', TextColor } = props;
  const ref = useWidgetRef();
  const hovered = useHovered(ref);
  const name = useStoreValue(() => anyText(type));
  return (
    <div
      style={{
        display: 'flex',
        flexDirection: 'column',
        alignItems: 'center',
        margin: 2,
        opacity: disabled ? 0.5 : 1,
        cursor: disabled ? 'not-allowed' : 'pointer',
        transition: 'all 0.2s',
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
      <span
        style={{
          width: `calc(${CELL_SIDE} + 14px)`,
          color: TextColor,
          fontSize: 14,
          fontWeight: 400,
          textAlign: 'center',
          opacity: props.alwaysShowText || (hovered && !disabled) ? 1 : 0,
        }}
      >
        {name}
      </span>
    </div>
  );
}
