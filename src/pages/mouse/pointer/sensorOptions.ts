import { AdvancedSensorMice, isUniversalMouse } from '#devices/catalogue/mice';
import type { DeviceCatalogueEntry } from '#devices/types';

const withCompetitionMode = ['PAW3950', 'PAW3395'];
const withMotionSync = [...withCompetitionMode, 'PAW3399'];

/** The switches of the card of advanced settings. There is no card without motion sync. */
export function sensorOptions({ id, sensor = '' }: Partial<Pick<DeviceCatalogueEntry, 'id' | 'sensor'>>) {
  const isListed = AdvancedSensorMice.some((entry) => entry.id === id);
  const hasMotionSync = isUniversalMouse({ id }) || (isListed && withMotionSync.includes(sensor));
  return { hasMotionSync, hasCompetitionMode: hasMotionSync && withCompetitionMode.includes(sensor) };
}
