/*
 * Draws a square icon button with an optional name beneath it. `useIconButton` calls `frameOf` to
 * choose the look, border and background, and returns the finished style, icon and name for
 * rendering.
 */
import { HomePageIndex } from '#store/navigation';
import { Pressable } from '#ui/kit/Pressable';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { type IconButtonProps, type IconFrame, useIconButton } from './iconButton';
import { CELL_SIDE } from './templates';

const white = 'var(--color-background-white)';

/**
 * The order of the checks sets the priority: a disabled button looks the same whether or not it is
 * current, and hovering matters only when neither applies. The screen settings page gets its own
 * border colours.
 */
function frameOf({ page, disabled, isCurrent }: IconButtonProps, hovered: boolean): IconFrame {
  const isScreenPage = page === HomePageIndex.屏幕设置页;
  if (disabled)
    return { look: 'default', border: isScreenPage ? 'var(--color-background-not-selected)' : white };
  if (isCurrent)
    return {
      look: 'current',
      border: isScreenPage ? 'var(--color-highlight-2)' : white,
      background: white,
    };
  // Hovering borrows the icon of the current state but sets no border or background, so the two
  // remain distinguishable.
  return { look: hovered ? 'current' : 'default' };
}

/** Square button for a device function or a light editor's tool. Its name is drawn over the content below. */
export const FunctionIconButton = memoWidget(function FunctionIconButton(props: IconButtonProps) {
  const { style, icon, name, showsName } = useIconButton(props, frameOf);
  // The name is positioned absolutely, so it takes no space in the layout, and it ignores the
  // pointer so that it doesn't block what it covers.
  return (
    <Pressable
      label={name}
      isOn={props.isCurrent}
      disabled={props.disabled}
      style={{
        ...style,
        position: 'relative',
        margin: 5,
        minWidth: CELL_SIDE,
        minHeight: CELL_SIDE,
        aspectRatio: '1 / 1',
      }}
      onClick={props.onClick}
    >
      {icon}
      {showsName && (
        <div
          style={{ position: 'absolute', top: '100%', zIndex: 'var(--layer-raised)', pointerEvents: 'none' }}
        >
          <TypographyText
            type="辅助内容"
            width={96}
            wrap
            text={name}
            style={{ color: props.TextColor, textAlign: 'center' }}
          />
        </div>
      )}
    </Pressable>
  );
});
