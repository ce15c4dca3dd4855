import { replyOf } from "#/foundation/api/http";
import { reviewApi } from "#/foundation/api/reviews";
import { loginCheck } from "#/foundation/session/memberSession";
import { mainStore } from "#/foundation/store/mainStore";
import type { PickedPicture } from "#/platform/pictures/contract";

/** What the member has filled in so far. */
export interface ReviewDraft {
  /** From 1 to 5. */
  stars: number;
  comment: string;
  photos: readonly PickedPicture[];
}

export const emptyDraft: ReviewDraft = { stars: 5, comment: "", photos: [] };

/** Fewer than five stars need a comment. */
export const lacksComment = ({ stars, comment }: ReviewDraft): boolean =>
  stars < 5 && comment === "";

interface ReviewedTool {
  productId: number | string;
  /** Id of the first review, if this is the second. */
  rId?: number | string;
}

/**
 * Returns a function that sends the review of a tool and resolves with the points earned. After a failure it can be
 * called again: no tool is reviewed twice, even if only the reply was lost.
 */
export function reviewSender(tool: ReviewedTool) {
  let earned: number | undefined;
  let hasFailed = false;
  return async (draft: ReviewDraft, imgs: string[]): Promise<number> => {
    if (earned !== undefined) return earned;
    const checkLogin = loginCheck();
    // The review may be saved nevertheless: only the reply was lost, or it was written on an earlier visit.
    if (hasFailed && (await isSaved(tool))) return (earned = 0);
    // Whoever has logged in meanwhile would have written it.
    checkLogin();
    try {
      return (earned = await send(tool, draft, imgs));
    } catch (failure) {
      hasFailed = true;
      throw failure;
    }
  };
}

async function isSaved({ productId, rId }: ReviewedTool): Promise<boolean> {
  try {
    const { data } = (await reviewApi.getCommentDetail(productId)).data;
    return (data?.productRatingDtoList?.length ?? 0) > (rId === undefined ? 0 : 1);
  } catch (failure) {
    if (replyOf(failure)?.status === 404) return false;
    throw failure;
  }
}

async function send(
  { productId, rId }: ReviewedTool,
  { stars, comment }: ReviewDraft,
  imgs: string[],
): Promise<number> {
  if (rId !== undefined) {
    const supplement = { id: rId, secondRating: stars, secondComments: comment, imgs };
    await reviewApi.saveSupplementRating(supplement);
    return 0;
  }
  const { data } = await reviewApi.saveRating({
    firstRating: stars,
    overallComments: comment,
    productId,
    consumerOpenId: mainStore.getState().login.consumerInfo?.id,
    imgs,
  });
  return (data.data?.list ?? []).reduce((sum, { pointReward = 0 }) => sum + pointReward, 0);
}
