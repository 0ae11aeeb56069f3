import type { CSSProperties } from 'react';
import { anyText } from '#i18n/text';
import { HomePageIndex } from '#store/navigation';
import type { FunctionKeyIcon } from '#ui/artwork/functionKeys';
import type { TemplateComponent } from '#ui/kit/runtime/templateComponent';
import { useHovered, useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { writeStyle } from '#ui/kit/runtime/write';
import { useStoreValue } from '../useStoreValue';
import { CELL_SIDE, functionIconTemplates } from './templates';

export interface IconButtonProps {
  readonly type: FunctionKeyIcon;
  /** Page that contains the button. It decides the button's colours and border. */
  readonly page: (typeof HomePageIndex)[keyof typeof HomePageIndex];
  readonly isCurrent?: boolean;
  readonly disabled?: boolean;
  readonly onClick?: () => void;
  readonly backgroundColor?: string;
  /** Whether the name is always shown, not only while the button is hovered. */
  readonly alwaysShowText?: boolean;
  readonly TextColor?: string;
}

type IconLook = 'default' | 'hover' | 'current';

export interface IconFrame {
  readonly look: IconLook;
  /** Border colour; transparent by default. */
  readonly border?: string;
  readonly background?: string;
}

/** Each template contains all icons in one colour; the button shows one icon of one template. */
const buildSprites = (container: Element): Readonly<Record<IconLook, TemplateComponent>> => ({
  default: functionIconTemplates.特殊按键_default(container),
  hover: functionIconTemplates.特殊按键_hover(container),
  current: functionIconTemplates.特殊按键_current(container),
});

/** Shared by `FunctionIconButton` and `ToolIconButton`, which differ in colours, border and place of the name. */
export function useIconButton(
  props: IconButtonProps,
  frameOf: (props: IconButtonProps, hovered: boolean) => IconFrame,
) {
  const { type, page, disabled = false, backgroundColor = '#FFFFFF', alwaysShowText } = props;
  const ref = useWidgetRef();
  const hovered = useHovered(ref);
  const { look, border = 'transparent', background = backgroundColor } = frameOf(props, hovered);
  const isScreenPage = page === HomePageIndex.屏幕设置页;

  useTemplateComponent({
    ref,
    onInit(container) {
      const sprites = buildSprites(container);
      for (const { root, arr } of Object.values(sprites)) {
        // The view box adds a margin of 10 around the icon, which is 32 wide. Both scale with the button.
        root?.setAttribute('viewBox', '0 0 52 52');
        for (const { root: icon } of arr) {
          icon?.setAttribute('x', '10');
          icon?.setAttribute('y', '10');
        }
      }
      return sprites;
    },
    onRefresh(sprites) {
      for (const [name, { root }] of Object.entries(sprites)) {
        if (!root) continue;
        writeStyle(root, {
          display: name === look ? 'block' : 'none',
          'box-sizing': 'border-box',
          width: CELL_SIDE,
          height: CELL_SIDE,
          'background-color': background,
          border: `${isScreenPage ? 3 : 2}px solid ${border}`,
          'border-radius': isScreenPage ? '12px' : '6px',
        });
      }
      sprites[look].show((icons) => icons[type]);
    },
    onCleanup(sprites) {
      for (const sprite of Object.values(sprites)) sprite.dispose();
    },
  });

  const style: CSSProperties = {
    flexDirection: 'column',
    transition: 'all 0.2s',
    opacity: disabled ? 0.5 : 1,
  };
  return {
    style,
    icon: <div ref={ref} />,
    name: useStoreValue(() => anyText(type)),
    showsName: alwaysShowText || (hovered && !disabled),
  };
}
