/*
 * Builds the settings and profile operations through which a `MouseProtocol` mouse is
 * synchronised. Settings made by `parameter` are read from one cached block and written by their
 * own commands, after which `changing` drops the cache. The current profile and the rates per
 * profile come from the same block. Light, DPI and a few other settings have their own requests
 * and leave the block alone.
 */
import type { DJ } from '#devices/dj';
import type { PairingClearFlags } from '#devices/types';
import type { MouseAllParams, MouseLightSetting, MouseProtocol } from '#protocol/deviceProtocol';
import { field, type SettingAccess, SyncedSetting } from '../syncedSetting';
import type { SyncContext } from '../syncTask';
import { getZoneLight, setMouseLight } from '../zoneLight';
import { BlockReading } from './blockReading';
import type { MouseFamily } from './family';

/** CH585 mice report most settings in one block, but each setting has its own write command. */
export function ch585Family(dev: MouseProtocol, record: DJ, context: SyncContext): MouseFamily {
  const { lightLayout, other } = record.deviceType;
  // These are functions so that each access reaches the object that the record holds at that
  // moment, even if it has been replaced since.
  const mouse = () => record.鼠标设置;
  const general = () => record.其他设置;
  const sleep = () => record.其他设置.sleepTime;
  const block = new BlockReading(() => dev.getAllParams0());
  const setting = <T extends NonNullable<unknown>>(access: SettingAccess<T>) =>
    new SyncedSetting(access, record, context);

  // The block is dropped after a refused or failed write too, because its values may no longer
  // match the mouse. This also keeps a read that began before the end of the write from being
  // cached.
  const changing = (sending: Promise<boolean>) => sending.finally(() => block.forget());

  // A null in the block is turned into undefined, so `block.access` falls back to the last value
  // that was written.
  const parameter = <Name extends keyof MouseAllParams>(
    inRecord: Pick<SettingAccess<NonNullable<MouseAllParams[Name]>>, 'get' | 'set'>,
    name: Name,
    send: (value: NonNullable<MouseAllParams[Name]>) => Promise<boolean>,
  ) =>
    setting(
      block.access(
        inRecord,
        (params) => params[name] ?? undefined,
        (value) => changing(send(value)),
      ),
    );

  const reportRate = parameter(field(general, 'reportRate'), 'currentReportRate', (hertz) =>
    dev.setReportRate(hertz),
  );

  const light = setting<MouseLightSetting>({
    // The record keeps the on/off state apart from the effect, while the mouse takes both in one
    // command. `get` joins them, and `set` and `send` split them again. Without an effect, there
    // is no value.
    get: () => {
      const effect = getZoneLight(record.light);
      return effect && { ...effect, open: record.light.openLight };
    },
    set: ({ open, ...effect }) => {
      setMouseLight(context.store, record, effect);
      record.light.openLight = open;
    },
    ask: () => dev.getMouseLightParam(),
    send: ({ open, ...effect }) => dev.setMouseLightParam(open, effect),
    isBlock: true,
  });

  const settings = [
    parameter(field(general, 'debounce'), 'debounce', (value) => dev.setDeBounce(value)),
    parameter(field(mouse, 'scrollUpTime'), 'scrollUpTime', (value) => dev.setScrollUpTime(value)),
    parameter(field(sleep, 'time_24'), 'sleepTime_24', (seconds) => dev.set24GSleepTime(seconds)),
    parameter(field(sleep, 'time_bt'), 'sleepTime_bt', (seconds) => dev.setBtSleepTime(seconds)),
    reportRate,
    parameter(field(mouse, '静默高度挡位'), 'silentHeight', (level) => dev.setSilentHeight(level)),
    parameter(field(mouse, '直线修正'), 'lineRepair', (on) => dev.setLineRepair(on)),
    parameter(field(mouse, '波纹修正'), 'waveRepair', (on) => dev.setWaveRepair(on)),
    parameter(field(mouse, '运动同步'), 'motionSync', (on) => dev.setMotionSync(on)),
    parameter(field(mouse, 'FPS'), 'FPS20000', (on) => dev.setSNEDORFPS20000(on)),
    parameter(field(mouse, '按键响应'), '按键低延时', (mode) => dev.set按键低延时(mode)),
    setting<boolean>({
      ...field(mouse, '真8K'),
      ask: () => dev.get24G真8K(),
      send: (on) => dev.set24G真8K(on),
    }),
    setting<PairingClearFlags>({
      ...field(mouse, '设置清除绑定信息'),
      send: dev.setENABLE?.bind(dev),
      // Without the command, the flags can't be written, so the previous ones are copied back into
      // the record.
      prepare: (previous) => {
        if (previous && !dev.setENABLE) Object.assign(mouse().设置清除绑定信息, previous);
      },
    }),
    setting<number>({
      ...field(mouse, 'CountDown'),
      ask: other?.isCountDown ? () => dev.getCountDown() : undefined,
      send: (seconds) => dev.setCountDown(seconds),
      keepsLightSync: true,
    }),
    ...(lightLayout ? [light] : []),
  ];

  return {
    block,
    settings,
    reportRate,
    keepsRatePerProfile: true,
    switchPause: 1200,
    stagesPause: 100,
    keepsLightSync: false,
    // Undefined if the mouse doesn't answer. `BlockReading` then makes no further request until
    // the next pass.
    askProfile: async () => (await block.get())?.profile,
    // The block contains the profile number, so it has to be read again after a switch.
    sendProfile: (profile) => changing(dev.setCurrentProfile(profile)),
    askRate: async (profile) => (await block.get())?.listReportRate[profile],
    askDpi: (profile) => dev.getDPI(profile),
    sendDpi: (profile, { current, dpis }) => dev.setDPI(profile, current, dpis),
  };
}
