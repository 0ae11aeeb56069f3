import type { ComponentType } from 'react';
import type { KeyLayoutId } from '#devices/types';

/**
 * Loads the component that draws one model's picture. Not a `React.lazy` component: React renders those at low
 * priority, and constant redraws while the pointer moves could delay a whole keyboard.
 */
type PerModelKeyboardComponent = () => Promise<ComponentType>;

export interface PerModelComponentSet {
  readonly keyMappings?: PerModelKeyboardComponent;
  readonly lightSettings?: PerModelKeyboardComponent;
  readonly firmwareUpgrade?: PerModelKeyboardComponent;
  readonly calibration?: PerModelKeyboardComponent;
}
export type PictureKind = keyof PerModelComponentSet;

interface PerModelEntry extends PerModelComponentSet {
  readonly layouts: readonly KeyLayoutId[];
}

const modelPictures = () => import('./light/modelPictures');

/** Pictures made for single models, used only if a keyboard can't be drawn from layout data. */
export const perModelComponentList: readonly PerModelEntry[] = [
  {
    layouts: ['Common83_tovenQX518'],
    lightSettings: async () => (await modelPictures()).Keyboard_83_tovenQX518_LightSettings,
  },
  {
    layouts: ['Common83_TurkishQ'],
    lightSettings: async () => (await modelPictures()).Keyboard_83_TurkishQ_LightSettings,
  },
];

const genericPictures = () => import('./genericPictures');

/** Pictures of a generic keyboard whose size is similar to the current one's. */
export const defaultPerModelComponents: Required<PerModelComponentSet> = {
  keyMappings: async () => (await genericPictures()).GenericKeyMappings,
  lightSettings: async () => (await genericPictures()).GenericLightSettings,
  firmwareUpgrade: async () => (await genericPictures()).GenericFirmwareUpgrade,
  calibration: async () => (await genericPictures()).GenericCalibration,
};
