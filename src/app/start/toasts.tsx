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
  // Not `toast.loading`: that would stay until it's closed by code, which nothing here does.
  loading: (text, options) => toast(text, { ...options, icon: spinner }),
};

/**
 * Hides mouse presses from the toast library, so that the text can be selected; touch can still swipe the toast away.
 * The library pauses the timer until `pointerup`, which may never come after a context menu or a text drag.
 */
const selectOnly = (event: PointerEvent) => event.pointerType === 'mouse' && event.stopPropagation();

/** IDs of the visible toasts by message, without toasts that are fading out: these can't be updated any more. */
const shown = new Map<string, string>();

/** Shows a message. If it is already visible, its toast is updated instead. */
export function showToast({ type, message, options }: ToastMessage): void {
  if (!Object.hasOwn(show, type)) return;
  const { autoClose, position } = { ...appStore.toastOptions, ...options };
  // Use the text as the key: a message in parts is a new array each time.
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

export const ToastHost = () => (
  <Layer name="toast">
    <Toaster className={styles.toasts} icons={icons} offset={20} gap={10} expand />
  </Layer>
);
