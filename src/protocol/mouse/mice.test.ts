import { describe, expect, it } from 'vitest';
import type { LightSetting } from '#devices/types';
import { MouseKey } from '#keys/actionCodes';
import type { MacroConfig } from '#keys/keyConfigs';
import { fastForward } from '#tests/support/deviceClass';
import { plugMouse } from '#tests/support/mice';
import { simulatedPage } from '#tests/support/simulatedPage';
import { CommonMSCH585 } from '../ch585/commonMsCh585';
import { CommonMsPan1080 } from '../pan1080/commonMsPan1080';
import { recoilPages } from './recoil';

const page = simulatedPage();

async function plugAs<T>(
  Family: new (...args: never[]) => T,
  ...[model, connect]: [string, ('usb' | '24g')?]
) {
  const { dev, ...plugged } = await plugMouse(page, model, connect);
  if (!(dev instanceof Family)) throw new Error(`${model} is no ${Family.name}`);
  return { ...plugged, dev };
}

const zeros = (count: number) => new Array<number>(count).fill(0);
const steps = (count: number) => Array.from({ length: count }, (_, at) => ({ delay: at + 1, x: -5, y: 127 }));
const wave: LightSetting = {
  type: 'LightWave',
  option: 1,
  bright: 3,
  speed: 1,
  rgb: 0xffffff,
  dazzle: false,
};
const stages = [
  { x: 800, y: 1600, rgb: 0x010203 },
  { x: 26000, y: 26000, rgb: 0xff0080 },
];

const macro = (presses: number): MacroConfig => ({
  type: 'ConfigMacro',
  original: MouseKey.Back,
  index: 0,
  macroType: 'on_off',
  macroIndex: 7,
  repeatCount: 258,
  macro: zeros(presses).flatMap(() => [
    { type: 'keyboard', action: 'down', value: 4 },
    { type: 'delay', value: 10 },
  ]),
});

it.each([
  ['no step', [], [0]],
  ['a step that ends in zeros', [{ delay: 10, x: 0, y: 0 }], [3]],
  ['19 steps', steps(19), [56, 4]],
  ['85 steps', steps(85), [56, 56, 56, 56, 34]],
])('a recoil table of %s announces its pages', (_case, table, lengths) => {
  const last = lengths.length - 1;
  expect(recoilPages(9, 2, table).map((frame) => frame.slice(0, 5))).toEqual(
    lengths.map((length, at) => [9, 2, at, length, Number(at === last)]),
  );
});

describe.each([
  ['MC03', 'usb'],
  ['MC04', '24g'],
  ['MP02', 'usb'],
  ['MP10', '24g'],
] as const)('%s over %s', (model, connect) => {
  it('keeps recoil tables, macros and layers', async () => {
    const { dev, mouse } = await plugMouse(page, model, connect);
    for (const count of [85, 19, 0]) {
      expect(await fastForward(dev.setGun(steps(count), 3))).toBe(true);
      expect(await fastForward(dev.getGun(3))).toEqual(steps(count));
    }
    expect(await fastForward(dev.setMacro(macro(30), 7))).toBe(true);
    expect([...mouse.macro(7).subarray(0, 64)]).toEqual([2, 1, ...zeros(30).flatMap(() => [4, 138]), 0, 0]);

    const wheel = { type: 'forbidden', original: MouseKey.SCROLLDOWN, index: 0 } as const;
    await fastForward(dev.setKeyConfig([macro(1), wheel, { ...wheel, original: MouseKey.F5 }], 2));
    expect([mouse.cell(4, 2), mouse.cell(15, 2), mouse.cell(4, 0)]).toEqual([
      [9, 1, 7, 0],
      zeros(4),
      [1, 0, 243, 0],
    ]);
    expect(await fastForward(dev.getKeyConfig(2))).toEqual([{ ...macro(0), repeatCount: 0 }, wheel]);
  });

  it('sends nothing that does not fit, and takes silence for nothing', async () => {
    const { dev, mouse, commands } = await plugMouse(page, model, connect);
    const slotless = [MouseKey.DPI_INC, MouseKey.Key_1].map((original) =>
      dev.setKeyConfigSimple({ type: 'forbidden', original, index: 0 }, 0),
    );
    const writes = [...slotless, dev.setMacro(macro(128), 0), dev.setGun(steps(86), 0)];
    expect(await fastForward(Promise.all(writes))).toEqual([false, false, false, false]);
    expect(commands()).toEqual([]);
    mouse.dropReplies = 6;
    expect(await fastForward(dev.getKeyConfig(0))).toBeUndefined();
    expect(await fastForward(dev.getGun(0))).toBeUndefined();
  });
});

describe('CH585', () => {
  it.each(['usb', '24g'] as const)('reads back over %s what it wrote', async (connect) => {
    const { dev, commands } = await plugAs(CommonMSCH585, 'MC04', connect);
    await fastForward(dev.setMouseLightParam(false, wave));
    await fastForward(dev.setDPI(9, 1, stages));
    await fastForward(dev.setReportRate(4000));
    await fastForward(dev.setMacro(macro(40), 7));
    expect(commands().slice(0, 3)).toEqual([
      [23, ...zeros(7), 1, 4, 3, 3, 0x17, 0xfa, 0xff, 0xfa],
      [
        16,
        0,
        1,
        2,
        ...zeros(4),
        32,
        3,
        144,
        101,
        ...zeros(12),
        64,
        6,
        144,
        101,
        ...zeros(12),
        1,
        2,
        3,
        255,
        0,
        128,
      ],
      [8, 0x82],
    ]);
    expect(await fastForward(dev.getMouseLightParam())).toEqual({ ...wave, open: false });
    expect(await fastForward(dev.getDPI())).toEqual({
      current: 1,
      dpis: [...stages, ...zeros(6).map(() => ({ x: 0, y: 0, rgb: 0 }))],
    });
    expect(await fastForward(dev.getReportRate())).toBe(4000);
    expect(await fastForward(dev.getMacro(7))).toEqual({ macroEvents: macro(40).macro, repeatCount: 258 });
  });

  it('sends an unknown rate as 0, and has the block of all parameters at the same offsets both ways', async () => {
    const { dev, commands } = await plugAs(CommonMSCH585, 'MC04');
    await fastForward(dev.setReportRate(300));
    expect(commands()).toEqual([[8]]);
    expect(await fastForward(dev.getReportRate())).toBeUndefined();
    const read = (await fastForward(dev.getAllParams0()))!;
    expect(read.currentReportRate).toBe(125);
    const params = { ...read, profile: 1, currentReportRate: 1000, sleepTime_bt: 600, waveRepair: true };
    await fastForward(dev.setAllParams0(params));
    expect(await fastForward(dev.getAllParams0())).toEqual(params);
    expect(await fastForward(Promise.all([dev.getBtSleepTime(), dev.getWaveRepair()]))).toEqual([600, true]);
  });

  it('MC53 counts the debounce in halves', async () => {
    const { dev, commands } = await plugAs(CommonMSCH585, 'MC53');
    await fastForward(dev.setDeBounce(1.5));
    expect(commands()).toEqual([[4, 3]]);
    expect(await fastForward(dev.getDeBounce())).toBe(2);
    const params = await fastForward(dev.getAllParams0());
    expect([params?.debounce, params?.FPS20000, params?.按键低延时]).toEqual([2, undefined, undefined]);
  });
});

describe('PAN1080', () => {
  it.each([
    ['MP02', 'usb', 5],
    ['MP40', '24g', 10],
  ] as const)('%s lays out its option block over %s', async (model, connect, debounceByte) => {
    const { dev, commands } = await plugAs(CommonMsPan1080, model, connect);
    const read = (await fastForward(dev.getMouseOption0()))!;
    const block = {
      ...read,
      profile: 2,
      currentReportRate: 8000,
      debounce: 5,
      mp: { ...read.mp, lightOff: false, smooth: true, FPS: true, angelSnap: true, ySensitivity: 90 },
      light: wave,
      sleep: { time_bt: 1, deepTime_bt: 2, time_24: 3, deepTime_24: 260 },
      batteryColors: [0x112233, 0x445566],
    };
    await fastForward(dev.setMouseOption0(block));
    expect(commands().at(-1)).toEqual([
      ...[83, ...zeros(7), 2, 129, debounceByte, 0, 5, 0, 1, 10, 10, 255, 8, ...zeros(5)],
      ...[4, 3, 3, 0x17, 0xfa, 0xff, 0xfa, 0, ...zeros(8), 1, 0, 2, 0, 3, 0, 4, 1, 0, 0],
      ...[100, 90, 1, 1, 1, 0x22, 0x33, 0x44, 0x55, 0x66, 1],
    ]);
    expect(await fastForward(dev.getMouseOption0())).toEqual({
      ...block,
      batteryColors: [0x012233, 0x445566],
    });
    commands();
    for (const missing of ['mp', 'batteryColors']) {
      expect(await fastForward(dev.setMouseOption0({ ...block, [missing]: undefined }))).toBe(false);
    }
    expect(commands()).toEqual([]);
  });

  it('has its own short commands, and as many DPI stages as it counts', async () => {
    const { dev, commands } = await plugAs(CommonMsPan1080, 'MP02');
    await fastForward(
      Promise.all([dev.setReportRate(1, 500), dev.setReportRate(1, 8000), dev.setCountDown(30)]),
    );
    expect(commands()).toEqual([
      [4, 1, 2],
      [4, 1],
      [85, ...zeros(7), 30],
    ]);
    await fastForward(dev.setMouseOption1(3, 9, stages));
    expect(await fastForward(dev.getMouseOption1(3))).toEqual({ current: 0, dpis: stages });
  });
});

it.each([
  ['MC04', { usb: 0x0105 }],
  ['MP02', { usb: 0x0105 }],
  ['MP10', { usb: 0x0105, rf: 0x0203 }],
])('%s tells its versions', async (model, versions) => {
  expect((await plugMouse(page, model)).record.deviceType.version).toEqual(versions);
});
