import type { DJ, 灯带设置 } from '#devices/dj';
import { ownsLightSettings, restoreLightSettings, saveLightSettings } from '#devices/lightStorage';
import type { LightSetting } from '#devices/types';
import type { AppStore } from '#store';
import { mayBeSame } from './modelUse';

/** Returns the selected effect of a light zone, or undefined if the model doesn't have it. */
export function getZoneLight({ lightType, data }: 灯带设置): LightSetting | undefined {
  const effect = data[lightType];
  return (
    effect && {
      type: lightType,
      bright: effect.亮度_value,
      speed: effect.速度_value,
      rgb: effect.color_value,
      dazzle: effect.color_type === '炫彩',
      option: effect.option_value,
    }
  );
}

/** Sets a light zone to the device's values. The effect keeps its limits and options, which come from the catalogue. */
export function setZoneLight(
  zone: 灯带设置,
  { type, bright, speed, rgb = 0, dazzle, option }: LightSetting,
): void {
  const { has_color = false, 亮度_max = 0, 速度_max = 0, option_arr = [] } = zone.data[type] ?? {};
  zone.lightType = type;
  zone.data[type] = {
    has_color,
    color_type: dazzle ? '炫彩' : '单色',
    color_value: rgb,
    速度_value: speed,
    速度_max,
    亮度_value: bright,
    亮度_max,
    option_arr,
    option_value: option,
    isInitialized: true,
  };
}

/** Sets a mouse's current effect to the device's values. Restores the others from storage: mice don't report them. */
export function setMouseLight(store: AppStore, record: DJ, setting: LightSetting): void {
  const { light, deviceType } = record;
  const id = deviceType.id ?? 0;
  setZoneLight(light, setting);
  // Don't restore the effects of another mouse of this model. One that is away may be this mouse on another connection.
  const owners = [...store.deviceDic.values()].filter((one) => ownsLightSettings(one.light, id));
  const mayBeThis = (one: DJ) => one === record || (mayBeSame(one, record) && one.isAway);
  if (owners.length > 0 && !owners.some(mayBeThis)) return;
  // Choosing another effect stores nothing, so store the first one here.
  if (!restoreLightSettings(light, id)) saveLightSettings(light, id);
}
