import { NoReplyFailure } from "#/common/http/sendRequest";
import { replyOf } from "#/foundation/api/http";
import { getErrorMessage, getFirstErrorCode } from "#/foundation/text/errorCodes";
import type { TextKey } from "#/foundation/text/I18n";

/** Tells the member to look at the network. */
export const noNetworkKey: TextKey = "userRegistration.userTypesFetchFailMsg";

/** The text key that the error page shows for a failed call; without one it shows its general text. */
export const errorKeyOf = (failure: unknown): TextKey | undefined =>
  failure instanceof NoReplyFailure
    ? noNetworkKey
    : getErrorMessage(getFirstErrorCode(replyOf(failure)));
