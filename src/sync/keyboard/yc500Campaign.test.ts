/*
 * Runs the shared campaign on a simulated YC500 over USB, through a receiver and over Bluetooth.
 * The three cases spread one subject, which takes over the common keyboard's behaviour and
 * replaces the mode and light switch operations. `shown` takes its values from the page's record
 * and `held` takes them from the simulated device, under the same property names, so that the two
 * can be compared.
 */
import '#tests/support/simulatedHid';
// Import this here: loading it on demand takes real time, which fake timers can't skip.
import '#protocol/yc500/commonKbYc500';

import { yc500Slot } from '#simulator/devices/yc500/board';
import { Yc500Keyboard } from '#simulator/devices/yc500/yc500Keyboard';
import type { DeviceUnderTest } from '#tests/support/campaign/deviceUnderTest';
import { commonKeyboard, type Memory } from '#tests/support/campaign/keyboards';
import { campaign } from '#tests/support/campaign/run';
import { simulator } from '#tests/support/simulatedPage';

const DEAD_ZONE = 6;
const LED_OFF = 16;
/**
 * The order matters: `held` uses the device's mode number as an index, so 2 reads as 'gaming'.
 */
const modes = ['comfort', 'sensitive', 'gaming', 'custom'] as const;

const memory: Memory = {
  slotOf: yc500Slot,
  // A stored 4 gives 10 * (4 + 1) = 50. The dead zone counts down instead: a stored 35 gives 10 *
  // (39 - 35) = 40.
  hundredths: (table, slot, code) => 10 * (code === DEAD_ZONE ? 39 - table[slot]! : table[slot]! + 1),
};

/** Settings that other keyboards have, but the YC500 lacks. */
const lacking = { rate: undefined, isSwapped: undefined };

const yc500: Omit<DeviceUnderTest, 'plug'> = {
  ...commonKeyboard,
  id: 3914,
  operations: {
    ...commonKeyboard.operations,
    mode: (_page, random, { 磁轴 }) => {
      磁轴.磁轴键盘模式 = random.pick(modes);
      return [];
    },
    leds: (_page, _random, { 其他设置: { LED } }) => {
      LED.ledOff = !LED.ledOff;
      return [];
    },
  },
  handSwitches: { profile: 4, light: 3, system: 2 },
  shown: (record) => ({
    ...commonKeyboard.shown(record),
    ...lacking,
    mode: record.磁轴.磁轴键盘模式,
    ledOff: record.其他设置.LED.ledOff,
  }),
  held(name) {
    const keyboard = simulator.device(name);
    if (!(keyboard instanceof Yc500Keyboard)) throw new Error(`${name} is no YC500`);
    return {
      ...commonKeyboard.held(name, memory),
      ...lacking,
      mode: modes[keyboard.magnetismMode],
      ledOff: (keyboard.optionBlock(0)[0]! & LED_OFF) !== 0,
    };
  },
};

campaign(
  {
    USB: { ...yc500, plug: ['yc500Keyboard'] },
    'a receiver': { ...yc500, plug: ['radio', 'yc500Keyboard', { connect: '24g' }], device: 'radioKeyboard' },
    Bluetooth: { ...yc500, plug: ['bluetooth', 'yc500Keyboard', { connect: 'bt' }] },
  },
  15,
);
