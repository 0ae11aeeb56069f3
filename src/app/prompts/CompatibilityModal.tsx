/*
 * Draws a prompt with two buttons and, in one case, a tick box for not being asked again. The tick
 * is local state until the user leaves the dialog; leaveBy wraps each way out so that a changed
 * tick is stored first and the caller's action runs after it.
 */
import { useState } from 'react';
import { appStore } from '#store';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import { TickBox } from '#ui/kit/page/TickBox';
import { disableCompatibilityPrompt } from './compatibilitySetting';
import { DialogActions, WarningMark } from './darkDialog';
import styles from './prompts.module.css';

interface CompatibilityModalProps {
  /**
   * The tick box is offered only for 'jumpToOldDriver' with the local services on, the one case in
   * which needsCompatibilityPrompt heeds the setting.
   */
  readonly type: 'jumpToOldDriver' | 'switchToIot';
  /** All texts are shown as is: pass translated ones. */
  readonly title: string;
  readonly content: string;
  readonly confirmButtonText: string;
  readonly cancelButtonText: string;
  readonly onClose: () => void;
  readonly onConfirm: () => void;
  readonly onCancel: () => void;
}

/** Offers to open the older driver, or to switch to the local services, for a device that isn't supported here. */
export function CompatibilityModal(props: CompatibilityModalProps) {
  const { isCompatibilityPromptDisabled: isDisabled } = appStore;
  // The setting is only the starting value. A later change in the store doesn't move the tick.
  const [isTicked, setTicked] = useState(isDisabled);

  const leaveBy = (action: () => void) => () => {
    // Stores real changes only: ticking and unticking again ends at the starting value and writes
    // nothing. This comes before the action because the action may leave the page, as the jump to
    // the older driver does.
    if (isTicked !== isDisabled) disableCompatibilityPrompt(isTicked);
    action();
  };
  return (
    <DialogFrame
      tone="dark"
      width={500}
      dim={0.8}
      icon={<WarningMark />}
      title={props.title}
      onClose={leaveBy(props.onClose)}
      style={{ minHeight: 225 }}
      actions={
        <>
          {props.type === 'jumpToOldDriver' && appStore.isUseIotSDK && (
            <TickBox label="不再提示" checked={isTicked} onChange={setTicked} />
          )}
          <DialogActions
            cancelText={props.cancelButtonText}
            onCancel={leaveBy(props.onCancel)}
            confirmText={props.confirmButtonText}
            onConfirm={leaveBy(props.onConfirm)}
          />
        </>
      }
    >
      <p className={styles.text}>{props.content}</p>
    </DialogFrame>
  );
}
