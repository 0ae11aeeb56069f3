import { installPackages } from './prepare.mjs';

try {
  installPackages();
  const { register } = await import('tsx/esm/api');
  register();
  const { serve } = await import('./serve.ts');
  await serve(process.argv.slice(2));
} catch (error) {
  // Most often the ports are taken: the application runs already.
  console.error(`\n${error.message}`);
  process.exit(1);
}
