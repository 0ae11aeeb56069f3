/*
 * Simulates an audio device that checks a frame's start and end marks, then replies with its ID or
 * stores a volume.
 */
import { layOut, wordBytes } from '../bytes';
import { type Outcome, VirtualDevice } from '../virtualDevice';

const END = 0x16;

export interface AudioOptions {
  name?: string;
  id?: number;
}

/** Frames consist of A5 5A, control, length, parameter, data and an end mark, without a check byte. */
export class VirtualAudioDevice extends VirtualDevice {
  volume = 0;
  readonly #id: number;

  constructor({ name = 'audio', id = 0 }: AudioOptions = {}) {
    super(name);
    this.#id = id;
  }

  /**
   * The volume outlasts a power cycle.
   */
  override powerCycle(): void {}

  override factoryReset(): void {
    this.volume = 0;
  }

  protected override execute(frame: Uint8Array): Outcome {
    const [first, second, control, length = 0, parameter, value = 0] = frame;
    // The length counts from the parameter on: with length 2, the end mark must be byte 6.
    if (first !== 0xa5 || second !== 0x5a || frame[4 + length] !== END) return 'ignored';
    // Length 53 puts the end mark at byte 57, right after the ID.
    if (control === 17) return layOut([0, [0xa5, 0x5a, 17, 53, 255]], [55, [...wordBytes(this.#id), END]]);
    if (control === 18 && parameter === 2) this.volume = value;
    return 'done';
  }
}
