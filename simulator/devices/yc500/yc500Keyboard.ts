/*
 * Simulates a keyboard by adding command handlers to `LegacyKeyboard`. The constructor registers
 * two tables by command number: handlers in the first change settings and layers as the host's
 * frame says, and those in the second build replies from the same state. The magnetic switches
 * come from `makeSwitches` and register commands of their own, so part of the protocol is served
 * in `Yc500Switches`.
 */
import { SLOTS } from '../boards';
import { getOrCreate, storePage, wordBytes } from '../bytes';
import type { KeyboardOptions } from '../keyboard';
import { LegacyKeyboard } from '../legacy/legacyKeyboard';
import type { MagneticSwitches, SwitchBoard } from '../magneticSwitches';
import { reply } from '../virtualDevice';
import { yc500Board, yc500Fn } from './board';
import { Yc500Switches } from './switches';

export interface Yc500Options extends KeyboardOptions {
  /** An extra USB controller adds high report rates. The YC500's version is then read as the radio chip's. */
  highRate?: boolean;
}

const CUSTOM_MODE = 3;
const MAC_FLAG = 2;

/** Stores one slot of a layer from a frame that starts with [command, layer, slot]. */
function storeCell(layer: Uint8Array, frame: Uint8Array): void {
  // Each slot has four bytes in a layer: for slot 3, frame bytes 8 to 11 go to layer bytes 12 to
  // 15. Slot numbers from `SLOTS` up are dropped.
  if (frame[2]! < SLOTS) layer.set(frame.subarray(8, 12), 4 * frame[2]!);
}

export class Yc500Keyboard extends LegacyKeyboard {
  /** 0 comfort, 1 sensitive, 2 gaming, 3 separate settings for each key. */
  magnetismMode = CUSTOM_MODE;

  constructor({ highRate, ...options }: Yc500Options = {}) {
    const versions = { rf: highRate ? 0x0210 : 0, ...options.versions };
    // The order in this object matters: a caller's `matrix` or `fnLayers` replaces the defaults,
    // while the merged `versions` comes last so that `options.versions` doesn't drop the default
    // `rf`.
    super({ matrix: yc500Board, fnLayers: { 0: yc500Fn }, ...options, versions });
    this.serve(
      {
        6: (frame) => this.optionBlock(frame[1]!).set(frame.subarray(2, 5)),
        18: (frame) => (this.settings.sleep = [...frame.subarray(8, 16)]),
        19: (frame) => storeCell(this.layer(...this.address(frame[1]!)), frame),
        21: (frame) => storeCell(this.fnLayer(0, frame[1]!), frame),
        24: () => this.settings.animation.clear(),
        25: (frame) => this.#storeAnimation(frame),
        29: (frame) => (this.magnetismMode = frame[1]!),
      },
      {
        146: (frame) => reply(frame, [1, this.settings.sleep]),
        157: (frame) => reply(frame, [1, [this.magnetismMode]]),
      },
    );
    if (highRate) this.#serveRates();
    this.handSwitches.system = (system) => {
      const block = this.optionBlock(0);
      // Changes one bit and keeps the rest: a byte of 7 becomes 5 for system 0 and stays 7
      // otherwise.
      block[0] = (block[0]! & ~MAC_FLAG) | (system === 0 ? 0 : MAC_FLAG);
      this.emit(0x03, system === 0 ? 0 : 2, 0);
    };
  }

  protected override get inheritedCommands(): readonly number[] {
    const sideLight = [8, 136];
    const autoSystem = [23, 151];
    const versions = [173, 174];
    const switches = [27, 28, 30, 101, 156, 158, 229];
    const screen = [34, 37, 39, 40, 41, 165, 169, 172];
    return [...sideLight, ...autoSystem, ...versions, ...switches, ...screen];
  }

  protected override get macroWrite(): number {
    return 22;
  }

  protected override makeSwitches(board: SwitchBoard): MagneticSwitches {
    return new Yc500Switches(board);
  }

  override factoryReset(): void {
    super.factoryReset();
    this.magnetismMode = CUSTOM_MODE;
  }

  #storeAnimation(frame: Uint8Array): void {
    // Used for a picture's first frame. Later frames add pages to the stored picture and leave
    // `count` and `delay` alone until command 24 clears them.
    const fresh = () => ({ count: frame[3]!, delay: frame[4]!, picture: new Uint8Array(3 * SLOTS) });
    storePage(getOrCreate(this.settings.animation, frame[2]!, fresh).picture, frame[1]!, frame);
  }

  #serveRates(): void {
    this.serve(
      { 4: (frame) => this.takeRate(frame[2]!) },
      {
        4: reply,
        128: (frame) => reply(frame, [1, wordBytes(this.versions.rf)]),
        132: (frame) => reply(frame, [2, [this.settings.rate]]),
        240: (frame) => reply(frame, [1, wordBytes(this.versions.usb)]),
      },
    );
  }
}
