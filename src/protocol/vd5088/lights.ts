/*
 * Encodes light effects, key pictures, animation frames and live colours into command pages.
 * Effects pass through a codec, one for the main light and one derived from it for the side light;
 * pictures and animations first become an image with one colour per slot. Live colours take a
 * separate path: sendSyncColor stores the newest grid and a single running loop sends it, so the
 * two private fields have to change together with that loop.
 */
import { sleep } from '#base/waiting';
import type { LightSetting, LightTypeName } from '#devices/types';
import { flag, toWord } from '../common/bytes';
import { keyLightEffects, rainbowPalette } from '../common/keyboardLights';
import { PAGE, sendAll, toPages } from '../common/pages';
import type { DeviceList, KeyColor, KeyColorFrame, Progress, SyncColorGrid } from '../deviceProtocol';
import { ALL_SLOTS, Command } from './commands';
import { KeyboardMagnetism } from './magnetism';
import { type SideLightModes, sideLightCodec } from './sideLight';

/** Colour bytes that a picture announces: its last two slots have none. */
const PICTURE_BYTES = 378;

/** Effects of key and side light, pictures and animations key by key, and colours of the light synchronisation. */
export abstract class KeyboardLights extends KeyboardMagnetism {
  /**
   * The newest grid that has not been sent yet; a later one replaces it.
   */
  #nextColours: SyncColorGrid | undefined;
  /**
   * The running loop, or undefined when no colours are on their way.
   */
  #colours: Promise<void> | undefined;

  sideLightModes: SideLightModes | undefined;

  /**
   * Speeds of the main light are counted down from this, so 3 is sent as 1.
   */
  MAXSPEED = 4;
  DAZZLE = 8;
  NORMAL = 7;
  COMMONCOLOR: Readonly<Record<number, number>> = rainbowPalette;
  /**
   * The keys are the effect numbers in commands and replies. A number without a name makes a read
   * return undefined.
   */
  LightList: Readonly<Record<number, LightTypeName>> = { ...keyLightEffects, 25: 'LightUserColor' };

  setLightSetting(setting: LightSetting): Promise<boolean> {
    return this.writeLight(Command.FEA_CMD_SET_LEDPARAM, this.mainLight, setting);
  }

  getLightSetting(): Promise<LightSetting | undefined> {
    return this.readLight(Command.FEA_CMD_GET_LEDPARAM, this.mainLight);
  }

  override setSideLightSetting(setting: LightSetting): Promise<boolean> {
    // Modes marked as for reads only still decode replies below, but writes then go without them.
    const modes = this.sideLightModes?.isForReadsOnly ? undefined : this.sideLightModes;
    return this.writeLight(Command.FEA_CMD_SET_SLEDPARAM, sideLightCodec(this.mainLight, modes), setting);
  }

  override getSideLightSetting(): Promise<LightSetting | undefined> {
    return this.readLight(Command.FEA_CMD_GET_SLEDPARAM, sideLightCodec(this.mainLight, this.sideLightModes));
  }

  setLightPic(colors: readonly KeyColor[], layer = 0): Promise<boolean> {
    // Pages have 56 bytes, so the last one announces 378 % 56 = 42.
    const pages = toPages(this.colourImage(colors), ({ page, last }) => [
      Command.FEA_CMD_SET_USERPIC,
      layer,
      ALL_SLOTS,
      page,
      last ? PICTURE_BYTES % PAGE : PAGE,
      flag(last),
    ]);
    return this.setPages(pages);
  }

  getLightPic(layer = 0): Promise<DeviceList<KeyColor>> {
    return this.readPicture((page) => [Command.FEA_CMD_GET_USERPIC, layer, ALL_SLOTS, page]);
  }

  override setUserGifStart(): Promise<boolean> {
    return this.sendAndPause([Command.FEA_CMD_SET_USERGIF], { pause: 300 });
  }

  override async setUserGif(frame: KeyColorFrame, progress?: Progress): Promise<boolean> {
    const { currentFrame, frameNum, frameDelay, picArr } = frame;
    // These headers have no mark for the last page; the keyboard gets the page number, the frame
    // number and the count of frames.
    const pages = toPages(this.colourImage(picArr), ({ page }) => [
      Command.FEA_CMD_SET_USERGIF,
      currentFrame,
      page,
      1,
      frameNum,
      ...toWord(frameDelay),
    ]);
    const sent = await sendAll(pages, async (page) => {
      // The usual wait is switched off in favour of the short sleep below, which spaces out the
      // pages of a frame.
      const isSent = await this.sendCommand(page, { wait: 0 });
      await sleep(5);
      return isSent;
    });
    if (sent) progress?.(1);
    return sent;
  }

  /**
   * One frame of colours. While one is on its way only the newest waits: a keyboard that takes them more slowly than
   * they come would show ever older ones, and let every other command wait for them.
   */
  override sendSyncColor(grid: SyncColorGrid): Promise<void> {
    // Has to be stored before the loop starts, because the loop looks for it at once.
    this.#nextColours = grid;
    // Calls during a running loop share its promise, which settles when no grid is left waiting.
    // Clearing the field in finally lets the next call start a new loop even after an error.
    this.#colours ??= this.#sendColours().finally(() => {
      this.#colours = undefined;
    });
    return this.#colours;
  }

  async #sendColours(): Promise<void> {
    while (this.#nextColours) {
      const pages = toPages(this.#nextColours, ({ page, last }) => [
        Command.FEA_CMD_SET_SYNC_COLOR,
        1,
        page,
        PAGE,
        flag(last),
      ]);
      // Cleared before the wait, so that a grid arriving during the transfer is kept for the next
      // round. Clearing it afterwards would drop that grid.
      this.#nextColours = undefined;
      await this.streamCommands(pages);
    }
  }
}
