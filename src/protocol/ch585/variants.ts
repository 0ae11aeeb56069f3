import { CLEAR_PAIRING_GUARD } from '#devices/deviceConstants';
import type { PairingClearFlags } from '#devices/types';
import type { MouseAllParams } from '../deviceProtocol';
import { Command } from './commands';
import { CommonMSCH585 } from './commonMsCh585';

/** Mice with the NRF54L15 chip, whose pairings can be cleared. */
export class CommonMsNRF54L extends CommonMSCH585 {
  protected override allParamsOf(reply: Uint8Array): MouseAllParams {
    return { ...super.allParamsOf(reply), 真8K_24G: reply[41] === 1 };
  }

  setENABLE({ ENABLE_BT = 0, ENABLE_24G = 0 }: Partial<PairingClearFlags>): Promise<boolean> {
    return this.set(Command.Set_设置清除绑定信息, ...CLEAR_PAIRING_GUARD, ENABLE_BT, ENABLE_24G);
  }
}

/** Mice that count the debounce time in half steps: 3 means 1.5. Their parameter block ends after the report rates. */
export class Ch585HalfStepMouse extends CommonMSCH585 {
  override setDeBounce(value: number): Promise<boolean> {
    return super.setDeBounce(2 * value);
  }

  override async getDeBounce(): Promise<number | undefined> {
    const halves = await super.getDeBounce();
    return halves && Math.round(halves / 2);
  }

  protected override allParamsOf(reply: Uint8Array): MouseAllParams {
    const { FPS20000: _fps, 按键低延时: _response, ...params } = super.allParamsOf(reply);
    return { ...params, debounce: Math.round(params.debounce / 2) };
  }
}
