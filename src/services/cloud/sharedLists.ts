import { isRecord, readNumber, textOr } from '#base/unknownData';

export interface SharedListQuery {
  company: string;
  /** Counted from 1. */
  page: number;
  per_page: number;
  /** Newest first; otherwise by popularity. */
  order_by_date: boolean;
  screen_type?: string;
}

/** A shared work of any kind, not only a picture. */
export interface BitImage {
  id: number;
  /** Name of the work's file on the server. */
  md5: string;
  title: string;
  description: string;
  screen_type: string;
  width: number;
  height: number;
  download_times: number;
  create_at: { secs_since_epoch: number };
  company: string;
}

/** Like, no rating, dislike. */
export type Score = 1 | 0 | -1;

export interface SharedImageEntry {
  user_name: string;
  my_score: Score;
  like_count: number;
  dislike_count: number;
  bit_image: BitImage;
}

export interface SharedListPage {
  data: SharedImageEntry[];
  /** The number of pages, not of works. */
  totle_count: number;
}

/** Maximum length of names and descriptions: any user can upload a text of megabytes, which would freeze the list. */
const MAX_TEXT = 5000;

const words = (value: unknown) => textOr(value, '').slice(0, MAX_TEXT);

const count = (value: unknown) => Math.max(0, Math.trunc(readNumber(value) ?? 0));

function readBitImage(work: unknown): BitImage | undefined {
  if (!isRecord(work) || typeof work.md5 !== 'string') return undefined;
  const id = readNumber(work.id);
  if (id === undefined) return undefined;
  return {
    id,
    md5: work.md5,
    title: words(work.title),
    description: words(work.description),
    screen_type: textOr(work.screen_type, ''),
    width: count(work.width),
    height: count(work.height),
    download_times: count(work.download_times),
    create_at: { secs_since_epoch: isRecord(work.create_at) ? count(work.create_at.secs_since_epoch) : 0 },
    company: textOr(work.company, ''),
  };
}

function readEntry(entry: unknown): SharedImageEntry | undefined {
  if (!isRecord(entry)) return undefined;
  const bit_image = readBitImage(entry.bit_image);
  const score = readNumber(entry.my_score);
  return (
    bit_image && {
      user_name: words(entry.user_name),
      my_score: score === 1 || score === -1 ? score : 0,
      like_count: count(entry.like_count),
      dislike_count: count(entry.dislike_count),
      bit_image,
    }
  );
}

/** Reads the data of a list reply. Invalid fields get default values, and entries without a valid work are left out. */
export function readListPage(page: unknown): SharedListPage | undefined {
  if (!isRecord(page)) return undefined;
  // Some servers write null for an empty list.
  const entries = page.data === null ? [] : page.data;
  if (!Array.isArray(entries)) return undefined;
  return { data: entries.flatMap((entry) => readEntry(entry) ?? []), totle_count: count(page.totle_count) };
}
