/*
 * Keeps shared works in memory and answers requests to list, rate, share, report and delete them.
 * All listings go through one paging method, which filters by company and kind; search, likes and
 * a user's own works only add a condition. Callers are recognised by the session text in the
 * request body, looked up in the same `Accounts` that opens sessions at login. Files are found by
 * the MD5 hash of their content, which also reveals works that were shared before.
 */
import { createHash } from 'node:crypto';
import type { Account, Accounts } from './accounts';
import { accepted, type CloudRequest, type Fields, type Routes, refused } from './routes';

export interface Work {
  id: number;
  md5: string;
  title: string;
  description: string;
  screen_type: string;
  width: number;
  height: number;
  download_times: number;
  create_at: { secs_since_epoch: number };
  /** The company whose users see this work. Without a company, all users see it. */
  company?: string;
  owner?: Account;
  data: Uint8Array;
  /** Ratings by account ID: 1 for a like, -1 for a dislike. */
  scores: Map<number, number>;
}

export type NewWork = Pick<Work, 'title' | 'screen_type' | 'data'> & Partial<Omit<Work, 'id'>>;

const md5Of = (data: Uint8Array) => createHash('md5').update(data).digest('hex');

const votes = ({ scores }: Work, score: number) => [...scores.values()].filter((one) => one === score).length;

/**
 * Both `screen_type` and `asked` are a kind or "kind:company". Companies only have to match if both name one. If no
 * kind is asked for, screen pictures match.
 */
function isOfKind(work: Work, asked: unknown): boolean {
  // A list matches if one of its entries does.
  if (Array.isArray(asked)) return asked.some((word) => isOfKind(work, word));
  const [kind = '', tag] = work.screen_type.split(':');
  const [askedKind, askedTag] = String(asked).split(':');
  // A work of kind `PNG:a` matches `PNG` and `PNG:a` but not `PNG:b`, while a plain `PNG` matches
  // all three.
  if (tag && askedTag && tag !== askedTag) return false;
  // `String` has turned a missing `screen_type` into the text "undefined".
  return askedKind === 'undefined' ? ['PNG', 'GIF'].includes(kind) : kind === askedKind;
}

/** Some requests have `session` and `company` as fields of the body, others inside an object called `session`. */
const callerOf = (body: Fields): Fields => (body.session instanceof Object ? { ...body.session } : body);

/**
 * Leaves out the owner, whose record includes the password, and the file and ratings. The work's
 * own company, spread last, overrides the caller's.
 */
const bitImage = ({ owner, data, scores, ...work }: Work, company: unknown) => ({ company, ...work });

/** Stands in for the community service, where users share and rate their works. */
export class Community {
  readonly works: Work[] = [];
  readonly reports: unknown[] = [];
  #lastId = 0;

  constructor(private readonly accounts: Accounts) {}

  add(fields: NewWork): Work {
    // The given fields override the defaults before them, but not the ID, which counts up and
    // isn't reused after a deletion.
    const work = {
      md5: md5Of(fields.data),
      description: '',
      width: 0,
      height: 0,
      download_times: 0,
      create_at: { secs_since_epoch: Math.floor(Date.now() / 1000) },
      scores: new Map<number, number>(),
      ...fields,
      id: ++this.#lastId,
    };
    this.works.push(work);
    return work;
  }

  file(md5: string): Uint8Array | undefined {
    return this.works.find((work) => work.md5 === md5)?.data;
  }

  #page(body: Fields, isWanted: (work: Work) => boolean = () => true) {
    const { session, company } = callerOf(body);
    const me = this.accounts.bySession(session);
    // A work without a company is compared as if it had the caller's, so it passes. `filter` makes
    // a new array, so reversing and sorting it leaves `works` in order of addition.
    const found = this.works
      .filter((work) => (work.company ?? company) === company)
      .filter((work) => isOfKind(work, body.screen_type) && isWanted(work))
      .reverse();
    // Only an explicit `false` sorts by likes, then downloads. The sort is stable, so works equal
    // in both stay newest first.
    if (body.order_by_date === false) {
      found.sort((a, b) => votes(b, 1) - votes(a, 1) || b.download_times - a.download_times);
    }
    const [page, size] = [Number(body.page), Number(body.per_page)];
    // Pages count from 1: page 2 with 20 per page takes the indexes 20 to 39. `my_score` is null
    // for callers without a session and for works they haven't rated.
    const data = found.slice((page - 1) * size, page * size).map((work) => ({
      user_name: work.owner?.name ?? 'Anonymous',
      my_score: (me && work.scores.get(me.id)) ?? null,
      like_count: votes(work, 1),
      dislike_count: votes(work, -1),
      bit_image: bitImage(work, company),
    }));
    // `totle_count` is the number of pages, not of works: 41 works at 20 per page give 3.
    return accepted({ data, totle_count: Math.ceil(found.length / size) });
  }

  #signedIn(answer: (me: Account, body: Fields) => object) {
    return ({ body }: CloudRequest) => {
      const me = this.accounts.bySession(callerOf(body).session);
      // Unlike a refused account request, this one fails with an HTTP error status.
      return me ? answer(me, body) : new Response('invalid session', { status: 401 });
    };
  }

  #withWork(id: unknown, act: (work: Work) => unknown) {
    const work = this.works.find((one) => one.id === id);
    if (!work) return refused(3, 'No such work');
    act(work);
    return accepted();
  }

  #share({ title, description, width, height, screen_type, user_id, session, company, image }: Fields) {
    const owner = this.accounts.bySession(session);
    // The session has to belong to the user named in the form. Form fields arrive as text, hence
    // `Number`.
    if (!owner || owner.id !== Number(user_id)) return refused(1, 'The session has expired');
    if (!(image instanceof Uint8Array)) return refused(3, 'The form has no file');
    // Compares the content with all works, whatever their company or owner.
    if (this.file(md5Of(image))) return refused(2, 'This work has been shared already');
    const { id } = this.add({
      title: `${title}`,
      description: `${description}`,
      screen_type: `${screen_type}`,
      width: Number(width),
      height: Number(height),
      company: `${company}`,
      owner,
      data: image,
    });
    return accepted(id);
  }

  readonly routes: Routes = {
    '/api/v2/list': ({ body }) => this.#page(body),
    '/api/v2/list_v2': ({ body }) => {
      // `flat` lets each field be a single value or a list. The lists are read in pairs: widths
      // 64, 32 and heights 64, 16 match 64×64 and 32×16, but not 64×16.
      const [widths, heights] = [[body.widths].flat(), [body.heights].flat()];
      return this.#page(body, (work) =>
        widths.some((one, at) => one === work.width && heights[at] === work.height),
      );
    },
    '/api/v2/search/search_list': ({ body }) =>
      this.#page(body, ({ title }) => title.toLowerCase().includes(`${body.key_word}`.toLowerCase())),
    '/api/v2/user_likes': this.#signedIn((me, body) =>
      this.#page(body, ({ scores }) => scores.get(me.id) === 1),
    ),
    '/api/v2/user_bit_image_list': this.#signedIn((me, body) =>
      this.#page(body, ({ owner }) => owner === me),
    ),
    '/api/v2/like': this.#signedIn((me, { bit_image_id, score }) =>
      this.#withWork(bit_image_id, ({ scores }) => scores.set(me.id, Number(score))),
    ),
    '/api/v2/report_bit_image': this.#signedIn((_, { report_bit_image }) => {
      this.reports.push(report_bit_image);
      return accepted();
    }),
    '/api/v2/delete_bit_image': this.#signedIn((me, { bit_image_id }) => {
      // Another user's work is treated like one that doesn't exist, so both get the same refusal.
      const index = this.works.findIndex(({ id, owner }) => id === bit_image_id && owner === me);
      if (index < 0) return refused(3, 'You have no such work');
      this.works.splice(index, 1);
      return accepted();
    }),
    '/api/v2/add_bit_image_download_count': ({ body }) =>
      this.#withWork(body.bit_image_id, (work) => work.download_times++),
    '/api/v2/get_image_by_md5': ({ body }) => {
      const work = this.works.find(({ md5 }) => md5 === body.md5);
      return work ? accepted(bitImage(work, body.company)) : refused(3, 'No such work');
    },
    '/api/v2/share_bit_image': ({ body }) => this.#share(body),
  };
}
