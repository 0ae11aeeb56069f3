import { installPackages } from './prepare.mjs';

installPackages();
const { register } = await import('tsx/esm/api');
register();
const { serve } = await import('./serve.ts');
await serve(process.argv.slice(2));
