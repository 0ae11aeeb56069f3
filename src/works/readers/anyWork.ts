import { MAX_WORK_BYTES } from '#services/cloud/shareKinds';
import { inflateAsync } from '../compression';
import { shelfOf } from '../kinds';
import { readConfig } from './config';
import { MAX_LIGHT_BYTES, readLightWork } from './light';
import { readMacro } from './macro';
import { readPicture } from './picture';

const readers = { screen: readPicture, light: readLightWork, config: readConfig, macro: readMacro };

/** Whether the payload is what the work's kind says it is. */
export async function isReadable(work: { screen_type: string }, payload: Uint8Array): Promise<boolean> {
  const shelf = shelfOf(work);
  return shelf !== undefined && (await readers[shelf](payload)) !== undefined;
}

/** Whether the payload arrived whole, as far as its compression tells. That never stalls a page. */
export async function isWhole(work: { screen_type: string }, payload: Uint8Array): Promise<boolean> {
  // Configurations and macros are no longer than lights.
  const most = shelfOf(work) === 'screen' ? MAX_WORK_BYTES : MAX_LIGHT_BYTES;
  return (await inflateAsync(payload, most)) !== undefined;
}
