import { build, type Plugin } from 'vite';

const SUFFIX = '?script';

/** Returns a module that exports the bundled worker's code as a string. Workers may import others the same way. */
async function scriptModule(id: string, watch: (file: string) => void): Promise<string | undefined> {
  if (!id.endsWith(SUFFIX)) return undefined;
  const entry = id.slice(0, -SUFFIX.length);
  const built = await build({
    configFile: false,
    publicDir: false,
    logLevel: 'warn',
    plugins: [{ name: 'inner-worker', load: (inner) => scriptModule(inner, watch) }],
    build: { write: false, target: 'es2022', lib: { entry, formats: ['iife'], name: 'sandbox' } },
  });
  const [chunk] = [built].flat().flatMap((result) => ('output' in result ? result.output : []));
  if (chunk?.type !== 'chunk') throw new Error(`${entry} gave no script`);
  for (const file of chunk.moduleIds) if (!file.startsWith('\0') && !file.endsWith(SUFFIX)) watch(file);
  return `export default ${JSON.stringify(chunk.code)};`;
}

/**
 * Makes `import code from './name.worker.ts?script'` return the bundled worker's code as a string. The sandbox may not
 * load files, so it needs the code itself, which none of Vite's own worker imports returns.
 */
export const sandboxWorker: Plugin = {
  name: 'sandbox-worker',
  load(id) {
    return scriptModule(id, (file) => this.addWatchFile(file));
  },
};
