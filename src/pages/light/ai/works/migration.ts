import { sleep } from '#base/waiting';
import { iotManager } from '#services/iot/iotManager';
import type { ImageLikeItem } from '#services/kv/items';
import { Library } from '#works/library';
import { AiEffectsDb } from './database';

declare global {
  var __ai_light_effects_migrating__: boolean | undefined;
}

export interface MigrationReport {
  moved: number;
  /** Works that couldn't be moved. They stay in the browser's database until the next start. */
  failed: number;
  /** Damaged works, which also stay in the browser's database. */
  skipped: number;
  /** Another migration was running, so this call did nothing. */
  running: boolean;
}

async function move(work: ImageLikeItem): Promise<'moved' | 'failed' | 'skipped'> {
  try {
    // Loaded on demand: most starts have nothing to move, so they don't need the decompression code.
    const { isValidLightWorkPayload } = await import('#works/readers/light');
    if (!isValidLightWorkPayload(work.data)) return 'skipped';
    if (!(await Library.save('light', work))) return 'failed';
    await AiEffectsDb.delete(work.id);
    return 'moved';
  } catch {
    return 'failed';
  }
}

/** Moves the works of the browser's database into the local services' library. */
export async function migrateLocalAiEffects({ batchSize = 8, yieldMs = 10 } = {}): Promise<MigrationReport> {
  const report = { moved: 0, failed: 0, skipped: 0, running: false };
  if (globalThis.__ai_light_effects_migrating__) return { ...report, running: true };
  globalThis.__ai_light_effects_migrating__ = true;
  try {
    for (const [index, work] of (await AiEffectsDb.list()).entries()) {
      if (index > 0 && index % Math.max(1, batchSize) === 0 && yieldMs > 0) await sleep(yieldMs);
      report[await move(work)]++;
    }
    return report;
  } finally {
    globalThis.__ai_light_effects_migrating__ = false;
  }
}

/** Waits for a session with the local services, since the library can't save without one. Then moves the works. */
export async function migrateOnceConnected(): Promise<void> {
  while (iotManager.initialState !== 'finished') await sleep(500);
  await migrateLocalAiEffects({ batchSize: 6, yieldMs: 12 });
}
