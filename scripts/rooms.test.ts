/*
 * Tests the import and naming rules in two ways. First the real sources of `src` and `simulator`
 * are read and must yield no offence. Then short made-up files, each breaking a rule, must yield
 * one, which shows that the rules do catch something.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { sep } from 'node:path';
import { expect, it } from 'vitest';
import { offences } from './rooms';

it('every source file keeps to the order of the rooms', () => {
  // The folders are relative, so the tests have to run in the project's root. Slashes replace the
  // system's separator because the rules compare paths such as `src/keys`.
  const files = ['src', 'simulator'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((name) => /\.tsx?$/.test(name))
      .map((name) => `${folder}/${name.replaceAll(sep, '/')}`),
  );
  // Comparing with an empty list, not a count, makes a failure print the offending files and
  // reasons.
  expect(files.flatMap((file) => offences(file, readFileSync(file, 'utf8')))).toEqual([]);
}, 60_000);

// The paths needn't exist, as the text is only parsed. In the last two rows the text is empty: the
// path itself offends.
it.each([
  ['src/keys/a.ts', "import type { A } from '#store'"],
  ['src/ui/kit/a.ts', "const load = () => import('#ui/keyboard/colours')"],
  ['src/store/a.ts', "type A = import('#sync/syncTask').SyncContext"],
  ['src/pages/light/a.ts', "import '#pages/mouse/b'"],
  ['src/sync/mouse/a.ts', "import '../keyboard/b'"],
  ['src/pages/light/a.ts', "export * from '#simulator'"],
  ['src/pages/light/a.ts', "import '../../../tests/support/testStore'"],
  ['src/pages/light/a.ts', "import '#shell/shell'"],
  ['src/pages/light/a.ts', "import 'node:fs'"],
  ['src/pages/light/a.ts', "import 'vitest'"],
  ['src/pages/light/a.ts', "import '../../store'"],
  ['src/pages/light/a.ts', "import 'fs'"],
  ['src/pages/light/a.ts', "import '../../../scripts/serve'"],
  ['src/pages/light/a.ts', "import './b.test'"],
  ['src/i18n/a.ts', "import '#keys/../store'"],
  ['src/shell/a.ts', "import '#services/streams'"],
  ['simulator/a.ts', "import '#protocol/common/bytes'"],
  ['src/keys/a.ts', `import(\`#store/\${name}.ts\`)`],
  ['src/keys/a.ts', `import(\`../\${room}/index.ts\`)`],
  ['src/keys/a.ts', 'import(address)'],
  ['src/keys/a.ts', "import.meta.glob('/src/store/*.ts')"],
  ['src/keys/a.ts', "import.meta.glob<A>(['./*.ts', '#store/*.ts', '!**/*.test.ts'])"],
  ['src/keys/a.ts', "import.meta.glob('./*.ts', { base: '../store' })"],
  ['src/keys/a.ts', "import.meta.glob('./{data,../store}/*.ts')"],
  ['src/ui/kit/a.ts', "import.meta.glob('../{kit,mouse}/*.ts')"],
  ['src/shell/two-words.ts', ''],
  ['src/attic/a.ts', ''],
])('%s may not hold: %s', (file, text) => {
  expect(offences(file, text)).toHaveLength(1);
});
