import { isCount, isNumber, oneOf, recordOf } from '#base/checks';
import { LocalStore } from '#base/localStore';
import { clamp } from '#base/numbers';
import { isRecord } from '#base/unknownData';
import type { LightTypeSetting, LightTypeSettings, 灯光设置, 灯带设置 } from './dj';
import type { LightTypeName } from './types';

type StoredEffect = Pick<
  LightTypeSetting,
  'color_type' | 'color_value' | '亮度_value' | '速度_value' | 'option_value'
>;

type StoredEffects = Partial<Record<LightTypeName, StoredEffect>>;

const isStoredEffect = recordOf<StoredEffect>({
  color_type: oneOf('炫彩', '单色'),
  color_value: (value): value is number => isCount(value) && value <= 0xffffff,
  亮度_value: isNumber,
  速度_value: isNumber,
  option_value: isNumber,
});

type Zone = Pick<灯光设置, 'lightType' | 'data'>;

const SAVE_DELAY = 200;

const effectsOf = (data: LightTypeSettings) =>
  Object.entries(data).filter(([, effect]) => effect.has_color) as [LightTypeName, LightTypeSetting][];

/**
 * Keeps the settings of all effects with a selectable colour in local storage, by model and light zone, because a
 * device only reports its current effect. `restore` copies them into a record.
 */
function lightStorage<Light extends Zone>(prefix: string) {
  const pendingSaves = new Map<string, ReturnType<typeof setTimeout>>();
  const keyOf = (deviceId: number) => `${prefix}${deviceId}`;
  /** By model: the zone that the stored effects were last saved from, and those they were restored to since. */
  const owners = new Map<number, WeakSet<Light>>();

  const save = (light: Light, deviceId: number): void => {
    const stored: StoredEffects = {};
    for (const [type, effect] of effectsOf(light.data)) {
      const { color_type, color_value, 亮度_value, 速度_value, option_value } = effect;
      stored[type] = { color_type, color_value, 亮度_value, 速度_value, option_value };
    }
    LocalStore.setLocalStorage(keyOf(deviceId), stored);
    owners.set(deviceId, new WeakSet([light]));
  };

  return {
    save,

    owns: (light: Light, deviceId: number): boolean => owners.get(deviceId)?.has(light) ?? false,

    saveDebounced: (light: Light, deviceId: number, delay = SAVE_DELAY): void => {
      const key = keyOf(deviceId);
      clearTimeout(pendingSaves.get(key));
      const timer = setTimeout(() => {
        pendingSaves.delete(key);
        save(light, deviceId);
      }, delay);
      pendingSaves.set(key, timer);
    },

    /** Leaves the current effect unchanged: the device reports it. Returns false if no effects are stored. */
    restore: (light: Light, deviceId: number): boolean => {
      const stored = LocalStore.getLocalStorage(keyOf(deviceId));
      if (!isRecord(stored)) return false;
      owners.set(deviceId, (owners.get(deviceId) ?? new WeakSet()).add(light));
      for (const [type, effect] of effectsOf(light.data)) {
        const kept = stored[type];
        if (!isStoredEffect(kept) || type === light.lightType) continue;
        effect.color_type = kept.color_type;
        effect.color_value = kept.color_value;
        effect.亮度_value = clamp(kept.亮度_value, 0, effect.亮度_max);
        effect.速度_value = clamp(kept.速度_value, 0, effect.速度_max);
        effect.option_value = clamp(
          Math.floor(kept.option_value),
          0,
          Math.max(0, effect.option_arr.length - 1),
        );
      }
      return true;
    },

    remove: (deviceId: number): void => {
      const key = keyOf(deviceId);
      clearTimeout(pendingSaves.get(key));
      pendingSaves.delete(key);
      LocalStore.removeLocalStorage(key);
      owners.delete(deviceId);
    },
  };
}

export const {
  save: saveLightSettings,
  owns: ownsLightSettings,
  saveDebounced: saveLightSettingsDebounced,
  restore: restoreLightSettings,
  remove: removeLightSettings,
} = lightStorage<灯光设置>('lightEffects_');

export const {
  save: saveSideLightSettings,
  saveDebounced: saveSideLightSettingsDebounced,
  restore: restoreSideLightSettings,
  remove: removeSideLightSettings,
} = lightStorage<灯带设置>('sideLightEffects_');
