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
    // Without the mark that some editors on Windows put before the text: it would make the whole file unreadable.
    return new TextDecoder().decode(readFileSync(path));
  } catch (error) {
    console.error('[Shell] A file of the application is missing:', error);
    return '';
  }
}

/** Remembers a choice of language in the first folder that can be written; a mark in any of them counts. */
export function languageMarker(folders: string[]) {
  const places = folders.map((folder) => join(folder, 'clickLanguage'));
  return {
    hasLanguageMarker: async () => places.some((place) => existsSync(place)),
    async createLanguageMarker() {
      for (const place of places) {
        try {
          return await writeFile(place, '');
        } catch {
          // The next folder is there for this.
        }
      }
    },
  };
}
