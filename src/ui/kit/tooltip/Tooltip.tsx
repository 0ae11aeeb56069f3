import { memo, type RefObject, useRef } from 'react';
import { TypographyText } from '../text/TypographyText';
import { HintPopover } from './HintPopover';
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
  /** Also called by Escape. */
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
  return visible && <Bubble {...bubble} />;
});
