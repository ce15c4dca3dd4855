import { memberApi } from "#/foundation/api/member";
import { setLoginChannelToCookieMapInStorage } from "#/foundation/identity/cookies";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";

import { storedMember } from "../memberSaving";

/**
 * Has the account deleted here, while the one at the identity service stays. Tells whether that is done or takes its
 * time, and fails when the account stays as it is.
 */
export async function requestDeletion(
  memberId: number,
  deleteReason: string,
): Promise<"deactivated" | "queued"> {
  // The server wants a number for the reason. This road has only one.
  const reply = await memberApi.deleteUser({ deleteReasonType: 0, deleteReason });
  const answer = reply.data.data;
  if (typeof answer === "object" && (answer?.errorCode || answer?.failed))
    throw new Error(`The account was not deleted: ${answer.errorCode ?? "no reason"}`);

  // The next login must not begin as this member. It has said in the log when it fails, and the account is gone anyway.
  await setLoginChannelToCookieMapInStorage({}).catch(() => undefined);
  const member = storedMember(memberId);
  if (member) mainStore.dispatch(appActions.setConsumerInfo({ ...member, deleteReasonType: true }));
  return answer ? "deactivated" : "queued";
}
