import { replyOf } from "../../../foundation/api/http";
import { getErrorMessage, getFirstErrorCode } from "../../../foundation/text/errorCodes";

/** The text key that the error page shows for a failed call; without one it shows its general text. */
export const errorKeyOf = (failure: unknown): string | undefined =>
  getErrorMessage(getFirstErrorCode(replyOf(failure)));
