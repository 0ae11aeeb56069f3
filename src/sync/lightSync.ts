import { errorText } from '#base/errors';
import type { DJ } from '#devices/dj';
import type { LightTypeName } from '#devices/types';

/** Light sync: key colours that follow music or the screen. They are sent without the sync loop. */
export interface LightSync {
  /** Resolves once no more colours go to the device. */
  stopLight(devAddr: string): Promise<void>;
  resumeLightSync(devAddr: string, lightType: LightTypeName): Promise<void>;
  /** Called when a keyboard's microphone key is pressed. */
  changeMicrophone(): void;
}

/** Resolves once the colour frames that are being sent to the device are complete. */
type AwaitFrames = (devAddr: string) => Promise<void> | undefined;

let awaitFrames: AwaitFrames | undefined;
/** Addresses of the paused devices. Stored outside the light sync page, because it may open during a pause. */
const paused = new Set<string>();

export const isLightPaused = (devAddr: string): boolean => paused.has(devAddr);

/** Called by the light sync page when it starts and, without `pageFrames`, when it ends. */
export function connectLightSync(pageFrames?: AwaitFrames): void {
  awaitFrames = pageFrames;
}

export const LightSyncBridge: LightSync = {
  async stopLight(devAddr) {
    paused.add(devAddr);
    await awaitFrames?.(devAddr);
  },
  async resumeLightSync(devAddr) {
    paused.delete(devAddr);
  },
  changeMicrophone() {},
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

/** Number of running operations that need the pause, by device. Light sync resumes after the last one. */
const holders = new WeakMap<DJ, number>();

function countHolders(record: DJ, change: 1 | -1): number {
  const count = (holders.get(record) ?? 0) + change;
  holders.set(record, count);
  return count;
}

/** Pauses light sync during `work`: its colours would mix with the commands. `work` runs even if the pause fails. */
export async function withLightPaused<T>(
  lightSync: LightSync,
  record: DJ,
  work: () => Promise<T>,
): Promise<T> {
  countHolders(record, 1);
  await pauseLight(lightSync, record);
  try {
    return await work();
  } finally {
    if (countHolders(record, -1) === 0) await resumeLight(lightSync, record);
  }
}
