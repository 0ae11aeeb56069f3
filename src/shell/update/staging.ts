import { existsSync } from 'node:fs';
import { mkdir, mkdtemp, rename, rm, stat, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { tryAwait } from '#base/waiting';

/** These are replaced whole, so that no file of the old version stays in them. Elsewhere a package adds its files. */
const ownParts = ['company', 'dist', 'shell', 'APPVersion.json', 'CurrentCompany.json', 'package.json'];

const MODE_BITS = 0o777;

/** The files of a new version, put together beside the running one and then swapped in. */
export class Staging {
  readonly #replaced = new Set(ownParts);
  readonly #folders: string[] = [];
  /** The renames of a swap that is under way. */
  readonly #moves: [from: string, to: string][] = [];

  private constructor(
    private readonly application: string,
    private readonly folder: string,
  ) {}

  /** Inside the application folder, since a rename needs both ends on one file system. */
  static async open(application: string): Promise<Staging> {
    return new Staging(application, await mkdtemp(join(application, '.update-')));
  }

  async addFolder(path: string): Promise<void> {
    await mkdir(join(this.folder, 'new', path), { recursive: true });
    this.#folders.push(path);
  }

  /** What the old file allowed, the new one allows too: a service has to stay a program. */
  async addFile(path: string, content: Uint8Array | string, ownMode = 0): Promise<void> {
    const file = join(this.folder, 'new', path);
    const [old] = await tryAwait(stat(join(this.application, path)));
    const mode = ownMode | (old?.isFile() ? old.mode & MODE_BITS : 0);
    await mkdir(dirname(file), { recursive: true });
    // An existing file would keep its mode.
    await rm(file, { force: true });
    await writeFile(file, content, mode === 0 ? {} : { mode });
    if (!ownParts.some((part) => path.startsWith(`${part}/`))) this.#replaced.add(path);
  }

  /** All or nothing: after a failure the old files are back in their places. */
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
    // A swap that couldn't be undone has left the only copy of some old files here.
    if (this.#moves.length > 0) return;
    // Windows doesn't delete a program that still runs; that is no failure of the update.
    await rm(this.folder, { recursive: true, force: true }).catch(() => {});
  }

  async #move(from: string, to: string): Promise<void> {
    if (!existsSync(from)) return;
    await mkdir(dirname(to), { recursive: true });
    await rename(from, to);
    this.#moves.push([from, to]);
  }
}
