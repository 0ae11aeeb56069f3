/*
 * Runs the style rules over the CSS and TypeScript files below src, expecting no offence, then
 * over small samples that each break one rule.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { sep } from 'node:path';
import { expect, it } from 'vitest';
import { styleOffences } from './styleSheets';

it('all styles keep to modules and the theme', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.(css|tsx?)$/.test(name))
    .map((name) => `src/${name.replaceAll(sep, '/')}`);
  expect(styleOffences(Object.fromEntries(files.map((file) => [file, readFileSync(file, 'utf8')])))).toEqual(
    [],
  );
}, 60_000);

it.each([
  ['src/a.css', '.panel { gap: 0.5em; }'],
  ['src/app/page.css', '.splash-screen .logo { gap: 0; }'],
  ['src/a.module.css', '.a { color: #fff; }'],
  ['src/a.module.css', '.a { box-shadow: 0 0 1px rgb(0 0 0 / 20%); }'],
  ['src/a.module.css', '.a { z-index: 1000; }'],
  ['src/a.module.css', '.a { color: var(--color-unheard-of); }'],
  ['src/A.tsx', "import styles from './b.module.css'; [styles.there, styles.gone]"],
])('%s may not hold: %s', (file, text) => {
  // The count is exact, so a sample must break a single rule. The added module has no offence of
  // its own and defines only `there`, which leaves `styles.gone` for the last sample.
  expect(styleOffences({ [file]: text, 'src/b.module.css': '.there { gap: 0; }' })).toHaveLength(1);
});
