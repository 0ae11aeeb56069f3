// Makes the files that are derived from others; with --check it only tells whether they are up to date.
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { root, run } from './prepare.mjs';

const target = join(root, 'src/services/generated');
const fresh = mkdtempSync(join(tmpdir(), 'generated-'));

try {
  run(join(root, 'node_modules/.bin/buf'), ['generate', '--output', fresh]);
  const made = join(fresh, 'src/services/generated');
  if (process.argv.includes('--check')) {
    const names = new Set([...readdirSync(made), ...readdirSync(target)]);
    const stale = [...names].filter((name) => read(made, name) !== read(target, name));
    if (stale.length > 0) {
      console.error(`Out of date in src/services/generated: ${stale.join(', ')}. Run: npm run generate`);
      process.exitCode = 1;
    }
  } else {
    rmSync(target, { recursive: true, force: true });
    cpSync(made, target, { recursive: true });
  }
} finally {
  rmSync(fresh, { recursive: true, force: true });
}

function read(folder, name) {
  const path = join(folder, name);
  return existsSync(path) ? readFileSync(path, 'utf8') : undefined;
}
