import { mkdtemp, readdir, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { standInBuildSetting } from '#simulator/cloud/index';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the built application and the development pages are served. */
    baseUrl: string;
    siteFolder: string;
  }
}

/** The development pages, which are never shipped. */
async function galleryPages(): Promise<string[]> {
  const files = await readdir('gallery');
  return files.filter((name) => name.endsWith('.html')).map((name) => `gallery/${name}`);
}

/** Sets NODE_ENV, because Vitest's own value would select React's development build, which is far slower. */
async function buildForProduction(outDir: string): Promise<void> {
  const { NODE_ENV } = process.env;
  process.env['NODE_ENV'] = 'production';
  try {
    const settings = { mode: 'test', define: standInBuildSetting, logLevel: 'warn' } as const;
    await build({ ...settings, build: { outDir, emptyOutDir: true } });
    // Build the gallery separately. Otherwise its code and the application's would be split into a hundred small files.
    const rolldownOptions = { input: await galleryPages() };
    await build({ ...settings, build: { outDir, emptyOutDir: false, rolldownOptions } });
  } finally {
    if (NODE_ENV === undefined) delete process.env['NODE_ENV'];
    else process.env['NODE_ENV'] = NODE_ENV;
  }
}

export default async function serveBuiltSite(project: Pick<TestProject, 'provide'>) {
  // Use a new folder for each run: runs at the same time would delete each other's files.
  const outDir = await mkdtemp(join(tmpdir(), 'test-site-'));
  await buildForProduction(outDir);
  const server = await preview({ build: { outDir }, preview: { port: 0 }, logLevel: 'warn' });
  project.provide('baseUrl', server.resolvedUrls!.local[0]!);
  project.provide('siteFolder', outDir);
  return async () => {
    await server.close();
    await rm(outDir, { recursive: true, force: true });
  };
}
