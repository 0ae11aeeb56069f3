/*
 * Runs the YC500 classes against a simulated keyboard and checks both sides: the bytes that were
 * sent or stored, and what the getters make of them afterwards. Each test connects its own device,
 * starts an operation through `fastForward`, and then looks at `commands()` or `board.settings`.
 * Lost replies are staged with `dropReplies`. The last group covers the high-rate variant, whose
 * report rates and magnetism check differ from those of the base class.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { LightSetting } from '#devices/types';
import type { KeyConfig } from '#keys/keyConfigs';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { yc500Board, yc500Fn, yc500Slot } from '#simulator/devices/yc500/board';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { CommonKbYc500 } from './commonKbYc500';
import { SharedYc500Profile, Yc500HighRateKb } from './variants';

// Fake timers also replace `Date`, which the light test needs to measure pauses in simulated time.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * The flag goes to the simulated board as well as to the device description, so that both sides
 * agree on the kind of switches.
 */
const keyboard = (magnetism = true, Device = CommonKbYc500) =>
  connectKeyboard(Device, deviceKinds.yc500Keyboard({ magnetic: magnetism }), { magnetism });

/**
 * Usage codes of the USB HID keyboard page.
 */
const [A, B, F1] = [4, 5, 58];
const remap: KeyConfig = { type: 'combo', original: A, index: 0, skey: 0, key: B, key2: 0 };

describe('keys', () => {
  // Profile 2 with sub-layer 3 gives 4 * 2 + 3 = 11 on a magnetic keyboard, and the profile alone
  // gives 4 * 2 = 8. Without magnetic switches, both bytes are simply 2.
  it.each([
    [true, 11, 8],
    [false, 2, 2],
  ])('magnetic %s: a layer is byte %i, its profile byte %i', async (magnetism, layer, profile) => {
    const { device, commands } = await keyboard(magnetism);
    expect(await fastForward(device.setKeyConfigSimple(remap, 2, 3))).toBe(true);
    await fastForward(device.setCurrentProfile(2));
    expect(commands()).toEqual([
      [19, layer, 9, 0, 0, 0, 0, 0, 0, 0, B],
      [5, profile],
    ]);
    // The byte 8 has to be divided by 4 again to give profile 2.
    expect(await fastForward(device.getCurrentProfile())).toBe(2);
    expect(await fastForward(device.getKeyConfig(2, 3))).toContainEqual(remap);
  });

  it('sends a macro with command 22 behind its key, and nothing for a key that is missing', async () => {
    const { device, commands } = await keyboard();
    const macro: KeyConfig = {
      type: 'ConfigMacro',
      original: A,
      index: 0,
      macroIndex: 1,
      macroType: 'repeat_times',
      repeatCount: 7,
      macro: [],
    };
    // Index 1 asks for a second A key, which the board doesn't have.
    expect(await fastForward(device.setKeyConfigSimple({ ...remap, index: 1 }, 0))).toBe(false);
    await fastForward(device.setKeyConfigSimple(macro, 0));
    // The refused key left no trace here: 19 and 22 both belong to the macro, whose key is written
    // before its content.
    expect(commands().map(([command]) => command)).toEqual([19, 22]);
    expect(await fastForward(device.getKeyConfig(0))).toEqual([macro]);
  });

  it('knows the factory layers, and restores an Fn key from them', async () => {
    const { device, commands } = await keyboard();
    expect([device.defaultMatrix, device.defaultFnMatrix]).toEqual([[...yc500Board], [...yc500Fn]]);
    const restore: KeyConfig = { type: 'combo', original: F1, index: 0, skey: F1, key: F1, key2: F1 };
    // The answer is the factory function of the key, not the config that was passed in.
    expect(await fastForward(device.setFnKeyConfigSimple(restore, 1))).toMatchObject({
      type: 'ConfigFunction',
    });
    // Command 21, Fn layer 1 and slot 6 form the header. The bytes behind it are the factory code
    // of the key.
    expect(commands()).toEqual([[21, 1, 6, 0, 0, 0, 0, 0, 3, 0, 112]]);
  });
});

describe('settings', () => {
  it('reads back its sleep times, and answers nothing for a lost reply', async () => {
    const { device, board } = await keyboard();
    const times = { time_bt: 300, time_24: 60, deepTime_bt: 600, deepTime_24: 3600 };
    await fastForward(device.setSleepTime(times));
    await fastForward(device.setAutoOsen(true));
    // Each time takes two bytes, low byte first: 300 = 44 + 1 * 256, 600 = 88 + 2 * 256 and 3600 =
    // 16 + 14 * 256.
    expect(board.settings.sleep).toEqual([44, 1, 60, 0, 88, 2, 16, 14]);
    const read = async () => [await device.getSleepTime(), await device.getAutoOsen()];
    expect(await fastForward(read())).toEqual([times, true]);
    // One lost reply for each of the two getters, which ask one after the other.
    board.dropReplies = 2;
    expect(await fastForward(read())).toEqual([undefined, undefined]);
  });

  // The first row has just the Mac bit. The second has each flag except the Mac bit and the LED
  // bit, including 0b100, which no named option covers and which survives only through
  // `systemBits`.
  it.each([
    [0b0000_0010, 'mac'],
    [0b1110_1101, 'win'],
  ])('switching the LEDs off leaves the other flags of %i alone', async (flags, system) => {
    const { device, board, commands } = await keyboard();
    // Command 134 reads the options. Behind the flags come the Fn flag and the power-save flag,
    // which must come back unchanged too.
    board.serve({}, { 134: () => Uint8Array.of(134, 0, flags, 1, 1) });
    const option = (await fastForward(device.getOldKBOption(0)))!;
    expect(option).toMatchObject({ system, ledOff: false });
    await fastForward(device.setOldKBOption(0, { ...option, ledOff: true }));
    // Adding 16 sets the LED bit, since it's clear in both rows: 2 becomes 18, and 237 becomes
    // 253.
    expect(commands().at(-1)).toEqual([6, 0, flags + 16, 1, 1]);
  });

  it('tells which operations it offers', async () => {
    const { device } = await keyboard();
    const operations = ['setSleepTime', 'getKeyMagnetismMode', 'setKBOption', 'getReportRate'] as const;
    expect(operations.map((name) => device.offers(name))).toEqual([true, true, false, false]);
  });
});

describe('lights', () => {
  const light: LightSetting = {
    type: 'LightUserColor',
    option: 1,
    bright: 3,
    speed: 2,
    rgb: 9,
    dazzle: true,
  };

  it.each([
    [CommonKbYc500, 3, 1000],
    [SharedYc500Profile, 5, 500],
  ])('%o sends speed 2 as %i and pauses %i ms', async (Device, speed, pause) => {
    const { device, board } = await keyboard(true, Device);
    const start = Date.now();
    await fastForward(device.setLightSetting(light));
    // A precision of -2 accepts a difference of less than 50 ms.
    expect(Date.now() - start).toBeCloseTo(pause, -2);
    // 0x18 holds option 1 in its upper half and 8 for `dazzle` in its lower half. The colour 9
    // fills three bytes, red first.
    expect(board.settings.light).toEqual([66, speed, 3, 0x18, 0, 0, 9]);
    expect(await fastForward(device.getLightSetting())).toEqual(light);
  });

  it.each([
    ['LightSnake', 5, 0x18],
    ['LightNeon', 3, 8],
    ['LightMusicFollow3', 20, 0x10],
    ['LightScreenColor', 21, 0],
  ] as const)('side light %s is effect %i with option byte %i', async (type, effect, option) => {
    const { device, board } = await keyboard();
    await fastForward(device.setSideLightSetting({ ...light, type }));
    // Unlike the main light, the side light takes speed 2 as it is.
    expect(board.settings.sideLight).toEqual([effect, 2, 3, option, 0, 0, 9]);
    // Only type and speed are compared, because some of these effects don't store the option or
    // `dazzle`.
    expect(await fastForward(device.getSideLightSetting())).toMatchObject({ type, speed: 2 });
  });

  it('uploads an animation frame, with the longest delay that fits', async () => {
    const { device, board } = await keyboard();
    const progress = vi.fn();
    // 79 is the HID code of the right arrow key. The three colour bytes differ, so a wrong byte
    // order would show.
    const picArr = [{ hid: 79, index: 0, rgb: 0x010203 }];
    await fastForward(device.setUserGif({ currentFrame: 1, frameNum: 2, frameDelay: 260, picArr }, progress));
    const { picture, ...frame } = board.settings.animation.get(1)!;
    // The delay is one byte, so 260 is cut to 255 instead of wrapping round to 4.
    expect(frame).toEqual({ count: 2, delay: 255 });
    // The picture has three bytes per slot, and the first byte with value 1 is the red of this
    // key.
    expect(picture.indexOf(1)).toBe(3 * yc500Slot('ArrowRight'));
    // Progress must reach 1 and never exceed it.
    expect(Math.max(...progress.mock.calls.flat())).toBe(1);
  });
});

describe('the high-rate variant', () => {
  const highRate = () =>
    connectKeyboard(
      Yc500HighRateKb,
      deviceKinds.yc500Keyboard({ highRate: true, versions: { usb: 0x105 } }),
      {
        magnetism: true,
      },
    );

  it('takes every rate but 250 Hz, once it has answered', async () => {
    const { device, board, commands } = await highRate();
    expect(await fastForward(device.setReportRate(250))).toBe(false);
    // The unsupported rate was refused before anything was sent.
    expect(commands()).toEqual([]);
    // The position in this list is the code that the board must store, from 0 for 8000 Hz to 5 for
    // 125 Hz.
    for (const [code, hertz] of [8000, 4000, 2000, 1000, 500, 125].entries()) {
      expect(await fastForward(device.setReportRate(hertz))).toBe(true);
      expect([board.settings.rate, await fastForward(device.getReportRate())]).toEqual([code, hertz]);
    }
    board.dropReplies = 1;
    expect(await fastForward(device.setReportRate(500))).toBe(false);
  });

  it('goes by the version of its radio, and refuses every upgrade', async () => {
    const { device } = await highRate();
    const { version } = device.deviceType;
    // The getter's result is stored by hand because `checkIsSupportMagnetism` looks at
    // `deviceType.version`. With the USB version alone it still says no.
    version.usb = await fastForward(device.getUSBVersion());
    expect([version.usb, device.checkIsSupportMagnetism()]).toEqual([0x105, false]);
    version.rf = await fastForward(device.getRFVersion());
    expect([version.rf, device.checkIsSupportMagnetism()]).toEqual([0x210, true]);
    for (const name of ['upgrade', 'rfUpgrade', 'mledUpgrade', 'oledUpgrade', 'flashUpgrade'] as const)
      expect(await device[name](new Uint8Array(), vi.fn())).toBe('FAILED');
  });
});
