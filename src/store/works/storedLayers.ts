import type { DJ } from '#devices/dj';
import { offersTopDeadZone } from '#devices/firmware';
import { withOwnActions } from '#keys/magnetism';
import type { SharedConfig } from '#works/sharedConfig';
import { takesReportRate } from '../deviceOptions';
import { readStoredKeyInfo } from '../keyData/storedKeys';

type LayerParts = Pick<SharedConfig, 'value' | 'configValuesForAllSonProfiles' | 'magnetismModes'>;

/** Reads an onboard layer from the cache of the device's model. `value` is undefined if the layer was never read. */
export function storedLayer({ deviceType }: DJ, profile: number): LayerParts {
  const { configs, 磁轴 } = readStoredKeyInfo(deviceType.id ?? 0);
  const subLayers = configs
    .filter((one) => one.profile === profile)
    .sort((a, b) => a.sonProfile - b.sonProfile);
  const modes = 磁轴.find((one) => one.profile === profile)?.modes;
  return {
    value: subLayers.find(({ sonProfile }) => sonProfile === 0)?.configs,
    configValuesForAllSonProfiles: withOwnActions(subLayers, modes ?? []).map((subLayer) => subLayer.configs),
    // Remove the top dead zone if the keyboard has none. The cache may contain 0, which other keyboards would apply.
    magnetismModes: offersTopDeadZone(deviceType)
      ? modes
      : modes?.map(({ topDeadZoneTravel: _, ...mode }) => mode),
  };
}

/** Reads an Fn layer from the cache. `value` has the keys for the current Fn system, for example Windows. */
export function storedFnLayer({ deviceType, KB改键设置: { 当前Fn系统 } }: DJ, profile: number): LayerParts {
  const systems = readStoredKeyInfo(deviceType.id ?? 0).fnConfigs.filter((one) => one.profile === profile);
  return {
    value: systems.find(({ fnSys = 当前Fn系统 }) => fnSys === 当前Fn系统)?.configs,
    configValuesForAllSonProfiles: systems.map(({ configs }) => configs),
  };
}

export const modelOf = ({
  deviceType: { company, id, displayName, name },
}: DJ): SharedConfig['deviceType'] => ({
  company,
  id,
  displayName,
  name,
});

/** Whether a configuration was made on this model. True also if it doesn't name a model. */
export const isOfModel = ({ deviceType }: DJ, { deviceType: model = deviceType }: SharedConfig): boolean =>
  model.id === deviceType.id;

/** Undefined if the rate can't be set (the record then has a default instead of the device's), or isn't cached. */
export function chosenRate(record: DJ, profile: number): number | undefined {
  if (!takesReportRate(record)) return undefined;
  const { type, id = 0 } = record.deviceType;
  // Mice have a rate for each profile. The record contains only the current profile's rate.
  const isInRecord = type !== 'mouse' || profile === record.KB改键设置.当前按键层;
  if (isInRecord) return record.其他设置.reportRate;
  return readStoredKeyInfo(id).configs.find((layer) => layer.profile === profile)?.reportRate;
}
