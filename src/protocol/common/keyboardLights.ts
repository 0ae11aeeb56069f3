import { ChecksumMode } from '#devices/frame';
import type { LightSetting, LightTypeName } from '#devices/types';
import type { DeviceList, KeyColor } from '../deviceProtocol';
import { KeyboardKeys } from './keyboardKeys';
import { decodeLight, encodeLight, type LightCodec, rgbAt, rgbBytes } from './lightCodec';
import { deviceList, readPages } from './pages';
import { occurrences, slotCount } from './slotLookup';

/** The effects of the key light that all families number alike. */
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

/** The same for the side light. */
export const sideLightEffects: readonly LightTypeName[] = [
  'LightOff',
  'LightAlwaysOn',
  'LightBreath',
  'LightNeon',
  'LightWave',
  'LightSnake',
];

/** Preset colours that most keyboards name by number. */
export const rainbowPalette = [0xff0000, 0xff8000, 0xffff00, 0x00ff00, 0x00ffff, 0x0000ff, 0xff00ff];

/** How all keyboards read and write light effects and pictures. Families and models bring the constants. */
export abstract class KeyboardLightZones extends KeyboardKeys {
  abstract MAXSPEED: number;
  /** Low half of the option byte for colourful light and for a single colour. */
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

  /** Red, green and blue of every slot. */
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
