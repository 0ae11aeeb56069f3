import { memo, type RefObject, useEffect, useRef } from 'react';
import { useLatest } from '../runtime/useLatest';
import { TypographyText } from '../text/TypographyText';
import { HintPopover, loadHints } from './HintPopover';
import styles from './tooltip.module.css';

export type TooltipSide = 'top' | 'bottom' | 'left' | 'right';

interface TooltipProps {
  readonly visible: boolean;
  readonly triggerRef: RefObject<HTMLElement | null>;
  /** Shown as is: pass translated text. A list becomes one paragraph for each entry. */
  readonly text: string | readonly string[];
  readonly position?: TooltipSide;
  readonly width?: number | string;
  readonly maxWidth?: number | string;
  /** Also called on Escape, and when the keyboard focus leaves the trigger. */
  readonly onClickOutside?: () => void;
}

const defaultMaxWidth = 400;

function Bubble({
  triggerRef,
  text,
  position = 'top',
  width = 200,
  maxWidth = defaultMaxWidth,
  onClickOutside,
}: Omit<TooltipProps, 'visible'>) {
  const arrow = useRef<HTMLElement>(null);
  const close = useLatest(onClickOutside);
  useEffect(() => {
    const trigger = triggerRef.current;
    // Close when Tab moves the focus on, because the tooltip may cover the next control. Stay open while the trigger is
    // hovered: then a click moved the focus.
    const leave = () => trigger?.matches(':hover') || close.current?.();
    trigger?.addEventListener('focusout', leave);
    return () => trigger?.removeEventListener('focusout', leave);
  }, []);
  const widest = Number.parseInt(`${maxWidth}`, 10) || defaultMaxWidth;
  return (
    <HintPopover
      role="tooltip"
      anchor={triggerRef}
      placement={position}
      gap={12}
      keepsSide
      arrowRef={arrow}
      className={styles.tooltip}
      style={{ width: width === 'auto' ? undefined : width, maxWidth: `min(${widest}px, 80vw)` }}
      onClose={onClickOutside}
    >
      {[...[text].flat().entries()].map(([index, paragraph]) => (
        <TypographyText
          key={index}
          type="辅助内容"
          text={paragraph}
          wrap
          style={{ color: 'var(--color-text-default)', fontSize: 14 }}
        />
      ))}
      <i ref={arrow} data-side={position} />
    </HintPopover>
  );
}

export const Tooltip = memo(function Tooltip({ visible, ...bubble }: TooltipProps) {
  // Load the popover early: on a slow connection, the tooltip would otherwise appear too late.
  useEffect(() => void loadHints(), []);
  return visible && <Bubble {...bubble} />;
});
