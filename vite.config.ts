import { appendFileSync, copyFileSync, cpSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';
import { sandboxWorker } from './scripts/sandboxWorkerPlugin.ts';
import { pagePolicy } from './src/shell/contentPolicy.ts';

const filesBesidePage: Plugin = {
  name: 'files-beside-page',
  writeBundle({ dir }) {
    // Copy the company's files: its pictures and CONFIG.json can then be changed without a new build.
    cpSync('company', join(dir!, 'company'), { recursive: true });
    copyFileSync('APPVersion.json', join(dir!, 'APPVersion.json'));
    copyFileSync('src/ui/artwork/glyphs.LICENSE.txt', join(dir!, 'assets/icons.LICENSE'));
    // Add the licences of packages that don't contain their licence text.
    appendFileSync(join(dir!, 'assets/packages.LICENSE'), readFileSync('scripts/packages.LICENSE.txt'));
    // Vite's licence list leaves out packages that are used only in workers.
    copyFileSync('node_modules/gifenc/LICENSE.md', join(dir!, 'assets/gifenc.LICENSE'));
  },
};

/** Puts the content policy into the page itself: the web edition can't rely on its server to send one. */
const contentPolicy: Plugin = {
  name: 'content-policy',
  // The development server needs inline scripts, which the policy forbids.
  apply: 'build',
  transformIndexHtml: (html) =>
    html.replace(
      '<!-- content policy -->',
      `<meta http-equiv="Content-Security-Policy" content="${pagePolicy}" />`,
    ),
};

/** Adds functions to the test build's page that let browser tests reach its store, cloud and AI code. */
const testHandles: Plugin = {
  name: 'test-handles',
  apply: (_, { mode }) => mode === 'test',
  transform: {
    filter: { id: /src\/app\/main\.tsx$/ },
    handler: (code) => `${code}\nimport '#tests/support/inPage/handles';`,
  },
};

export default defineConfig({
  // Use relative addresses, so that the web edition can be hosted at any path.
  base: './',
  cacheDir: process.env['VITE_CACHE'] ?? 'node_modules/.vite',
  plugins: [react(), contentPolicy, filesBesidePage, sandboxWorker, testHandles],
  server: { host: '127.0.0.1' },
  preview: { host: '127.0.0.1' },
  build: {
    target: 'es2022',
    // Packages and fonts may only be passed on with their licences.
    license: { fileName: 'assets/packages.LICENSE' },
    chunkSizeWarningLimit: 1500,
    rolldownOptions: {
      // Turn off warnings about slow plugins: on a busy machine they fill the terminal with tables.
      checks: { bundlerTimings: false },
    },
  },
});
