/*
 * Installs the packages, registers `tsx` so that Node.js can import TypeScript, then hands the
 * arguments to `runDesktop`.
 */
import { installPackages } from './prepare.mjs';

try {
  installPackages();
  const { register } = await import('tsx/esm/api');
  register();
  const { runDesktop } = await import('./runDesktop.ts');
  await runDesktop(process.argv.slice(2));
} catch (error) {
  console.error(`\n${error.message}`);
  process.exit(1);
}
