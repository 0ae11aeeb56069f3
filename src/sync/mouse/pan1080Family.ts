import { isByte } from '#base/checks';
import { LocalStore } from '#base/localStore';
import type { DJ } from '#devices/dj';
import type { LightSetting, SleepTimes } from '#devices/types';
import type { MouseOptionBlock, MousePan1080Protocol } from '#protocol/deviceProtocol';
import { isOnlyAwakeOfModel } from '../keyCache';
import { field, type SettingAccess, SyncedSetting } from '../syncedSetting';
import type { SyncContext } from '../syncTask';
import { getZoneLight, setMouseLight } from '../zoneLight';
import { BlockReading } from './blockReading';
import type { MouseFamily } from './family';

type InRecord<T extends NonNullable<unknown>> = Pick<SettingAccess<T>, 'get' | 'set'>;
type Sensor = MouseOptionBlock['mp'];

const FACTORY_COUNTDOWN = 10;

/** PAN1080 mice have nearly all settings in one block, which is sent back as a whole to change one of them. */
export function pan1080Family(dev: MousePan1080Protocol, record: DJ, context: SyncContext): MouseFamily {
  const mouse = () => record.鼠标设置;
  const general = () => record.其他设置;
  const block = new BlockReading(() => dev.getMouseOption0());

  const rewrite = async (change: (last: MouseOptionBlock) => Partial<MouseOptionBlock>) => {
    const last = await block.get();
    if (!last) return false;
    const next = { ...last, ...change(last) };
    const sending = dev.setMouseOption0(next).then((isSent) => (isSent ? next : undefined));
    return (await block.keep(sending)) !== undefined;
  };

  const setting = <T extends NonNullable<unknown>>(access: SettingAccess<T>) =>
    new SyncedSetting({ ...access, keepsLightSync: true }, record, context);

  const inBlock = <T extends NonNullable<unknown>>(
    inRecord: InRecord<T>,
    pick: (last: MouseOptionBlock) => T | undefined,
    change: (value: T, last: MouseOptionBlock) => Partial<MouseOptionBlock>,
  ) => block.access(inRecord, pick, (value) => rewrite((last) => change(value, last)));

  const option = (inRecord: InRecord<number>, name: 'debounce' | 'currentReportRate') =>
    setting(
      inBlock(
        inRecord,
        (last) => last[name],
        (value) => ({ [name]: value }),
      ),
    );

  const sleepTime = (name: keyof SleepTimes) =>
    setting(
      inBlock(
        field(() => record.其他设置.sleepTime, name),
        ({ sleep }) => sleep[name],
        (seconds, { sleep }) => ({ sleep: { ...sleep, [name]: seconds } }),
      ),
    );

  const sensor = <Name extends keyof Sensor>(inRecord: InRecord<NonNullable<Sensor[Name]>>, name: Name) =>
    setting(
      inBlock(
        inRecord,
        ({ mp }) => mp[name] ?? undefined,
        (value, { mp }) => ({ mp: { ...mp, [name]: value } }),
      ),
    );

  const reportRate = option(field(general, 'reportRate'), 'currentReportRate');

  const light = inBlock<LightSetting>(
    { get: () => getZoneLight(record.light), set: (effect) => setMouseLight(context.store, record, effect) },
    (last) => last.light,
    (effect) => ({ light: effect }),
  );

  // The countdown can't be read, so store and display the last written one. If the page displayed a wrong value,
  // selecting that value wouldn't correct the mouse, because only changes are written.
  const countdownKey = `MouseCountdown_${record.deviceType.id}`;
  const countdown = setting<number>({
    ...field(mouse, 'CountDown'),
    ask: async () => {
      const lastSent = LocalStore.getLocalStorage(countdownKey);
      return isByte(lastSent) && isOnlyAwakeOfModel(context.store, record) ? lastSent : undefined;
    },
    send: async (seconds) => {
      const isSent = await dev.setCountDown(seconds);
      // If the storage is full, remove the old value: none is better than a stale one.
      if (isSent && !LocalStore.setLocalStorage(countdownKey, seconds)) {
        LocalStore.removeLocalStorage(countdownKey);
      }
      return isSent;
    },
  });

  const settings = [
    option(field(general, 'debounce'), 'debounce'),
    ...(['time_24', 'time_bt', 'deepTime_24', 'deepTime_bt'] as const).map(sleepTime),
    reportRate,
    sensor(field(mouse, 'FPS'), 'FPS'),
    sensor(field(mouse, 'scrollUpTime'), 'wheelToButton'),
    sensor(field(mouse, '静默高度挡位'), 'liftCutOff'),
    sensor(field(mouse, '直线修正'), 'angelSnap'),
    sensor(field(mouse, '波纹修正'), 'smooth'),
    sensor(field(mouse, 'XSensitivity'), 'xSensitivity'),
    sensor(field(mouse, 'YSensitivity'), 'ySensitivity'),
    // `openLight` and `lightOff` have the same value, although their names suggest the opposite.
    sensor(
      field(() => record.light, 'openLight'),
      'lightOff',
    ),
    setting(light),
    countdown,
  ];

  return {
    block,
    settings,
    reportRate,
    keepsRatePerProfile: false,
    switchPause: 1500,
    stagesPause: 200,
    keepsLightSync: true,
    noteReset: (isCertain) => {
      LocalStore.removeLocalStorage(countdownKey);
      if (isCertain) mouse().CountDown = FACTORY_COUNTDOWN;
      // Assume the factory value even if the reset isn't certain: at worst, the displayed countdown is written again.
      countdown.assume(FACTORY_COUNTDOWN);
    },
    askProfile: async () => (await block.get())?.profile,
    sendProfile: (profile) => rewrite(() => ({ profile })),
    askRate: async () => (await block.get())?.currentReportRate,
    askDpi: (profile) => dev.getMouseOption1(profile),
    sendDpi: (profile, { current, dpis }) => dev.setMouseOption1(profile, current, dpis),
  };
}
