import { sleep } from '#base/waiting';
import { iotManager } from '#services/iot/iotManager';
import type { ImageLikeItem } from '#services/kv/items';
import { Library } from '#works/library';
import { AiEffectsDb } from './database';

declare global {
  /** True while a migration runs. */
  var __ai_light_effects_migrating__: boolean | undefined;
}

export interface MigrationReport {
  moved: number;
  /** These stay in the browser's database, for the next start. */
  failed: number;
  /** Damaged works; they stay too. */
  skipped: number;
  /** Another migration was running, so this call did nothing. */
  running: boolean;
}

async function move(work: ImageLikeItem): Promise<'moved' | 'failed' | 'skipped'> {
  try {
    // Most starts have nothing to move, and needn't load the compression.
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

/** The library takes nothing without a session, which the page only opens once it is drawn. */
export async function migrateOnceConnected(): Promise<void> {
  while (iotManager.initialState !== 'finished') await sleep(500);
  await migrateLocalAiEffects({ batchSize: 6, yieldMs: 12 });
}
