import { existsSync, readFileSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { join, sep } from 'node:path';
import type { ShellInfo } from '#services/platform/shellBridge';
import { currentCompany } from '../../company/build.json';

export const companyFolder = `company/company_${currentCompany}`;

export function readInfo(applicationPath: string, userDataPath: string): ShellInfo {
  return {
    companyConfig: readText(join(applicationPath, companyFolder, 'CONFIG.json')),
    versionRecord: readText(join(applicationPath, 'APPVersion.json')),
    applicationPath,
    userDataPath,
    pathSeparator: sep === '\\' ? '\\' : '/',
  };
}

function readText(path: string): string {
  try {
    // `TextDecoder` drops the byte order mark of some Windows editors, with which the JSON couldn't be parsed.
    return new TextDecoder().decode(readFileSync(path));
  } catch (error) {
    console.error('[Shell] A file of the application is missing:', error);
    return '';
  }
}

/** Remembers that the user chose a language: creates a file in the first writable folder, and looks for it in all. */
export function languageMarker(folders: string[]) {
  const places = folders.map((folder) => join(folder, 'clickLanguage'));
  return {
    hasLanguageMarker: async () => places.some((place) => existsSync(place)),
    async createLanguageMarker() {
      for (const place of places) {
        try {
          return await writeFile(place, '');
        } catch {
          // This folder isn't writable: try the next one.
        }
      }
    },
  };
}
