import { copyFileSync, cpSync, existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';

/** The development pages of gallery/ are served and tested, but never shipped. */
const galleryPages = () =>
  existsSync('gallery')
    ? readdirSync('gallery')
        .filter((name) => name.endsWith('.html'))
        .map((name) => `gallery/${name}`)
    : [];

/** The company's pictures and settings stay files beside the page: an update replaces them without a new build. */
const companyFolder: Plugin = {
  name: 'company-folder',
  writeBundle({ dir }) {
    cpSync('company', join(dir!, 'company'), { recursive: true });
    copyFileSync('APPVersion.json', join(dir!, 'APPVersion.json'));
  },
};

export default defineConfig(({ mode }) => ({
  // Relative addresses: the desktop edition serves the same build from its own scheme.
  base: './',
  cacheDir: process.env['VITE_CACHE'] ?? 'node_modules/.vite',
  plugins: [react(), companyFolder],
  server: { host: '127.0.0.1' },
  preview: { host: '127.0.0.1' },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 1500,
    ...(mode === 'test' && { rolldownOptions: { input: ['index.html', ...galleryPages()] } }),
  },
}));
