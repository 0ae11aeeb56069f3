/*
 * Turns the factory data of the keyboards into the text of a catalogue module. Each profile yields
 * a heading of its shared traits and a row of its own data; rows with equal headings are collected
 * under one. The text is returned, not written, so a caller can also compare it with an existing
 * file.
 */
import { cellAt, type KeyMatrix } from '#keys/actionCodes';
import { allProfiles } from '#profiles/families';
import { keyNamesOf } from '#profiles/layouts/keyNames';
import type { KeyboardProfile } from '#profiles/loader';

const presses = ['AudioVolumeMute', 'MediaPlayPause'];

/**
 * A slot takes four values and counts if one of them isn't zero: 8 values with one all-zero cell
 * give 1. A missing layer gives 0.
 */
const filledSlots = (layer: KeyMatrix = []) =>
  Array.from({ length: layer.length / 4 }, (_, slot) => cellAt(layer, slot)).filter((cell) =>
    cell.some(Boolean),
  ).length;

function volumeKnob(has: (key: string) => boolean): string | undefined {
  // On boards with a calculator key, the volume keys are ordinary keys above the keypad, not a knob.
  const press = has('LaunchCalculator') ? undefined : presses.find(has);
  // The first match in `presses` wins, so a board with both keys gets
  // `AudioVolumeDown,AudioVolumeMute,AudioVolumeUp`.
  const hasKnob = press && has('AudioVolumeDown') && has('AudioVolumeUp');
  return hasKnob ? `AudioVolumeDown,${press},AudioVolumeUp` : undefined;
}

/** Returns the catalogue's heading for a keyboard. Keyboards with the same heading form one group. */
function headingOf({ deviceClass, options, base, mac, ios, sideLight, editions }: KeyboardProfile): string {
  const keys = keyNamesOf(base);
  const has = (key: string) => keys.includes(key);
  // Values derived from the keys are only defaults: what `options` states for `knobs` or `caps`
  // wins.
  const { knobs = volumeKnob(has), caps = has('IntlYen') ? 'japanese' : undefined, ...told } = options;
  const words = {
    class: deviceClass,
    ...told,
    mac: filledSlots(mac) > 0 ? '' : undefined,
    ios: filledSlots(ios) > 0 ? '' : undefined,
    side: sideLight && `${sideLight.modes?.effectCount ?? 6}`,
    editions: editions.length > 0 ? '' : undefined,
    caps,
    knobs: knobs === 'none' ? undefined : knobs,
  };
  // Undefined drops a word and an empty text leaves the bare name: `mac: ''` with `side: '6'`
  // becomes `mac side=6`.
  return Object.entries(words)
    .flatMap(([name, value]) => (value === undefined ? [] : value === '' ? name : `${name}=${value}`))
    .join(' ');
}

const rowOf = ({ id, deviceId, base, shownName }: KeyboardProfile) =>
  [deviceId, id, filledSlots(base), ...(shownName === id ? [] : [shownName])].join(' ');

/** Returns the source text of `src/devices/catalogue/keyboardModels.ts`. */
export async function keyboardModels(): Promise<string> {
  // A Map keeps the order of insertion, so groups stand in the order of their first keyboard.
  const groups = new Map<string, string[]>();
  for (const profile of await allProfiles()) {
    const heading = headingOf(profile);
    groups.set(heading, [...(groups.get(heading) ?? []), rowOf(profile)]);
  }
  return `// Made by \`npm run generate\` from the factory data of the keyboards.

export const keyboardModels = \`
${[...groups].map(([heading, rows]) => [heading, ...rows].join('\n')).join('\n\n')}\`;
`;
}
