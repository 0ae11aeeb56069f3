import type { DJ } from '#devices/dj';
import { offersTopDeadZone } from '#devices/firmware';
import { withOwnActions } from '#keys/magnetism';
import type { SharedConfig } from '#works/sharedConfig';
import { takesReportRate } from '../deviceOptions';
import { readStoredKeyInfo } from '../keyData/storedKeys';

type LayerParts = Pick<SharedConfig, 'value' | 'configValuesForAllSonProfiles' | 'magnetismModes'>;

/** What the device is known to hold on an onboard layer; without `value` when the layer hasn't been read. */
export function storedLayer({ deviceType }: DJ, profile: number): LayerParts {
  const { configs, 磁轴 } = readStoredKeyInfo(deviceType.id ?? 0);
  const subLayers = configs
    .filter((one) => one.profile === profile)
    .sort((a, b) => a.sonProfile - b.sonProfile);
  const modes = 磁轴.find((one) => one.profile === profile)?.modes;
  return {
    value: subLayers.find(({ sonProfile }) => sonProfile === 0)?.configs,
    configValuesForAllSonProfiles: withOwnActions(subLayers, modes ?? []).map((subLayer) => subLayer.configs),
    // Without top dead zones, keys that were written still have one of 0 here, which others would take over.
    magnetismModes: offersTopDeadZone(deviceType)
      ? modes
      : modes?.map(({ topDeadZoneTravel: _, ...mode }) => mode),
  };
}

/** The same for an Fn layer, whose `value` is that of the current Fn system. */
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

/** Whether a configuration was made on this model. One that doesn't tell counts as one of it. */
export const isOfModel = ({ deviceType }: DJ, { deviceType: model = deviceType }: SharedConfig): boolean =>
  model.id === deviceType.id;

/** Where no rate can be chosen, the record has none of the device, and a newer firmware may offer the choice. */
export const chosenRate = (record: DJ): number | undefined =>
  takesReportRate(record) ? record.其他设置.reportRate : undefined;
