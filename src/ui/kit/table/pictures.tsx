/** An open box with nothing in it. */
export const EmptyBoxPicture = () => (
  <svg width="190" height="189" viewBox="0 0 190 189" fill="none" aria-hidden="true">
    <ellipse cx="95" cy="166" rx="72" ry="9" fill="#F3F4F6" />
    <path d="M36 84 95 108v54L42 139a10 10 0 0 1-6-9z" fill="#E3E6EA" />
    <path d="M154 84 95 108v54l53-23a10 10 0 0 0 6-9z" fill="#D5D9DE" />
    <path d="M36 84 95 62l59 22-59 24z" fill="#C4C8CE" />
    <path d="M36 84 95 108 78 126a5 5 0 0 1-5.500 1L21 106.500a3 3 0 0 1-1-5z" fill="#EEF0F3" />
    <path d="M154 84 95 108l17 18a5 5 0 0 0 5.500 1L169 106.500a3 3 0 0 0 1-5z" fill="#E6E9ED" />
    <path d="M95 46V26M66 52 55 36M124 52l11-16" stroke="#E3E6EA" strokeWidth="5" strokeLinecap="round" />
  </svg>
);

/** A table with a warning on it. */
export const BrokenTablePicture = () => (
  <svg width="160" height="160" viewBox="0 0 160 160" fill="none" aria-hidden="true">
    <rect x="18" y="28" width="124" height="104" rx="12" fill="#E74C3C" />
    <path
      d="M18 56h124M18 81h124M18 106h124M59 56v76M101 56v76"
      stroke="#fff"
      strokeOpacity="0.45"
      strokeWidth="3"
    />
    <path
      d="M73.500 67.500a7.500 7.500 0 0 1 13 0l23 40a7.500 7.500 0 0 1-6.500 11.200H57a7.500 7.500 0 0 1-6.500-11.200z"
      fill="#fff"
      stroke="#E74C3C"
      strokeWidth="5"
    />
    <path d="M80 82v14M80 105v.1" stroke="#E74C3C" strokeWidth="5" strokeLinecap="round" />
  </svg>
);
