import { useRef } from "react";

import { type ReviewItem, reviewApi } from "#/foundation/api/reviews";
import { useReply } from "#/foundation/api/useReply";
import { preventDoubleClick } from "#/foundation/feedback/clickGuard";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { loginCheck } from "#/foundation/session/memberSession";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";

interface LikesOptions {
  /** Loads the entry as the back end has it now. */
  reload: (entry: ReviewItem) => Promise<ReviewItem | undefined>;
  /** Called with the entry and its new number of likes. */
  onChange: (entry: ReviewItem) => void;
}

const turned = (entry: ReviewItem): ReviewItem => ({
  ...entry,
  isPraise: !entry.isPraise,
  praiseNum: (entry.praiseNum ?? 0) + (entry.isPraise ? -1 : 1),
});

/** Likes a review or takes the like back, one request at a time. */
export function useLikes({ reload, onChange }: LikesOptions): (entry: ReviewItem) => void {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  /** Reviews whose like failed, though the back end may have counted it. */
  const unsure = useRef(new Set<ReviewItem["id"]>());
  const { send, isWaiting } = useReply({
    ask: async (entry: ReviewItem) => {
      const { id } = entry;
      if (!member) throw new Error("Nobody is logged in.");
      const checkLogin = loginCheck();
      // The same call likes and unlikes: sent again, it would undo a like that was counted.
      const isCounted =
        unsure.current.has(id) && (await reload(entry))?.isPraise === !entry.isPraise;
      // The like would be that of whoever has logged in meanwhile.
      checkLogin();
      unsure.current.add(id);
      if (!isCounted)
        await reviewApi.addPraiseNumAndHistory({
          praiseUserName: member.name,
          consumerOpenId: member.id,
          productRatingId: id,
        });
      unsure.current.delete(id);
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
