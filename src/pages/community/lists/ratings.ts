import { KeyedQueue } from '#base/serialQueue';
import { cloudErrors } from '#services/cloud/apiResult';
import { CommunityApi } from '#services/cloud/communityApi';
import { companyKey } from '#services/cloud/company';
import type { Score, SharedImageEntry } from '#services/cloud/sharedLists';
import { notifyServerReason } from '#services/notify';
import type { AppStore } from '#store';
import type { SharedListRow } from '#store/works/index';
import { requirePayload, requireUser } from '#store/works/sharedRows';

/** 1 is a like, -1 a dislike. */
export type Vote = Exclude<Score, 0>;

/** In the list of the user's likes, every work counts as liked, whatever its `my_score`. */
export const hasVote = ({ my_score }: SharedImageEntry, vote: Vote, isOwnLikes: boolean): boolean =>
  my_score === vote || (isOwnLikes && vote === 1);

function withScore(entry: SharedImageEntry, score: Score): SharedImageEntry {
  const recount = (count: number, vote: Vote) =>
    Math.max(0, count + Number(score === vote) - Number(entry.my_score === vote));
  return {
    ...entry,
    my_score: score,
    like_count: recount(entry.like_count, 1),
    dislike_count: recount(entry.dislike_count, -1),
  };
}

/** Queues votes per work: whether a click sets or withdraws the vote depends on the result of the previous click. */
const queue = new KeyedQueue();

/** Votes for or against a work, or withdraws the vote if the work already has it. */
export async function rate(
  store: AppStore,
  row: SharedListRow,
  vote: Vote,
  isOwnLikes: boolean,
): Promise<void> {
  if (!requireUser(store) || !requirePayload(row)) return;
  const list = store.state_communitySharingPage;
  const shownQuery = list.getListData;
  const { id } = row.image.bit_image;
  const isRated = ({ image }: SharedListRow) => image.bit_image.id === id;

  await queue.run(`${id}`, async () => {
    const { image } = list.sharedDataList.find(isRated) ?? row;
    const score = hasVote(image, vote, isOwnLikes) ? 0 : vote;
    const { errCode, errMsg } = await CommunityApi.evaluateImage(companyKey, id, score);
    if (errCode !== 0) return notifyServerReason(errMsg || cloudErrors.server);
    const leavesList = isOwnLikes && list.getListData === shownQuery;
    list.sharedDataList = list.sharedDataList.flatMap((one) => {
      if (!isRated(one)) return one;
      return leavesList ? [] : { ...one, image: withScore(one.image, score) };
    });
  });
}
