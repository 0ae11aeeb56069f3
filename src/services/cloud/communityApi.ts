/*
 * Turns each action on shared works into a request to the community service, adding the stored
 * session and, where needed, the user's ID. Lists are sent even without a session, and their
 * replies pass through `readListPage` before a caller sees them. Rating, reporting, deleting and
 * sharing first go through `withSession` or `withUser`, which refuse locally if the store lacks
 * what they need. Session and user are read anew for each call, so a login or logout takes effect
 * at once.
 */
import { SessionStore } from '../kv/sessionStore';
import type { SharedPayload } from '../kv/shareImageCache';
import { fileAddress } from '../platform/cloudServices';
import { type ApiResult, checked, cloudErrors, failure } from './apiResult';
import { companyKey } from './company';
import { storedSession } from './session';
import { readListPage, type Score, type SharedListQuery } from './sharedLists';
import { idToWidthAndHeight } from './shareKinds';
import { downloadCommunityFile, postCommunity, postCommunityForm } from './transport';

/**
 * The chosen text itself is sent as `report_type`, so rewording an entry changes the request.
 */
export const reportTypes = ['色情低俗', '政治敏感', '涉及违法', '其他'] as const;

export type ReportType = (typeof reportTypes)[number];

/**
 * A reply can succeed and still hold no readable list; `checked` then turns it into a failure.
 */
const postList = async (path: string, body: object) => checked(await postCommunity(path, body), readListPage);

/**
 * Takes only three fields of the query: its `company` and `order_by_date` have no effect here. A
 * missing session isn't refused locally, so the service has to answer that case.
 */
async function postOwnList(path: string, { page, per_page, screen_type }: SharedListQuery) {
  const session = { session: await storedSession(), company: companyKey };
  return postList(path, { page, per_page, session, screen_type });
}

/**
 * Without a session, `call` never runs, so nothing is sent and no status is published.
 */
async function withSession(call: (session: string) => Promise<ApiResult>): Promise<ApiResult> {
  const session = await storedSession();
  return session === undefined ? failure(cloudErrors.noSession) : call(session);
}

/**
 * Checks the session first and the user second, with the same error for both. The user can be
 * missing alone, since an expired session removes the user but leaves the cookie text.
 */
const withUser = (call: (session: string, userId: number) => Promise<ApiResult>) =>
  withSession(async (session) => {
    const [user] = await SessionStore.getSessionUser();
    return user ? call(session, user.id) : failure(cloudErrors.noSession);
  });

/** Calls of the community service; none rejects. `_company` parameters are ignored: `companyKey` is sent instead. */
export const CommunityApi = {
  idToWidthAndHeight,

  getList: async (query: SharedListQuery) => postList('/list', { ...query, session: await storedSession() }),

  async getListByID(query: SharedListQuery, deviceIds: readonly number[]) {
    // Both lists below come from this array, so `widths[i]` and `heights[i]` belong to the same
    // device: 0x20005 gives 5 and 2.
    const sizes = deviceIds.map(idToWidthAndHeight);
    return postList('/list_v2', {
      ...query,
      screen_type: query.screen_type ? [query.screen_type] : undefined,
      session: await storedSession(),
      widths: sizes.map(({ width }) => width),
      heights: sizes.map(({ height }) => height),
    });
  },

  getUserLikes: (query: SharedListQuery) => postOwnList('/user_likes', query),

  getUserBitImageList: (query: SharedListQuery) => postOwnList('/user_bit_image_list', query),

  // The query is spread last, so a field named `session` or `key_word` in it would win over the
  // values set here.
  searchList: async (query: SharedListQuery, keyword: string) =>
    postList('/search/search_list', { session: await storedSession(), key_word: keyword, ...query }),

  evaluateImage: (_company: string, bit_image_id: number, score: Score) =>
    withSession((session) =>
      postCommunity('/like', { session: { session, company: companyKey }, score, bit_image_id }),
    ),

  reportBitImage: (_company: string, bit_image_id: number, report_type: ReportType, description: string) =>
    withUser((session, user_id) =>
      postCommunity('/report_bit_image', {
        session: { session, company: companyKey },
        report_bit_image: { user_id, company: companyKey, bit_image_id, description, report_type },
      }),
    ),

  // The given company is sent here, not `companyKey`.
  deleteBitImage: (company: string, bit_image_id: number) =>
    withSession((session) =>
      postCommunity('/delete_bit_image', { session: { session, company }, bit_image_id }),
    ),

  addBitImageDownloadTime: (bit_image_id: number) =>
    postCommunity('/add_bit_image_download_count', { bit_image_id }),

  /** Public API, unused here. */
  getImageByMd5: (company: string, md5: string) => postCommunity('/get_image_by_md5', { md5, company }),

  /** If the service rejects the upload, `replyCode(result)` returns the reason, see `ShareRefusal`. */
  shareBitImage: (
    _company: string,
    title: string,
    description: string,
    width: number,
    height: number,
    screen_type: string,
    data: Uint8Array,
  ) =>
    withUser((session, user_id) => {
      // The service reads the fields in this order.
      const fields = {
        title,
        description,
        width,
        height,
        screen_type,
        user_id,
        session,
        company: companyKey,
      };
      const form = new FormData();
      // Appends in the order of `fields`, so moving a property there changes the request. `String`
      // is needed because form values are text.
      for (const [name, value] of Object.entries(fields)) form.append(name, String(value));
      // As a `Blob`, the image counts towards the upload's timeout: 1,000,000 bytes add 20,000 ms
      // to the basic 8000.
      form.append('image', new Blob([new Uint8Array(data)], { type: 'application/octet-stream' }));
      return postCommunityForm('/share_bit_image', form);
    }),

  // Any failure gives undefined without a reason, be it an unusable name, a missing file, one over
  // the size limit or an abort.
  async downloadImageBymd5(md5: string, signal?: AbortSignal): Promise<SharedPayload | undefined> {
    // The address is undefined for names such as "..", and then no request is made.
    const path = fileAddress('', [md5]);
    const data = path === undefined ? undefined : (await downloadCommunityFile(path, signal)).data;
    // An empty file still gives a payload, since an empty array is truthy.
    return data && { md5, data };
  },
};
