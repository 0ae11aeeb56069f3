let arrivals = 0;

// Another language brings other characters, whose font loads only when they are first drawn.
globalThis.document?.fonts.addEventListener('loadingdone', () => {
  arrivals += 1;
});

/** Changes whenever fonts have arrived: what was measured before may be wider now. */
export const fontsVersion = () => arrivals;
