/*
 * Installs the packages, then loads tsx and serve.ts with dynamic imports, since static ones would
 * be resolved before the installation ran.
 */
import { installPackages } from './prepare.mjs';

try {
  installPackages();
  console.log('Building the application …');
  const { register } = await import('tsx/esm/api');
  register();
  const { serve } = await import('./serve.ts');
  await serve(process.argv.slice(2));
} catch (error) {
  console.error(`\n${error.message}`);
  if (error.message.includes('EADDRINUSE')) console.error('Is the application running already?');
  process.exit(1);
}
