import { NoReplyFailure } from "#/common/http/sendRequest";

import { dynamicToastInfo } from "../feedback/toast";
import { LoginEndedFailure } from "../session/memberSession";
import { failureText } from "../text/errorCodes";
import { I18n } from "../text/I18n";
import { replyOf } from "./http";

/** What both hooks for replies do about a failure. */
export interface FailureOptions {
  /** What the toast says in place of the usual text. */
  failureText?: string;
  /** How long it stands there. */
  failureSeconds?: number;
  /** The member can do without the reply: no toast. */
  isSilent?: boolean;
  /** Takes the place of the toast. */
  onFailure?: (failure: unknown) => void;
}

/** Why a call failed: one sentence for one cause, wherever it stands. */
export function reasonOf(failure: unknown): string {
  if (failure instanceof NoReplyFailure) return I18n.t("common.network_error");
  const response = replyOf(failure);
  // What the HTTP client tells by itself is that the servers are in trouble.
  return response?.isTold ? I18n.t("errorCode.SERVER_ERROR") : failureText({ response });
}

/** Tells why a call failed, unless the HTTP client has done so. */
export function showFailure(failure: unknown, text?: string, seconds = 2): void {
  if (!replyOf(failure)?.isTold && !(failure instanceof LoginEndedFailure))
    dynamicToastInfo(text ?? reasonOf(failure), seconds);
}
