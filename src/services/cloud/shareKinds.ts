import { hasOwnCommunity } from './company';

/** The kinds of work. A kind word may go on with ":" and a company, see `shareKindFor`. */
export const ShareKind = {
  PNG: 'PNG',
  GIF: 'GIF',
  config: 'config',
  config_mouse: 'config_mouse',
  macro: 'macro',
  keyboard_light_svg: 'keyboard_light_svg',
  keyboard_light_png: 'keyboard_light_png',
  keyboard_light_gif: 'keyboard_light_gif',
  // The community knows these too; the application neither makes nor reads them.
  audio: 'audio',
  audio_md5: 'audio_md5',
  audio_admin: 'audio_admin',
  dot_png: 'dot_png',
  dot_gif: 'dot_gif',
  audio_app_hot: 'audio_app_hot',
  audio_app_expert: 'audio_app_expert',
  keyboard_png: 'keyboard_png',
  keyboard_gif: 'keyboard_gif',
} as const;

export type ShareKind = keyof typeof ShareKind;

/** The longest animation for the largest screen has 27 MB when nothing in it repeats. No other work is as large. */
export const MAX_WORK_BYTES = 32 * 2 ** 20;

/**
 * The kind word of an upload or a list query. In the community that all companies share it is tagged with the
 * company. The word "undefined" asks for no kind in particular.
 */
export function shareKindFor(kind: ShareKind, company: string): string;
export function shareKindFor(kind: string, company: string): string | undefined;
export function shareKindFor(kind: string, company: string): string | undefined {
  if (!hasOwnCommunity) return kind.includes(company) ? kind : `${kind}:${company}`;
  if (kind !== 'undefined') return kind;
  return company === 'test' ? ShareKind.GIF : undefined;
}

/** Works made for a device carry its ID where pictures carry their size. */
export const idToWidthAndHeight = (deviceId: number) => ({
  width: deviceId & 0xffff,
  height: deviceId >>> 16,
});
