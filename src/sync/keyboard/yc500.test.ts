import '#tests/support/simulatedHid';
// Loaded on demand otherwise, which takes real time.
import '#protocol/yc500/commonKbYc500';

import { expect, it } from 'vitest';
import { Yc500Keyboard } from '#simulator/devices/yc500/yc500Keyboard';
import { controls, simulatedPage, simulator } from '#tests/support/syncEngine';

const page = simulatedPage();
const NAME = 'yc500Keyboard';

it('a setting that a YC500 lacks causes no traffic and no message', async () => {
  const record = await page.plug(NAME);
  controls.clearLog(NAME);
  record.磁轴.防误触模式 = true;
  record.其他设置.reportRate = 500;
  await page.pass(5);
  expect([controls.log(NAME), page.toasts]).toEqual([[], []]);
});

it('switching the LEDs off keeps the system that was chosen on the keyboard meanwhile', async () => {
  const record = await page.plug(NAME);
  controls.switch(NAME, 'system', 1);
  record.其他设置.LED.ledOff = true;
  await page.pass();
  const keyboard = simulator.device(NAME);
  expect(keyboard instanceof Yc500Keyboard && keyboard.optionBlock(0)[0]).toBe(0b1_0010);
});
