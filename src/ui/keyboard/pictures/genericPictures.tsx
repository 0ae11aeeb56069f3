/*
 * Makes the picture components for keyboards that are drawn from layout data. Each one reads the
 * layout information from the store and passes it to a drawing function, which chooses the
 * keyboard component and its type.
 */
import { type ReactElement, useState } from 'react';
import { genericKeyboardUiInfo } from '#profiles/layouts';
import { appStore } from '#store';
import { CalibrationKeyboard } from './CalibrationKeyboard';
import { KeyMappingsRtKeyboard } from './keyMappings/KeyMappingsRtKeyboard';
import { LightSettingsKeyboard } from './light/LightSettingsKeyboard';
import type { KeyboardPictureProps } from './viewKind';

type Draw = (info: KeyboardPictureProps) => ReactElement;

function GenericKeyboard({ draw }: { draw: Draw }) {
  // Computed only when the picture mounts, so `layout` stays the same object across renders. A
  // later change of the store's layout shows only after mounting again.
  const [info] = useState(() =>
    genericKeyboardUiInfo(appStore.keyLayout, appStore.getCurrentDevice().deviceType.other),
  );
  return draw(info);
}

/**
 * Call this at module level: a call during rendering would create a new component type each time,
 * and React would mount the picture again.
 */
const generic = (draw: Draw) => () => <GenericKeyboard draw={draw} />;

export const GenericKeyMappings = generic((info) => <KeyMappingsRtKeyboard {...info} type="keyMappingsRt" />);
export const GenericFirmwareUpgrade = generic((info) => (
  <KeyMappingsRtKeyboard {...info} type="firmwareUpgrade" />
));
export const GenericLightSettings = generic((info) => <LightSettingsKeyboard {...info} />);
export const GenericCalibration = generic((info) => <CalibrationKeyboard {...info} />);
