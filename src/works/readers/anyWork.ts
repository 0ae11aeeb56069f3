import { MAX_WORK_BYTES } from '#services/cloud/shareKinds';
import { inflateAsync } from '../compression';
import { shelfOf } from '../kinds';
import { readConfig } from './config';
import { MAX_LIGHT_BYTES, readLightWork } from './light';
import { readMacro } from './macro';
import { readPicture } from './picture';

const readers = { screen: readPicture, light: readLightWork, config: readConfig, macro: readMacro };

export async function isReadable(work: { screen_type: string }, payload: Uint8Array): Promise<boolean> {
  const shelf = shelfOf(work);
  return shelf !== undefined && (await readers[shelf](payload)) !== undefined;
}

/** Whether the payload can be unpacked. Never blocks the page, unlike `isReadable`: the content isn't parsed. */
export async function isWhole(work: { screen_type: string }, payload: Uint8Array): Promise<boolean> {
  // `MAX_LIGHT_BYTES` is enough for configurations and macros, too.
  const most = shelfOf(work) === 'screen' ? MAX_WORK_BYTES : MAX_LIGHT_BYTES;
  return (await inflateAsync(payload, most)) !== undefined;
}
