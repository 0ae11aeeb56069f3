import { build, type Plugin } from 'vite';

const NAME = 'virtual:sandbox-worker';
const ID = `\0${NAME}`;
const entry = 'src/pages/light/ai/sandbox/canvasLightEffectSandbox.worker.ts';

/**
 * Gives the sandbox's worker as one text. The sandbox may load nothing, and the workers that Vite makes itself are
 * addresses, with imports in development.
 */
export const sandboxWorker: Plugin = {
  name: 'sandbox-worker',
  resolveId: (id) => (id === NAME ? ID : undefined),
  async load(id) {
    if (id !== ID) return undefined;
    const built = await build({
      configFile: false,
      publicDir: false,
      logLevel: 'warn',
      build: { write: false, target: 'es2022', lib: { entry, formats: ['iife'], name: 'sandbox' } },
    });
    const [chunk] = [built].flat().flatMap((result) => ('output' in result ? result.output : []));
    if (chunk?.type !== 'chunk') throw new Error(`${entry} gave no script`);
    for (const file of chunk.moduleIds) if (!file.startsWith('\0')) this.addWatchFile(file);
    return `export default ${JSON.stringify(chunk.code)};`;
  },
};
