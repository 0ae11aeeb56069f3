/*
 * Draws a function-key icon in a square frame. `onInit` builds three complete icon sets in the
 * caller's element, one for each look; `onRefresh` then displays the set named by `look` and picks
 * the icon `type` in it. Changing the look is therefore only a change of styles.
 */
import type { FunctionKeyIcon } from '../../artwork/functionKeys';
import type { TemplateComponent } from '../../kit/runtime/templateComponent';
import { useTemplateComponent, type WidgetRef } from '../../kit/runtime/widgetHooks';
import { writeStyle } from '../../kit/runtime/write';
import { CELL_SIDE, functionIconTemplates } from './templates';

export type IconLook = 'default' | 'hover' | 'current';

export interface IconFrame {
  readonly look: IconLook;
  /** Colour; none by default. */
  readonly border?: string;
  readonly background?: string;
}

interface IconSpriteProps extends IconFrame {
  readonly spriteRef: WidgetRef;
  readonly type: FunctionKeyIcon;
  /**
   * Required here although `IconFrame` leaves it optional: this component has no default colour,
   * so the caller must settle one.
   */
  readonly background: string;
  /** The buttons of the screen page have a stronger frame. */
  readonly isScreenPage: boolean;
}

/** The three looks of all icons, in one container. */
const buildSprites = (container: Element): Readonly<Record<IconLook, TemplateComponent>> => ({
  default: functionIconTemplates.特殊按键_default(container),
  hover: functionIconTemplates.特殊按键_hover(container),
  current: functionIconTemplates.特殊按键_current(container),
});

/** One icon in its frame. */
export function IconSprite(props: IconSpriteProps) {
  const { spriteRef, type, look, border = 'transparent', background, isScreenPage } = props;
  useTemplateComponent({
    ref: spriteRef,
    onInit(container) {
      const sprites = buildSprites(container);
      for (const { root, arr } of Object.values(sprites)) {
        // The icon keeps its margin of 10 pixels at every size of the button.
        root?.setAttribute('viewBox', '0 0 52 52');
        for (const { root: icon } of arr) {
          // With 10 units free on each side, 32 of the view box's 52 remain for the icon.
          icon?.setAttribute('x', '10');
          icon?.setAttribute('y', '10');
        }
      }
      return sprites;
    },
    onRefresh(sprites) {
      // The hidden sets get the same frame, so only `display` tells them apart.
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
      // Only the visible set is switched to `type`. The others catch up when their look is chosen.
      sprites[look].show((icons) => icons[type]);
    },
    onCleanup(sprites) {
      // All three sets were built, so the hidden ones must be disposed of too.
      for (const sprite of Object.values(sprites)) sprite.dispose();
    },
  });
  return <div ref={spriteRef} />;
}
