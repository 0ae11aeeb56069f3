// Puts the desktop application together as a plain folder, the way it is installed, and starts it.
import { cpSync, existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, root, runTool } from './prepare.mjs';

const application = join(root, '.cache/desktop');

try {
  installPackages();
  for (const part of ['company', 'iot_manager', 'APPVersion.json']) {
    rmSync(join(application, part), { recursive: true, force: true });
  }
  const page = join(application, 'dist');
  runTool('vite', ['build', '--outDir', page, '--emptyOutDir', '--logLevel', 'warn']);
  runTool('vite', ['build', '--config', 'vite.shell.config.ts', '--logLevel', 'warn']);

  // An update replaces these two without a new build, so they lie beside the page.
  for (const part of ['company', 'APPVersion.json']) renameSync(join(page, part), join(application, part));
  // The local device services come from elsewhere; without them the application offers its help.
  const services = join(root, 'iot_manager');
  if (existsSync(services)) cpSync(services, join(application, 'iot_manager'), { recursive: true });
  const { name, version, description } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  writeFileSync(
    join(application, 'package.json'),
    JSON.stringify({ name, version, description, main: 'shell/main.cjs' }, null, 2),
  );

  // The first start fetches the desktop platform itself.
  runTool('electron', [application]);
} catch (error) {
  console.error(`\n${error.message}`);
  process.exitCode = 1;
}
