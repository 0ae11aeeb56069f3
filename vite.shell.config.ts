import { defineConfig } from 'vite';

/** Builds the desktop edition's main process and its preload script. */
export default defineConfig({
  publicDir: false,
  // Bundle all packages: the packaged application has no node_modules.
  ssr: { noExternal: true, external: ['electron'] },
  build: {
    // Build for Node.js, whose built-in modules aren't bundled.
    ssr: true,
    outDir: '.cache/desktop/shell',
    emptyOutDir: true,
    target: 'node22',
    rolldownOptions: {
      input: { main: 'src/shell/main.ts', preload: 'src/shell/preload.ts' },
      external: ['electron'],
      // A sandboxed preload script has to be CommonJS.
      output: { format: 'cjs', entryFileNames: '[name].cjs' },
    },
  },
});
