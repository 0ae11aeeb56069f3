// Packages the desktop edition into release/. Arguments go to electron-builder, such as `--win dir`.
import config from '../packaging.config.mjs';
import { installPackages, runNpm } from './prepare.mjs';

// Not in package.json: electron-builder brings some 280 packages, which only this command needs.
const packager = 'electron-builder@26.18.1';

try {
  installPackages();
  const { register } = await import('tsx/esm/api');
  register();
  const { buildDesktopFolder, hasRealServices } = await import('./desktopFolder.ts');
  if (!hasRealServices())
    console.warn('There is no iot_manager folder: the application will reach no device.');
  await buildDesktopFolder(config.directories.app);
  const options = ['--config', 'packaging.config.mjs', '--publish', 'never', ...process.argv.slice(2)];
  runNpm(['exec', '--yes', '--', packager, ...options]);
} catch (error) {
  console.error(`\n${error.message}`);
  process.exit(1);
}
