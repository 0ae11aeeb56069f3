/*
 * Builds the site once in test mode, serves it on a free port and provides the address to the
 * tests as `baseUrl`; the returned function closes the server.
 */
import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the built application and the development pages are served. */
    baseUrl: string;
  }
}

export default async function serveBuiltSite(project: TestProject) {
  await build({ mode: 'test', logLevel: 'warn' });
  const server = await preview({
    mode: 'test',
    build: { outDir: '.cache/test-site' },
    preview: { port: 0 },
    logLevel: 'warn',
  });
  project.provide('baseUrl', server.resolvedUrls!.local[0]!);
  return () => server.close();
}
