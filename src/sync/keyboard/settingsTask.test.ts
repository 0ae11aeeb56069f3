/*
 * Checks how settings travel between the record and a simulated keyboard. The tests change the
 * record and run passes to see what is written, repeated or taken back, or switch something on the
 * keyboard and wait for it to reach the record. Calibration, the live travel test and key colours
 * are covered as well, since they run over the same passes. Spies and controls refuse sends or
 * lose replies at chosen moments, so the number of passes in a test matters.
 */
import '#tests/support/simulatedHid';

import { expect, it, vi } from 'vitest';
import { controls, resolveQuickly, simulatedPage, simulator, slotOf } from '#tests/support/simulatedPage';

const page = simulatedPage();
const name = 'magneticKeyboard';
/**
 * Fetches the settings at each call, so an expectation sees the state after the latest pass.
 */
const settings = () => simulator.keyboard(name).settings;

it('reads every setting, and an idle pass sends nothing', async () => {
  const record = await page.plug(name);
  expect(record.light).toMatchObject({ lightType: 'LightAlwaysOn' });
  expect(record.其他设置).toMatchObject({ debounce: 8, reportRate: 1000, sleepTime: { time_24: 120 } });
  // Plugging in has already caused traffic; clearing the log leaves just what the idle passes
  // send.
  controls.clearLog(name);
  page.lightSync.stopLight.mockClear();
  await page.runPass(3);
  expect([controls.log(name), page.lightSync.stopLight.mock.calls]).toEqual([[], []]);
});

it('writes what the user changes and repeats what is refused, with the light synchronisation paused', async () => {
  const record = await page.plug(name);
  const effect = record.light.data.LightWave!;
  record.light.lightType = 'LightWave';
  effect.亮度_value = 2;
  record.其他设置.debounce = 4;
  record.其他设置.sleepTime.time_24 = 600;
  record.磁轴.WASDSwap = true;
  // Refuses the first light write and lets later ones through to the real method.
  const refused = vi.spyOn(page.keyboard(record), 'setLightSetting').mockResolvedValueOnce(false);
  await page.runPass();
  expect(settings()).toMatchObject({ debounce: 4, options: [0, 0, 0, 0, 1] });
  // The sleep time is stored low byte first: 88 + 256 * 2 = 600. The light is still at 1, because
  // its write was refused in this pass.
  expect([settings().sleep[2]! + 256 * settings().sleep[3]!, settings().light[0]]).toEqual([600, 1]);
  await page.runPass();
  // The repeated write brings the effect and its brightness of 2, which makes two calls. The next
  // pass must add no third.
  expect([settings().light[0], settings().light[2], refused.mock.calls.length]).toEqual([4, 2, 2]);
  await page.runPass();
  expect(refused).toHaveBeenCalledTimes(2);
  // There is one resume more than there are stops, so no pause is left open.
  expect(page.lightSync.stopLight.mock.calls.length).toBe(
    page.lightSync.resumeLightSync.mock.calls.length - 1,
  );
});

it('takes back a setting that is refused in three passes, but not one that the keyboard lacks', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { 其他设置 } = await page.plug(name);
  其他设置.debounce = 4;
  其他设置.LED.ledOff = true;
  // Three refusals are used up one per pass. After two passes the value 4 still stands without a
  // message; the third refusal brings back 8 and a single message.
  controls.failSends(name, 3);
  await page.runPass(2);
  expect([其他设置.debounce, page.toasts]).toEqual([4, []]);
  await page.runPass(2);
  expect([其他设置.debounce, 其他设置.LED.ledOff, page.toasts]).toMatchObject([
    8,
    true,
    [{ message: '写入失败' }],
  ]);
});

it('sends no block of settings before it was read, and then keeps the others in it', async () => {
  page.open(async (device) => {
    const dev = await resolveQuickly(device);
    if (dev?.type === 'keyboard') {
      // Two reads fail, the one at plugging in and the one in the first pass. The third read
      // succeeds, so the block can be sent in the second pass.
      vi.spyOn(dev, 'getSleepTime').mockResolvedValueOnce(undefined).mockResolvedValueOnce(undefined);
    }
    return dev;
  });
  const record = await page.plug(name);
  const before = [...settings().sleep];
  record.其他设置.sleepTime.time_bt = 60;
  await page.runPass();
  expect(settings().sleep).toEqual(before);
  await page.runPass();
  // Just the first byte differs; the other times in the block come from the keyboard.
  expect(settings().sleep).toEqual(before.with(0, 60));
});

it.each([
  ['light', 4, () => page.store.currentDevice.light.lightType, 'LightWave'],
  ['rate', 0, () => page.store.currentDevice.其他设置.reportRate, 8000],
  ['system', 1, () => page.store.currentDevice.KB改键设置.当前Fn系统, 'mac'],
  ['fnLayer', 1, () => page.store.currentDevice.KB改键设置.当前Fn按键层, 1],
] as const)(
  '%s switched on the keyboard comes into the record, and a fresh change there stays',
  async (...row) => {
    const [what, value, shown, expected] = row;
    const record = await page.plug(name);
    // A change that is still waiting when the keyboard reports its own. For the system and the Fn
    // layer both are in the same block, so reading it must not wipe out the 50.
    record.磁轴.RTStab_value = 50;
    controls.switch(name, what, value);
    await vi.advanceTimersByTimeAsync(2000);
    expect([shown(), record.磁轴.RTStab_value]).toEqual([expected, 50]);
    await page.runPass();
    // The waiting change is now written, where 50 is stored as 2, and it must not undo what was
    // switched on the keyboard.
    expect([shown(), settings().options[3]]).toEqual([expected, 2]);
  },
);

it('asks again for what the keyboard reported when the answer gets lost', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const record = await page.plug(name);
  // Loses the reply to the read that follows the report, so the pass has to ask once more to get
  // 8000.
  controls.dropReplies(name, 1);
  controls.switch(name, 'rate', 0);
  await vi.advanceTimersByTimeAsync(2000);
  await page.runPass();
  expect(record.其他设置.reportRate).toBe(8000);
});

it("gives an effect the model's start values once, and never in place of the user's", async () => {
  page.open((device) => {
    device.other = { ...device.other, defaultLightValues: { lightSpeed: 1, lightBright: 2 } };
    return resolveQuickly(device);
  });
  // Values kept from earlier use. Both effects start with speed 3 and brightness 4, so the model's
  // 1 and 2 can be told apart from them.
  const kept = { color_type: '单色', color_value: 255, 亮度_value: 4, 速度_value: 3, option_value: 0 };
  localStorage.setItem('lightEffects_9999', JSON.stringify({ LightWave: kept, LightBreath: kept }));
  const record = await page.plug(name);
  const { LightWave, LightBreath } = record.light.data;
  // The first write is refused and gets repeated after the user has set speed 4. Giving the start
  // values again at the repeat would put it back to 1.
  vi.spyOn(page.keyboard(record), 'setLightSetting').mockResolvedValueOnce(false);
  record.light.lightType = 'LightWave';
  await page.runPass();
  expect(LightWave).toMatchObject({ 速度_value: 1, 亮度_value: 2, color_value: 255 });
  LightWave!.速度_value = 4;
  await page.runPass();
  expect(LightWave).toMatchObject({ 速度_value: 4, 亮度_value: 2 });

  record.light.lightType = 'LightBreath';
  LightBreath!.速度_value = 2;
  await page.runPass();
  // The user's speed of 2 was set together with the effect and stays, while the brightness of 4
  // gives way to the model's 2.
  expect(LightBreath).toMatchObject({ 速度_value: 2, 亮度_value: 2 });
  expect(settings().light.slice(0, 3)).toEqual([2, 2, 2]);
});

it('keeps the travel calibration and the live travel test going over many passes', async () => {
  const record = await page.plug(name);
  const { 磁轴 } = record;
  const { calibrations } = simulator.keyboard(name).switches!;
  磁轴.磁轴按键校准页面是否开启 = true;
  磁轴.磁轴按键校准事件 = 'start_开始调用';
  await page.runPass(2);
  controls.press(name, slotOf('KeyA'), 3);
  await vi.advanceTimersByTimeAsync(500);
  expect(磁轴.磁轴按键校准事件).toBe('ing_调用中');
  // A press of 3 is reported as 300, in hundredths.
  expect(磁轴.磁轴按键校准数组.find(({ code }) => code === 'KeyA')?.行程值).toBe(300);
  磁轴.磁轴按键校准事件 = 'none_调用结束';
  // The first attempt to end the calibration is refused. The second pass has to repeat it, or the
  // keyboard would stay in calibration.
  vi.spyOn(page.keyboard(record), 'setJiaoZhunKaiGuan').mockResolvedValueOnce(false);
  await page.runPass(2);
  expect([磁轴.磁轴按键校准页面是否开启, calibrations.at(-1)]).toEqual([
    false,
    { kind: 'maximum', on: false },
  ]);

  page.store.state_模拟测试.模拟测试_已开启 = true;
  await page.runPass();
  controls.press(name, slotOf('KeyA'), 1.5);
  await vi.advanceTimersByTimeAsync(100);
  expect(page.store.模拟测试数值).toBe(1.5);
});

it('goes on with a calibration that is started again while the last one ends', async () => {
  const record = await page.plug(name);
  const { 磁轴 } = record;
  Object.assign(磁轴, { 磁轴按键校准页面是否开启: true, 磁轴按键校准事件: 'start_开始调用' });
  await page.runPass(2);
  const keyboard = page.keyboard(record);
  const end = keyboard.setJiaoZhunKaiGuan.bind(keyboard);
  // Starts the calibration again in the middle of ending the last one. The end must not overwrite
  // the new start, so the page stays open and the keyboard's last calibration command is on.
  vi.spyOn(keyboard, 'setJiaoZhunKaiGuan').mockImplementationOnce((on) => {
    磁轴.磁轴按键校准事件 = 'start_开始调用';
    return end(on);
  });
  磁轴.磁轴按键校准事件 = 'none_调用结束';
  await page.runPass(2);
  expect([磁轴.磁轴按键校准页面是否开启, 磁轴.磁轴按键校准事件]).toEqual([true, 'ing_调用中']);
  expect(simulator.keyboard(name).switches!.calibrations.at(-1)).toMatchObject({ on: true });
});

it('reads and writes pictures and animations of key colours', async () => {
  const record = await page.plug(name);
  const { 灯效编辑 } = record;
  const red = { allKey: [{ key: 'KeyA', rgb: 0xff0000 }], delay: 7 };
  灯效编辑.灯效rgb_frames = [red, red];
  Object.assign(灯效编辑, {
    写入自定义层_index: 2,
    写入自定义层: 'start_开始调用',
    写入动态灯效: 'start_开始调用',
  });
  await page.runPass();
  // A picture takes three bytes for each slot, so 0xff0000 is found as 255, 0, 0.
  const at = 3 * slotOf('KeyA');
  expect([
    ...simulator
      .keyboard(name)
      .picture(2)
      .slice(at, at + 3),
  ]).toEqual([255, 0, 0]);
  // Each of the two frames is stored with the total count of 2 and its delay of 7.
  expect([...settings().animation.values()]).toMatchObject([
    { count: 2, delay: 7 },
    { count: 2, delay: 7 },
  ]);
  // Emptied first, so that the red key found afterwards must have been read from the keyboard.
  灯效编辑.灯效rgb_frames = [];
  Object.assign(灯效编辑, { 读取自定义层_index: 2, 读取自定义层: 'start_开始调用' });
  await page.runPass();
  expect(灯效编辑.灯效rgb_frames[0]?.allKey).toContainEqual(red.allKey[0]);
  expect([灯效编辑.读取自定义层, 灯效编辑.写入自定义层, 灯效编辑.写入动态灯效]).toEqual(
    Array(3).fill('none_调用结束'),
  );
});
