import { type CSSProperties, type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { getString } from '#i18n/text';
import { DialogCloseButton } from '#ui/artwork/DialogButtons';
import { Pictogram } from '#ui/artwork/Pictogram';
import './dialogFrame.css';

interface DialogFrameProps {
  /** Shown as it is: callers look it up in the language pack. */
  readonly title?: ReactNode;
  /** Stands before the title. */
  readonly icon?: ReactNode;
  readonly tone?: 'light' | 'dark';
  /** Of the card, in pixels; that of its content without it. */
  readonly width?: number;
  /** How dark the page behind gets, from 0 to 1. */
  readonly dim?: number;
  /** Called by the cross; a dialog without it has none. */
  readonly onClose?: () => void;
  /** Lets a click beside the card and the Escape key close the dialog as well. */
  readonly isDismissible?: boolean;
  /** Buttons, in a row at the lower right. */
  readonly actions?: ReactNode;
  /** Of the card. */
  readonly style?: CSSProperties;
  readonly children?: ReactNode;
}

const focusStops = 'a[href], button:enabled, input:enabled, select:enabled, textarea:enabled, [tabindex="0"]';

/** The Tab key goes round within the topmost dialog: what lies behind must not be worked unseen. */
function moveFocus(card: HTMLElement, event: KeyboardEvent): void {
  if ([...document.querySelectorAll('.dialog-card')].at(-1) !== card) return;
  event.preventDefault();
  const stops = [...card.querySelectorAll<HTMLElement>(focusStops)];
  const index = stops.indexOf(document.activeElement as HTMLElement);
  const next = event.shiftKey ? Math.max(index, 0) - 1 : (index + 1) % stops.length;
  stops.at(next)?.focus();
}

/** A card over the dimmed page; it shows as long as it is drawn. */
export function DialogFrame({
  title,
  icon,
  tone = 'light',
  width,
  dim = 0.5,
  onClose,
  isDismissible = false,
  actions,
  style,
  children,
}: DialogFrameProps) {
  const card = useRef<HTMLDivElement>(null);
  const pressedBeside = useRef(false);
  const dismiss = useRef<() => void>(undefined);
  dismiss.current = isDismissible ? onClose : undefined;

  // Keys would otherwise still go to the page behind.
  useLayoutEffect(() => {
    const before = document.activeElement;
    if (!card.current?.contains(before)) card.current?.focus();
    return () => {
      if (before instanceof HTMLElement && before.isConnected) before.focus();
    };
  }, []);

  useEffect(() => {
    const pressKey = (event: KeyboardEvent) => {
      if (event.key === 'Escape') dismiss.current?.();
      if (event.key === 'Tab' && card.current) moveFocus(card.current, event);
    };
    window.addEventListener('keydown', pressKey);
    return () => window.removeEventListener('keydown', pressKey);
  }, []);

  return createPortal(
    <div
      className="dialog-layer"
      style={{ background: `rgb(0 0 0 / ${dim * 100}%)` }}
      // A text selection that starts in the card and ends beside it is no click on the page.
      onMouseDown={({ target, currentTarget }) => {
        pressedBeside.current = target === currentTarget;
      }}
      onClick={({ target, currentTarget }) => {
        if (pressedBeside.current && target === currentTarget) dismiss.current?.();
      }}
    >
      <div
        ref={card}
        role="dialog"
        aria-modal="true"
        tabIndex={-1}
        className={`dialog-card ${tone}`}
        style={{ width, ...style }}
      >
        {(title || icon) && (
          <header>
            {icon}
            <h2>{title}</h2>
          </header>
        )}
        {children}
        {actions && <footer>{actions}</footer>}
        {onClose && (
          <DialogCloseButton className="dialog-close" aria-label={getString('关闭')} onClick={onClose}>
            <Pictogram name="cross" size={18} />
          </DialogCloseButton>
        )}
      </div>
    </div>,
    document.body,
  );
}
