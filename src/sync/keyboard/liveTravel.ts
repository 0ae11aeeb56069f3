import type { DJ } from '#devices/dj';
import type { VendorEvent } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { SyncedSetting } from '../syncedSetting';
import type { SyncContext } from '../syncTask';

/** Units per millimetre of firmware that reports travels in a single byte. */
const COARSE = 10;

/** Runs the live travel test, in which the keyboard reports how far a key is pressed. */
export class LiveTravel {
  readonly test: SyncedSetting<boolean>;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    context: SyncContext,
  ) {
    this.test = new SyncedSetting<boolean>(
      {
        get: () => record.磁轴.模拟测试_是否开始,
        set: (on) => {
          record.磁轴.模拟测试_是否开始 = on;
        },
        send: async (on) => {
          if (!dev.offers('setKeyMagnetismReport')) return true;
          if (!(await dev.setKeyMagnetismReport(on))) return false;
          // Stop the status polls during the test: they would delay the reports.
          if (on) dev.forceStopLoopCheckStatus();
          else dev.forceStartLoopCheckStatus();
          return true;
        },
      },
      record,
      context,
    );
  }

  show({ value }: VendorEvent): void {
    const { 磁轴 } = this.record;
    if (!磁轴.模拟测试_是否开始) return;
    const [, , low = 0, high = 0] = value;
    const units = this.dev.get磁轴行程步进倍数();
    磁轴.模拟测试数值 = units === COARSE ? low / COARSE : (256 * high + low) / units;
  }
}
