import { clamp } from '#base/numbers';
import { sleep, tryAwait } from '#base/waiting';
import type { DeviceRecord } from '#devices/types';
import { vendorKey } from '#devices/vendorEvents';
import type { KeyMatrix } from '#keys/actionCodes';
import { HidHandle } from '#services/hid/handle';
import { wordAt } from '../common/bytes';
import { unsupported } from '../common/unsupported';
import type { AudioProtocol } from '../deviceProtocol';
import {
  AudioControl,
  type AudioFrame,
  AudioParameter,
  decodeAudioFrame,
  encodeAudioFrame,
} from './audioFrame';

const WAIT = 10;

/** Offset of the device ID in the data of the identity reply. */
const ID_AT = 50;

/** Audio devices have their own frame format, so this isn't a `DeviceSession`. */
class AudioHidDevice extends HidHandle {
  constructor(readonly deviceType: DeviceRecord) {
    super(deviceType.filter, deviceType.thid, deviceType.isExclusive);
  }

  get #reportId(): number | undefined {
    return this.deviceInfo.reports?.find(({ type }) => type === 'feature' || type === 'all')?.reportId;
  }

  async send(frame: AudioFrame, wait = WAIT): Promise<boolean> {
    await sleep(wait);
    if (this.#reportId === undefined) return false;
    const [isSent = false] = await tryAwait(this.sendFeature(this.#reportId, encodeAudioFrame(frame)));
    return isSent;
  }

  async read(wait = WAIT): Promise<Required<AudioFrame> | undefined> {
    await sleep(wait);
    if (this.#reportId === undefined) return undefined;
    const [report] = await tryAwait(this.getFeature(this.#reportId));
    return report && decodeAudioFrame(report);
  }

  /** Sends a request and reads its reply, with twice the usual pauses. */
  async common(
    frame: AudioFrame,
    sendWait = WAIT,
    readWait = WAIT,
  ): Promise<Required<AudioFrame> | undefined> {
    return (await this.send(frame, 2 * sendWait)) ? this.read(2 * readWait) : undefined;
  }
}

/** The audio device, whose only setting is its volume. */
export class commonAudio extends AudioHidDevice implements AudioProtocol {
  readonly type = 'audio';
  readonly defaultMatrix: KeyMatrix = [];
  readonly UNIQUE_KEY = vendorKey(this.deviceType.vid, this.deviceType.pid, this.deviceInfo.productName);

  async whoAmI(): Promise<number | undefined> {
    const reply = await this.common({ control: AudioControl.Identity, paramCode: AudioParameter.Identity });
    const hasId = reply?.control === AudioControl.Identity && reply.data.length >= ID_AT + 2;
    return hasId ? wordAt(reply.data, ID_AT) : undefined;
  }

  setVolume(volume: number): Promise<boolean> {
    const data = [clamp(Math.round(volume), 0, 100)];
    return this.send({ control: AudioControl.SetParameter, paramCode: AudioParameter.Volume, data });
  }

  /** Always undefined: no command is known that reads the volume. */
  async getVolume(): Promise<number | undefined> {
    return undefined;
  }

  getUSBVersion = async () => 0;
  getRFVersion = async () => undefined;
  getMledVersion = async () => undefined;
  getOledVersion = async () => undefined;
  getDeviceIsBoot = async () => false;
  reset = async () => false;

  // Audio devices have no profiles, need no pauses and aren't polled.
  untilSwitched = <T>(work: () => Promise<T>) => work();
  readonly defaultVendorSleepTime = 0;
  vendorSleep = async () => true;
  forceStopLoopCheckStatus(): void {}
  forceStartLoopCheckStatus(): void {}
  destory(): void {}

  setLightSetting = unsupported;
  getLightSetting = unsupported;
  upgrade = unsupported;
  rfUpgrade = unsupported;
  oledUpgrade = unsupported;
  flashUpgrade = unsupported;
}
