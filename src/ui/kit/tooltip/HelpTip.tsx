/*
 * Keeps one open flag, which a click on the button toggles and the tooltip clears when it is
 * dismissed: by a press outside, by Escape, or by the keyboard focus leaving.
 */
import { useState } from 'react';
import { type TextKey, textLines } from '#i18n/text';
import { SvgIconButton } from '../buttons/IconButton';
import { memoWidget } from '../runtime/memoWidget';
import { useWidgetRef } from '../runtime/widgetHooks';
import { Tooltip, type TooltipSide } from './Tooltip';

interface HelpTipProps {
  readonly text: TextKey;
  readonly position?: TooltipSide;
  readonly width?: number;
}

/** A question mark that shows or hides an explanation when clicked. */
export const HelpTip = memoWidget(function HelpTip({ text, position = 'bottom', width = 200 }: HelpTipProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Marks the wrapper, not the button, as the trigger: the tooltip listens there for `focusout`,
  // which bubbles up from the button.
  const ref = useWidgetRef();
  return (
    <div ref={ref} style={{ display: 'inline-flex' }}>
      <SvgIconButton type="问号" onClick={() => setIsOpen((open) => !open)} />
      <Tooltip
        visible={isOpen}
        triggerRef={ref}
        text={textLines(text)}
        position={position}
        width={width}
        onClickOutside={() => setIsOpen(false)}
      />
    </div>
  );
});
