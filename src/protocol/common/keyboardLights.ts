import { ChecksumMode } from '#devices/frame';
import type { LightSetting, LightTypeName } from '#devices/types';
import type { DeviceList, KeyColor } from '../deviceProtocol';
import { KeyboardKeys } from './keyboardKeys';
import { decodeLight, encodeLight, type LightCodec, rgbAt, rgbBytes } from './lightCodec';
import { deviceList, readPages } from './pages';
import { occurrences, slotCount } from './slotLookup';

/** Effects of the key light that have the same number in all keyboard families. */
export const keyLightEffects: Readonly<Record<number, LightTypeName>> = {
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
};

/** Effects of the side light that have the same number in all keyboard families. */
export const sideLightEffects: readonly LightTypeName[] = [
  'LightOff',
  'LightAlwaysOn',
  'LightBreath',
  'LightNeon',
  'LightWave',
  'LightSnake',
];

/** Preset colours of most keyboards, by their number in the option byte. */
export const rainbowPalette = [0xff0000, 0xff8000, 0xffff00, 0x00ff00, 0x00ffff, 0x0000ff, 0xff00ff];

/** Reads and writes light effects and pictures. Families and models supply the constants. */
export abstract class KeyboardLightZones extends KeyboardKeys {
  abstract MAXSPEED: number;
  /** Low 4 bits of the option byte: `DAZZLE` for colourful light, `NORMAL` for a single colour. */
  abstract DAZZLE: number;
  abstract NORMAL: number;
  abstract COMMONCOLOR: Readonly<Record<number, number>>;
  abstract LightList: Readonly<Record<number, LightTypeName>>;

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

  protected writeLight(command: number, codec: LightCodec, setting: LightSetting, pause?: number) {
    return this.sendAndPause([command, ...encodeLight(codec, setting)], {
      checksum: ChecksumMode.Bit8,
      pause,
    });
  }

  protected async readLight(command: number, codec: LightCodec): Promise<LightSetting | undefined> {
    const reply = await this.ask([command]);
    return reply && decodeLight(codec, reply.subarray(1));
  }

  /** Returns three bytes (red, green, blue) for each key slot. */
  protected colourImage(colors: readonly KeyColor[]): Uint8Array {
    const image = new Uint8Array(3 * slotCount(this.defaultMatrix));
    for (const { hid, index, rgb } of colors) {
      const slot = this.findIndexInDefaultMatrix(hid, index);
      if (slot !== undefined) image.set(rgbBytes(rgb), 3 * slot);
    }
    return image;
  }

  protected async readPicture(request: (page: number) => readonly number[]): Promise<DeviceList<KeyColor>> {
    const { bytes, complete } = await readPages(6, (page) => this.ask(request(page)));
    const colors = occurrences(this.defaultMatrix).flatMap((index, slot): KeyColor[] => {
      const hid = this.findHidWithIndexInMatrix(slot);
      return hid === 0 ? [] : [{ hid, index, rgb: rgbAt(bytes, 3 * slot) }];
    });
    return deviceList(colors, complete);
  }
}
