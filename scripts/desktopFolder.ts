import { cpSync, existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';

/** The local device services come from elsewhere, and are put here by hand. */
const services = 'iot_manager';

export const hasRealServices = () => existsSync(services);

/** Puts the desktop application together as a plain folder, the way it is installed. */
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

  // An update replaces these two without a new build, so they lie beside the page.
  for (const part of ['company', 'APPVersion.json']) renameSync(join(page, part), join(folder, part));
  if (hasRealServices()) cpSync(services, join(folder, services), { recursive: true });
  const { name, version, description } = JSON.parse(readFileSync('package.json', 'utf8'));
  const manifest = { name, version, description, main: 'shell/main.cjs' };
  writeFileSync(join(folder, 'package.json'), JSON.stringify(manifest, null, 2));
}
