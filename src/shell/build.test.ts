/*
 * Runs the shell's Vite build without writing files, and checks that `electron` is the one import
 * left in the preload script, and the one besides Node's built-in modules in the main script.
 */
import { builtinModules } from 'node:module';
import { build } from 'vite';
import { expect, it } from 'vitest';

it('builds a preload script that its sandbox can run', async () => {
  const result = await build({
    configFile: 'vite.shell.config.ts',
    logLevel: 'warn',
    build: { write: false },
  });
  // `build` may return one result or an array of them.
  const [output] = [result].flat();
  const chunks = output && 'output' in output ? output.output.filter((file) => file.type === 'chunk') : [];
  const imports = Object.fromEntries(chunks.map((chunk) => [chunk.fileName, chunk.imports]));
  expect(imports['preload.cjs']).toEqual(['electron']);
  const foreign = imports['main.cjs']?.filter((name) => !builtinModules.includes(name.replace('node:', '')));
  expect(foreign).toEqual(['electron']);
});
