import { cpSync, existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';

/** Folder for the local device services, which aren't part of this project: copy them there by hand. */
const services = 'iot_manager';

export const hasRealServices = () => existsSync(services);

/** Builds the desktop application into a folder that Electron can run. */
export async function buildDesktopFolder(folder: string, define?: Record<string, string>): Promise<void> {
  rmSync(folder, { recursive: true, force: true });
  const page = join(folder, 'dist');
  await build({ logLevel: 'warn', define, build: { outDir: page } });
  await build({
    configFile: 'vite.shell.config.ts',
    logLevel: 'warn',
    define,
    build: { outDir: join(folder, 'shell') },
  });

  // The build puts these into the page's folder, but the desktop process reads them one folder up.
  for (const part of ['company', 'APPVersion.json']) renameSync(join(page, part), join(folder, part));
  if (hasRealServices()) cpSync(services, join(folder, services), { recursive: true });
  const { name, version, description } = JSON.parse(readFileSync('package.json', 'utf8'));
  const manifest = { name, version, description, main: 'shell/main.cjs' };
  writeFileSync(join(folder, 'package.json'), JSON.stringify(manifest, null, 2));
}
