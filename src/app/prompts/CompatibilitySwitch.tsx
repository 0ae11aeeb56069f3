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
  /** Called for each click, even if the user then cancels the confirmation. */
  readonly onChange?: (isOn: boolean) => void;
}

/** Turns notifications about unsupported devices on or off. Turning them off has to be confirmed. */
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
