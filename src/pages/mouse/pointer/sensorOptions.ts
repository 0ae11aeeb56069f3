import { AdvancedSensorMice, isUniversalMouse } from '#devices/catalogue/mice';
import type { DeviceCatalogueEntry } from '#devices/types';

const withCompetitionMode = ['PAW3950', 'PAW3395'];
const withSensorOptions = [...withCompetitionMode, 'PAW3399'];

/** The option block of its family has no place for motion sync. */
const UNIVERSAL_PAN1080 = 9997;

/** The switches of the card of advanced settings. */
export function sensorOptions({ id, sensor = '' }: Partial<Pick<DeviceCatalogueEntry, 'id' | 'sensor'>>) {
  const isListed = AdvancedSensorMice.some((entry) => entry.id === id);
  const isOffered = isUniversalMouse({ id }) || (isListed && withSensorOptions.includes(sensor));
  return {
    hasMotionSync: isOffered && id !== UNIVERSAL_PAN1080,
    hasCompetitionMode: isOffered && withCompetitionMode.includes(sensor),
  };
}
