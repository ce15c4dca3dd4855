import { NoReplyFailure, replyOf } from "../../../foundation/api/http";
import { getErrorMessage, getFirstErrorCode } from "../../../foundation/text/errorCodes";

/** Tells the member to look at the network. */
export const noNetworkKey = "userRegistration.userTypesFetchFailMsg";

/** The text key that the error page shows for a failed call; without one it shows its general text. */
export const errorKeyOf = (failure: unknown): string | undefined =>
  failure instanceof NoReplyFailure
    ? noNetworkKey
    : getErrorMessage(getFirstErrorCode(replyOf(failure)));
