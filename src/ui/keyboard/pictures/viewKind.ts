import { createContext } from 'react';
import type { KeyboardUiInfoKey } from '#profiles/layouts';

/** The page that asks for a picture of the keyboard. */
export const KeyboardViewKind = {
  KeyboardSettings: 'KeyboardSettings',
  FnSettings: 'FnSettings',
  LightEffects: 'LightEffects',
  LightCustomization: 'LightCustomization',
  FirmwareUpgrade: 'FirmwareUpgrade',
  Calibration: 'Calibration',
} as const;
export type KeyboardViewKind = (typeof KeyboardViewKind)[keyof typeof KeyboardViewKind];

/** Light pictures below a true value leave the store alone: they only show what their owner paints on them. */
export const IsolatedKeyboardPreviewContext = createContext(false);

/** What a generic picture is drawn from, beside what it reads from the store. */
export interface KeyboardPictureProps {
  readonly layout: Readonly<Record<string, KeyboardUiInfoKey>>;
  readonly width: number;
  readonly height: number;
}
