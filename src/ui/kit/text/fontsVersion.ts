let arrivals = 0;

// Browsers load a font only when its characters are first drawn, such as after a change of language.
globalThis.document?.fonts.addEventListener('loadingdone', () => {
  arrivals += 1;
});

/** Changes when fonts have loaded: texts that were measured before may have another width now. */
export const fontsVersion = () => arrivals;
