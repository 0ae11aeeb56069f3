import { shelfOf } from '../kinds';
import { readConfig } from './config';
import { readLightWork } from './light';
import { readMacro } from './macro';
import { readPicture } from './picture';

const readers = { screen: readPicture, light: readLightWork, config: readConfig, macro: readMacro };

/** Whether the payload is what the work's kind says it is. */
export async function isReadable(work: { screen_type: string }, payload: Uint8Array): Promise<boolean> {
  const shelf = shelfOf(work);
  return shelf !== undefined && (await readers[shelf](payload)) !== undefined;
}
