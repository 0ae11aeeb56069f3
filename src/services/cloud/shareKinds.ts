import { hasOwnCommunity } from './company';

/** Kinds of shared works. Where a kind is sent or stored, ":" and a company may follow it, see `shareKindFor`. */
export const ShareKind = {
  PNG: 'PNG',
  GIF: 'GIF',
  config: 'config',
  config_mouse: 'config_mouse',
  macro: 'macro',
  keyboard_light_svg: 'keyboard_light_svg',
  keyboard_light_png: 'keyboard_light_png',
  keyboard_light_gif: 'keyboard_light_gif',
  // Kinds that exist in the community, but that this application neither creates nor reads.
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

/** Maximum size of a work, in bytes. The largest possible work is an animation of 27 MB for the largest screen. */
export const MAX_WORK_BYTES = 32 * 2 ** 20;

/**
 * Returns the kind to send with an upload or a list query. In the community that all companies share, the company is
 * appended to the kind. The text "undefined" stands for screen pictures, both still and animated.
 */
export function shareKindFor(kind: ShareKind, company: string): string;
export function shareKindFor(kind: string, company: string): string | undefined;
export function shareKindFor(kind: string, company: string): string | undefined {
  if (!hasOwnCommunity) return kind.includes(company) ? kind : `${kind}:${company}`;
  if (kind !== 'undefined') return kind;
  return company === 'test' ? ShareKind.GIF : undefined;
}

/** Splits a device ID into the fields `width` and `height`. All works except screen pictures store the ID there. */
export const idToWidthAndHeight = (deviceId: number) => ({
  width: deviceId & 0xffff,
  height: deviceId >>> 16,
});
