import { NoReplyFailure } from "#/common/http/sendRequest";
import { isRefusal, replyOf } from "#/foundation/api/http";
import { getErrorMessage, getFirstErrorCode } from "#/foundation/text/errorCodes";
import type { TextKey } from "#/foundation/text/I18n";

/** Tells the member to look at the network. */
export const noNetworkKey: TextKey = "userRegistration.userTypesFetchFailMsg";

/** For a code or a tool of which the servers say nothing more. */
export const unknownProductKey: TextKey = "errorCode.DD_ANTI_FAKE_CHECK_FAILED";

/** The text key that the error page shows for a failed call; without one it shows its general text. */
export const errorKeyOf = (failure: unknown): TextKey | undefined =>
  failure instanceof NoReplyFailure
    ? noNetworkKey
    : getErrorMessage(getFirstErrorCode(replyOf(failure)));

/** The same for a failed look-up of a product. */
export const lookUpErrorKeyOf = (failure: unknown): TextKey | undefined =>
  errorKeyOf(failure) ?? (isRefusal(failure) ? unknownProductKey : undefined);
