import type { DeviceKind } from '#devices/types';
import { ShareKind } from '#services/cloud/shareKinds';

/** Section of the library. Each has two database stores: for metadata and for data. */
export type Shelf = 'screen' | 'light' | 'config' | 'macro';

type Work = Readonly<{ screen_type: string }>;

/** Returns the kind without the company: works shared from the browser have "kind:company". */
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

/** Returns undefined for kinds that the library doesn't store. */
export const shelfOf = (work: Work): Shelf | undefined => shelves.get(kindOf(work));

export const lightKindOf = (work: Work) =>
  kindOf(work) === ShareKind.keyboard_light_gif ? 'dynamic' : 'static';

export const configKindFor = (device: DeviceKind | undefined): ShareKind =>
  device === 'mouse' ? ShareKind.config_mouse : ShareKind.config;

export function isConfigFor(device: DeviceKind | undefined, work: Work): boolean {
  const kind = kindOf(work).toLowerCase();
  return kind.includes(ShareKind.config) && (kind === ShareKind.config_mouse) === (device === 'mouse');
}
