/*
 * Shows the current colour as a button and lets the user pick another one in a popover. The button
 * only toggles local open state; the colour itself stays with the parent, which gets each pick
 * through `onChange` and hands it back as a prop. The popover takes the button as its anchor.
 */
import { type ReactNode, useState } from 'react';
import { getString } from '#i18n/text';
import { numToHex, uiColorToNum } from '#keys/colour';
import { useRestoreFocus } from '#ui/kit/focus/useRestoreFocus';
import { Popover } from '#ui/kit/layers/Popover';
import { Pressable } from '#ui/kit/Pressable';
import { type ElementRef, useButtonRef, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { HsvColorPicker } from '../controls/HsvColorPicker';
import { usePageScale } from '../usePageScale';
import styles from './panel.module.css';

function PickerPopover({
  anchor,
  onClose,
  children,
}: {
  anchor: ElementRef;
  onClose: () => void;
  children: ReactNode;
}) {
  const ref = useWidgetRef();
  useRestoreFocus(ref);
  // The popover can take this focus because its `tabIndex` of -1 makes it focusable from code. The
  // order matters: once `onClose` has run, the parent removes the popover together with its
  // inputs.
  const close = () => {
    // Remove the focus from the input first: otherwise the typed text is lost with the input.
    ref.current?.focus();
    onClose();
  };
  return (
    <Popover
      ref={ref}
      role="dialog"
      aria-label={getString('颜色')}
      tabIndex={-1}
      anchor={anchor}
      placement="bottom-end"
      gap={8}
      className={styles.popover}
      onClose={close}
    >
      {children}
    </Popover>
  );
}

interface ColourButtonProps {
  /** "#" and six hex digits. Undefined for the colour cycle, which has no colour to choose. */
  readonly colour: string | undefined;
  readonly onChange: (colour: string) => void;
}

export function ColourButton({ colour, onChange }: ColourButtonProps) {
  // Open state alone isn't enough to show the picker: a colour is needed too, since the picker's
  // value is converted from it. The picker works with numbers, so a pick is turned back into hex
  // digits with a "#" in front, the form in which the colour came in.
  const [isOpen, setOpen] = useState(false);
  const button = useButtonRef();
  const scale = usePageScale();
  return (
    <>
      <Pressable
        ref={button}
        label={getString('颜色')}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        disabled={!colour}
        className={styles.colourButton}
        style={{ background: colour }}
        onClick={() => setOpen(!isOpen)}
      />
      {isOpen && colour && (
        <PickerPopover anchor={button} onClose={() => setOpen(false)}>
          <div style={{ zoom: scale }}>
            <HsvColorPicker
              value={uiColorToNum(colour)}
              onChange={(picked) => onChange(`#${numToHex(picked)}`)}
            />
          </div>
        </PickerPopover>
      )}
    </>
  );
}
