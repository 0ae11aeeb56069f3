import { sleep } from '#base/waiting';
import { ChecksumMode } from '#devices/frame';
import type { LightSetting, LightTypeName } from '#devices/types';
import { rgbToNum } from '#keys/colour';
import { flag, toWord } from '../common/bytes';
import { decodeLight, encodeLight, type LightCodec, rgbBytes } from '../common/lightCodec';
import { deviceList, readPages, sendAll, toPages } from '../common/pages';
import { occurrences, slotCount } from '../common/slotLookup';
import type { DeviceList, KeyColor, KeyColorFrame, Progress, SyncColorGrid } from '../deviceProtocol';
import { Command } from './commands';
import { KeyboardMagnetism } from './magnetism';

/** Colours that a picture announces: the last two slots have none. */
const PICTURE = 378;

const sideLightEffects: Readonly<Record<number, LightTypeName>> = {
  0: 'LightOff',
  1: 'LightAlwaysOn',
  2: 'LightBreath',
  3: 'LightNeon',
  4: 'LightWave',
  5: 'LightSnake',
  6: 'LightMusicFollow2',
};

/** Effects of key and side light, pictures and animations key by key, and colours of the light synchronisation. */
export abstract class KeyboardLights extends KeyboardMagnetism {
  #nextColours: SyncColorGrid | undefined;
  #colours: Promise<void> | undefined;

  MAXSPEED = 4;
  /** Low half of the option byte for colourful light and for a single colour. */
  DAZZLE = 8;
  NORMAL = 7;
  /** Preset colours that a keyboard names by number. */
  COMMONCOLOR: Readonly<Record<number, number>> = {
    0: 0xff0000,
    1: 0xff8000,
    2: 0xffff00,
    3: 0x00ff00,
    4: 0x00ffff,
    5: 0x0000ff,
    6: 0xff00ff,
  };
  LightList: Readonly<Record<number, LightTypeName>> = {
    0: 'LightOff',
    1: 'LightAlwaysOn',
    2: 'LightBreath',
    3: 'LightNeon',
    4: 'LightWave',
    5: 'LightRipple',
    6: 'LightRaindrop',
    7: 'LightSnake',
    8: 'LightPressAction',
    9: 'LightConverage',
    10: 'LightSineWave',
    11: 'LightKaleidoscope',
    12: 'LightLineWave',
    13: 'LightUserPicture',
    14: 'LightLaser',
    15: 'LightCircleWave',
    16: 'LightDazzing',
    17: 'LightRainDown',
    18: 'LightMeteor',
    19: 'LightPressActionOff',
    20: 'LightMusicFollow3',
    21: 'LightScreenColor',
    22: 'LightMusicFollow2',
    23: 'LightTrain',
    24: 'LightFireWorks',
    25: 'LightUserColor',
  };

  protected get mainLight(): LightCodec {
    return {
      effects: this.LightList,
      maxSpeed: this.MAXSPEED,
      dazzle: this.DAZZLE,
      normal: this.NORMAL,
      palette: this.COMMONCOLOR,
      soundEffects: ['LightMusicFollow3', 'LightMusicFollow2'],
      fixedOptions: { LightScreenColor: 0 },
    };
  }

  protected get sideLight(): LightCodec {
    return {
      effects: sideLightEffects,
      dazzle: this.DAZZLE,
      normal: this.NORMAL,
      palette: this.COMMONCOLOR,
      soundEffects: ['LightMusicFollow2'],
      fixedOptions: { LightNeon: 8 },
    };
  }

  setLightSetting(setting: LightSetting): Promise<boolean> {
    return this.#setLight(Command.FEA_CMD_SET_LEDPARAM, this.mainLight, setting);
  }

  getLightSetting(): Promise<LightSetting | undefined> {
    return this.#getLight(Command.FEA_CMD_GET_LEDPARAM, this.mainLight);
  }

  setSideLightSetting(setting: LightSetting): Promise<boolean> {
    return this.#setLight(Command.FEA_CMD_SET_SLEDPARAM, this.sideLight, setting);
  }

  getSideLightSetting(): Promise<LightSetting | undefined> {
    return this.#getLight(Command.FEA_CMD_GET_SLEDPARAM, this.sideLight);
  }

  async #setLight(command: Command, codec: LightCodec, setting: LightSetting): Promise<boolean> {
    const sent = await this.sendCommand([command, ...encodeLight(codec, setting)], {
      checksum: ChecksumMode.Bit8,
    });
    await this.vendorSleep();
    return sent;
  }

  async #getLight(command: Command, codec: LightCodec): Promise<LightSetting | undefined> {
    const reply = await this.ask([command]);
    return reply && decodeLight(codec, reply.subarray(1));
  }

  /** Red, green and blue of every slot. */
  #colourImage(colors: readonly KeyColor[]): Uint8Array {
    const image = new Uint8Array(3 * slotCount(this.defaultMatrix));
    for (const { hid, index, rgb } of colors) {
      const slot = this.findIndexInDefaultMatrix(hid, index);
      if (slot !== undefined) image.set(rgbBytes(rgb), 3 * slot);
    }
    return image;
  }

  async setLightPic(colors: readonly KeyColor[], layer = 0): Promise<boolean> {
    const pages = toPages(this.#colourImage(colors), ({ page, last }) => [
      Command.FEA_CMD_SET_USERPIC,
      layer,
      255,
      page,
      last ? PICTURE % 56 : 56,
      flag(last),
    ]);
    if (!(await sendAll(pages, (frame) => this.sendCommand(frame)))) return false;
    await this.vendorSleep();
    return true;
  }

  async getLightPic(layer = 0): Promise<DeviceList<KeyColor>> {
    const { bytes, complete } = await readPages(6, (page) =>
      this.ask([Command.FEA_CMD_GET_USERPIC, layer, 255, page]),
    );
    const colors = occurrences(this.defaultMatrix).flatMap((index, slot): KeyColor[] => {
      const hid = this.findHidWithIndexInMatrix(slot);
      if (hid === 0) return [];
      const [red = 0, green = 0, blue = 0] = bytes.subarray(3 * slot, 3 * slot + 3);
      return [{ hid, index, rgb: rgbToNum(red, green, blue) }];
    });
    return deviceList(colors, complete);
  }

  async setUserGifStart(): Promise<boolean> {
    const sent = await this.sendCommand([Command.FEA_CMD_SET_USERGIF]);
    await this.vendorSleep(300);
    return sent;
  }

  async setUserGif(frame: KeyColorFrame, progress?: Progress): Promise<boolean> {
    const { currentFrame, frameNum, frameDelay, picArr } = frame;
    const pages = toPages(this.#colourImage(picArr), ({ page }) => [
      Command.FEA_CMD_SET_USERGIF,
      currentFrame,
      page,
      1,
      frameNum,
      ...toWord(frameDelay),
    ]);
    const sent = await sendAll(pages, async (page) => {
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
  sendSyncColor(grid: SyncColorGrid): Promise<void> {
    this.#nextColours = grid;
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
        56,
        flag(last),
      ]);
      this.#nextColours = undefined;
      for (const page of pages) await this.sendCommand(page, { wait: 0 });
    }
  }
}
