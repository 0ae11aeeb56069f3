import { memo, type RefObject, useEffect, useRef } from 'react';
import { useLatest } from '../runtime/useLatest';
import { TypographyText } from '../text/TypographyText';
import { HintPopover, loadHints } from './HintPopover';
import styles from './tooltip.module.css';

export type TooltipSide = 'top' | 'bottom' | 'left' | 'right';

interface TooltipProps {
  readonly visible: boolean;
  /** The element that the tooltip explains and stays beside. */
  readonly triggerRef: RefObject<HTMLElement | null>;
  /** Shown as it is; a list makes a paragraph of each entry. */
  readonly text: string | readonly string[];
  readonly position?: TooltipSide;
  readonly width?: number | string;
  readonly maxWidth?: number | string;
  /** Also called by Escape, and when the keyboard leaves the trigger. */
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
    // The bubble may lie over what the keyboard goes on to. A click takes the focus away, too.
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

/** The hint bubble of the interface. Its owner decides when it shows. */
export const Tooltip = memo(function Tooltip({ visible, ...bubble }: TooltipProps) {
  // Ahead of the click: on a slow line it would show after the user has gone on.
  useEffect(() => void loadHints(), []);
  return visible && <Bubble {...bubble} />;
});
