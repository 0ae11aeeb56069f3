// Generates the service messages and the keyboard catalogue; with --check, only reports whether they are stale.
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { root, runTool } from './prepare.mjs';

const isCheck = process.argv.includes('--check');
const target = join(root, 'src/services/generated');
/**
 * Both modes generate into a temporary folder first, so `--check` leaves the project untouched and
 * a failing generator leaves the old files in place.
 */
const fresh = mkdtempSync(join(tmpdir(), 'generated-'));

try {
  runTool('@bufbuild/buf', ['generate', '--output', fresh]);
  const made = join(fresh, 'src/services/generated');
  if (isCheck) {
    // Names from both folders are compared, since a file may exist in only one. `read` gives
    // undefined for the missing side, which differs from any text.
    const names = new Set([...readdirSync(made), ...readdirSync(target)]);
    const stale = [...names].filter((name) => read(made, name) !== read(target, name));
    if (stale.length > 0) {
      console.error(`Out of date in src/services/generated: ${stale.join(', ')}. Run: npm run generate`);
      // Sets the code instead of exiting, so that the keyboard catalogue below is checked in the
      // same run.
      process.exitCode = 1;
    }
  } else {
    // Copying alone would keep files that the generator no longer makes.
    rmSync(target, { recursive: true, force: true });
    cpSync(made, target, { recursive: true });
  }
} finally {
  rmSync(fresh, { recursive: true, force: true });
}

/**
 * `register` has to come before the import of a `.ts` file, hence the dynamic imports.
 */
const { register } = await import('tsx/esm/api');
register();
const { keyboardModels } = await import('./keyboardModels.ts');
const catalogue = 'src/devices/catalogue';
const models = await keyboardModels();
if (!isCheck) {
  writeFileSync(join(root, catalogue, 'keyboardModels.ts'), models);
  // Importing the catalogue validates the new rows: an unknown class or screen throws.
  await import(`../${catalogue}/keyboards.ts`);
} else if (read(join(root, catalogue), 'keyboardModels.ts') !== models) {
  console.error(`Out of date: ${catalogue}/keyboardModels.ts. Run: npm run generate`);
  process.exitCode = 1;
}

function read(folder, name) {
  const path = join(folder, name);
  return existsSync(path) ? readFileSync(path, 'utf8') : undefined;
}
