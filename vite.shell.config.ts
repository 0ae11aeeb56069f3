import { defineConfig } from 'vite';

/** The desktop process and the script that it puts before the page. */
export default defineConfig({
  publicDir: false,
  // The application is handed out without node_modules.
  ssr: { noExternal: true, external: ['electron'] },
  build: {
    // For Node.js, with its own modules left out.
    ssr: true,
    outDir: '.cache/desktop/shell',
    emptyOutDir: true,
    target: 'node22',
    rolldownOptions: {
      input: { main: 'src/shell/main.ts', preload: 'src/shell/preload.ts' },
      external: ['electron'],
      // In its sandbox the preload script has no other module format.
      output: { format: 'cjs', entryFileNames: '[name].cjs' },
    },
  },
});
