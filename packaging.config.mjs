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
  // The name also decides the user-data folder, which applications of two companies must not share.
  extraMetadata: { productName, author: displayName, version: read('APPVersion.json').APPVersion },
  icon: `${company}/icon.png`,
  directories: { app: '.cache/package', output: 'release' },
  // Updates replace single files, and the services are started from their folder.
  asar: false,
  // Everything is bundled. Without the second pattern, the project's own node_modules would be packed.
  npmRebuild: false,
  files: ['**/*', '!**/node_modules/**'],
  win: { target: 'nsis' },
  mac: { target: 'dmg', category: 'public.app-category.utilities' },
};
