// Apart from the catalogue: `npm run generate` has to run when the catalogue's own rows are unreadable.

/** The name of a device class starts with that of its chip, and so does the class key of a model. */
export const chipOf = (deviceClass: string) => deviceClass.replace(/-.*/, '');
