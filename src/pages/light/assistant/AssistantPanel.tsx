/*
 * Shows the assistant's dialog, with tabs at the side that switch between a chat and a directory
 * of tools. Both panes stay mounted and the one not shown is inert, so switching tabs doesn't
 * discard the state of the chat. `choose` changes the pane and starts the slide together; a timer
 * ends the slide and lets the next choice through.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { getString } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Dialog } from '#ui/kit/layers/Dialog';
import { Pressable } from '#ui/kit/Pressable';
import { keyCaptureBypassAttribute } from '#ui/kit/page/keyCapture';
import { AiChat } from './AiChat';
import { AiToolsDirectory } from './AiToolsDirectory';
import type { ChatDevices } from './conversation';
import styles from './panel.module.css';

/** Milliseconds. */
const SLIDE_TIME = 700;

/**
 * The labels and titles are keys for `getString`, and the labels also serve as React keys, so they
 * must differ from each other.
 */
const panes = [
  { label: 'AI助手', title: 'AI助手快来试试吧', icon: 'robot' },
  { label: 'AI工具', title: 'AI实用工具', icon: 'wand' },
] as const;

type Pane = (typeof panes)[number];
/**
 * The first entry is the chat: it is shown at the start, and the render compares against it to
 * decide which pane gets `AiChat`. Reordering `panes` would swap the contents under the labels.
 */
const [chatPane] = panes;

export interface AssistantProps extends ChatDevices {
  readonly useProductionServer: boolean;
  readonly footer: ReactNode;
}

export function AssistantPanel(props: AssistantProps & { readonly onClose: () => void }) {
  // What remains in `devices` is passed on to `AiChat`, so a new prop meant just for the panel has
  // to be taken out here.
  const { useProductionServer, footer, onClose, ...devices } = props;
  const [shown, setShown] = useState<Pane>(chatPane);
  const [isSliding, setSliding] = useState(false);
  // Also the React key of `AiChat`: another company, device or server mounts a new chat instead of
  // continuing the old one. `join` writes an undefined company as empty text, so device K1 on the
  // production server gives ",K1,true".
  const sessionKey = [devices.company, devices.deviceName, useProductionServer].join();

  useEffect(() => {
    if (!isSliding) return;
    // This timer has to match the animation, which gets its duration from the same constant. The
    // cleanup stops it if the panel closes during a slide.
    const timer = setTimeout(() => setSliding(false), SLIDE_TIME);
    return () => clearTimeout(timer);
  }, [isSliding]);

  const choose = (pane: Pane) => {
    // Choices made during a slide are dropped, not queued. Choosing the pane already shown must
    // not start a slide either.
    if (isSliding || pane === shown) return;
    setShown(pane);
    setSliding(true);
  };

  return (
    <Dialog
      aria-label={getString('AI助手')}
      dim={0}
      className={styles.panel}
      onEscape={onClose}
      {...{ [keyCaptureBypassAttribute]: 'true' }}
    >
      <div className={styles.side}>
        <Pressable label={getString('返回')} className={styles.back} onClick={onClose}>
          <Pictogram name="chevronLeft" size={28} />
        </Pressable>
        <div role="tablist" aria-orientation="vertical">
          {panes.map((pane) => (
            <Pressable key={pane.label} role="tab" isOn={pane === shown} onClick={() => choose(pane)}>
              <span>
                <Pictogram name={pane.icon} size={28} />
              </span>
              {getString(pane.label)}
            </Pressable>
          ))}
        </div>
        <div className={styles.mascot}>
          <Pictogram name="sparkles" size={56} />
        </div>
      </div>
      <div className={styles.panes} data-sliding={isSliding || undefined}>
        {panes.map((pane) => (
          <section
            key={pane.label}
            role="tabpanel"
            aria-label={getString(pane.label)}
            inert={pane !== shown}
            style={{ animationDuration: `${SLIDE_TIME}ms` }}
          >
            <h2>{getString(pane.title)}</h2>
            {pane === chatPane ? (
              <AiChat key={sessionKey} sessionKey={sessionKey} isInView={pane === shown} {...devices} />
            ) : (
              <AiToolsDirectory />
            )}
          </section>
        ))}
      </div>
      <footer>{footer}</footer>
    </Dialog>
  );
}
