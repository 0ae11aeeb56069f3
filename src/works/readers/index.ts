// Payloads come from strangers, and the local store is open to other programs. Every road from a work's bytes to a
// page or a device leads through one of these readers, which return checked data or undefined and never throw.
export { isReadable, isWhole } from './anyWork';
export { readConfig } from './config';
export { readLightPreview } from './light';
export { readMacro } from './macro';
export { readPicture } from './picture';
