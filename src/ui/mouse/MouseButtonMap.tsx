/*
 * Draws a mouse picture with numbered spots on its buttons, and reports the spot that was clicked.
 * The map finds the layout by name, scales picture and spots together, and gives each spot the
 * config whose original key is the spot's value. The selection belongs to the owner, while a spot
 * itself keeps only the place of its tooltip. That place also tells whether the spot looks
 * hovered.
 */
import { type CSSProperties, type FocusEvent, useState } from 'react';
import { anyText } from '#i18n/text';
import type { MouseKey } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import { findConfig } from '#store/keyData/layers';
import { describeKeyConfig } from '#ui/keyboard/labels/describeKeyConfig';
import { Popover } from '#ui/kit/layers/Popover';
import { Pressable } from '#ui/kit/Pressable';
import { useButtonRef, usePressed, useResizeRerender, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { actionName } from './labels';
import { getMouseLayout, type MouseButtonSpot, type MouseLayout } from './layouts';
import styles from './mouseButtonMap.module.css';

interface SpotProps {
  readonly layout: MouseLayout;
  readonly spot: MouseButtonSpot;
  readonly config: KeyConfig | undefined;
  readonly isSelected: boolean;
  readonly onClick: () => void;
}

/**
 * Picks the key of the layout's colours; the first match wins. Fixed spots never change, and a
 * selected or pressed spot hides whether its button is modified. A button without a label text
 * counts as unmodified, and only such a button shows the hover look. The label is compared
 * untranslated, so this works in every language.
 */
function lookOf({ spot, config, isSelected }: SpotProps, isHovered: boolean, isPressed: boolean) {
  if (spot.isFixed) return 'active';
  if (isSelected || isPressed) return 'chose';
  const { text } = describeKeyConfig(spot.value, config);
  if (text === undefined) return isHovered ? 'hover' : 'active';
  return text === '禁用按键' ? 'disableBk' : 'modifyBk';
}

function Spot(props: SpotProps) {
  const { layout, spot, config, isSelected, onClick } = props;
  const ref = useButtonRef();
  /** Position of the tooltip: where the pointer entered the spot, or the spot's corner if it has keyboard focus. */
  const [entry, setEntry] = useState<{ x: number; y: number }>();
  // `entry` is also set by keyboard focus, so a focused spot gets the hover look too.
  const look = lookOf(props, entry !== undefined, usePressed(ref));
  const { back, clor, border } = layout[look];
  const face: CSSProperties = {
    background: back,
    color: clor,
    border: `${look === 'chose' || look === 'hover' ? 3 : 1}px solid ${border}`,
  };
  const name = anyText(spot.code);
  // Empty if the action has no name: then the description is left out, and the tooltip shows the
  // button's name instead.
  const action = actionName(config);

  const focus = ({ currentTarget }: FocusEvent) => {
    const { right: x, top: y } = currentTarget.getBoundingClientRect();
    // A mouse click focuses the spot too, but without `:focus-visible`: the tooltip then stays
    // where the pointer entered.
    if (currentTarget.matches(':focus-visible')) setEntry({ x, y });
  };
  return (
    <>
      <Pressable
        ref={ref}
        label={`${spot.order} ${name}`}
        aria-description={action || undefined}
        isOn={isSelected}
        disabled={spot.isFixed}
        className={styles.spot}
        style={{ left: spot.x, top: spot.y, width: layout.radius, height: layout.radius }}
        onPointerEnter={({ clientX: x, clientY: y }) => setEntry({ x, y })}
        onPointerLeave={() => setEntry(undefined)}
        onFocus={focus}
        onBlur={({ currentTarget }) => currentTarget.matches(':hover') || setEntry(undefined)}
        onClick={onClick}
      >
        <span style={face}>{spot.order}</span>
      </Pressable>
      {entry && (
        <Popover role="tooltip" anchor={{ x: entry.x + 20, y: entry.y - 40 }} gap={0} className={styles.tip}>
          {action || name}
        </Popover>
      )}
    </>
  );
}

interface MouseButtonMapProps {
  /** `mouseLayout` of the mouse in the catalogue. */
  readonly layout: string | undefined;
  readonly configs: readonly KeyConfig[];
  /**
   * Key of the selected spot. With null or undefined, no spot is selected.
   */
  readonly value?: MouseKey | null;
  /** Whether to draw a numbered spot on each button, not just the picture. */
  readonly isLight?: boolean;
  /**
   * Not called for fixed spots, which are disabled.
   */
  readonly onClick?: (spot: MouseButtonSpot) => void;
}

/** The picture of a mouse, as large as its container allows. */
export function MouseButtonMap({ layout: name, configs, value, isLight, onClick }: MouseButtonMapProps) {
  const ref = useWidgetRef();
  const room = useResizeRerender(ref);
  const layout = getMouseLayout(name);
  const { mouse_url, mouse_w: width, mouse_h: height, size: fontSize } = layout;
  // The smaller ratio makes the picture fit both ways: 400 x 600 in a room of 200 x 450 gives
  // min(0.5, 0.75) = 0.5. Spots are placed in unscaled picture pixels, and shrink or grow with
  // their parent. Until the room is known, the scale is 1.
  const scale = room ? Math.min(room.width / width, room.height / height) : 1;
  return (
    <div ref={ref} className={styles.map}>
      <div className={styles.picture} style={{ width, height, fontSize, scale }}>
        <img src={mouse_url} alt="" draggable={false} />
        {isLight &&
          layout.mouselayout.map((spot) => (
            <Spot
              key={spot.value}
              layout={layout}
              spot={spot}
              config={findConfig(configs, { original: spot.value, index: 0 })}
              isSelected={spot.value === value}
              onClick={() => onClick?.(spot)}
            />
          ))}
      </div>
    </div>
  );
}
