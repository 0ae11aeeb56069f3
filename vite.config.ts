import { appendFileSync, copyFileSync, cpSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';
import { sandboxWorker } from './scripts/sandboxWorkerPlugin.ts';
import { pagePolicy } from './src/shell/contentPolicy.ts';

/** What lies beside the page as it is. */
const filesBesidePage: Plugin = {
  name: 'files-beside-page',
  writeBundle({ dir }) {
    // An update replaces the company's pictures and settings without a new build.
    cpSync('company', join(dir!, 'company'), { recursive: true });
    copyFileSync('APPVersion.json', join(dir!, 'APPVersion.json'));
    copyFileSync('src/ui/artwork/glyphs.LICENSE.txt', join(dir!, 'assets/icons.LICENSE'));
    // The list of all packages has only the texts that they bring.
    appendFileSync(join(dir!, 'assets/packages.LICENSE'), readFileSync('scripts/packages.LICENSE.txt'));
    // It also leaves out what only a worker uses.
    copyFileSync('node_modules/gifenc/LICENSE.md', join(dir!, 'assets/gifenc.LICENSE'));
  },
};

/** Nobody knows which server the web edition gets, so the page carries its policy itself. */
const contentPolicy: Plugin = {
  name: 'content-policy',
  // The development server works with inline scripts.
  apply: 'build',
  transformIndexHtml: (html) =>
    html.replace(
      '<!-- content policy -->',
      `<meta http-equiv="Content-Security-Policy" content="${pagePolicy}" />`,
    ),
};

/** The test build's page gets what browser tests reach it by. */
const testHandles: Plugin = {
  name: 'test-handles',
  apply: (_, { mode }) => mode === 'test',
  transform: {
    filter: { id: /src\/app\/main\.tsx$/ },
    handler: (code) => `${code}\nimport '#tests/support/inPage/handles';`,
  },
};

export default defineConfig({
  // Relative addresses: the desktop edition serves the same build from its own scheme.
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
      // Long tables in the terminal on a busy machine.
      checks: { bundlerTimings: false },
    },
  },
});
