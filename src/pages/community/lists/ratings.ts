import { KeyedQueue } from '#base/serialQueue';
import { cloudErrors } from '#services/cloud/apiResult';
import { CommunityApi } from '#services/cloud/communityApi';
import { companyKey } from '#services/cloud/company';
import type { Score, SharedImageEntry } from '#services/cloud/sharedLists';
import { notifyServerReason } from '#services/notify';
import type { AppStore } from '#store';
import type { SharedListRow } from '#store/works/index';
import { requirePayload, requireUser } from '#store/works/sharedRows';

/** Like or dislike. */
export type Vote = Exclude<Score, 0>;

/** Among the user's likes every work is liked, whatever its entry says. */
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

/** A second press has to see what the first one did, and must not overtake it on the way to the service. */
const queue = new KeyedQueue();

/** Gives a work the vote, or takes it back when the work has it. */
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
