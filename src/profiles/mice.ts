import { isByte } from '#base/checks';
import { hidToMatrix, type KeyMatrix, MouseKey } from '#keys/actionCodes';
import { mouseMatrix } from '#protocol/mouse/buttons';
import { mice as ch585 } from './data/ch585/mice';
import { mice as pan1080 } from './data/pan1080/mice';

/*
 * A family of mice is a text of button layouts, each followed by the models that have it:
 *
 *   buttons Left Right 10.3.0.0 - Dpi    Actions from slot 0 on: a name of `MouseKey`, four bytes, or "-" for none.
 *    CommonMSCH585 MC01=MC01_Pro MC02    A device class and its models; "=" gives a model a second name.
 */

/** Factory data of a mouse model. */
export interface MouseProfile {
  /** The first name of a model with several: "MC01" for "MC01=MC01_Pro". */
  readonly id: string;
  readonly deviceClass: string;
  readonly matrix: KeyMatrix;
}

const mouseKeys: Readonly<Record<string, MouseKey>> = MouseKey;

function cellOf(word: string): readonly number[] {
  if (word === '-') return [0, 0, 0, 0];
  const key = mouseKeys[word];
  const cell = key === undefined ? word.split('.').map(Number) : hidToMatrix(key);
  if (cell.length !== 4 || !cell.every(isByte)) throw new Error(`No mouse action is called ${word}`);
  return cell;
}

function readMice(text: string): ReadonlyMap<string, MouseProfile> {
  const profiles = new Map<string, MouseProfile>();
  let matrix: KeyMatrix = [];
  for (const line of text.trim().split('\n')) {
    const [head = '', ...words] = line.trim().split(' ');
    if (head === 'buttons') {
      matrix = mouseMatrix(words.map(cellOf));
      continue;
    }
    for (const names of words.map((word) => word.split('='))) {
      const profile = { id: names[0] ?? '', deviceClass: head, matrix };
      for (const name of names) {
        if (profiles.has(`mouse${name}`)) throw new Error(`Told twice: ${name}`);
        profiles.set(`mouse${name}`, profile);
      }
    }
  }
  return profiles;
}

/** By the class key, which is the `name` of a catalogue entry: `mouseMC01` for the model MC01. */
export const ch585Profiles = readMice(ch585);
export const pan1080Profiles = readMice(pan1080);
