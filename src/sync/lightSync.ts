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

/** Resolves once the frames that are on their way to the device have gone out whole. */
type AwaitFrames = (devAddr: string) => Promise<void> | undefined;

let awaitFrames: AwaitFrames | undefined;
/** Kept here because the page may open, or list a keyboard, in the middle of a pause. */
const paused = new Set<string>();

export const isLightPaused = (devAddr: string): boolean => paused.has(devAddr);

/** The page that synchronises the lights joins in here; without it there is nothing to wait for. */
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

/** Pieces of work that hold a device's pause. They can overlap, and only the last to end may resume. */
const holders = new WeakMap<DJ, number>();

function countHolders(record: DJ, change: 1 | -1): number {
  const count = (holders.get(record) ?? 0) + change;
  holders.set(record, count);
  return count;
}

/** Colours that are on their way would mix with the commands; a pause that fails must not cost a change. */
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
