/*
 * Turns a list request into a cloud query, and the reply into the rows and page count that
 * `loadRows` puts into the list. Each loader sends its request through `ask`, which picks the
 * endpoint, and gives `resultOf` a test for the works it wants. This filter runs after the server
 * has paged, so a page can hold fewer rows than requested. Only searches for lights are paged
 * here.
 */
import type { ApiResult } from '#services/cloud/apiResult';
import { CommunityApi } from '#services/cloud/communityApi';
import { companyKey } from '#services/cloud/company';
import type {
  BitImage,
  SharedImageEntry,
  SharedListPage,
  SharedListQuery,
} from '#services/cloud/sharedLists';
import { idToWidthAndHeight, ShareKind, shareKindFor } from '#services/cloud/shareKinds';
import { kindOf } from '#works/kinds';

export const sorts = ['new', 'hot', 'myLike', 'myShare'] as const;

export type Sort = (typeof sorts)[number];

/** Whether the sort shows the likes or works of the signed-in user. */
export const isOwn = (sort: Sort): boolean => sort === 'myLike' || sort === 'myShare';

export interface ListRequest {
  /** "undefined" requests screen pictures, both still and animated. */
  readonly kind: ShareKind | 'undefined';
  readonly company: string;
  readonly sort: Sort;
  /**
   * Counts from 1.
   */
  readonly page: number;
  readonly pageSize: number;
  /** Undefined unless the user searches. A search goes through all works, whatever the sort. */
  readonly keyword?: string;
  /**
   * Read only by `loadLightShares`, which returns an empty list without it.
   */
  readonly deviceId?: number;
}

interface SharedListLoadResult {
  readonly items: readonly SharedImageEntry[];
  /**
   * 0 after a failure, which keeps `loadRows` from moving the current page.
   */
  readonly totalPages: number;
  /** Error text if the request failed. */
  readonly failure?: string;
}

export type ListLoader = (request: ListRequest) => Promise<SharedListLoadResult>;

/**
 * Must return a new object on each call: `rate` compares the stored query by identity to see
 * whether the list has been loaded again since the click. The request's own company affects only
 * the `screen_type`.
 */
export const queryOf = ({ kind, company, sort, page, pageSize }: ListRequest): SharedListQuery => ({
  company: companyKey,
  page,
  per_page: pageSize,
  order_by_date: sort === 'new',
  screen_type: shareKindFor(kind, company),
});

/**
 * A keyword takes precedence over the sort. `listAll` replaces only the general listing, not
 * searches or the user's own lists.
 */
function ask(request: ListRequest, listAll = CommunityApi.getList) {
  const query = queryOf(request);
  if (request.keyword !== undefined) return CommunityApi.searchList(query, request.keyword);
  if (request.sort === 'myLike') return CommunityApi.getUserLikes(query);
  return request.sort === 'myShare' ? CommunityApi.getUserBitImageList(query) : listAll(query);
}

function resultOf(
  { data, errMsg = '' }: ApiResult<SharedListPage>,
  isWanted: (work: BitImage) => boolean,
): SharedListLoadResult {
  // The default for `errMsg` matters: `loadRows` recognises a failure by `failure` not being
  // undefined.
  if (!data) return { items: [], totalPages: 0, failure: errMsg };
  return { items: data.data.filter(({ bit_image }) => isWanted(bit_image)), totalPages: data.totle_count };
}

/** The server can't search only one model's lights: fetch this many results, then filter and page them here. */
const LIGHT_SEARCH_SIZE = 20;

const isLight = (work: BitImage) => /keyboard_light_(png|gif)/.test(kindOf(work));

export const loadLightShares: ListLoader = async (request) => {
  const { deviceId, keyword, sort, page, pageSize } = request;
  if (deviceId === undefined) return { items: [], totalPages: 0 };
  const { width, height } = idToWidthAndHeight(deviceId);
  const fitsDevice = (work: BitImage) => isLight(work) && work.width === width && work.height === height;
  if (keyword === undefined) {
    const reply = await ask(request, (query) => CommunityApi.getListByID(query, [deviceId]));
    // The general listing was already requested for this device's id, so the kind is enough to
    // check. The user's own lists cover all models and need the size check too.
    return resultOf(reply, isOwn(sort) ? fitsDevice : isLight);
  }
  // Always asks for page 1, whatever page is shown, because the pages are cut from the filtered
  // results. With a page size of 6, page 2 takes the results at index 6 to 11.
  const { items, failure } = resultOf(
    await ask({ ...request, page: 1, pageSize: LIGHT_SEARCH_SIZE }),
    fitsDevice,
  );
  return {
    items: items.slice((page - 1) * pageSize, page * pageSize),
    totalPages: Math.ceil(items.length / pageSize),
    failure,
  };
};

export const loadPictureShares: ListLoader = async (request) =>
  resultOf(await ask(request), (work) => /png|gif/i.test(kindOf(work)));

/** Loads configurations or macros. */
export const loadFileShares: ListLoader = async (request) => {
  const result = resultOf(await ask(request), (work) => kindOf(work).includes(request.kind));
  if (request.kind !== ShareKind.macro || request.sort !== 'hot') return result;
  // Sorts within the fetched page only: the query itself says no more about "hot" than that the
  // order isn't by date.
  const items = result.items.toSorted((a, b) => b.bit_image.download_times - a.bit_image.download_times);
  return { ...result, items };
};
