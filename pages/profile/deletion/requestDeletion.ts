import { memberApi } from "#/foundation/api/member";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";

import { storedMember } from "../memberSaving";

/**
 * Deletes the account here, but not the one at the identity service. Resolves with whether that is done or takes its
 * time, and fails if the account stays.
 */
export async function requestDeletion(
  memberId: number,
  deleteReason: string,
): Promise<"deactivated" | "queued"> {
  // The server expects a number for the kind of reason. This page has only one kind.
  const reply = await memberApi.deleteUser({ deleteReasonType: 0, deleteReason });
  const answer = reply.data.data;
  if (typeof answer === "object" && (answer?.errorCode || answer?.failed))
    throw new Error(`The account was not deleted: ${answer.errorCode ?? "no reason"}`);

  const member = storedMember(memberId);
  if (member) mainStore.dispatch(appActions.setConsumerInfo({ ...member, deleteReasonType: true }));
  return answer ? "deactivated" : "queued";
}
