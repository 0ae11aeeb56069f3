import { existsSync } from 'node:fs';
import { mkdir, mkdtemp, rename, rm, stat, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { tryAwait } from '#base/waiting';

/**
 * These folders and files are replaced as a whole, so that no old files remain in them. Elsewhere, an update only adds
 * or replaces single files.
 */
const ownParts = ['company', 'dist', 'shell', 'APPVersion.json', 'CurrentCompany.json', 'package.json'];

const MODE_BITS = 0o777;

/** Collects the files of a new version in a temporary folder, then swaps them with the installed ones. */
export class Staging {
  readonly #replaced = new Set(ownParts);
  readonly #folders: string[] = [];
  /** Completed renames of a running `swap`, which are undone if it fails. */
  readonly #moves: [from: string, to: string][] = [];

  private constructor(
    private readonly application: string,
    private readonly folder: string,
  ) {}

  /** Creates the temporary folder inside the application folder: files can't be renamed across file systems. */
  static async open(application: string): Promise<Staging> {
    return new Staging(application, await mkdtemp(join(application, '.update-')));
  }

  async addFolder(path: string): Promise<void> {
    await mkdir(join(this.folder, 'new', path), { recursive: true });
    this.#folders.push(path);
  }

  /** Adds a file with the permissions of the installed file, so that a service stays executable. */
  async addFile(path: string, content: Uint8Array | string, ownMode = 0): Promise<void> {
    const file = join(this.folder, 'new', path);
    const [old] = await tryAwait(stat(join(this.application, path)));
    const mode = ownMode | (old?.isFile() ? old.mode & MODE_BITS : 0);
    await mkdir(dirname(file), { recursive: true });
    // Delete an earlier file of the same path: it would keep its mode.
    await rm(file, { force: true });
    await writeFile(file, content, mode === 0 ? {} : { mode });
    if (!ownParts.some((part) => path.startsWith(`${part}/`))) this.#replaced.add(path);
  }

  /** Installs all files or none: after a failure, the old files are moved back. */
  async swap(): Promise<void> {
    try {
      for (const path of this.#replaced) {
        const place = join(this.application, path);
        await this.#move(place, join(this.folder, 'old', path));
        await this.#move(join(this.folder, 'new', path), place);
      }
      for (const path of this.#folders) await mkdir(join(this.application, path), { recursive: true });
    } catch (error) {
      for (const [from, to] of this.#moves.toReversed()) await rename(to, from);
      this.#moves.length = 0;
      throw error;
    }
    this.#moves.length = 0;
  }

  async close(): Promise<void> {
    // If a failed swap couldn't be undone, keep the folder: it has the only copy of some old files.
    if (this.#moves.length > 0) return;
    // Ignore a failure: Windows can't delete a program that is still running.
    await rm(this.folder, { recursive: true, force: true }).catch(() => {});
  }

  async #move(from: string, to: string): Promise<void> {
    if (!existsSync(from)) return;
    await mkdir(dirname(to), { recursive: true });
    await rename(from, to);
    this.#moves.push([from, to]);
  }
}
