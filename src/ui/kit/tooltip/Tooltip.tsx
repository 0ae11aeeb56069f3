import { memo, type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { FlexBox } from '../FlexBox';
import { useWidgetRef } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';
import { TypographyText } from '../text/TypographyText';
import { placeTooltip, type TooltipSide } from './placement';
import './tooltip.css';

interface TooltipProps {
  readonly visible: boolean;
  /** The element that the tooltip explains and stays beside. */
  readonly triggerRef: RefObject<HTMLElement | null>;
  /** Shown as it is; a list makes a paragraph of each entry. */
  readonly text: string | readonly string[];
  readonly position?: TooltipSide;
  readonly width?: number | string;
  readonly maxWidth?: number | string;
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
  const box = useWidgetRef();
  const arrow = useRef<HTMLElement>(null);
  const clickOutside = useRef(onClickOutside);
  clickOutside.current = onClickOutside;

  // Straight to the page, because a trigger can move with every frame.
  useLayoutEffect(() => {
    const place = () => {
      const [trigger, bubble] = [triggerRef.current, box.current];
      if (!trigger || !bubble || !arrow.current) return;
      const {
        left,
        top,
        arrow: offset,
      } = placeTooltip(position, trigger.getBoundingClientRect(), bubble.getBoundingClientRect(), {
        width: window.innerWidth,
        height: window.innerHeight,
      });
      writeStyle(bubble, {
        left: `${Math.round(left + window.scrollX)}px`,
        top: `${Math.round(top + window.scrollY)}px`,
        opacity: 1,
      });
      writeStyle(arrow.current, { '--offset': `${offset}px` });
    };
    let frame = requestAnimationFrame(function follow() {
      place();
      frame = requestAnimationFrame(follow);
    });
    place();
    return () => cancelAnimationFrame(frame);
  }, [position]);

  useEffect(() => {
    const press = ({ target }: PointerEvent) => {
      const isInside = [box, triggerRef].some(({ current }) => current?.contains(target as Node));
      if (!isInside) clickOutside.current?.();
    };
    document.addEventListener('pointerdown', press, true);
    return () => document.removeEventListener('pointerdown', press, true);
  }, []);

  const widest = Number.parseInt(`${maxWidth}`, 10) || defaultMaxWidth;
  return createPortal(
    <FlexBox
      divRef={box}
      type="上下___交叉轴居左"
      w={width}
      className="tooltip"
      style={{ maxWidth: `min(${widest}px, 80vw)` }}
    >
      {[...[text].flat().entries()].map(([index, paragraph]) => (
        <TypographyText
          key={index}
          type="辅助内容"
          text={paragraph}
          wrap
          style={{ color: '#fff', fontSize: 14 }}
        />
      ))}
      <i ref={arrow} data-side={position} />
    </FlexBox>,
    document.body,
  );
}

/** The hint bubble of the interface. Its owner decides when it shows. */
export const Tooltip = memo(function Tooltip({ visible, ...bubble }: TooltipProps) {
  return visible && <Bubble {...bubble} />;
});
