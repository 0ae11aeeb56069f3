/*
 * Runs the project's checks one after another and prints how long each took. The first step that
 * throws ends the run with exit code 1, and the later ones are skipped.
 */
import { installPackages, provideChromium, run, runTool } from './prepare.mjs';

/**
 * Each step is a function, so nothing starts before `installPackages` is done. Steps aren't
 * awaited: they have to finish or throw before they return.
 */
const steps = [
  ['generated files', () => run(process.execPath, ['scripts/generate.mjs', '--check'])],
  ['types', () => runTool('typescript', [])],
  ['lint and format', () => runTool('@biomejs/biome', ['ci', '.'])],
  ['unused code', () => runTool('knip', [])],
  ['rooms and unit tests', () => runTool('vitest', ['run', '--project', 'unit'])],
  ['build', () => runTool('vite', ['build', '--logLevel', 'warn'])],
  [
    'browser tests',
    () =>
      runTool('vitest', ['run', '--project', 'browser'], {
        env: { ...process.env, CHROMIUM: provideChromium() },
      }),
  ],
];

try {
  installPackages();
  for (const [name, step] of steps) {
    console.log(`\n— ${name}`);
    const start = Date.now();
    step();
    console.log(`  ${name}: ${((Date.now() - start) / 1000).toFixed(1)} s`);
  }
  console.log('\nAll checks passed.');
} catch (error) {
  console.error(`\n${error.message}`);
  process.exitCode = 1;
}
