/*
 * Builds the packets for lights, animation frames, sleep times and options, and decodes the
 * replies, on top of the send and ask helpers inherited from the legacy class. Setters resolve to
 * a boolean. Getters cut the payload out of the reply before decoding it, and pass a missing reply
 * on as undefined. The side light has no codec of its own from scratch: it is derived from the
 * main light's, and the same one serves writing and reading.
 */
import type { LightSetting, LightTypeName, OldKeyboardOption, SleepTimes } from '#devices/types';
import { flag, toByte } from '../common/bytes';
import { keyLightEffects, rainbowPalette, sideLightEffects } from '../common/keyboardLights';
import type { LightCodec } from '../common/lightCodec';
import { sendAll, toPages, withData } from '../common/pages';
import { decodeSleepTimes, encodeSleepTimes } from '../common/sleepTimes';
import type { KeyColorFrame, OledVersionInfo, Progress } from '../deviceProtocol';
import { LegacyCommand } from '../legacy/commands';
import { CommonKbYcLegacy } from '../legacy/commonKbYcLegacy';
import { yc500Screen } from '../screen/traits';
import { Yc500Command } from './commands';
import { decodeOptionBlock, encodeOptionBlock } from './optionBlock';

/** Longer pauses for the chips of lights and screen: they reply through the main chip. */
const throughMainController = { wait: 10, readWait: 100 };

/** Lights, sleep times, options and versions of the YC500 keyboards. */
export abstract class Yc500KbBase extends CommonKbYcLegacy {
  override DAZZLE = 8;
  override COMMONCOLOR: Readonly<Record<number, number>> = rainbowPalette;
  /**
   * The spread copies the table, so adding effect 66 leaves the shared `keyLightEffects`
   * unchanged.
   */
  override LightList: Readonly<Record<number, LightTypeName>> = { ...keyLightEffects, 66: 'LightUserColor' };
  SIDELIGHTLIST: Readonly<Record<number, LightTypeName>> = {
    ...Object.fromEntries(sideLightEffects.entries()),
    20: 'LightMusicFollow3',
    21: 'LightScreenColor',
    22: 'LightMusicFollow2',
  };
  /**
   * Without the `number` annotation, the type of this readonly field would be the literal 1000,
   * and no subclass could override it with another pause.
   */
  protected override readonly lightPause: number = 1000;
  protected override readonly screen = yc500Screen;

  /** Has no `maxSpeed`: the side light's speeds are sent unchanged, unlike for the keys' light. */
  protected get sideLight(): LightCodec {
    // The spread has to come first, so that the properties after it win. Leaving out `maxSpeed`
    // instead of setting it to undefined would keep the main light's limit.
    return {
      ...this.mainLight,
      effects: this.SIDELIGHTLIST,
      maxSpeed: undefined,
      fixedOptions: { LightScreenColor: 0, LightNeon: 8 },
    };
  }

  override setSideLightSetting(setting: LightSetting): Promise<boolean> {
    // Goes through the getter on each call, so a subclass that overrides `sideLight` changes
    // writing and reading together.
    return this.writeLight(Yc500Command.FEA_CMD_SET_SLEDPARAM, this.sideLight, setting);
  }

  override getSideLightSetting(): Promise<LightSetting | undefined> {
    return this.readLight(Yc500Command.FEA_CMD_GET_SLEDPARAM, this.sideLight);
  }

  override setUserGifStart(): Promise<boolean> {
    return this.sendCommand([Yc500Command.FEA_CMD_SET_USERGIFSTART]);
  }

  override async setUserGif(frame: KeyColorFrame, progress?: Progress): Promise<boolean> {
    const { currentFrame, frameNum, frameDelay, picArr } = frame;
    const pages = toPages(this.colourImage(picArr), ({ page }) => [
      Yc500Command.FEA_CMD_SET_USERGIF,
      page,
      currentFrame,
      frameNum,
      toByte(frameDelay),
    ]);
    // Progress is reported before a page is sent: with 4 pages, 0.25 comes before the first
    // transfer and 1 before the last. A failed last page has therefore already reported 1, and
    // only the returned boolean tells the outcome.
    const sent = await sendAll(pages.entries(), ([page, bytes]) => {
      progress?.((page + 1) / pages.length);
      return this.sendCommand(bytes, { wait: 1 });
    });
    if (sent) progress?.(1);
    return sent;
  }

  override setSleepTime(times: SleepTimes): Promise<boolean> {
    return this.set(...withData([Yc500Command.FEA_CMD_SET_SLEEPTIME], encodeSleepTimes(times)));
  }

  /** In the reply, the times start at byte 1. In the write, they start at byte 8. */
  override async getSleepTime(): Promise<SleepTimes | undefined> {
    const reply = await this.ask([Yc500Command.FEA_CMD_GET_SLEEPTIME]);
    return reply && decodeSleepTimes(reply.subarray(1));
  }

  override setOldKBOption(profile: number, option: OldKeyboardOption): Promise<boolean> {
    // Command and profile take bytes 0 and 1, so the option block starts at byte 2, the same
    // offset at which `getOldKBOption` cuts the reply.
    return this.sendCommand([Yc500Command.FEA_CMD_SET_KBOPTION, profile, ...encodeOptionBlock(option)]);
  }

  override async getOldKBOption(profile: number): Promise<OldKeyboardOption | undefined> {
    const reply = await this.ask([LegacyCommand.FEA_CMD_GET_KBOPTION, profile]);
    return reply && decodeOptionBlock(reply.subarray(2));
  }

  override setAutoOsen(on: boolean): Promise<boolean> {
    return this.set(Yc500Command.FEA_CMD_SET_CMD_AUTOOSEN, flag(on));
  }

  override async getAutoOsen(): Promise<boolean | undefined> {
    const reply = await this.ask([Yc500Command.FEA_CMD_GET_CMD_AUTOOSEN]);
    // Undefined means no reply. A reply that echoes another command, or whose byte 1 isn't exactly
    // 1, counts as off.
    return reply && reply[0] === Yc500Command.FEA_CMD_GET_CMD_AUTOOSEN && reply[1] === 1;
  }

  override async getMledVersion(): Promise<number | undefined> {
    // Over Bluetooth, returns before anything is sent.
    if (this.CONNECT === 'bt') return undefined;
    return this.readVersion(Yc500Command.FEA_CMD_GETMLED_VERSION, 1, throughMainController);
  }

  override getOledVersion(): Promise<OledVersionInfo | undefined> {
    return this.readScreenVersions(Yc500Command.FEA_CMD_GETOLED_VERSION, throughMainController);
  }
}
