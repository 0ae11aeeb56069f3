import { readFileSync } from 'node:fs';

const read = (path) => JSON.parse(readFileSync(new URL(path, import.meta.url), 'utf8'));

const { currentCompany } = read('company/build.json');
const company = `company/company_${currentCompany}`;
const { displayName } = read(`${company}/CONFIG.json`);
const productName = `${displayName} Driver`;

/** Configures electron-builder. `npm run package` builds the folder that it packs. */
export default {
  appId: `devicestudio.${currentCompany}`,
  productName,
  // Applications of different companies must not share folders: `name` decides the installation folder, `productName`
  // the data folder.
  extraMetadata: {
    name: `device-studio-${currentCompany.toLowerCase()}`,
    productName,
    author: displayName,
    version: read('APPVersion.json').APPVersion,
  },
  // macOS needs an icon of at least 512 × 512 pixels.
  icon: `${company}/icon.png`,
  directories: { app: '.cache/package', output: 'release' },
  // No archive: updates replace single files, and the device services are started from their folder.
  asar: false,
  // Everything is bundled. Without the second pattern, the project's own node_modules would be packed.
  npmRebuild: false,
  files: ['**/*', '!**/node_modules/**'],
  win: { target: 'nsis' },
  mac: { target: { target: 'dmg', arch: ['arm64', 'x64'] }, category: 'public.app-category.utilities' },
};
