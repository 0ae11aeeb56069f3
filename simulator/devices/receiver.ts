import { clearUnthrottledTimeout, setUnthrottledTimeout } from '#base/unthrottledTimer';
import { wordBytes } from './bytes';
import { Screen, type ScreenBuild } from './screen';
import { emptyReport, type Outcome, reply, VirtualDevice } from './virtualDevice';

export interface ReceiverOptions {
  name?: string;
  /** Device ID of the receiver itself. */
  id?: number;
  version?: number;
  radioVersion?: number;
  keyboard?: VirtualDevice;
  mouse?: VirtualDevice;
  /** True by default. Screen commands name no target, so a receiver with a screen executes even its keyboard's. */
  hasScreen?: boolean;
  pixelOrder?: ScreenBuild['pixelOrder'];
  screenVersion?: number;
  /** Time that a command takes to reach its device, in milliseconds. Any other report sent in that time cancels it. */
  radioTime?: number;
  /** The first status after each relayed command leaves out both devices, as if they were disconnected. */
  isVague?: boolean;
}

const SELECT = 0xf6;
const STATUS = 0xf7;
const FETCH = 0xfc;

/** Both receiver and keyboard reply: a plain read returns the receiver's screen version, `FETCH` the keyboard's. */
const SCREEN_VERSION = 173;

const KEYBOARD = 0x0a;
const MOUSE = 0x05;

/** Simulates a 2.4 GHz receiver: relays commands to a keyboard or mouse, and keeps the reply until it's fetched. */
export class VirtualReceiver extends VirtualDevice {
  readonly paired: VirtualDevice[];
  readonly screen: Screen | undefined;
  /** Whether the receiver reports that it's ready for a command. */
  canSend = true;
  /** Delay before a paired device's reply can be fetched, in milliseconds. */
  replyDelay = 0;
  readonly #keyboard: VirtualDevice | undefined;
  readonly #mouse: VirtualDevice | undefined;
  readonly #ownCommands: ReadonlySet<number>;
  readonly #radioTime: number;
  readonly #isVague: boolean;
  #isLeftOut = false;
  #onAir: number | undefined;
  #selected: VirtualDevice | undefined;
  #held: { reply: Uint8Array; readyAt: number } | undefined;

  constructor(options: ReceiverOptions = {}) {
    super(options.name ?? 'receiver');
    const { id = 0, version: usb = 0x10, radioVersion: rf = 0x10, screenVersion: screen = 0 } = options;
    this.id = id;
    Object.assign(this.versions, { usb, rf, screen });
    this.#keyboard = options.keyboard;
    this.#mouse = options.mouse;
    this.#radioTime = options.radioTime ?? 0;
    this.#isVague = options.isVague ?? false;
    this.paired = [options.keyboard, options.mouse].filter((device) => device !== undefined);
    for (const device of this.paired) {
      device.setRadio('24g');
      device.onEvent((payload) => device.connection === '24g' && this.emit(...payload));
    }
    this.serve(
      {},
      {
        173: (frame) => reply(frame, [1, wordBytes(this.versions.screen)]),
        240: (frame) => reply(frame, [1, wordBytes(this.versions.usb)]),
        241: (frame) => reply(frame, [1, wordBytes(this.id)]),
        251: (frame) => reply(frame, [3, [this.versions.rf]]),
      },
    );
    if (options.hasScreen ?? true)
      this.screen = new Screen(this, { isOfReceiver: true, pixelOrder: options.pixelOrder });
    this.#ownCommands = new Set(this.servedCodes);
  }

  override powerCycle(): void {
    clearUnthrottledTimeout(this.#onAir);
    this.#selected = undefined;
    this.#held = undefined;
  }

  override factoryReset(): void {}

  protected override execute(frame: Uint8Array): Outcome {
    const code = frame[0]!;
    clearUnthrottledTimeout(this.#onAir);
    if (code === SELECT) {
      this.#selected = { [KEYBOARD]: this.#keyboard, [MOUSE]: this.#mouse }[frame[1]!];
      return 'done';
    }
    if (code === STATUS) return this.#status();
    if (code === FETCH) return this.#fetch();
    if (code === SCREEN_VERSION) this.#relay(frame);
    return this.#ownCommands.has(code) ? super.execute(frame) : this.#relay(frame);
  }

  #status(): Uint8Array {
    const offline = (device: VirtualDevice | undefined) => Number(!device?.listensTo('24g'));
    const report = emptyReport();
    report.set([
      Number(this.#isReplyReady()),
      this.#keyboard?.battery ?? 0,
      this.#mouse?.battery ?? 0,
      offline(this.#keyboard),
      offline(this.#mouse),
      Number(this.canSend),
      this.#isLeftOut ? 0 : (this.#keyboard ? 1 : 0) + (this.#mouse ? 2 : 0),
    ]);
    this.#isLeftOut = false;
    return report;
  }

  #isReplyReady(): boolean {
    return this.#held !== undefined && this.#held.readyAt <= Date.now();
  }

  #fetch(): Outcome {
    if (!this.#isReplyReady()) return 'done';
    const held = this.#held!.reply;
    this.#held = undefined;
    return held;
  }

  #relay(frame: Uint8Array): Outcome {
    const device = this.#selected;
    const arrive = (isOnAir = false) => {
      const outcome = device?.receive('relay', frame, isOnAir);
      if (outcome instanceof Uint8Array)
        this.#held = { reply: outcome, readyAt: Date.now() + this.replyDelay };
    };
    this.#held = undefined;
    this.#isLeftOut = this.#isVague;
    // If sending will fail, don't delay it: the error has to reach the caller.
    if (this.#radioTime === 0 || device?.failSends) arrive();
    // Tests of hidden pages slow down `setTimeout` for the simulator too.
    else this.#onAir = setUnthrottledTimeout(() => arrive(true), this.#radioTime);
    return 'done';
  }
}
