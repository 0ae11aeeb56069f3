import { useState } from 'react';
import { appStore } from '../../store';
import { DialogFrame } from '../../ui/kit/page/DialogFrame';
import { needsCompatibilityPrompt } from './compatibility';
import { disableCompatibilityPrompt } from './compatibilitySetting';
import { TickBox } from './TickBox';
import './prompts.css';

interface CompatibilityModalProps {
  readonly type: 'jumpToOldDriver' | 'switchToIot';
  /** All texts are shown as they are. */
  readonly title: string;
  readonly content: string;
  readonly confirmButtonText: string;
  readonly cancelButtonText: string;
  readonly onClose: () => void;
  readonly onConfirm: () => void;
  readonly onCancel: () => void;
}

export const WarningMark = () => (
  <svg width="28" height="28" viewBox="0 0 28 28" style={{ flexShrink: 0 }} aria-hidden="true">
    <circle cx="14" cy="14" r="12" fill="#fa9600" />
    <path d="M14 8v7M14 19.5v.01" stroke="#fff" strokeWidth="2.5" strokeLinecap="round" />
  </svg>
);

function Modal(props: CompatibilityModalProps) {
  const { isCompatibilityPromptDisabled: isDisabled } = appStore;
  const [isTicked, setTicked] = useState(isDisabled);

  const leaveBy = (action: () => void) => () => {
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
          <button type="button" className="prompt-cancel" onClick={leaveBy(props.onCancel)}>
            {props.cancelButtonText}
          </button>
          <button type="button" className="prompt-confirm" onClick={leaveBy(props.onConfirm)}>
            {props.confirmButtonText}
          </button>
        </>
      }
    >
      <p className="prompt-text">{props.content}</p>
    </DialogFrame>
  );
}

/** Asks how to go on with a device that this driver, or this way to the devices, doesn't support. */
export const CompatibilityModal = (props: CompatibilityModalProps) =>
  needsCompatibilityPrompt(appStore) && <Modal {...props} />;
