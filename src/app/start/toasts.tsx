import type { PointerEvent, ReactNode } from 'react';
import { type ExternalToast, Toaster, toast } from 'sonner';
import { toastText } from '#i18n/text';
import type { ToastMessage, ToastType } from '#services/streams';
import { appStore } from '#store';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Layer } from '#ui/kit/layers/Layer';
import styles from './toasts.module.css';

const spinner = <i className={styles.spinner} />;

const show: Readonly<Record<ToastType, (text: ReactNode, options: ExternalToast) => void>> = {
  success: toast.success,
  error: toast.error,
  warning: toast.warning,
  info: toast.info,
  // Nobody closes a message of the bus, so this one goes by its time like the others.
  loading: (text, options) => toast(text, { ...options, icon: spinner }),
};

/**
 * A mouse selects the text, a finger swipes the toast away. Toasts stay until a press is over, and never hear of that when
 * it has opened a menu or dragged the text.
 */
const selectOnly = (event: PointerEvent) => event.pointerType === 'mouse' && event.stopPropagation();

/** The toasts on screen by their message, without those that are fading out: these take no text any more. */
const shown = new Map<string, string>();

/** Shows a message; one that is on screen already isn't shown twice. */
export function showToast({ type, message, options }: ToastMessage): void {
  if (!Object.hasOwn(show, type)) return;
  const { autoClose, position } = { ...appStore.toastOptions, ...options };
  // A message in parts is a new list each time.
  const key = String(message);
  const id = shown.get(key) ?? `${key} ${performance.now()}`;
  shown.set(key, id);
  const leave = () => shown.delete(key);
  show[type](<div onPointerDown={selectOnly}>{toastText(message)}</div>, {
    id,
    duration: autoClose === false ? Number.POSITIVE_INFINITY : autoClose,
    position,
    onAutoClose: leave,
    onDismiss: leave,
  });
}

const icons = {
  success: <Pictogram name="success" size={20} color="var(--color-highlight-2-hover)" />,
  error: <Pictogram name="warning" size={20} color="var(--color-danger)" />,
  warning: <Pictogram name="warning" size={20} color="var(--color-warning)" />,
  info: <Pictogram name="info" size={20} color="var(--color-background-current-hover)" />,
};

/** Where the messages appear, above dialogs and the lock. */
export const ToastHost = () => (
  <Layer name="toast">
    <Toaster className={styles.toasts} icons={icons} offset={20} gap={10} expand />
  </Layer>
);
