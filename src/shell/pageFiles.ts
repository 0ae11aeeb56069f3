import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import type { CustomScheme } from 'electron';
import { pagePolicy, sandboxPolicy } from './contentPolicy';
import { resolveWithin } from './processLimits';

/**
 * The page has its own scheme instead of `file:`. Only a secure origin may call the local services, and the page can't
 * read other files of the computer this way.
 */
export const pageScheme: CustomScheme = {
  scheme: 'studio',
  // `stream` is needed to play sounds, since the handler's responses are streams.
  privileges: { standard: true, secure: true, supportFetchAPI: true, stream: true, codeCache: true },
};

export const pageOrigin = `${pageScheme.scheme}://page`;

export const pageAddress = `${pageOrigin}/index.html`;

export function isOwnAddress(address: string): boolean {
  return address.startsWith(`${pageOrigin}/`);
}

const contentTypes: Readonly<Record<string, string>> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

/** Returns a handler for requests of the page. It serves the built page and the company folder, and no other files. */
export function servePageFiles(applicationPath: string): (request: Request) => Promise<Response> {
  const build = join(applicationPath, 'dist');
  const company = join(applicationPath, 'company');
  return async ({ url }) => {
    try {
      const path = decodeURIComponent(new URL(url).pathname);
      const [folder, file] = path.startsWith('/company/')
        ? [company, join(applicationPath, path)]
        : [build, join(build, path)];
      const real = isOwnAddress(url) && (await resolveWithin(file, [folder]));
      if (real) {
        const extension = extname(file).toLowerCase();
        const headers = {
          'content-type': contentTypes[extension] ?? 'application/octet-stream',
          'content-security-policy': path === '/sandbox.html' ? sandboxPolicy : pagePolicy,
        };
        return new Response(await readFile(real), { headers });
      }
    } catch {
      // The file is missing or the address is malformed: reply with status 404.
    }
    return new Response(null, { status: 404 });
  };
}
