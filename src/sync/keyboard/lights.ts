import { clamp } from '#base/numbers';
import type { DJ, LightTypeSetting, 灯带设置 } from '#devices/dj';
import {
  restoreLightSettings,
  restoreSideLightSettings,
  saveLightSettings,
  saveSideLightSettings,
} from '#devices/lightStorage';
import type { LightSetting } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import type { SettingAccess } from '../syncedSetting';
import { getZoneLight, setZoneLight } from '../zoneLight';

/** Differences between a keyboard's two light zones: main light and side light. */
interface LightZone {
  /** Returns the zone's settings in the record. A reset replaces this object. */
  group(): 灯带设置;
  ask(): Promise<LightSetting | undefined>;
  send(setting: LightSetting): Promise<boolean>;
  /** Restores the stored values of effects that aren't selected: the keyboard only reports the selected one. */
  restore(id: number): void;
  save(id: number): void;
  /** The model's default speed and brightness, if it has any. */
  speed: number | undefined;
  bright: number | undefined;
}

export function mainLight(dev: KeyboardProtocol, record: DJ): SettingAccess<LightSetting> {
  const defaults = record.deviceType.other?.defaultLightValues;
  return lightAccess(record, {
    group: () => record.light,
    ask: () => dev.getLightSetting(),
    send: (setting) => dev.setLightSetting(setting),
    restore: (id) => restoreLightSettings(record.light, id),
    save: (id) => saveLightSettings(record.light, id),
    speed: defaults?.lightSpeed,
    bright: defaults?.lightBright,
  });
}

export function sideLight(dev: KeyboardProtocol, record: DJ): SettingAccess<LightSetting> {
  const defaults = record.deviceType.other?.defaultLightValues;
  return lightAccess(record, {
    group: () => record.sideLight,
    ask: () => dev.getSideLightSetting(),
    send: (setting) => dev.setSideLightSetting(setting),
    restore: (id) => restoreSideLightSettings(record.sideLight, id),
    save: (id) => saveSideLightSettings(record.sideLight, id),
    speed: defaults?.sideLightSpeed,
    bright: defaults?.sideLightBright,
  });
}

function lightAccess(record: DJ, zone: LightZone): SettingAccess<LightSetting> {
  const id = () => record.deviceType.id ?? 0;
  const current = (): LightTypeSetting | undefined => zone.group().data[zone.group().lightType];
  /** Effects that already got the model's defaults. Don't set them again when a rejected write is retried. */
  const started = new WeakSet<LightTypeSetting>();
  /** Speeds and brightnesses before the user changed them, by effect. */
  let untouched = new Map<string, Pick<LightTypeSetting, '速度_value' | '亮度_value'>>();
  const remember = () => {
    untouched = new Map(Object.entries(zone.group().data).map(([type, effect]) => [type, { ...effect }]));
  };
  remember();
  return {
    get: () => getZoneLight(zone.group()),
    set(setting) {
      setZoneLight(zone.group(), setting.type === 'LightOff' ? { ...setting, speed: 0, bright: 0 } : setting);
      zone.restore(id());
      remember();
    },
    ask: zone.ask,
    async send(setting) {
      if (!(await zone.send(setting))) return false;
      const effect = zone.group().data[setting.type];
      if (effect) effect.isInitialized = true;
      zone.save(id());
      return true;
    },
    prepare(previous) {
      const effect = current();
      if (!effect || effect.isInitialized || started.has(effect)) return;
      if (previous?.type === zone.group().lightType) return;
      started.add(effect);
      const start = untouched.get(zone.group().lightType);
      if (zone.speed !== undefined && effect.速度_value === start?.速度_value) {
        effect.速度_value = clamp(Math.trunc(zone.speed), 0, effect.速度_max);
      }
      if (zone.bright !== undefined && effect.亮度_value === start?.亮度_value) {
        effect.亮度_value = clamp(zone.bright, 0, effect.亮度_max);
      }
    },
  };
}
