import { clearUnthrottledTimeout, setUnthrottledTimeout } from '#base/unthrottledTimer';
import { wordBytes } from './bytes';
import { Screen, type ScreenBuild } from './screen';
import { emptyReport, type Outcome, reply, VirtualDevice } from './virtualDevice';

export interface ReceiverOptions {
  name?: string;
  /** Identity of the receiver itself. */
  id?: number;
  version?: number;
  radioVersion?: number;
  keyboard?: VirtualDevice;
  mouse?: VirtualDevice;
  /** Nothing in a screen command tells whom it is for: a receiver with a screen takes its keyboard's too. */
  hasScreen?: boolean;
  pixelOrder?: ScreenBuild['pixelOrder'];
  screenVersion?: number;
  /** Milliseconds that a command takes to its device. Any report that comes meanwhile takes its place. */
  radioTime?: number;
  /** The first status after a command leaves both devices out, as if they were away. */
  isVague?: boolean;
}

const SELECT = 0xf6;
const STATUS = 0xf7;
const FETCH = 0xfc;

/** Keyboards know this question too. Both answer, and the host's next read decides whose reply it gets. */
const SCREEN_VERSION = 173;

const KEYBOARD = 0x0a;
const MOUSE = 0x05;

/** Carries the commands of a keyboard and a mouse over the radio, and holds a reply until it is fetched. */
export class VirtualReceiver extends VirtualDevice {
  readonly paired: VirtualDevice[];
  readonly screen: Screen | undefined;
  /** Whether the status says that a command may be sent. */
  canSend = true;
  /** Milliseconds until the reply of a paired device is there. */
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
    // A refusal comes at once.
    if (this.#radioTime === 0 || device?.failSends) arrive();
    // A hidden page slows the ordinary timers, in tests the simulator's too.
    else this.#onAir = setUnthrottledTimeout(() => arrive(true), this.#radioTime);
    return 'done';
  }
}
