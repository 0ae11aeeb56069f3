import { beforeEach, describe, expect, it } from 'vitest';
import { appStore } from '#store';
import { magnetSetting, plainKey } from '#store/keyData/travel';
import { addDevice } from '#tests/support/testStore';
import { nothingPressed, pressKey, releaseKey } from './simulation/heldKeys';
import { currentMagneticSubpage } from './subpages';
import { setDeadZones } from './travel/deadZones';
import {
  applyAll,
  finishSteps,
  lift,
  press,
  pressAndLift,
  setApart,
  setRapidApart,
  setTravel,
  stepTravel,
} from './travel/travels';

it('three held keys show, the newest, and one that repeats itself is typed once', () => {
  const press = (keys: string) => [...keys].reduce(pressKey, nothingPressed);
  const state = press('AABCCD');
  expect(state).toEqual({ held: ['B', 'C', 'D'], log: ['A', 'B', 'C', 'D'] });
  expect(releaseKey(state, 'A')).toEqual(state);
  expect(releaseKey(state, 'C').held).toEqual(['B', 'D']);
  expect(press('AB'.repeat(60)).log).toEqual(['A', 'B']);
  const typed = Array.from({ length: 101 }, (_, index) => `${index}`);
  const log = typed.reduce((last, key) => releaseKey(pressKey(last, key), key), nothingPressed).log;
  expect([log.length, log[0]]).toEqual([100, '1']);
});

describe('on a keyboard', () => {
  const keys = ['KeyA', 'KeyS', 'KeyD'];
  const travels = () =>
    keys.map((key) => {
      const travel = magnetSetting(appStore.getCurrentDevice(), key)?.行程设置;
      return travel?.type === '行程设置' && [travel.死区, travel.行程按下, travel.行程抬起];
    });

  beforeEach(() => {
    appStore.deviceDic.clear();
    const record = addDevice(appStore, { version: { usb: 0x0400 } });
    record.磁轴.所有按键 = keys.map((key) => plainKey(record, key));
    for (const [at, press] of [0.5, 3.2, 2].entries()) {
      const travel = record.磁轴.所有按键[at]?.行程设置;
      if (travel?.type === '行程设置') Object.assign(travel, { 行程按下: press, 行程抬起: press });
    }
    appStore.state_行程设置 = appStore.createState_行程设置();
  });

  it('a larger dead zone moves only the trigger points that it would swallow', () => {
    appStore.当前选中按键_多键 = ['KeyA', 'KeyS'];
    setDeadZones(0.5, 0.2);
    expect(travels()).toEqual([
      [0.5, 0.5, 0.5],
      [0.5, 2.8, 2.8],
      [0.3, 2, 2],
    ]);
  });

  it('a travel for several keys ends above the dead zone of each', () => {
    appStore.当前选中按键_多键 = ['KeyA'];
    setDeadZones(1, 0);
    appStore.当前选中按键_多键 = ['KeyA', 'KeyS'];
    appStore.同步选中按键行程设置('KeyS');
    setTravel(pressAndLift, 3);
    expect(travels()).toEqual([
      [1, 2.3, 2.3],
      [0.3, 3, 3],
      [0.3, 2, 2],
    ]);
    // `applyAll` also gives the keys the shown dead zone.
    applyAll();
    expect(travels().slice(0, 2)).toEqual([
      [0.3, 3, 3],
      [0.3, 3, 3],
    ]);
  });

  it('keys keep a release travel and a hidden top dead zone that nobody has set', () => {
    const record = appStore.getCurrentDevice();
    record.deviceType.version = { usb: 0x300, rf: 0x400 };
    const travel = magnetSetting(record, 'KeyD')!.行程设置;
    Object.assign(travel, { 顶部死区: 0.1, 行程抬起: 3.2 });
    appStore.当前选中按键_多键 = ['KeyD', 'KeyA'];
    setTravel(press, 1.5);
    expect(travel).toMatchObject({ 行程按下: 1.5, 行程抬起: 3.2 });
    setDeadZones(0.2, 0.3);
    expect(travel).toMatchObject({ 死区: 0.2, 顶部死区: 0.1 });
  });

  it('keys whose travels are no longer separate are released at their own press travels', () => {
    const settings = ['KeyA', 'KeyD'].map((key) => magnetSetting(appStore.getCurrentDevice(), key)!);
    for (const [at, rt按下] of [0.4, 1].entries())
      Object.assign(settings[at]!, { RT: at > 0, rt按下, rt抬起: 0.2 });
    appStore.当前选中按键_多键 = ['KeyA', 'KeyD'];
    appStore.同步选中按键行程设置('KeyD');
    setTravel(lift, 2.5);
    setApart(false);
    expect(travels()).toEqual([
      [0.3, 0.5, 0.5],
      [0.3, 3.2, 3.2],
      [0.3, 2, 2],
    ]);
    setRapidApart(false);
    expect(settings).toMatchObject([
      { RT: false, rt按下: 0.4, rt抬起: 0.4 },
      { RT: true, rt按下: 1, rt抬起: 1 },
    ]);
  });

  it('a slider that is released after the keyboard has switched to a fixed mode changes no key', () => {
    const record = appStore.getCurrentDevice();
    record.deviceType.version = { usb: 0x02ff };
    record.磁轴.磁轴键盘模式 = 'gaming';
    appStore.当前选中按键_多键 = keys;
    const before = travels();
    setTravel(pressAndLift, 1.5);
    expect(travels()).toEqual(before);
  });

  it('steps end above the dead zone and are written when they are done, or with all values', () => {
    appStore.当前选中按键_多键 = ['KeyS'];
    appStore.同步选中按键行程设置('KeyS');
    stepTravel(pressAndLift, 1);
    expect([appStore.get按下行程(), travels()[1]]).toEqual([3, [0.3, 3.2, 3.2]]);
    finishSteps();
    expect(travels()[1]).toEqual([0.3, 3, 3]);

    appStore.state_行程设置.autoSaveMode = false;
    stepTravel(pressAndLift, -1);
    finishSteps();
    expect(travels()[1]).toEqual([0.3, 3, 3]);
    applyAll();
    expect(travels()[1]).toEqual([0.3, 2.99, 2.99]);
  });

  it('an advanced key among others keeps its binding', () => {
    const setting = magnetSetting(appStore.getCurrentDevice(), 'KeyA')!;
    const binding = { type: 'DKS' as const, 触发点行程: 1, 修改按键: [] };
    setting.行程设置 = binding;
    appStore.当前选中按键_多键 = ['KeyA', 'KeyD'];
    appStore.设置按下(1.5);
    expect([setting.行程设置, travels()[2]]).toEqual([binding, [0.3, 1.5, 2]]);
  });

  it.each([
    [{}, [0, 2, undefined]],
    [{ isSwitchReplaceable: true, supportedSwitchTypes: ['高特'] }, [0, 1, 2]],
  ])('with the options %j the sub-tabs are %j', (other, expected) => {
    appStore.getCurrentDevice().deviceType.other = other;
    const shown = [0, 1, 2].map((position) => {
      appStore.current磁轴设置SubpageIndex = position;
      return currentMagneticSubpage();
    });
    expect(shown).toEqual(expected);
  });
});
