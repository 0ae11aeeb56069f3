import type { ComponentType } from 'react';
import type { KeyLayoutId } from '#devices/types';

/**
 * Fetches the component that draws one model for one kind of page. It is fetched before it is drawn: what suspends a
 * view is only drawn between redraws, and while the pointer moves there may be no time for a whole keyboard.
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

/** Pictures drawn for single models. They serve where a layout has no picture of its own. */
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

/** The generic keyboard that comes closest to the current one. */
export const defaultPerModelComponents: Required<PerModelComponentSet> = {
  keyMappings: async () => (await genericPictures()).GenericKeyMappings,
  lightSettings: async () => (await genericPictures()).GenericLightSettings,
  firmwareUpgrade: async () => (await genericPictures()).GenericFirmwareUpgrade,
  calibration: async () => (await genericPictures()).GenericCalibration,
};
