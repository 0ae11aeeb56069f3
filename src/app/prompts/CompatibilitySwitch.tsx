import { useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { lazyView } from '#ui/kit/runtime/lazyView';
import { disableCompatibilityPrompt } from './compatibilitySetting';

const CloseCompatibilityPromptDialog = lazyView(
  async () => (await import('./CloseCompatibilityPromptDialog')).CloseCompatibilityPromptDialog,
);

interface CompatibilitySwitchProps {
  readonly label: TextKey;
  /** Called for every click, also for one that the user takes back when asked. */
  readonly onChange?: (isOn: boolean) => void;
}

/** Whether the user wants to hear of unsupported devices. Turning it off is confirmed first. */
export function CompatibilitySwitch({ label, onChange }: CompatibilitySwitchProps) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  return (
    <>
      <ToggleSwitch
        label={getString(label)}
        value={!appStore.isCompatibilityPromptDisabled}
        onChange={(isOn) => {
          if (isOn) disableCompatibilityPrompt(false);
          setAsking(!isOn);
          onChange?.(isOn);
        }}
      />
      <CloseCompatibilityPromptDialog
        visible={isAsking}
        onClose={close}
        onCancel={close}
        onConfirm={() => {
          disableCompatibilityPrompt(true);
          close();
        }}
      />
    </>
  );
}
