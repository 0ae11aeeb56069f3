/** Three channels, of which one fades into the next, round and round. */
export interface ColourCycle {
  /** The channel that is fading. */
  readonly phase: number;
  readonly channels: readonly number[];
}

export const cycleStart: ColourCycle = { phase: 0, channels: [255, 0, 0] };

export function advanceCycle({ phase, channels }: ColourCycle, speed: number): ColourCycle {
  const next = (phase + 1) % 3;
  const risen = Math.min(255, channels[next]! + speed);
  return {
    phase: risen === 255 ? next : phase,
    channels: channels.with(phase, Math.max(0, channels[phase]! - speed)).with(next, risen),
  };
}

/** The colours at the left, in the middle and at the right. */
export const cycleColours = ({ channels: [a, b, c] }: ColourCycle) => [
  `rgb(${a} ${b} ${c})`,
  `rgb(${b} ${c} ${a})`,
  `rgb(${c} ${a} ${b})`,
];
