import { existsSync, readdirSync } from 'node:fs';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

/** The development pages of gallery/ are served and tested, but never shipped. */
const galleryPages = () =>
  existsSync('gallery')
    ? readdirSync('gallery')
        .filter((name) => name.endsWith('.html'))
        .map((name) => `gallery/${name}`)
    : [];

export default defineConfig(({ mode }) => ({
  // Relative addresses: the desktop edition serves the same build from its own scheme.
  base: './',
  cacheDir: process.env['VITE_CACHE'] ?? 'node_modules/.vite',
  plugins: [react()],
  server: { host: '127.0.0.1' },
  preview: { host: '127.0.0.1' },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 1500,
    ...(mode === 'test' && {
      outDir: '.cache/test-site',
      rolldownOptions: { input: ['index.html', ...galleryPages()] },
    }),
  },
}));
