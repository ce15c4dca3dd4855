import { type ReviewItem, reviewApi } from "#/foundation/api/reviews";
import { useReply } from "#/foundation/api/useReply";
import { preventDoubleClick } from "#/foundation/feedback/clickGuard";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";

const turned = (entry: ReviewItem): ReviewItem => ({
  ...entry,
  isPraise: !entry.isPraise,
  praiseNum: (entry.praiseNum ?? 0) + (entry.isPraise ? -1 : 1),
});

/**
 * Likes a review or takes the like back, one request at a time. Calls `onChange` with the entry and its new number of
 * likes.
 */
export function useLikes(onChange: (entry: ReviewItem) => void): (entry: ReviewItem) => void {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  const { send, isWaiting } = useReply({
    ask: async ({ id: productRatingId }: ReviewItem) => {
      if (!member) throw new Error("Nobody is logged in.");
      await reviewApi.addPraiseNumAndHistory({
        praiseUserName: member.name,
        consumerOpenId: member.id,
        productRatingId,
      });
    },
    onReply: (_reply, entry) => onChange(turned(entry)),
    failureText: I18n.t("productReview.like_failed"),
    failureSeconds: 1,
  });
  return (entry) => {
    // If the reply is quick, the second tap of a double tap would undo the like.
    const isAccepted =
      !isWaiting &&
      preventDoubleClick(() => {
        send(entry);
        return true;
      });
    if (!isAccepted) dynamicToastInfo(I18n.t("productReview.operation_frequent"), 1);
  };
}
