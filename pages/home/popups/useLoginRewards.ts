import { useEffect, useEffectEvent, useRef } from "react";

import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { recordsOf } from "#/foundation/api/lists";
import { showPointsToast } from "#/foundation/member/pointsToast";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch } from "#/foundation/store/hooks";
import type { ConsumerInfo } from "#/foundation/store/records";

import { rewardsOfLogin } from "./loginRewards";
import type { PopupQueue } from "./popupQueue";

/** Shows once what the login or the first profile has earned; `points` are those of the profile. */
export function useLoginRewards(queue: PopupQueue, member: ConsumerInfo, points = 0): void {
  const dispatch = useAppDispatch();
  /** The record as stored by this page, without the rewards that were shown. */
  const told = useRef<ConsumerInfo>(undefined);
  /** The points of the first profile are in the member's record, too, but must show only once. */
  const brought = useRef(points);

  const tell = useEffectEvent((record: ConsumerInfo) => {
    if (record === told.current) return;
    onTrackEvent(eventNameObject.home, { category: eventCategoryObject.homePage });

    const participations = recordsOf(record.listParticipated);
    const rewards = rewardsOfLogin(participations);
    const earned = rewards.points || brought.current;
    brought.current = 0;
    if (earned > 0) showPointsToast(earned);
    if (rewards.outcomes.length > 0) queue.offer({ kind: "rewards", outcomes: rewards.outcomes });
    if (participations.length > 0) {
      told.current = { ...record, listParticipated: [] };
      dispatch(appActions.setConsumerInfo(told.current));
    }
  });
  useEffect(() => tell(member), [member]);
}
