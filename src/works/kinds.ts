import type { DeviceKind } from '#devices/types';
import { ShareKind } from '#services/cloud/shareKinds';

/** The library keeps each of these in a pair of stores of its own. */
export type Shelf = 'screen' | 'light' | 'config' | 'macro';

type Work = Readonly<{ screen_type: string }>;

/** The kind word without the ":" and company that a share from the browser has behind it. */
export const kindOf = ({ screen_type }: Work): string => screen_type.split(':', 1)[0] ?? '';

const shelves = new Map<string, Shelf>([
  [ShareKind.PNG, 'screen'],
  [ShareKind.GIF, 'screen'],
  [ShareKind.keyboard_light_png, 'light'],
  [ShareKind.keyboard_light_gif, 'light'],
  [ShareKind.keyboard_light_svg, 'light'],
  [ShareKind.config, 'config'],
  [ShareKind.config_mouse, 'config'],
  [ShareKind.macro, 'macro'],
]);

/** Undefined for a kind that the library doesn't keep. */
export const shelfOf = (work: Work): Shelf | undefined => shelves.get(kindOf(work));

export const lightKindOf = (work: Work) =>
  kindOf(work) === ShareKind.keyboard_light_gif ? 'dynamic' : 'static';

export const configKindFor = (device: DeviceKind | undefined): ShareKind =>
  device === 'mouse' ? ShareKind.config_mouse : ShareKind.config;

/** Mice have configurations of their own; all other devices share theirs. */
export function isConfigFor(device: DeviceKind | undefined, work: Work): boolean {
  const kind = kindOf(work).toLowerCase();
  return kind.includes(ShareKind.config) && (kind === ShareKind.config_mouse) === (device === 'mouse');
}
