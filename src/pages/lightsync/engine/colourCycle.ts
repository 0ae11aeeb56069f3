/** A colour that keeps fading from red to green, to blue and back to red. */
export interface ColourCycle {
  /** Index of the channel that is fading out. */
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

/** CSS colours for the left end, the middle and the right end of a gradient. */
export const cycleColours = ({ channels: [a, b, c] }: ColourCycle) => [
  `rgb(${a} ${b} ${c})`,
  `rgb(${b} ${c} ${a})`,
  `rgb(${c} ${a} ${b})`,
];
