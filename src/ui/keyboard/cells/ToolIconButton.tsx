/*
 * Draws a button with an icon and a name below it. `useIconButton` calls `frameOf` with the
 * current hover state, and replaces a missing border by a transparent one and a missing background
 * by the button's own colour.
 */
import { HomePageIndex } from '#store/navigation';
import { palette } from '#ui/artwork/palette';
import { Pressable } from '#ui/kit/Pressable';
import { type IconButtonProps, type IconFrame, useIconButton } from './iconButton';
import { CELL_SIDE } from './templates';

/**
 * The order of the checks sets the priority: disabled, then current, then hovered.
 */
function frameOf({ page, disabled, isCurrent }: IconButtonProps, hovered: boolean): IconFrame {
  const isScreenPage = page === HomePageIndex.屏幕设置页;
  const isKeyboardPage = page === HomePageIndex.键盘设置页;
  if (disabled) return { look: 'default', border: isScreenPage ? palette.grey : palette.snow };
  if (isCurrent) {
    // A look names a set of icons, not a state: on the keyboard page the current button uses
    // `hover` and a hovered one uses `current`.
    if (isKeyboardPage) return { look: 'hover' };
    return { look: 'current', border: isScreenPage ? palette.teal : palette.snow };
  }
  if (!hovered) return { look: 'default' };
  if (isScreenPage || isKeyboardPage) return { look: 'current' };
  return { look: 'hover', border: palette.snow, background: palette.white };
}

/** Square button for a tool of the screen editor. The space for the name below it is always reserved. */
export function ToolIconButton(props: IconButtonProps) {
  const { style, icon, name, showsName } = useIconButton(props, frameOf);
  return (
    <Pressable
      label={name}
      isOn={props.isCurrent}
      disabled={props.disabled}
      style={{ ...style, margin: 2 }}
      onClick={props.onClick}
    >
      {icon}
      <span
        style={{
          width: `calc(${CELL_SIDE} + 14px)`,
          color: props.TextColor,
          fontSize: 14,
          fontWeight: 400,
          textAlign: 'center',
          opacity: showsName ? 1 : 0,
        }}
      >
        {name}
      </span>
    </Pressable>
  );
}
