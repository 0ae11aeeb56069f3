import { createContext } from 'react';
import type { KeyboardUiInfoKey } from '#profiles/layouts';

export const KeyboardViewKind = {
  KeyboardSettings: 'KeyboardSettings',
  FnSettings: 'FnSettings',
  LightEffects: 'LightEffects',
  LightCustomization: 'LightCustomization',
  FirmwareUpgrade: 'FirmwareUpgrade',
  Calibration: 'Calibration',
} as const;
export type KeyboardViewKind = (typeof KeyboardViewKind)[keyof typeof KeyboardViewKind];

/**
 * If true, light pictures inside ignore the colours, hovering and selection in the store. The component around them
 * paints their keys.
 */
export const IsolatedKeyboardPreviewContext = createContext(false);

export interface KeyboardPictureProps {
  readonly layout: Readonly<Record<string, KeyboardUiInfoKey>>;
  readonly width: number;
  readonly height: number;
}
