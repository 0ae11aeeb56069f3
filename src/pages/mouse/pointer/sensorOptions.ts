import { isUniversalMouse, universalPan1080Mouse } from '#devices/catalogue/generic';
import { AdvancedSensorMice } from '#devices/catalogue/mice';
import type { DeviceCatalogueEntry } from '#devices/types';

const withCompetitionMode = ['PAW3950', 'PAW3395'];
const withSensorOptions = [...withCompetitionMode, 'PAW3399'];

/** Returns which switches the card "advanced settings" shows. */
export function sensorOptions({ id, sensor = '' }: Partial<Pick<DeviceCatalogueEntry, 'id' | 'sensor'>>) {
  const isListed = AdvancedSensorMice.some((entry) => entry.id === id);
  const isOffered = isUniversalMouse({ id }) || (isListed && withSensorOptions.includes(sensor));
  return {
    // The option block of the PAN1080 family has no field for motion sync.
    hasMotionSync: isOffered && id !== universalPan1080Mouse.id,
    hasCompetitionMode: isOffered && withCompetitionMode.includes(sensor),
  };
}
