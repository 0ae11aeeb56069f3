// `chipOf` has its own file, so that `npm run generate` works even if the catalogue's rows can't be loaded.

/** Returns the chip that a device class is for, such as `vd5088` for `vd5088-cafe`. */
export const chipOf = (deviceClass: string) => deviceClass.replace(/-.*/, '');
