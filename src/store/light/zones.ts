import { syncNowBus } from '#devices/buses';
import type { DJ, LightTypeSetting } from '#devices/dj';
import {
  saveLightSettings,
  saveLightSettingsDebounced,
  saveSideLightSettings,
  saveSideLightSettingsDebounced,
} from '#devices/lightStorage';
import { type LightTypeName, 灯光设置_TypeArr } from '#devices/lightTypes';
import { fullSpeedModelId } from '#devices/modelLists';
import { refusesLights } from './powerSaving';

/** The main light or the side light. Both are fields of the device's record. */
export type LightZoneKind = 'light' | 'sideLight';

/** Effects whose colours come from the local services. */
const serviceEffects: readonly LightTypeName[] = ['LightMusicFollow2', 'LightScreenColor'];
const listedLast: readonly LightTypeName[] = ['LightUserPicture', ...serviceEffects];

export const needsServices = (effect: LightTypeName): boolean => serviceEffects.includes(effect);

const effectNames: ReadonlySet<string> = new Set(灯光设置_TypeArr);
const isEffect = (name: string): name is LightTypeName => effectNames.has(name);

/** Lists the effects in the model's order. For the main light, custom pictures, music and screen effects come last. */
export function effectsOf(record: DJ, zone: LightZoneKind): LightTypeName[] {
  const effects = Object.keys(record[zone].data).filter(isEffect);
  return zone === 'light' ? effects.sort((a, b) => listedLast.indexOf(a) - listedLast.indexOf(b)) : effects;
}

/** Returns the settings of the zone's current effect; undefined if the model doesn't have this effect. */
export const currentEffect = (record: DJ, zone: LightZoneKind): LightTypeSetting | undefined =>
  record[zone].data[record[zone].lightType];

/** Stores the zone's settings for this model. With 'soon', fast changes of a slider are stored only once. */
function keepZone(record: DJ, zone: LightZoneKind, when: 'now' | 'soon'): void {
  const id = record.deviceType.id ?? 0;
  if (zone === 'light') (when === 'now' ? saveLightSettings : saveLightSettingsDebounced)(record.light, id);
  else (when === 'now' ? saveSideLightSettings : saveSideLightSettingsDebounced)(record.sideLight, id);
}

export function chooseEffect(record: DJ, zone: LightZoneKind, name: LightTypeName): void {
  if (refusesLights(record)) return;
  record[zone].lightType = name;
  const { id, type } = record.deviceType;
  const effect = record[zone].data[name];
  if (effect?.速度_max && zone === 'light' && id === fullSpeedModelId) effect.速度_value = effect.速度_max;
  if (type === 'keyboard') keepZone(record, zone, 'now');
  syncNowBus.next();
}

type EffectValues = Pick<
  LightTypeSetting,
  'color_type' | 'color_value' | '亮度_value' | '速度_value' | 'option_value'
>;

export function changeEffect(record: DJ, zone: LightZoneKind, values: Partial<EffectValues>): void {
  const effect = currentEffect(record, zone);
  if (!effect || refusesLights(record)) return;
  Object.assign(effect, values);
  keepZone(record, zone, '亮度_value' in values || '速度_value' in values ? 'soon' : 'now');
  syncNowBus.next();
}

/** Replaces a music or screen effect by the model's first one: without local services, its colours would freeze. */
export function leaveServiceEffect({ light, deviceType }: DJ): void {
  const first = deviceType.lightLayout?.types[0];
  if (first && needsServices(light.lightType)) light.lightType = first.type;
}
