import { installPackages, provideChromium, root, run } from './prepare.mjs';

const bin = (name) => `${root}node_modules/.bin/${name}`;

const steps = [
  ['generated files', () => run('node', ['scripts/generate.mjs', '--check'])],
  ['types', () => run(bin('tsc'), [])],
  ['lint, rooms and format', () => run(bin('biome'), ['ci', '.'])],
  ['unit tests', () => run(bin('vitest'), ['run', '--project', 'unit'])],
  ['build', () => run(bin('vite'), ['build', '--logLevel', 'warn'])],
  [
    'browser tests',
    () =>
      run(bin('vitest'), ['run', '--project', 'browser', '--project', 'live'], {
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
