import { readFileSync } from 'node:fs';

const read = (path) => JSON.parse(readFileSync(new URL(path, import.meta.url), 'utf8'));

const { currentCompany } = read('company/build.json');
const company = `company/company_${currentCompany}`;
const { displayName } = read(`${company}/CONFIG.json`);
const productName = `${displayName} Driver`;

/** For electron-builder; `npm run package` builds the folder that is packed. */
export default {
  appId: `devicestudio.${currentCompany}`,
  productName,
  // Applications of two companies must share no folder: `name` decides where one is installed, `productName` where it
  // keeps its data.
  extraMetadata: {
    name: `device-studio-${currentCompany.toLowerCase()}`,
    productName,
    author: displayName,
    version: read('APPVersion.json').APPVersion,
  },
  // For macOS it needs 512 pixels a side.
  icon: `${company}/icon.png`,
  directories: { app: '.cache/package', output: 'release' },
  // Updates replace single files, and the services are started from their folder.
  asar: false,
  // Everything is bundled. Without the second pattern, the project's own node_modules would be packed.
  npmRebuild: false,
  files: ['**/*', '!**/node_modules/**'],
  win: { target: 'nsis' },
  mac: { target: { target: 'dmg', arch: ['arm64', 'x64'] }, category: 'public.app-category.utilities' },
};
