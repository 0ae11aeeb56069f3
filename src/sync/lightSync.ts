import { errorText } from '#base/errors';
import type { DJ } from '#devices/dj';
import type { LightTypeName } from '#devices/types';

/** Key lighting that follows music or the screen; it sends its colours past the sync engine. */
export interface LightSync {
  /** Resolves once no more colours go to the device. */
  stopLight(devAddr: string): Promise<void>;
  resumeLightSync(devAddr: string, lightType: LightTypeName): Promise<void>;
  /** A keyboard's microphone key was pressed. */
  changeMicrophone(): void;
}

const absent: LightSync = {
  stopLight: async () => {},
  resumeLightSync: async () => {},
  changeMicrophone: () => {},
};

let connected = absent;

/** The pages that synchronise the lights join in here; without them there is nothing to pause. */
export function connectLightSync(lightSync: LightSync = absent): void {
  connected = lightSync;
}

export const LightSyncBridge: LightSync = {
  stopLight: (devAddr) => connected.stopLight(devAddr),
  resumeLightSync: (devAddr, lightType) => connected.resumeLightSync(devAddr, lightType),
  changeMicrophone: () => connected.changeMicrophone(),
};

const tried = async (step: () => Promise<void>): Promise<void> => {
  try {
    await step();
  } catch (failure) {
    console.warn(`[Sync] light synchronisation: ${errorText(failure)}`);
  }
};

export const pauseLight = (lightSync: LightSync, { deviceType }: DJ): Promise<void> =>
  tried(() => lightSync.stopLight(deviceType.devAddr ?? ''));

export const resumeLight = (lightSync: LightSync, { deviceType, light }: DJ): Promise<void> =>
  tried(() => lightSync.resumeLightSync(deviceType.devAddr ?? '', light.lightType));

/** Colours that are on their way would mix with the commands; a pause that fails must not cost a change. */
export async function withLightPaused<T>(
  lightSync: LightSync,
  record: DJ,
  work: () => Promise<T>,
): Promise<T> {
  await pauseLight(lightSync, record);
  try {
    return await work();
  } finally {
    await resumeLight(lightSync, record);
  }
}
