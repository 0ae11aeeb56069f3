import { cellAt, matrixToKeyCode } from '#keys/actionCodes';
import { hidCodeMapHtmlCode } from '#keys/keyTable';
import { allProfileIds, loadProfile } from '#profiles/families';
import type { KeyboardProfile } from '#profiles/loader';

const presses = ['AudioVolumeMute', 'MediaPlayPause'];

function rowOf({ id, deviceId, base, mac, ios }: KeyboardProfile): string {
  const keys = Array.from({ length: base.length / 4 }, (_, slot) => cellAt(base, slot))
    .filter((cell) => cell.some(Boolean))
    .map((cell) => hidCodeMapHtmlCode(matrixToKeyCode(cell)));
  const has = (name: string) => keys.includes(name);

  const systems = ['win', mac && 'mac', ios && 'ios'].filter(Boolean).join();
  // Beside a calculator key the volume keys are four caps above the keypad.
  const press = has('LaunchCalculator') ? undefined : presses.find(has);
  const hasKnob = press && has('AudioVolumeDown') && has('AudioVolumeUp');
  const knob = hasKnob ? `AudioVolumeDown,${press},AudioVolumeUp` : '-';
  const language = has('IntlYen') ? 'japanese' : '-';
  return [deviceId, id, keys.length, systems, knob, language].join(' ').replace(/( -)+$/, '');
}

/** The catalogue's rows of all keyboards that differ from their family by their factory data. */
export async function keyboardModels(): Promise<string> {
  const profiles = await Promise.all((await allProfileIds()).map((id) => loadProfile(id)));
  const rows = profiles.flatMap((profile) => (profile ? [rowOf(profile)] : []));
  return `// Made by \`npm run generate\` from the factory data of the keyboards.

export const keyboardModels = \`
${rows.join('\n')}\`;
`;
}
