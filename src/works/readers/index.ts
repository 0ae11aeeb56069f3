// Payloads come from strangers, and other programs can write to the local store. So always use one of these readers
// before a work is shown or written to a device. They return validated data or undefined, and never throw.
export { isReadable, isWhole } from './anyWork';
export { readConfig } from './config';
export { readLightPreview } from './light';
export { readMacro } from './macro';
export { readPicture } from './picture';
