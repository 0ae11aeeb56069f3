/*
 * Draws a floating button with a speech bubble, at the place that `useBallPlace` supplies, and
 * mounts the assistant panel while it is open. The callback given to `useBallPlace` opens the
 * panel; the button has no click handler of its own here. Hovering and a repeating timer both feed
 * the bubble, and an open panel hides it.
 */
import { useEffect, useState } from 'react';
import { getString } from '#i18n/text';
import { Layer } from '#ui/kit/layers/Layer';
import { Pressable } from '#ui/kit/Pressable';
import { lazyView } from '#ui/kit/runtime/lazyView';
import type { AssistantProps } from './AssistantPanel';
import styles from './float.module.css';
import { floatSize, useBallPlace } from './useBallPlace';

/**
 * The import of `./AssistantPanel` above takes only a type, so this dynamic import is what loads
 * the panel's code.
 */
const AssistantPanel = lazyView(async () => (await import('./AssistantPanel')).AssistantPanel);

const OFFER_PERIOD = 600_000;
const OFFER_TIME = 60_000;

/** Whether the ball offers help: while hovered, and otherwise for one minute every ten minutes. */
function useOffer(isHovered: boolean): boolean {
  const [isDue, setDue] = useState(false);
  // A change of `isHovered` restarts the effect: the cleanup stops both timers and withdraws a
  // current offer. So when the pointer leaves, the bubble hides at once and the next offer comes a
  // full ten minutes later.
  useEffect(() => {
    let end: ReturnType<typeof setTimeout> | undefined;
    const period = setInterval(() => {
      setDue(true);
      end = setTimeout(() => setDue(false), OFFER_TIME);
    }, OFFER_PERIOD);
    return () => {
      clearInterval(period);
      clearTimeout(end);
      setDue(false);
    };
  }, [isHovered]);
  return isHovered || isDue;
}

/** The assistant's floating button, and the panel that it opens. */
export function AiFloat(props: AssistantProps) {
  const [isOpen, setOpen] = useState(false);
  const [isHovered, setHovered] = useState(false);
  const isOffering = useOffer(isHovered) && !isOpen;
  const { place, handlers } = useBallPlace(() => {
    setOpen(true);
    // Without this reset, a hover that never got its leave event would bring the bubble back when
    // the panel closes, since `isOpen` merely masks it.
    setHovered(false);
  });

  return (
    <>
      <Layer name="floating">
        <div className={styles.float} style={{ ...floatSize, left: place.x, top: place.y }}>
          <span aria-hidden="true" className={styles.bubble} style={{ opacity: isOffering ? 1 : 0 }}>
            {getString('要帮忙')}
          </span>
          <Pressable
            {...handlers}
            label={getString('AI助手')}
            aria-haspopup="dialog"
            className={styles.ball}
            onPointerEnter={() => setHovered(true)}
            onPointerLeave={() => setHovered(false)}
          >
            {getString('AI')}
          </Pressable>
        </div>
      </Layer>
      {isOpen && <AssistantPanel {...props} onClose={() => setOpen(false)} />}
    </>
  );
}
