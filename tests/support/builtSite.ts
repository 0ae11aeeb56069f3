import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { standInBuildSetting } from '#simulator/cloud/index';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the built application and the development pages are served. */
    baseUrl: string;
    /** The folder with its files. */
    siteFolder: string;
  }
}

export default async function serveBuiltSite(project: Pick<TestProject, 'provide'>) {
  // A folder of its own, so that two runs at the same time don't take each other's files away.
  const outDir = await mkdtemp(join(tmpdir(), 'test-site-'));
  await build({
    mode: 'test',
    define: standInBuildSetting,
    logLevel: 'warn',
    build: { outDir, emptyOutDir: true },
  });
  const server = await preview({ build: { outDir }, preview: { port: 0 }, logLevel: 'warn' });
  project.provide('baseUrl', server.resolvedUrls!.local[0]!);
  project.provide('siteFolder', outDir);
  return async () => {
    await server.close();
    await rm(outDir, { recursive: true, force: true });
  };
}
