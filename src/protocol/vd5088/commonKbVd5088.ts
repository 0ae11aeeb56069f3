import type { PrecisionCode } from '#devices/deviceConstants';
import type { KeyboardMagnetismMode } from '#devices/dj';
import type { OldKeyboardOption } from '#devices/types';
import type { KeyboardProtocol } from '../deviceProtocol';
import { KeyboardLights } from './lights';

/**
 * The keyboard that most models are built on. A model's profile brings its own factory layers and light constants,
 * a related family replaces single operations.
 */
export class CommonKbVd5088 extends KeyboardLights implements KeyboardProtocol {
  readonly type = 'keyboard';

  /** Editions of the model and their names. */
  skuCount = 0;
  skuToText: (sku: number) => string = () => '';

  // Other families have these; here they answer without asking the keyboard.

  async getPrecisionEnum(): Promise<PrecisionCode | undefined> {
    return undefined;
  }

  async getKeyMagnetismMode(): Promise<KeyboardMagnetismMode | undefined> {
    return undefined;
  }

  async setKeyMagnetismMode(_mode: string): Promise<boolean> {
    return false;
  }

  async getOldKBOption(_profile: number): Promise<OldKeyboardOption | undefined> {
    return undefined;
  }

  async setOldKBOption(_profile: number, _option: OldKeyboardOption): Promise<boolean> {
    return false;
  }
}
