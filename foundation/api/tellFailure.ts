import { dynamicToastInfo } from "../feedback/toast";
import { failureText } from "../text/errorCodes";
import { I18n } from "../text/I18n";
import { replyOf } from "./http";

/** Tells the member why a call failed, unless the HTTP client has done so. */
export function tellFailure(failure: unknown): void {
  const response = replyOf(failure);
  if (!response?.isTold) dynamicToastInfo(failureText({ response }), 2);
}

/** What a member came for did not load. */
export function tellNotLoaded(failure: unknown): void {
  if (!replyOf(failure)?.isTold) dynamicToastInfo(I18n.t("errorCode.unExceptionError"), 2);
}
