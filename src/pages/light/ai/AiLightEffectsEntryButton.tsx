/*
 * Draws the button that opens the AI light effects, together with its tooltip, its notice and the
 * modal. One `view` state drives them: a click leads from `unused` to `open`, closing leads to
 * `closed`, and a result reported by the modal leads to `ready`, which shows the notice in place
 * of the tooltip. If the store already has an unsaved effect, `view` starts as `closed`, so the
 * modal is mounted without a click. `isHidden` removes everything but the modal.
 */
import { useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Popover } from '#ui/kit/layers/Popover';
import { Pressable } from '#ui/kit/Pressable';
import { lazyView } from '#ui/kit/runtime/lazyView';
import { type ElementRef, useButtonRef } from '#ui/kit/runtime/widgetHooks';
import { Tooltip } from '#ui/kit/tooltip/Tooltip';
import styles from './entryButton.module.css';

const AiLightEffectsModal = lazyView(
  async () => (await import('./modal/AiLightEffectsModal')).AiLightEffectsModal,
);

/**
 * The role `status` lets screen readers announce the message without moving the focus.
 */
function ReadyPopover({ anchor, onOpen }: { readonly anchor: ElementRef; readonly onOpen: () => void }) {
  const arrow = useRef<HTMLElement>(null);
  return (
    <Popover
      role="status"
      anchor={anchor}
      placement="bottom"
      gap={12}
      arrowRef={arrow}
      className={styles.ready}
    >
      <i ref={arrow} />
      {getString('AI 灯效已生成完成，点击查看预览。')}
      <Pressable onClick={onOpen}>{getString('打开 AI 灯效')}</Pressable>
    </Popover>
  );
}

/** Header button that opens the AI light effects. Hiding the button doesn't stop a running generation. */
export function AiLightEffectsEntryButton({ isHidden }: { readonly isHidden: boolean }) {
  const button = useButtonRef();
  const [isHovered, setHovered] = useState(false);
  // The modal's code is loaded when it is first opened. The modal then stays mounted, to report finished effects.
  const [view, setView] = useState<'unused' | 'open' | 'closed' | 'ready'>(
    appStore.hasUnsavedAiEffect ? 'closed' : 'unused',
  );

  // Clears the hover state as well, since the button may get no `pointerleave` once the modal
  // covers it, and the tooltip would stay.
  const open = () => {
    setHovered(false);
    setView('open');
  };
  // `unused` must be kept, because any other value mounts the modal. From `ready`, closing also
  // drops the notice.
  const close = () => setView((last) => (last === 'unused' ? last : 'closed'));

  // When the device changes, an open modal is closed but stays mounted. Without the check for
  // `open`, `close` would turn `ready` into `closed` and lose the notice.
  useEffectOn(appStore.getCurrentDeviceId(), () => view === 'open' && close());

  return (
    <>
      {!isHidden && (
        <>
          <Pressable
            ref={button}
            label={getString('AI灯效')}
            aria-haspopup="dialog"
            className={styles.button}
            onClick={open}
            onPointerEnter={() => setHovered(true)}
            onPointerLeave={() => setHovered(false)}
          >
            <Pictogram name="wand" size={20} />
          </Pressable>
          <Tooltip
            visible={isHovered && view !== 'ready'}
            triggerRef={button}
            text={getString('AI灯效')}
            position="bottom"
            width="auto"
          />
          {view === 'ready' && <ReadyPopover anchor={button} onOpen={open} />}
        </>
      )}
      {view !== 'unused' && (
        <AiLightEffectsModal
          isOpen={view === 'open'}
          onClose={close}
          onBackgroundResultReady={() => setView('ready')}
        />
      )}
    </>
  );
}
